// What the overlays of the pack's heroes share.
import type { Context } from '../../art/canvas.ts'
import { TEXT_EDGE } from '../../battle/screen/notices.ts'
import type { EnemyLayout, Spot } from '../../battle/screen/placement.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import type { UI } from '../../shell/ui.ts'

export const VIOLET = '#b48aff'
export const GOLD = '#ffd060'
export const TEAL = '#7ae8e0'
export const ICE = '#a8d8ff'
export const LILAC = '#c8a8ff'
export const ROSE = '#ff8a8a'
export const MINT = '#9af0c8'
export const AMBER = '#f0d070'

/** A summon as the player has seen it so far. */
export interface Shown {
  u: BattleUnit
  /** Seconds on the stage, and how much of it is there. */
  t: number
  a: number
  leaving: boolean
}

export interface FivesView {
  /** `zap` and `hop` are the seconds for which they still spark and bounce. */
  lord: (Shown & { hits: number; zap: number }) | null
  dethain: (Shown & { wind: number; hop: number }) | null
}

export const turnsOf = ({ buffs }: BattleUnit, title: string): number => buffs.find(({ name }) => name === title)?.turns ?? 0

/** The foes that still stand, with their spots. */
export const onStage = (lay: EnemyLayout): [BattleUnit, Spot][] => [...lay].filter(([u]) => !u.dead && !u.gone)

/** A soft round light of the colour `rgb`. */
export function glow(c: Context, x: number, y: number, from: number, to: number, rgb: string, strength: number): void {
  const light = c.createRadialGradient(x, y, from, x, y, to)
  light.addColorStop(0, `rgba(${rgb}, ${strength.toFixed(3)})`)
  light.addColorStop(1, `rgba(${rgb}, 0)`)
  c.fillStyle = light
  c.fillRect(x - to, y - to, 2 * to, 2 * to)
}

/** A line of state over the two buttons of the command panel, which begins at (x, y). */
export function notice(ui: UI, text: string, x: number, y: number, col: string): void {
  ui.text(text, x + 88, y + 56, { size: 9, bold: true, align: 'center', col, edge: TEXT_EDGE })
}
