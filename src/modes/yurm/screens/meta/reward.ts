// Rewards on the screens between the runs: a cell with what is given, and the button that claims it.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { ell, poly, rect, vgrad } from '../../../../art/shapes.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawLines, linesOf } from '../../../../shell/widgets/paragraph.ts'
import { yurmRewardText } from '../../../claims.ts'
import type { LevelReward } from '../../../rewards.ts'
import { K } from '../kit/palette.ts'

export type ClaimState = 'got' | 'ready' | 'closed'

export const claimState = (got: boolean, earned: boolean): ClaimState => (got ? 'got' : earned ? 'ready' : 'closed')

const CELL: Readonly<Record<ClaimState, readonly [fill: string, border: string]>> = {
  got: ['#10301c', '#3f9a62'],
  ready: ['#3a2a0c', K.gold],
  closed: ['#0c1434', '#46527e'],
}

/** An engraved plate of gold on four screws. */
function drawPlate(c: Context, x: number, y: number, w: number, h: number): void {
  const edge = Math.max(1, h / 14)
  rect(c, '#2a1804', x - edge, y - edge, w + 2 * edge, h + 2 * edge)
  const gold = [
    [0, '#fff0b4'],
    [0.45, '#f0bc4a'],
    [1, '#a8701c'],
  ] as const
  vgrad(c, y, y + h, gold, x, w)
  rect(c, '#8a5c18', x + 2 * edge, y + 2 * edge, w - 4 * edge, edge)
  rect(c, '#ffe9a0', x + 2 * edge, y + h - 3 * edge, w - 4 * edge, edge)
  for (const i of [0, 1, 2, 3])
    ell(c, '#5a3a0c', x + (i % 2 ? w - 4 * edge : 4 * edge), y + (i > 1 ? h - 4 * edge : 4 * edge), edge, edge)
  const [mx, my, r] = [x + w / 2, y + h / 2, 0.3 * h]
  const star = Array.from({ length: 10 }, (_, i) => {
    const [angle, far] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? 0.45 * r : r]
    return [mx + far * Math.cos(angle), my + far * Math.sin(angle)]
  })
  poly(c, '#6a3c08', star.flat())
}

function drawGift(c: Context, reward: LevelReward, x: number, y: number, s: number): void {
  if ('plate' in reward) {
    drawPlate(c, x + 5, y + 0.3 * s, s - 10, 0.4 * s)
    return
  }
  const [item] = Object.keys(reward.items ?? {})
  if (item) return Gfx.itemIcon(c, item, x + 4, y + 4, s - 8)
  if (reward.jade) Gfx.itemIcon(c, 'jade', x + 4, y + 4, s - 8)
  else if (reward.credits) Gfx.itemIcon(c, 'credits', x + 4, y + 4, s - 8)
}

/** A square with the first thing that a reward holds. */
export function rewardGlyph(ui: UI, c: Context, reward: LevelReward, x: number, y: number, s: number, state: ClaimState): void {
  const [fill, border] = CELL[state]
  rect(c, fill, x, y, s, s)
  ui.frameLine(x, y, s, s, border)
  drawGift(c, reward, x, y, s)
  if (state !== 'got') return
  rect(c, 'rgba(0, 0, 0, 0.5)', x, y, s, s)
  ui.text('✓', x + s / 2, y + s / 2 - 10, { size: 18, bold: true, align: 'center', col: C.ok })
}

/** Two white pixels around whatever is selected. */
export function selected(ui: UI, x: number, y: number, w: number, h: number): void {
  ui.frameLine(x - 2, y - 2, w + 4, h + 4, '#ffffff')
  ui.frameLine(x - 1, y - 1, w + 2, h + 2, '#ffffff')
}

/** The band on which the rewards lie side by side. */
export function rewardBand(ui: UI, c: Context, y: number, h: number): void {
  const band = [
    [0, '#0a1030'],
    [0.5, '#22306c'],
    [1, '#0a1030'],
  ] as const
  vgrad(c, y, y + h, band, ui.left, ui.vw)
  for (const edge of [y, y + h - 1]) rect(c, K.line, ui.left, edge, ui.vw, 1)
}

const PANEL = { x: 110, w: 420, h: 108, gift: 76 }

/** The chosen reward: its picture, its name and its button. */
export function rewardPanel(ui: UI, y: number, title: string, reward: LevelReward, button: ClaimButton): void {
  const { x, w, h, gift } = PANEL
  ui.win(x, y, w, h, { title })
  rewardGlyph(ui, ui.ctx, reward, x + 16, y + 18, gift, button.state)
  const left = x + gift + 32
  const room = w - gift - 48
  linesOf(ui, yurmRewardText(reward), room, 2, { size: 13, bold: true }).forEach((line, i) => {
    ui.text(line, left, y + 20 + 16 * i, { size: 13, bold: true })
  })
  if (button.state === 'closed' && button.from) {
    drawLines(ui, ui.wrap(button.from, room, 11), left, y + 42, 14, { size: 11, col: C.sub })
  }
  claimButton(ui, left, y + 72, room, 28, { ...button, size: 12, align: 'left' })
}

export interface ClaimButton {
  state: ClaimState
  /** What it says before the reward is earned, and once it waits. */
  closed: string
  ready?: string
  size?: number
  /** What brings the player nearer to it. */
  from?: string
  /** False leaves a reward that waits without its light. */
  lit?: boolean
  /** It lies on paper. */
  paper?: boolean
  /** Where it says why nothing can be claimed. */
  align?: 'left' | 'center'
  claim(): void
}

/** Only what can be claimed looks like a button. */
export function claimButton(ui: UI, x: number, y: number, w: number, h: number, button: ClaimButton): void {
  const { state, closed, ready = 'Забрать', size = 11, lit = true, paper, align = 'center', claim } = button
  if (state === 'ready') return ui.button(x, y, w, h, ui.clip(ready, w - 4, size, true), claim, { size, bold: true, active: lit })
  const [label, col, ink] = state === 'got' ? ['Получено', C.ok, '#1c7a3c'] : [closed, C.dim, '#6a5a44']
  const style = { size, align, col: paper ? ink : col, shadow: !paper }
  ui.text(ui.clip(label, w - 4, size), align === 'left' ? x : x + w / 2, y + (h - size) / 2 - 1, style)
  ui.hit(x, y, w, h, claim)
}
