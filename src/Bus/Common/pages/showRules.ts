/** Opens the rules of a page: a title and a text of the language table. */
export function showRules(title: number, text: number): void {
  void m.common_tips.showHelp([title, text].map((id) => m.st.getLanguage(id)));
}
