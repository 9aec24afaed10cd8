// The operations that features add to the shared classes: where they stand, who wraps them, and who calls them.

/** What a class has from its own file or gets with `extend`, as it stands in a formatted source. */
const ADDED = /^export class (\w+).*\n([\s\S]*?)^\}|\bextend\((\w+), \{\n([\s\S]*?)^\}\)/gm
/** Where `this` becomes another class. */
const OWNER = /^(?:export )?class (\w+)|\b(?:extend|wrap)\(\s*(\w+),/gm
const CALL = /(?<=\b(this|game|ui|battle|Gfx)[!?]?)\.(\w+)\b/g
/** Lists of operations that are wrapped in a loop. A row of `DEEDS` begins with its operation and ends with something else. */
const LISTS = /^const (DEEDS|ASKED|OTHERS) = \[[\s\S]*?\] as const/gm
/** What a kind of battle puts around the operations of its screen. */
const KIND = /^battleScreen\('(\w+)', \{\n[\s\S]*?^\}\)/gm
const CLASSES = { game: 'Game', ui: 'UI', battle: 'Battle', Gfx: 'GfxKit' }

export const lineAt = (code, index) => code.slice(0, index).split('\n').length

/** The names that a source adds to each class, as `{ type, name, index, joined }`: `joined` by `extend`. */
export function added(code) {
  return [...code.matchAll(ADDED)].flatMap(({ index, 0: whole, 1: type, 3: extended }) =>
    [...whole.matchAll(/^ {2}(?:async |get )?(\w+)\??(?=[(<:]|,$)/gm)].map((found) => ({
      type: type ?? extended,
      joined: !type,
      name: found[1],
      index: index + found.index,
    })),
  )
}

/** What a source calls of the shared classes, as `{ type, name, index }`. */
export function called(code, names) {
  const owners = [...code.matchAll(OWNER)]
  return [...code.matchAll(CALL)]
    .filter(([, , name]) => names.has(name))
    .map(({ index, 1: of, 2: name }) => {
      const owner = of === 'this' ? owners.findLast((found) => found.index < index) : undefined
      return { type: owner ? (owner[1] ?? owner[2]) : CLASSES[of], name, index }
    })
}

/** Where a source has an operation of this name, and where it puts its own around it. */
export function placesOf(code, name) {
  const own = added(code).filter((operation) => operation.name === name)
  const around = [...code.matchAll(new RegExp(`\\bwrap\\(\\s*(\\w+),\\s*'${name}'`, 'g'))]
  const within = (blocks, entry) =>
    [...code.matchAll(blocks)].flatMap(({ index, 0: block, 1: of }) =>
      [...block.matchAll(entry)].map((found) => ({ line: lineAt(code, index + found.index), of })),
    )
  return [
    ...own.map(({ type, index }) => ({ line: lineAt(code, index), does: `${type}.${name}` })),
    ...around.map(({ index, 1: type }) => ({ line: lineAt(code, index), does: `stands around ${type}.${name}` })),
    ...within(LISTS, new RegExp(`'${name}'(?!\\],)`, 'g')).map(({ line, of }) => ({ line, does: `is wrapped with all ${of}` })),
    ...within(KIND, new RegExp(`^ {2}${name}\\b(?!: null)`, 'gm')).map(({ line, of }) => ({
      line,
      does: `stands around UI.${name} in battles of the kind ${of}`,
    })),
  ]
}
