// What the pack's overlays keep through one battle, and the pieces that more than one hero shows: the banner, the card of who is away.
import type { Context } from '../../art/canvas.ts'
import type { BattleScreenState } from '../../battle/screen/state.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import type { Point, UI } from '../../shell/ui.ts'
import { ease, faded, fill, polygon, unit } from './paint.ts'

/** Every `t` is the seconds since the thing began. */
export interface TromitoStage {
  /** The gynoids: their opacity, and the seconds left of their shot's flash. */
  gyn: { u: BattleUnit; t: number; a: number; shotT: number; leaving: boolean } | null
  /** The banner; `at` is the foe that a heist strikes. */
  cut: { kind: keyof typeof CUT_LEN; u: BattleUnit; at: BattleUnit | null; t: number } | null
  /** Stolen time on its way to the thief. */
  steals: { from: BattleUnit; to: BattleUnit; t: number }[]
  burst: { at: BattleUnit; t: number } | null
  clap: { text: string; t: number } | null
  /** Seconds left of each foe's flash of chains. */
  chains: Map<BattleUnit, number>
  /** The middle of each unit's next cell in the turn order, in this frame. */
  rail: Map<BattleUnit, Point>
}

export const CUT_LEN = { heist: 0.8, call: 0.85 }

export function stageOf(bt: BattleScreenState): TromitoStage {
  bt.tromito ??= { gyn: null, cut: null, steals: [], burst: null, clap: null, chains: new Map(), rail: new Map() }
  return bt.tromito
}

/** A thing that lasts `life` seconds, `dt` later. */
export function aged<T extends { t: number }>(thing: T | null, dt: number, life: number): T | null {
  if (thing) thing.t += dt
  return thing && thing.t < life ? thing : null
}

/** The line about which a banner stands. */
export const BANNER_Y = 214

/** A slanted band that slides in from one side, at `k` of its life. `draw` puts on it what it shows. */
export function banner(ui: UI, c: Context, k: number, from: -1 | 1, stripe: string, draw: () => void): void {
  // The slant is that of the 4:3 stage, however wide the screen is.
  const top = (x: number) => BANNER_Y + 30 - x / 16
  const band = (from: number, to: number, colour: string) => {
    const { left, right } = ui
    polygon(c, [left, top(left) + from, right, top(right) + from, right, top(right) + to, left, top(left) + to])
    fill(c, colour)
  }
  faded(c, unit(6 * k) * unit(5 * (1 - k)), () => {
    c.translate(from * 320 * (1 - ease(5 * k)), 0)
    band(0, 66, 'rgba(0, 0, 0, 0.78)')
    band(-5, 0, stripe)
    band(66, 71, stripe)
    draw()
  })
}

export interface AwayCard {
  veil: string
  panel: string
  rule: string
  lines: readonly [where: string, when: string]
  inks: readonly [string, string]
}

/** Veils the card with its corner at (x, y), and tells where its hero is. */
export function awayCard(ui: UI, c: Context, x: number, y: number, card: AwayCard, glyph: () => void): void {
  const { veil, panel, rule, lines, inks } = card
  // On the wide stage the hero's figure is below its plate, and wears the sign itself.
  if (!ui.wide()) {
    c.fillStyle = veil
    c.fillRect(x, y, 108, 100)
    glyph()
  }
  c.fillStyle = panel
  c.fillRect(x + 2, y + 61, 104, 37)
  c.fillStyle = rule
  c.fillRect(x + 2, y + 61, 104, 1)
  lines.forEach((line, i) => {
    ui.text(line, x + 54, y + 68 + 13 * i, { size: 9, bold: !i, align: 'center', col: inks[i], within: 102, stop: true })
  })
}

declare module '../../battle/unit.ts' {
  interface BattleUnit {
    dPink?: boolean
    dAway?: UnitFlags['away']
  }
}
declare module '../../battle/screen/state.ts' {
  interface BattleScreenState {
    tromito?: TromitoStage
  }
}
