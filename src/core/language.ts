// The language of the game. Russian is the source; English is looked up when a text is shown.

export type Lang = 'ru' | 'en'

let current: Lang = 'ru'

export const getLang = (): Lang => current
export const isEn = (): boolean => current === 'en'

/** Only the language switch calls this: it also rewrites the tables. */
export function setCurrentLang(lang: Lang): void {
  current = lang
}

/** Chooses between a Russian text and its English form. */
export const t = (ru: string, en: string): string => (isEn() ? en : ru)

/** The English form of a Russian text. Called only in English mode. */
export const tr = (text: unknown): string => (text === undefined || text === null ? '' : String(text))
