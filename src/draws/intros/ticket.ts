// The pass that paid for the draw, as the entrances paint it.
import type { Context } from '../../art/canvas.ts'
import { addGlow, placed, poly, rect } from '../../cine/cut-ins/kit.ts'

export const TICKET = {
  ev: ['#d03040', '#6a1220', '#ffd870'],
  standard: ['#58ace4', '#2a8496', '#ffffff'],
} as const satisfies Record<string, readonly [face: string, back: string, trim: string]>

/** `thin`: its waist as a share of its points. */
export function star4(g: Context, x: number, y: number, r: number, col: string, thin = 0.22): void {
  const waist = thin * r
  placed(g, x, y, 0, 1, () =>
    poly(g, col, [0, -r, waist, -waist, r, 0, waist, waist, 0, r, -waist, waist, -r, 0, -waist, -waist]),
  )
}

export interface TicketOptions {
  readonly a?: number
  readonly s?: number
  /** Turned about its upright axis: π shows the back. */
  readonly spin?: number
  readonly rot?: number
  /** The standard banner's colours. */
  readonly standard?: boolean
  readonly glow?: number
}

export function ticket(
  g: Context,
  x: number,
  y: number,
  { a = 1, s = 1, spin = 0, rot = 0, standard, glow = 1 }: TicketOptions = {},
): void {
  if (a <= 0) return
  const [face, back, trim] = TICKET[standard ? 'standard' : 'ev']
  const [w, h] = [14 * s, 8 * s]
  const facing = Math.cos(spin)
  addGlow(g, x, y, 9 * s + 6, trim, 0.5 * a * glow)
  placed(g, x, y, rot, 1, () => {
    g.globalAlpha *= Math.min(1, a)
    g.scale(Math.max(0.12, Math.abs(facing)), 1)
    rect(g, trim, -w / 2 - 1, -h / 2 - 1, w + 2, h + 2)
    rect(g, facing < 0 ? back : face, -w / 2, -h / 2, w, h)
    if (facing < 0) {
      star4(g, 0, 0, 0.3 * h, trim)
      return
    }
    star4(g, (h - w) / 2, 0, 0.36 * h, trim)
    rect(g, trim, h - w / 2, -0.22 * h, 0.42 * w, Math.max(1, 0.7 * s))
    rect(g, trim, h - w / 2, 0.12 * h, 0.28 * w, Math.max(1, 0.5 * s))
  })
}
