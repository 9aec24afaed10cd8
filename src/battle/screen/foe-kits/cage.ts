// The cage that keeps an ally whole while she cleans the lake.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { POSES } from '../../../art/people/figure/pose.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { ell, rect } from '../../../art/shapes.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import type { EventOf } from '../../events.ts'
import type { BattleUnit } from '../../unit.ts'
import { onEveryScreen } from '../on-screen.ts'
import { allySlotWide, type Spot } from '../placement.ts'
import type { BattleScreenState } from '../state.ts'

type ShownCage = Pick<EventOf<'ward'>, 'name' | 'hp' | 'max' | 'turns' | 'total'>

const PANEL = 'rgba(6,10,28,0.82)'
const WATER = '#8ad0ff'
/** The share of its health below which the cage is in danger. */
const DANGER = 0.35

/** As it was last told. */
export const shownCage = (bt: BattleScreenState, battle: Battle): ShownCage | null => bt.ward ?? battle.ward

function drawCage(ui: UI, c: Context, { name, hp, max, turns, total }: ShownCage): void {
  const [x, y] = [W / 2 - 110, 46]
  rect(c, PANEL, x, y, 220, 38)
  for (const edge of [y, y + 37]) rect(c, C.brass, x, edge, 220, 1)
  const status = turns > 0 ? t(`Очищение: ещё ${turns}`, `Purifying: ${turns} more`) : 'Вода чистая'
  ui.text(status, x + 212, y + 5, { size: 10, align: 'right', col: WATER })
  const room = 196 - ui.measure(status, 10)
  ui.text(ui.clip(name, room, 11, true), x + 8, y + 4, { size: 11, bold: true, col: C.gold })
  rect(c, '#1a1420', x + 8, y + 22, 204, 8)
  rect(c, hp / max > DANGER ? '#c8a050' : '#d84a3a', x + 9, y + 23, Math.round((202 * Math.max(0, hp)) / max), 6)
  rect(c, WATER, x + 8, y + 32, Math.round((204 * (total - turns)) / total), 2)
  for (let i = 1; i < total; i++) rect(c, 'rgba(0,0,0,0.25)', x + 8 + Math.round((204 * i) / total), y + 31, 1, 3)
}

/** Its far half, on the water that it stands in. */
function farBars(c: Context, x: number, y: number, s: number): void {
  ell(c, 'rgba(20, 60, 90, 0.55)', x, y + 3, 50 * s, 11 * s)
  ell(c, '#4a9ac8', x, y + 2, 46 * s, 9 * s)
  ell(c, '#a8e0f8', x - 12 * s, y, 20 * s, 3 * s)
  for (const dx of [-20, 0, 20]) rect(c, '#3a3428', Math.round(x + dx * s), Math.round(y - 108 * s), 2, Math.round(106 * s))
}

function nearBars(c: Context, x: number, y: number, s: number): void {
  const [w, top, foot] = [34 * s, y - 104 * s, y + 3 * s]
  for (const dx of [-1, -0.62, -0.2, 0.22, 0.64, 1]) {
    const [left, bow] = [Math.round(x + dx * w), 5 * s * Math.sqrt(1 - dx * dx)]
    rect(c, '#1c160e', left - 1, top + bow, 5, foot - top)
    rect(c, '#a8824a', left, top + bow, 3, foot - top)
    rect(c, '#f0d490', left, top + bow, 1, foot - top)
  }
  for (const [ring, high] of [
    [top, 7],
    [y - 52 * s, 4],
    [foot, 7],
  ] as const) {
    c.lineWidth = high
    c.strokeStyle = '#1c160e'
    c.beginPath()
    c.ellipse(x + 1, ring, w + 2, 6 * s, 0, 0, Math.PI)
    c.stroke()
    c.lineWidth = high - 3
    c.strokeStyle = '#c89a58'
    c.stroke()
  }
  // The roof, and the ring by which it is let down.
  c.beginPath()
  c.moveTo(x - w - 3, top + 2)
  c.quadraticCurveTo(x, top - 40 * s, x + w + 5, top + 2)
  c.quadraticCurveTo(x, top + 14 * s, x - w - 3, top + 2)
  c.fillStyle = '#6a4e28'
  c.fill()
  c.lineWidth = 2
  c.strokeStyle = '#1c160e'
  c.stroke()
  c.beginPath()
  c.arc(x + 1, top - 23 * s, 5 * s, 0, 2 * Math.PI)
  c.strokeStyle = '#e8c070'
  c.stroke()
}

/** Where it stands beside the foes while the party is out of sight. */
const ASIDE = { x: 536, y: 282, s: 0.92 }

const cageSpot = (ui: UI, u: BattleUnit): Spot => (ui.wide() ? allySlotWide(u.idx) : ASIDE)

/** The ally in the cage, while it is there. */
const inCage = (ui: UI, bt: BattleScreenState): BattleUnit | undefined => {
  const battle = ui.game?.battle ?? ui.lastBattle
  return battle && shownCage(bt, battle) ? battle.allies.find(({ caged }) => caged) : undefined
}

onEveryScreen({
  behind(ui, c, bt) {
    const u = inCage(ui, bt)
    if (!u) return
    const { x, y, s } = cageSpot(ui, u)
    farBars(c, x, y, s)
    if (!ui.wide()) Gfx.drawFigure(c, lookOf(u.charId, ui.game), x, y, s, { pose: POSES.open })
  },
  over(ui, c, bt) {
    const u = inCage(ui, bt)
    if (!u) return
    const { x, y, s } = cageSpot(ui, u)
    nearBars(c, x, y, s)
  },

  events: {
    ward(_ui, e, bt) {
      bt.ward = e
    },
  },

  panel(ui, c, bt, battle) {
    const cage = shownCage(bt, battle)
    if (cage) drawCage(ui, c, cage)
  },

  anyStates: ({ caged }) => [caged && { name: 'В клетке Зибек', text: 'Герой занят очищением воды.' }],
})

declare module '../state.ts' {
  interface BattleScreenState {
    ward?: EventOf<'ward'>
  }
}
