const currencyIcons: Readonly<Record<string, string>> = {
  '[钻石]': "<img src='uiRes/common1/icon_diamond.png'></img>",
  '[金币]': "<img src='uiRes/common2/coin.png' width='40' height='40'></img>",
  '[荣誉币]': "<img src='uiRes/arena/icon_arena_01.png'></img>",
};

/** "[钻石]" and the like as icons. */
export function convertIMG(text: string): string {
  return text.replace(/\[(?:钻石|金币|荣誉币)\]/g, (name) => currencyIcons[name] ?? name);
}

/** "(1001)3" as the picture of that item before its number. */
export function convertItemID(text: string): string {
  return text.replace(/\(([^()]+)\)/g, (group, id) => {
    const item = m.st.GetItemData(id);
    return item ? `<img src='${item.src}'></img>` : group;
  });
}

/** "[color='#FF0000']hot[-]" as a coloured span. */
export function convertColor(text: string): string {
  return text.replaceAll('[-]', '</span>').replaceAll('[color=', '<span color=').replaceAll(']', '>');
}

export function convertAll(text: string): string {
  return convertColor(convertIMG(text));
}
