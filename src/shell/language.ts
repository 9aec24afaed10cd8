// The interface in the chosen language: what is on screen when it changes, and the game behind it.
import { setLang, syncUiLang } from '../core/english/switch.ts'
import { addEnTables } from '../core/english/tables.ts'
import { extend } from '../core/extend.ts'
import { type Lang, tr } from '../core/language.ts'
import { GLOW_NAME, RES } from './constants.ts'
import { UI } from './ui.ts'

addEnTables({ GLOW_NAME, RES })

const language = extend(UI, {
  syncUiLang(): void {
    syncUiLang(this)
  },

  switchLang(lang: Lang): void {
    const { game } = this
    if (setLang(lang, { game, ui: this }) === 'en') for (const toast of this.toasts) toast.text = tr(toast.text)
    else this.toasts = []
    if (game) game.bark = null
    const hero = game?.battle?.allies.find(({ key }) => key === 'grobrax')
    if (game && hero) hero.name = game.state.name
    this.bt?.conditions.clear()
    this.changed()
  },
})

type Language = typeof language
declare module './ui.ts' {
  interface UI extends Language {}
}
