// The content tables that the language switch rewrites. A folder that owns tables names them once:
//
//     addEnTables({ SHOPS, RUMORS })
//
// Every Russian text in their records and lists becomes English and comes back exactly; ids, looks, map rows and the
// like are left alone. Texts that are drawn through `tr` need no table here.

export const EN_DATA_TABLES: Record<string, object> = {}
const rebuilds: (() => void)[] = []

export function addEnTables(tables: Readonly<Record<string, object>>): void {
  Object.assign(EN_DATA_TABLES, tables)
}

/** Runs after the tables were rewritten or restored: for what is derived from their texts. */
export function afterLangSwitch(rebuild: () => void): void {
  rebuilds.push(rebuild)
}

export const runAfterLangSwitch = (): void => {
  for (const rebuild of rebuilds) rebuild()
}
