// The interface in the chosen language: what is on screen when it changes, and the game behind it.
import { setLang } from '../core/english/switch.ts'
import { addEnTables } from '../core/english/tables.ts'
import { extend } from '../core/extend.ts'
import { type Lang, tr } from '../core/language.ts'
import { GLOW_NAME, RES } from './constants.ts'
import { UI } from './ui.ts'

addEnTables({ GLOW_NAME, RES })

const language = extend(UI, {
  switchLang(lang: Lang): void {
    const { game } = this
    const english = setLang(lang, { game, ui: this }) === 'en'
    for (const toast of this.toasts) toast.text = tr(toast.text)
    // What names a thing by its old name has no translation.
    this.toasts = this.toasts.filter(({ text }) => english && !/[а-яё]/i.test(text))
    if (game) game.bark = null
    const hero = game?.battle?.allies.find(({ key }) => key === 'grobrax')
    if (game && hero) hero.name = game.heroName()
    this.bt?.conditions.clear()
    this.changed()
  },
})

type Language = typeof language
declare module './ui.ts' {
  interface UI extends Language {}
}
