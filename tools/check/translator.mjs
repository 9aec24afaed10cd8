// The game's own translation, loaded into Node with every dictionary and switched to English.
import { bundle, from, load, sourcesWith } from '../bundle.mjs'

/** Every NAME.en.ts, in the game's order: among phrases the first that matches decides. */
async function englishFiles() {
  const { files } = await bundle({ entry: [`import ${from('src/load.ts')}`] }, 'es')
  return [...new Set([...files.filter((file) => file.endsWith('.en.ts')), ...sourcesWith('.en.ts')])]
}

async function loadOnce() {
  const files = await englishFiles()
  const record = from('src/core/english/record.ts')
  const { setCurrentLang, tr, enter, entries, GLOSSARY } = await load({
    entry: [
      ...files.flatMap((file) => [`import ${from(file)}`, `import 'after ${file}'`]),
      `export { entries } from 'notes'`,
      `export { enter } from ${record}`,
      `export { GLOSSARY } from ${from('src/core/english/glossary.ts')}`,
      `export { setCurrentLang, tr } from ${from('src/core/language.ts')}`,
    ],
    notes: [
      `import { givenEntries } from ${record}`,
      'export const entries = []',
      'export function note(file) {',
      '  for (const [ru, en] of givenEntries.splice(0).flatMap(Object.entries)) entries.push({ file, ru, en })',
      '}',
    ],
    ...Object.fromEntries(files.map((file) => [`after ${file}`, [`import { note } from 'notes'`, `note('${file}')`]])),
  })
  setCurrentLang('en')
  return { tr, enter, entries, glossary: GLOSSARY }
}

let loaded

/** `tr`, every entry of the dictionaries as { file, ru, en }, `enter`, which tells what one entry says, and the glossary. */
export function loadEnglish() {
  loaded ??= loadOnce()
  return loaded
}

export const loadTranslator = async () => (await loadEnglish()).tr
