// What a game has brought: the line of its gains, and the tables of records.
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { playerName } from '../../../../link/clean.ts'
import { C, W } from '../../../../shell/constants.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { UI } from '../../../../shell/ui.ts'
import { fitLetters } from '../../../../shell/widgets/text.ts'
import { hd } from '../../run/record.ts'
import type { HdResultMeta } from '../../run/types.ts'
import { type HdRecordRow, META, TRIALS } from '../../tables/progress.ts'
import type { HdPart } from '../../types.ts'
import { hdStars } from './crt.ts'
import { dateOf, mmss } from './formats.ts'
import { CRT } from './palette.ts'

/** Of the line of gains. */
const COLUMN = 206
const BAR = 190

/** Seconds in which a fresh record takes its place. */
const SLIDE_T = 0.8
const PARTS: readonly HdPart[] = ['q', 'e', 't', 'r']
const ICON = 13

export interface RecordRowsOptions {
  /** Height of a row. */
  rh?: number
  /** Place of a fresh record in the list, from 1; 0 for none. */
  place?: number
  /** The fresh record itself. */
  mark?: HdRecordRow
  /** Seconds since the screen opened. */
  age?: number
  /** With the hero, the build, the stars and the day. */
  wide?: boolean
  /** The names of the crew in place of the player's. */
  crew?: boolean
}

/** The rows to show, each with its place. A fresh record that lies below them takes the last one. */
function shownRows(list: readonly HdRecordRow[], rows: number, place: number): (readonly [place: number, row: HdRecordRow])[] {
  const shown = list.slice(0, rows).map((row, i) => [i + 1, row] as const)
  const fresh = list[place - 1]
  if (fresh && place > rows) shown[rows - 1] = [place, fresh]
  return shown
}

function hdRecRow(
  ui: UI,
  c: CanvasRenderingContext2D,
  row: HdRecordRow,
  place: number,
  x: number,
  y: number,
  w: number,
  col: string,
  { wide, crew }: RecordRowsOptions,
): void {
  const put = (text: string, at: number, align?: 'right'): void => ui.text(text, at, y, { size: 10, col, shadow: false, align })
  put(String(place), x + 18, 'right')
  const name = x + 25
  const called = (who: readonly string[], room: number): void =>
    typedText(ui, who.map((one) => playerName(one)).join(', '), name, y, room, { size: 10, col, shadow: false })
  let waves = name + (wide ? 256 : 76)
  if (crew) {
    called(row.crew ?? [], 220)
    waves = name + (wide ? 256 : 226)
  } else {
    called([row.name], wide ? 96 : 70)
    if (wide) hdRecHero(ui, c, row, name + 106, y, col)
  }
  put(`${t('В', 'W')}${row.wave}`, waves)
  put(mmss(row.time), waves + 60, 'right')
  if (!wide) return
  hdStars(c, waves + 84, y + 5, row.stars, 4)
  put(dateOf(row.date), x + w - 6, 'right')
}

/** The hero of a record, and the pieces that it was built of. */
function hdRecHero(ui: UI, c: CanvasRenderingContext2D, { hero, build }: HdRecordRow, x: number, y: number, col: string): void {
  const name = CHARS[hero]?.name ?? hero
  ui.text(name, x, y, { size: 10, col, shadow: false, within: build?.kit ? 60 : 120 })
  if (!build?.kit) return
  PARTS.forEach((part, i) => {
    const [owner, slot] = build.kit[part]?.split('.') ?? []
    if (!owner || !slot) return
    Gfx.hdAbilIcon(c, lookOf(owner, ui.game), slot, CHARS[hero]?.elem, x + 66 + i * (ICON + 2), y - 1, ICON, owner)
  })
}

/** What a game has earned, in three columns from `x0` on. */
export function hdMetaLine(ui: UI, c: CanvasRenderingContext2D, meta: HdResultMeta, y: number, x0: number): void {
  ui.drawInto(c, () => {
    const record = hd(ui.game!)
    const [before, after] = meta.ascLvl
    const share = after >= META.ascMax ? 1 : (record.asc.pts % META.ascPer) / META.ascPer
    ui.text(`${inLang('Продвижение')} +${fmt(meta.asc)}`, x0, y, { size: 11, bold: true })
    if (before === after) ui.text(`уровень ${after}`, x0, y + 15, { size: 10, col: C.dim })
    else ui.text(`уровень ${before} → ${after}`, x0, y + 15, { size: 10, col: C.ok })
    ui.bar(x0, y + 31, BAR, 5, share, C.gold)

    const x1 = x0 + COLUMN
    ui.text(`${inLang('Недельные очки')} +${fmt(meta.week)}`, x1, y, { size: 11, bold: true })
    ui.text(`${fmt(record.week.pts)} / ${fmt(META.weekMax)}`, x1, y + 15, { size: 10, col: C.sub })
    ui.bar(x1, y + 31, BAR, 5, record.week.pts / META.weekMax, C.cyan)

    const x2 = x1 + COLUMN
    const { trials } = meta
    if (!trials.length) {
      ui.text('Новых испытаний нет', x2, y, { size: 11, col: C.dim })
      return
    }
    ui.text(`${inLang('Испытания')}: ${trials.length}`, x2, y, { size: 11, bold: true, col: C.ok })
    const first = inLang(TRIALS.find(({ id }) => id === trials[0])?.name ?? '')
    const more = trials.length > 1 ? t(` и ещё ${trials.length - 1}`, ` and ${trials.length - 1} more`) : ''
    const room = W - x2 - 12
    fitLetters(ui.measure(first + more, 10) <= room, () => {
      ui.text(ui.clip(first, room - ui.measure(more, 10), 10) + more, x2, y + 15, { size: 10, col: C.sub })
    })
  })
}

/** A table of records on a monitor: at most `rows` of the sorted list. */
export function hdRecRows(
  ui: UI,
  c: CanvasRenderingContext2D,
  list: readonly HdRecordRow[],
  x: number,
  y: number,
  w: number,
  rows: number,
  options: RecordRowsOptions = {},
): void {
  const { rh = 15, place = 0, mark, age = 0 } = options
  const put = (text: string, at: number, top: number, col: string, align?: 'center'): void =>
    ui.text(text, at, top, { size: 10, col, shadow: false, align })
  ui.drawInto(c, () => {
    if (!list.length) {
      put('Записей нет', x + w / 2, y, CRT.mid, 'center')
      return
    }
    const left = 1 - Math.min(1, age / SLIDE_T)
    c.save()
    c.beginPath()
    c.rect(x, y - 2, w, rows * rh + 4)
    c.clip()
    shownRows(list, rows, place).forEach(([number, row], i) => {
      const marked = row === mark
      const pushed = place > 0 && number > place && number <= rows
      const rowX = x + (marked ? Math.round(left * w) : 0)
      const rowY = y + i * rh - (pushed ? Math.round(left * rh) : 0)
      if (marked) {
        c.fillStyle = `rgba(90, 255, 122, ${0.18 + 0.1 * Math.sin(6 * ui.t)})`
        c.fillRect(rowX, rowY - 2, w, rh)
      }
      hdRecRow(ui, c, row, number, rowX, rowY, w, marked ? CRT.hi : row.solo ? CRT.fg : CRT.mid, options)
    })
    c.restore()
  })
}
