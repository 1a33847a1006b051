/** Opens an address outside of the game, if it is one of the web; the page there can't reach ours. */
export function openLink({ href }: { readonly href: string }): void {
  if (/^https?:\/\//i.test(href)) window.open(href, '_blank', 'noopener,noreferrer');
}
