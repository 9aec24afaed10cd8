// What the overlays of the pack's heroes share.
import type { Context } from '../../art/canvas.ts'
import type { EnemyLayout, Spot } from '../../battle/screen/placement.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import type { UI } from '../../shell/ui.ts'
import type { TextStyle } from '../../shell/widgets/text.ts'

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

/** Words on a dark plate of their own, centred on `x`. */
export function plate(ui: UI, c: Context, text: string, x: number, y: number, style: TextStyle & { size: number }): void {
  const w = ui.measure(text, style.size, style.bold, style.serif) + 8
  const left = Math.min(x - w / 2, ui.right - 4 - w)
  c.fillStyle = 'rgba(4, 6, 20, 0.78)'
  c.fillRect(Math.round(left), Math.round(y) - 2, Math.round(w), style.size + 5)
  ui.text(text, left + 4, y, style)
}

/** A line of state over the command panel, which begins at `y`, and its plate. */
export function notice(ui: UI, c: Context, text: string, y: number, col: string): void {
  plate(ui, c, text, ui.right, y - 40, { size: 9, bold: true, col })
}
