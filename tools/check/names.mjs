// Finds the texts that call a thing by another name than the glossary's.
const CYRILLIC = /[\u0400-\u04ff]/
const COMMENT = /^[ \t]*(\/\/|\/?\*).*$/gm
const TEXT = /'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*"|`(?:[^`\\]|\\.)*`/g

/** The other names in the texts of `code`, as { line, found, ru, en }. */
export function findOtherNames(code, glossary) {
  const suspects = CYRILLIC.test(code) ? glossary.filter(({ not }) => not.test(code)) : []
  if (!suspects.length) return []
  const bare = code.replace(COMMENT, '')
  return [...bare.matchAll(TEXT)].flatMap(({ 0: text, index }) =>
    suspects.flatMap(({ ru, en, not, but = [] }) => {
      const found = not.exec(but.reduce((rest, kept) => rest.replaceAll(kept, ''), text))
      return found ? [{ line: bare.slice(0, index).split('\n').length, found: found[0], ru, en }] : []
    }),
  )
}
