// Rewards on the screens between the runs: a cell with what is given, and the button that claims it.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { poly, rect } from '../../../../art/shapes.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { LevelReward } from '../../../rewards.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin } from '../kit/widgets.ts'

export type ClaimState = 'got' | 'ready' | 'closed'

export const claimState = (got: boolean, earned: boolean): ClaimState => (got ? 'got' : earned ? 'ready' : 'closed')

const CELL: Readonly<Record<ClaimState, readonly [fill: string, border: string]>> = {
  got: ['#10301c', '#3f9a62'],
  ready: ['#3a2a0c', K.gold],
  closed: ['#0c1434', '#46527e'],
}

function drawGift(ui: UI, c: Context, reward: LevelReward, x: number, y: number, s: number): void {
  if ('plate' in reward) {
    rect(c, '#3a2408', x + 5, y + s / 2 - 5, s - 10, 10)
    rect(c, K.gold, x + 5, y + s / 2 - 4, s - 10, 8)
    rect(c, '#fff6d4', x + 5, y + s / 2 - 4, s - 10, 1)
    return
  }
  const [item] = Object.keys(reward.items ?? {})
  if (item) return Gfx.itemIcon(c, item, x + 4, y + 4, s - 8)
  const [middle, centre] = [x + s / 2, y + s / 2]
  if (reward.jade) {
    poly(c, '#ffffff', [middle, y + 6, x + s - 7, centre, middle, y + s - 6, x + 7, centre])
    rect(c, '#9fd8ff', middle - 2, centre - 2, 4, 4)
  } else if (reward.credits) yurmCoin(ui, middle, centre, s / 3)
}

/** A square with the first thing that a reward holds. */
export function rewardGlyph(ui: UI, c: Context, reward: LevelReward, x: number, y: number, s: number, state: ClaimState): void {
  const [fill, border] = CELL[state]
  rect(c, fill, x, y, s, s)
  ui.frameLine(x, y, s, s, border)
  drawGift(ui, c, reward, x, y, s)
  if (state !== 'got') return
  rect(c, 'rgba(0, 0, 0, 0.5)', x, y, s, s)
  ui.text('✓', x + s / 2, y + s / 2 - 10, { size: 18, bold: true, align: 'center', col: C.ok })
}

/** Two white pixels around whatever is selected. */
export function selected(ui: UI, x: number, y: number, w: number, h: number): void {
  ui.frameLine(x - 2, y - 2, w + 4, h + 4, '#ffffff')
  ui.frameLine(x - 1, y - 1, w + 2, h + 2, '#ffffff')
}

export interface ClaimButton {
  state: ClaimState
  /** What it says before the reward is earned, and once it waits. */
  closed: string
  ready?: string
  size?: number
  /** False leaves a reward that waits without its light. */
  lit?: boolean
  claim(): void
}

export function claimButton(ui: UI, x: number, y: number, w: number, h: number, button: ClaimButton): void {
  const { state, closed, ready = 'Забрать', size = 11, lit = true, claim } = button
  const label = state === 'got' ? 'Получено' : state === 'ready' ? ready : closed
  const open = state === 'ready'
  ui.button(x, y, w, h, label, claim, { size, bold: open, active: open && lit, disabled: !open, within: w - 8 })
}
