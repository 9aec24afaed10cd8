// The sign of a Path: its emblem is traced, fills with light and bursts.
import type { Context } from '../../art/canvas.ts'
import { dark, light } from '../../art/colours.ts'
import { pathCanvas, pathShapes } from '../../art/icons/emblems/emblems.ts'
import * as Kit from '../../cine/cut-ins/kit.ts'
import { Cache } from '../../core/cache.ts'
import { fxOf, MX, MY } from './path-fx.ts'
import type { IntroParams } from './table.ts'
import { star4 } from './ticket.ts'

const { eOut, lerp, rgba, seg, sm } = Kit
const WHITE = '#ffffff'

export const SIGN = 1.45
/** The emblem's size. */
const EMB = 72
const RAR: Readonly<Record<number, string>> = { 4: '#c08aff', 5: '#ffd060' }

export const rarityColour = (rarity: number): string => RAR[rarity] ?? RAR[4]

interface Stroke {
  /** A closed one ends on its first point again. */
  readonly pts: readonly (readonly [number, number])[]
  readonly steps: readonly number[]
  readonly length: number
  readonly every: number
}

const outlines = new Cache<Stroke[]>(16)

const shapes = (path: string): Stroke[] =>
  outlines.get(path, () =>
    pathShapes(path).map(({ pts: own, open, every }) => {
      const pts = open ? own : [...own, own[0]]
      const steps = pts.slice(1).map(([x, y], i) => Math.hypot(x - pts[i][0], y - pts[i][1]))
      return { pts, steps, length: steps.reduce((sum, step) => sum + step, 0), every }
    }),
  )

/** The emblem's outlines, all of them drawn to the share `k`. */
function trace(g: Context, path: string, size: number, k: number, col: string, a: number): void {
  if (k <= 0 || a <= 0) return
  const place = (x: number, y: number): [number, number] => [MX + ((x - 16) * size) / 32, MY + ((y - 16) * size) / 32]
  Kit.lighter(g, () => {
    g.lineJoin = 'round'
    for (const { pts, steps, length, every } of shapes(path)) {
      let head = place(...pts[0])
      const walked = [...head]
      for (let i = 0, left = k * length; i < steps.length && left > 0; left -= steps[i++]) {
        if (i % every === 0) star4(g, ...head, 2.5, rgba(WHITE, 0.8 * a))
        const share = Math.min(1, left / steps[i])
        head = place(lerp(pts[i][0], pts[i + 1][0], share), lerp(pts[i][1], pts[i + 1][1], share))
        walked.push(...head)
      }
      Kit.path(g, rgba(col, 0.25 * a), 3, walked)
      Kit.path(g, rgba(col, 0.9 * a), 1, walked)
      if (k === 1) continue
      Kit.glow(g, ...head, 7, WHITE, 0.9 * a * Math.min(1, 8 * (1 - k)))
      Kit.rect(g, WHITE, ...head, 1, 1)
    }
  })
}

function emblem(g: Context, path: string, x: number, y: number, col: string, a: number, scale: number): void {
  const picture = a > 0 && scale > 0 && pathCanvas(path, EMB, col)
  if (!picture) return
  const side = Math.round(EMB * scale)
  g.save()
  g.globalAlpha *= a
  g.drawImage(picture, Math.round(x - side / 2), Math.round(y - side / 2), side, side)
  g.restore()
}

export function sign(S: Kit.CineStage, { path, rar }: IntroParams, t: number): void {
  const { g } = S
  const fx = fxOf(path)
  const col = rarityColour(rar)
  const o = seg(t, 1, SIGN)
  const fill = sm(seg(t, 0.5, 0.85))
  const [scale, a] = fx.em(o)
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#020308'],
    [0.55, dark(fx.hue, 0.86)],
    [1, '#030410'],
  ])
  Kit.stars(g, t, 60, 5, 0.6)
  fx.bg(g, S, t, o)
  Kit.addGlow(g, MX, MY, 64 + 30 * fill, col, 0.35 * fill * a)
  Kit.addGlow(g, MX, MY, 28, WHITE, 0.22 * fill * a)
  Kit.lighter(g, () => Kit.ring(g, rgba(col, 0.6 * fill * a), 1, MX, MY, 54 * scale))
  trace(g, path, EMB * scale, eOut(seg(t, 0.06, 0.7)), col, a * (1 - fill / 2))
  emblem(g, path, MX + 1, MY + 2, dark(col, 0.55), 0.9 * fill * a, scale)
  emblem(g, path, MX, MY, light(col, 0.35), fill * a, scale)
  Kit.lighter(g, () => emblem(g, path, MX, MY, WHITE, 0.6 * seg(t, 0.85, 1) * (1 - seg(t, 1, 1.1)), scale))
  if (o <= 0) return
  fx.out(g, S, t, o)
  Kit.flash(g, fx.flash, sm(seg(o, fx.flashFrom ?? 0.6, 1)))
}
