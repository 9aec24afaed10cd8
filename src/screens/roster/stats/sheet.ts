// The sheet of all of a hero's stats.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { inLang } from '../../../core/language.ts'
import { C, SCROLL_W, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { fmtStat } from '../../../shell/widgets/stat-lines.ts'
import type { StatBlock } from '../../../world/battle-options.ts'
import { statAsc } from '../../../world/growth/phases.ts'
import { baseStats } from '../../../world/roster/stats.ts'
import { footBand, rule, scrollBy, settle, TINT } from '../hero/panel.ts'
import { isCharScreen } from '../hero/record.ts'
import { type HeroView, heroView, neighbour } from '../hero/view.ts'
import { CHAR_HELP_KEYS, CHAR_STAT_HELP, CHAR_STAT_SECTIONS, type StatItem } from './table.ts'

const WIN = { x: 70, y: 24, w: 500, h: 420 } as const
const VIEW = { x: WIN.x + 14, y: WIN.y + 40, w: 458, h: 370 } as const
const STEP = 18
const ROW_H = 22
const VALUE_X = VIEW.x + VIEW.w - 76

export interface StatSheetScreen extends Screen {
  k: string
  sc: ScrollState
  helpKey: string | undefined
  /** Steps in view, once drawn. */
  vis?: number
  switchChar(d: number): void
  toggleHelp(key: string): void
}

interface Row {
  h: number
  draw?(c: Context, y: number): void
}

function valuesOf({ key, format }: StatItem, { stats, kit }: HeroView, base: StatBlock): { value: string; bonus: number } {
  if (key === 'energy') return { value: String(kit.energy), bonus: 0 }
  const total = stats[key] ?? 0
  if (format !== 'base') return { value: fmtStat(key, format === 'err' ? 1 + total : total), bonus: 0 }
  const own = base[key] ?? 0
  return { value: fmtStat(key, own), bonus: key === 'spd' ? Math.round((total - own) * 10) / 10 : Math.round(total - own) }
}

function statRow(
  ui: UI,
  s: StatSheetScreen,
  item: StatItem,
  shaded: boolean,
  { value, bonus }: ReturnType<typeof valuesOf>,
): Row {
  const { key, label } = item
  const open = s.helpKey === key
  const draw = (c: Context, y: number): void => {
    if (open || shaded) {
      c.fillStyle = open ? 'rgba(242, 220, 154, 0.2)' : TINT.stripe
      c.fillRect(VIEW.x, y, VIEW.w, ROW_H)
    }
    Gfx.statIcon(c, key, VIEW.x + 6, y + 4, 14)
    ui.text(label, VIEW.x + 28, y + 5, { col: open ? C.gold : TINT.light })
    ui.text(value, VALUE_X, y + 5, { bold: true, align: 'right', col: C.cream })
    if (bonus) {
      ui.text((bonus > 0 ? '+' : '−') + fmtStat(key, Math.abs(bonus)), VALUE_X + 5, y + 5, { col: bonus > 0 ? C.cyan : C.bad })
    }
    if (!CHAR_STAT_HELP[key]) return
    const x = VIEW.x + VIEW.w - 13
    c.fillStyle = open ? C.brassHi : '#39448c'
    c.beginPath()
    c.arc(x, y + ROW_H / 2, 7.5, 0, Math.PI * 2)
    c.fill()
    ui.text('?', x, y + 6, { size: 11, bold: true, align: 'center', col: open ? '#2e1d06' : C.cream, shadow: false })
    if (y >= VIEW.y - 10 && y + ROW_H <= VIEW.y + VIEW.h + 10) ui.hit(VIEW.x, y, VIEW.w, ROW_H, () => s.toggleHelp(key))
  }
  return { h: ROW_H, draw }
}

function helpRow(ui: UI, text: string): Row {
  const lines = ui.wrap(text, VIEW.w - 36, 10)
  const h = 13 * lines.length + 10
  const draw = (c: Context, y: number): void => {
    c.fillStyle = TINT.well
    c.fillRect(VIEW.x + 10, y, VIEW.w - 10, h - 2)
    c.fillStyle = C.brass
    c.fillRect(VIEW.x + 10, y, 2, h - 2)
    for (const [i, line] of lines.entries()) ui.text(line, VIEW.x + 28, y + 5 + 13 * i, { size: 10 })
  }
  return { h, draw }
}

function buildRows(ui: UI, s: StatSheetScreen, hero: HeroView): Row[] {
  const { game, key, kitId, entry } = hero
  const base = baseStats(kitId, entry.lvl, entry.eid, statAsc(game, key))
  return CHAR_STAT_SECTIONS.flatMap(({ title, items }, group): Row[] => [
    { h: group ? 6 : 0 },
    { h: ROW_H, draw: (_c, y) => ui.text(title, VIEW.x + 2, y + 4, { bold: true, serif: true, col: C.gold }) },
    ...items.flatMap((item, i) => {
      const row = statRow(ui, s, item, i % 2 === 0, valuesOf(item, hero, base))
      const help = item.key === s.helpKey && CHAR_STAT_HELP[item.key]
      return help ? [row, helpRow(ui, help)] : [row]
    }),
  ])
}

function drawSheet(ui: UI, c: Context, s: StatSheetScreen, { name, kit, entry }: HeroView, rows: readonly Row[]): void {
  const right = WIN.x + WIN.w
  footBand(ui, WIN.y + WIN.h + 1)
  ui.hints(
    [
      ['↑↓', 'Прокрутка'],
      ['I', 'Справка (?)'],
      ['Q/E', 'Персонаж'],
      ['Esc', 'Закрыть'],
    ],
    W / 2 + 6,
    WIN.y + WIN.h + 9,
    { align: 'center', col: TINT.light },
  )
  ui.win(WIN.x, WIN.y, WIN.w, WIN.h, { title: 'Характеристики', alpha: 1 })
  ui.closeBtn(right - 32, WIN.y + 9, () => ui.pop())
  Gfx.elemIcon(c, kit.elem, right - 50, WIN.y + 20, 9)
  ui.text(`${inLang(name)} · ${inLang(`Ур. ${entry.lvl}`)}`, right - 66, WIN.y + 14, { bold: true, align: 'right' })
  rule(ui, VIEW.x, WIN.y + 36, WIN.w - 28)

  const count = Math.ceil(rows.reduce((sum, { h }) => sum + h, 0) / STEP)
  s.vis = Math.floor(VIEW.h / STEP)
  let y = VIEW.y - settle(s.sc, count, s.vis) * STEP
  clipped(c, VIEW, () => {
    for (const { h, draw } of rows) {
      if (y + h > VIEW.y && y < VIEW.y + VIEW.h) draw?.(c, y)
      y += h
    }
  })
  if (count > s.vis) ui.scrollBar(right - 14 - SCROLL_W, VIEW.y, VIEW.h, s.sc, count, s.vis)
  ui.wheelZone(WIN.x, WIN.y, WIN.w, WIN.h, (step) => scrollBy(s.sc, 2 * step))
}

function sheetKey(ui: UI, s: StatSheetScreen, key: Key | undefined, code: string): void {
  if (key === 'up' || key === 'down') scrollBy(s.sc, key === 'up' ? -2 : 2)
  else if (code === 'PageUp' || code === 'PageDown') scrollBy(s.sc, Math.max(1, (s.vis ?? 16) - 2) * (code === 'PageUp' ? -1 : 1))
  else if (code === 'KeyQ' || key === 'left') s.switchChar(-1)
  else if (code === 'KeyE' || key === 'right') s.switchChar(1)
  else if (code === 'KeyI' || key === 'ok') {
    s.helpKey = CHAR_HELP_KEYS[CHAR_HELP_KEYS.indexOf(s.helpKey ?? '') + 1]
    ui.sfx('select')
  } else if (key === 'back') ui.pop()
}

export function openCharStats(ui: UI, startKey?: string): void {
  const hero = kept(ui, () => heroView(ui.game!, s.k))
  const rows = kept(ui, () => buildRows(ui, s, hero()))
  const s: StatSheetScreen = {
    name: 'stats',
    hidesStage: true,
    k: startKey ?? ui.rosterKeys()[0],
    sc: { top: 0 },
    helpKey: undefined,
    switchChar(d) {
      s.k = neighbour(ui.rosterKeys(), s.k, d)
      s.sc.top = 0
      const under = ui.screens.at(-2)
      if (isCharScreen(under)) under.k = s.k
      ui.sfx('select')
    },
    toggleHelp(key) {
      s.helpKey = s.helpKey === key ? undefined : key
      ui.sfx('select')
    },
    draw: (c) => drawSheet(ui, c, s, hero(), rows()),
    key: (key, code) => sheetKey(ui, s, key, code),
  }
  ui.push(s)
}
