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
    if (setLang(lang, { game: this.game, ui: this }) === 'en') for (const toast of this.toasts) toast.text = tr(toast.text)
    else this.toasts = []
  },
})

type Language = typeof language
declare module './ui.ts' {
  interface UI extends Language {}
}
