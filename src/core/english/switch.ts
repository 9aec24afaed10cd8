// The language switch. Choosing English rewrites the content tables; choosing Russian puts back exactly what stood there.
import { getLang, type Lang, setCurrentLang } from '../language.ts'
import { editionInEnglish } from './edition.ts'
import { FORMS, NESTED_FORMS } from './forms.ts'
import { ensureObjMap } from './objectives.ts'
import { EN } from './record.ts'
import { Rewriter } from './rewriter.ts'
import { syncSaveLang } from './save.ts'
import { EN_DATA_TABLES, runAfterLangSwitch } from './tables.ts'
import { tr } from './translate.ts'

/** What the switch reads and brings up to date of a running game. */
export interface GameInLanguage {
  state?: { name: string; obj: string }
  map?: { def: { name: string } }
}

export interface InterfaceInLanguage {
  options?: { lang?: string }
  game?: GameInLanguage | null
  banner?: { text: string }
  /** The dialogue line on screen. */
  dlg?: object
}

let english: Rewriter | undefined
let originals: ReadonlyMap<string, string> | undefined

/**
 * The Russian of a table's text, whatever the language. What is kept for a while and found again by its name, or shown for
 * longer than a moment, is kept in Russian: the language may change meanwhile, and texts are translated as they are drawn.
 */
export function inRussian(text: string): string {
  if (!english) return text
  originals ??= english.originals()
  return originals.get(text) ?? text
}

function toEnglish(): Rewriter {
  const rewriter = new Rewriter(NESTED_FORMS)
  for (const [name, rewrite] of Object.entries(FORMS)) {
    if (EN_DATA_TABLES[name]) rewrite(rewriter, EN_DATA_TABLES[name])
  }
  for (const [name, table] of Object.entries(EN_DATA_TABLES)) if (!FORMS[name]) rewriter.walk(table)
  editionInEnglish(rewriter.set)
  for (const overlay of EN.OVERLAYS) overlay(rewriter.changes, rewriter.set, tr)
  return rewriter
}

function applyDataLang(lang: Lang): void {
  ensureObjMap()
  english?.restore()
  english = undefined
  originals = undefined
  if (lang === 'en') english = toEnglish()
  runAfterLangSwitch()
}

/** Brings along the tables that came after the language was chosen. */
export function rewriteNewTables(): void {
  if (english) applyDataLang('en')
}

/** Switches the language and brings the running game and its interface along. */
export function setLang(
  wanted: string | undefined,
  context: { game?: GameInLanguage | null; ui?: InterfaceInLanguage } = {},
): Lang {
  const lang: Lang = wanted === 'en' ? 'en' : 'ru'
  const same = lang === getLang() && (lang === 'en') === (english !== undefined)
  if (same) {
    if (context.game?.state) syncSaveLang(context.game.state)
    return lang
  }
  setCurrentLang(lang)
  applyDataLang(lang)
  const ui = context.ui ?? (globalThis as { zlkui?: InterfaceInLanguage }).zlkui
  const game = context.game ?? ui?.game
  if (game?.state) syncSaveLang(game.state)
  if (ui) {
    if (ui.banner && game?.map) ui.banner.text = game.map.def.name
    ui.dlg = undefined
  }
  return lang
}

/** Applies the language of the stored options at the start. */
export function syncUiLang(ui: InterfaceInLanguage): void {
  if (!ui.options) return
  ui.options.lang ??= 'ru'
  if (ui.options.lang === 'en' || getLang() !== 'ru') setLang(ui.options.lang, { ui })
}
