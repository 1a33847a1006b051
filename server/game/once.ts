/** Makes one thing for each game, or for whatever it hangs on, when it is first asked for: `once((game: Game) => new Maps(game))`. */
export function once<For extends object, Made>(make: (of: For) => Made): (of: For) => Made {
  const all = new WeakMap<For, { readonly made: Made }>();
  return (of) => {
    const known = all.get(of) ?? { made: make(of) };
    all.set(of, known);
    return known.made;
  };
}
