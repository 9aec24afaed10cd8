// What the blows of follow-ups are painted with, as they run along their panels. A hero's are the follow-up.ts of its room:
// `addFollowUps({ girlpower: { charId: 'dashas', name: 'Вспышка', mark: 'counter', act: iceArrow } })`.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../kit.ts'
import type { FollowDef, PanelFrame } from './table.ts'

const { cl, eOut, lerp, lighter, line, rgba, ring } = Kit
export const TURN = 2 * Math.PI
export const WHITE = '#ffffff'
export const GOLD = '#ffe080'
export const ICE = '#8adfff'
export const FROST = '#d8f4ff'
export const VIOLET = '#c07aff'

export type Motif = FollowDef['act']

export type Growth = readonly [from: number, to: number]

export const laneOf = ({ y, h }: PanelFrame, share: number): number => y + share * h

/** How far a third of the panel's life that begins at `from` has come. */
export const third = (k: number, from: number): number => cl(3 * (k - from))
export const running = (q: number): boolean => q > 0 && q < 1

export function streak(c: Context, col: string, a: number, w: number, x0: number, x1: number, y: number): void {
  lighter(c, () => line(c, rgba(col, a), w, x0, y, x1, y))
}

export interface Impact {
  readonly col: string
  readonly glow: Growth
  readonly ring?: Growth
  readonly ringCol?: string
  readonly rays?: number
}

/** It swells and fades while `q` runs from 0 to 1. */
export function impact(
  c: Context,
  x: number,
  y: number,
  q: number,
  { col, glow, ring: wave, ringCol = WHITE, rays = 0 }: Impact,
): void {
  if (!running(q)) return
  lighter(c, () => {
    Kit.glow(c, x, y, lerp(...glow, q), col, 1 - q)
    if (wave) ring(c, rgba(ringCol, 1 - q), 2, x, y, lerp(...wave, q))
    for (let i = 0; i < rays; i++) Kit.ray(c, rgba(WHITE, 1 - q), 1.5, x, y, (TURN * i) / rays + 0.3, lerp(8, 24, eOut(q)))
  })
}

export const fireBurst = (glow: Growth): Impact => ({ col: '#ff7a30', glow, ring: [6, 24], ringCol: '#ffe0b0' })

/** A leap from the free place to the far one, `height` high. */
export function leap({ k, free, far }: PanelFrame, lane: number, height: number): Kit.Point {
  const flown = eOut(third(k, 0.05))
  return { x: lerp(free, far, flown), y: lane - height * Math.sin(Math.PI * flown) }
}
