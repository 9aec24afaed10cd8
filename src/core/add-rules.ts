// How kits, effects, techniques, cones and constants fill their tables.

/** Adds rules by name. A name that is taken is refused: the earlier rule would be gone without a word. */
export function addRules<T extends object>(what: string, table: T, rules: T): void {
  const taken = Object.keys(rules).find((name) => Object.hasOwn(table, name))
  if (taken !== undefined) throw new Error(`The ${what} ${taken} exists already`)
  Object.assign(table, rules)
}
