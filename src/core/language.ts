// The language of the game. Russian is the source; English is looked up when a text is shown.
import { translated } from './english/record.ts'
import { asWritten, tr } from './english/translate.ts'

export { objAlt } from './english/objectives.ts'
export { asWritten, tr }

export type Lang = 'ru' | 'en'

let current: Lang = 'ru'

export const getLang = (): Lang => current
export const isEn = (): boolean => current === 'en'

/** Only the language switch calls this: it also rewrites the tables. */
export function setCurrentLang(lang: Lang): void {
  current = lang
  translated.clear()
}

/**
 * Chooses between a Russian text and its English form. English belongs into the dictionaries (NAME.en.ts), and whatever is drawn is
 * looked up there; `t` is for what they can't say: a word that means something else here, and a text that the code puts together of
 * parts or line by line, with both languages side by side. What the dictionaries know already is never said again.
 */
export const t = (ru: string, en: string): string => (isEn() ? en : ru)

/** A Russian text as the dictionaries have it in the current language, for what is joined or cut before it is shown. */
export const inLang = (text: string): string => (isEn() ? tr(text) : text)

/** The name of a battle status in the current language. */
export const buffName = (name: string | undefined): string => (isEn() ? tr(name) : (name ?? ''))
