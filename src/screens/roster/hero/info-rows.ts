// A page of a hero's dossier as wrapped rows.
import { ELEMENTS, PATHS } from '../../../core/elements.ts'
import { inLang, isEn, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { type Dossier, INFO, type InfoNeed, STORY_NUM, type VoiceItem } from '../dossiers/info.ts'
import { infoLock } from '../dossiers/locks.ts'
import { TINT } from './panel.ts'
import type { HeroView } from './view.ts'

export interface InfoRow {
  /** Empty in a blank row. */
  text: string
  size?: number
  bold?: boolean
  serif?: boolean
  col?: string
  /** The indent. */
  x?: number
  /** It begins the message of a lock. */
  lock?: boolean
  /** A heading, underlined. */
  rule?: boolean
}

type Style = Omit<InfoRow, 'text'>

const SUBHEAD: Style = { bold: true, col: C.cyan }
const PARAGRAPH_INDENT = 10

/** Quotation marks inside the text become the inner kind. */
const quoted = (text: string): string =>
  t(`«${text.replaceAll('«', '„').replaceAll('»', '“')}»`, `"${text.replaceAll('"', "'")}"`)

export const fullName = ({ game, key, name }: HeroView): string => (INFO[key] ? game.fill(INFO[key].full) : name)

class Page {
  readonly rows: InfoRow[] = []
  private readonly ui: UI
  private readonly hero: HeroView
  private readonly w: number

  constructor(ui: UI, hero: HeroView, w: number) {
    this.ui = ui
    this.hero = hero
    this.w = w
  }

  /** The first line is set in by `first` more. */
  add(raw: string, style: Style = {}, first = 0): void {
    const { x = 0, size = 11, bold, serif, lock } = style
    const wrap = (text: string, w: number): string[] => this.ui.wrap(text, w, size, bold, serif)
    const [head, ...rest] = wrap(this.hero.game.fill(raw), this.w - x - first)
    if (head === undefined) return
    this.rows.push({ ...style, text: head, x: x + first, lock })
    for (const text of first ? wrap(rest.join(' '), this.w - x) : rest) this.rows.push({ ...style, text, lock: false })
  }

  gap(): void {
    if (this.rows.at(-1)?.text) this.rows.push({ text: '' })
  }

  heading(text: string): void {
    this.gap()
    this.add(text, { size: 12, bold: true, serif: true, col: C.gold })
    const last = this.rows.at(-1)
    if (last) last.rule = true
  }

  body(text: string): void {
    for (const part of text.split('\n')) {
      if (part[0] === '#') this.add(part.slice(1).trim(), SUBHEAD)
      else if (part[0] === '~') this.add(part.slice(1).trim(), { col: TINT.lilac, x: 16 })
      else if (/^[«"“]/.test(part)) this.add(part, { col: TINT.lilac, x: 8 })
      else this.add(part, {}, PARAGRAPH_INDENT)
    }
  }

  /** Writes down what is missing when the piece is still locked. */
  open(need: InfoNeed | undefined): boolean {
    const lock = infoLock(this.hero.game, this.hero.key, need)
    if (lock) this.add(lock, { col: C.dim, x: 8, lock: true })
    return !lock
  }
}

function profile(page: Page, hero: HeroView, info: Dossier | undefined): void {
  const element = inLang(ELEMENTS[hero.kit.elem].name)
  const facts = [
    [t('Полное имя', 'Full name'), fullName(hero)],
    ['Также зовут', info?.aka],
    ['Фракция', info?.faction],
    ['Родина', info?.home],
    ['Путь и стихия', `${inLang(PATHS[hero.kit.path].name)}, ${isEn() ? element : element.toLowerCase()}`],
  ]
  for (const [label = '', value] of facts) {
    if (!value) continue
    page.add(label, { size: 10, col: C.sub })
    page.add(value, { x: 8 })
  }
  if (!info) {
    page.gap()
    page.add('Досье ещё не составлено.', { col: C.dim })
    return
  }
  page.heading('О персонаже')
  page.body(info.about)
  if (info.intro.length) page.heading('Знакомство')
  for (const { q, a, by, note, need } of info.intro) {
    page.gap()
    page.add(q, SUBHEAD)
    if (!page.open(need)) continue
    page.body(quoted(a))
    page.add(`${t('Примечание', 'Note')}: ${inLang(by)}`, { size: 10, col: C.brass, x: 8 })
    page.add(note, { size: 10, col: TINT.light, x: 8 })
  }
  for (const { h, text, need } of info.extra) {
    page.heading(h)
    if (page.open(need)) page.body(text)
  }
}

function stories(page: Page, _hero: HeroView, info: Dossier | undefined): void {
  if (!info) page.add('Истории персонажа пока нет.', { col: C.dim })
  info?.story.forEach(({ text, need }, i) => {
    page.heading(`${inLang('История')} ${STORY_NUM[i]}`)
    if (page.open(need)) page.body(text)
  })
}

function voices(page: Page, _hero: HeroView, info: Dossier | undefined): void {
  const block = (title: string, items: readonly VoiceItem[]): void => {
    page.heading(title)
    for (const item of items) {
      if ('h' in item) {
        page.gap()
        page.add(item.h, SUBHEAD)
        continue
      }
      page.add(item.t, { size: 10, bold: true, col: C.brassHi })
      if (page.open(item.need)) page.add(quoted(item.text), { x: 8 })
    }
  }
  if (!info) {
    page.add('Реплик пока нет.', { col: C.dim })
    return
  }
  block('Общение', info.voice)
  block('В бою', info.battle)
}

export function infoRows(ui: UI, hero: HeroView, pageIndex: number, w: number): InfoRow[] {
  const page = new Page(ui, hero, w)
  const write = [profile, stories, voices][pageIndex]
  write(page, hero, INFO[hero.key])
  return page.rows
}
