// The game's own translation, loaded into Node with every dictionary and switched to English.
import { bundle, from, load, sourcesWith } from '../bundle.mjs'

/** Every NAME.en.ts, in the game's order: among phrases the first that matches decides. */
async function englishFiles() {
  const { files } = await bundle({ entry: [`import ${from('src/load.ts')}`] }, 'es')
  return [...new Set([...files.filter((file) => file.endsWith('.en.ts')), ...sourcesWith('.en.ts')])]
}

export async function loadTranslator() {
  const { setCurrentLang, tr } = await load({
    entry: [
      ...(await englishFiles()).map((file) => `import ${from(file)}`),
      `export { setCurrentLang, tr } from ${from('src/core/language.ts')}`,
    ],
  })
  setCurrentLang('en')
  return tr
}
