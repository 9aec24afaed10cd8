// The game's own translation, loaded into Node with every dictionary and switched to English.
import { from, load } from '../bundle.mjs'

export async function loadTranslator() {
  const { setCurrentLang, tr } = await load({
    entry: [`import ${from('src/core/english/index.ts')}`, `export { setCurrentLang, tr } from ${from('src/core/language.ts')}`],
  })
  setCurrentLang('en')
  return tr
}
