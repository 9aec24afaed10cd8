// The hero card: who a hero is in the arena, what it can do and what it carries. The screen that shows it has its keys.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { inLang } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import type { Arena } from '../../arena/arena.ts'
import { expNext } from '../../arena/stats.ts'
import type { HdHero } from '../../types.ts'
import { heroName } from '../kit/names.ts'
import { type HdHeroInfo, infoAt, infoOf } from './info.ts'
import { hdCardLines } from './lines.ts'

const TOP_LEVEL = 20
const FACE = 48
const PITCH = 13
/** What the head and the foot take of the card's height. */
const AROUND = 112
const WHEEL = 3

const HINTS: readonly Hint[] = [
  ['Q E', 'Вкладки'],
  ['↑↓', 'Листать'],
  ['C', 'Закрыть'],
]

function drawHdCardHead(ui: UI, c: Context, { id, lvl, exp }: HdHeroInfo, x: number, y: number, w: number): void {
  const { path, elem } = CHARS[id]
  c.fillStyle = '#05060f'
  c.fillRect(x - 1, y - 1, FACE + 2, FACE + 2)
  c.fillStyle = ELEMENTS[elem].dark
  c.fillRect(x, y, FACE, FACE)
  Gfx.drawPortraitSoon(c, lookOf(id, ui.game), x, y, FACE)
  const left = x + FACE + 10
  const room = w - FACE - 10
  ui.text(ui.clip(heroName(id, ui.game), room, 15, true, true), left, y - 1, {
    size: 15,
    bold: true,
    serif: true,
    col: C.gold,
  })
  Gfx.pathIcon(c, path, left, y + 17, 14)
  const kind = `${inLang(PATHS[path].name)} · ${inLang(ELEMENTS[elem].name)}`
  ui.text(kind, left + 18, y + 18, { size: 11, within: room - 18 })
  const more = lvl < TOP_LEVEL ? ` · ${inLang('опыт')} ${Math.floor(exp)}/${expNext(lvl)}` : ''
  ui.text(`${inLang('Уровень')} ${lvl}${more}`, left, y + 34, { size: 11, col: C.sub })
}

/** `hero` of an arena as it stands, or hero `id` at a level. */
export function hdHeroInfo(id: string, arena?: Arena, hero?: HdHero, lvl?: number): HdHeroInfo {
  return arena && hero ? infoOf(arena, hero) : infoAt(id, lvl)
}

/** `state` is where the player has turned to; it belongs to the screen. */
export function drawHdCard(
  ui: UI,
  c: Context,
  info: HdHeroInfo,
  state: { tab: number; top: number },
  x: number,
  y: number,
  w: number,
  h: number,
  hints: readonly Hint[] = HINTS,
): void {
  const inner = x + 12
  const room = w - 24
  // Whatever lies below doesn't get the clicks.
  ui.hit(x, y, w, h, () => {})
  // The plate with the title stands out above the window.
  ui.win(x, y + 8, w, h - 8, { title: 'Карточка героя' })
  drawHdCardHead(ui, c, info, inner, y + 22, room)

  const tabs = ['Характеристики', 'Способности', info.dossier ? 'Следы и Эйдолоны' : 'Снаряжение']
  let at = inner
  tabs.forEach((tab, i) => {
    const width = Math.ceil(ui.measure(tab, 10)) + 10
    ui.button(
      at,
      y + 74,
      width,
      17,
      tab,
      () => {
        state.tab = i
        state.top = 0
        ui.sfx('select')
      },
      { size: 10, active: state.tab === i },
    )
    at += width + 2
  })

  const lines = hdCardLines(ui, info, state.tab, room - 6)
  const rows = Math.floor((h - AROUND) / PITCH)
  const last = Math.max(0, lines.length - rows)
  state.top = clamp(state.top, 0, last)
  const first = y + 94
  lines.slice(state.top, state.top + rows).forEach(({ t: text, bold, col, size = 10 }, i) => {
    if (text) ui.text(text, inner, first + PITCH * i, { size, bold, col })
  })
  ui.wheelZone(x, y, w, h, (step) => {
    state.top = Math.max(0, state.top + WHEEL * step)
  })
  if (last) {
    const track = rows * PITCH - 4
    const thumb = Math.max(12, Math.round((track * rows) / lines.length))
    c.fillStyle = 'rgba(4, 5, 14, 0.7)'
    c.fillRect(x + w - 11, first, 3, track)
    c.fillStyle = C.brassHi
    c.fillRect(x + w - 11, first + Math.round(((track - thumb) * state.top) / last), 3, thumb)
  }
  ui.hints(hints, x + w / 2, y + h - 17, { align: 'center' })
}
