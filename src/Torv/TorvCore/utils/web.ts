/** The raw text of a query parameter of the page: undefined when it has no "=", false when it is missing. */
export function getUrlVarValue(name: string): string | undefined | false {
  for (const pair of location.search.slice(1).split('&')) {
    const [key, value] = pair.split('=');
    if (key === name && pair !== '') return value;
  }
  return false;
}

/** The fields as form-urlencoded text; absent ones are left out. */
export function objToForm(fields: object): string {
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return form.toString();
}
