// Things that turn up on several heroes' channels.
import type { Context } from '../../../../art/canvas.ts'
import { light } from '../../../../art/colours.ts'
import { ell, hx, path, poly, prop, rect, thing } from '../../../../cine/kit.ts'
import { placed } from '../../../intros/kit.ts'

/** A hospital bed with its mattress at the row `y`. `kid` is the hair colour of the child who sleeps in it. */
export function bed(g: Context, x: number, y: number, w: number, kid?: string): void {
  rect(g, '#e8ecf4', x, y, w, 14)
  rect(g, '#8a9ab4', x, y + 14, w, 4)
  for (const leg of [x, x + w - 4]) rect(g, '#8a9ab4', leg, y + 14, 4, 16)
  ell(g, '#ffffff', x + 14, y - 2, 12, 6)
  if (!kid) return
  ell(g, '#f2cdb0', x + 14, y - 6, 7, 6)
  ell(g, kid, x + 14, y - 10, 8, 4)
  rect(g, '#7a9ac8', x + 22, y - 6, w - 26, 10)
}

/** A closed book around the point. */
export function book(g: Context, x: number, y: number, w: number, h: number, col: string, rot = 0): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, col, -w / 2, -h / 2, w, h)
    rect(g, '#f2ecd8', w / 2 - 3, 2 - h / 2, 3, h - 4)
    rect(g, light(col, 0.3), 4 - w / 2, 6 - h / 2, w - 10, 3)
  })
}

export function mobile(g: Context, x: number, y: number, w: number, h: number, col = '#6ad0ff'): void {
  rect(g, '#1a1a22', x, y, w, h)
  rect(g, col, x + 3, y + 5, w - 6, h - 12)
  rect(g, '#5a5a66', x + w / 2 - 4, y + h - 5, 8, 2)
}

export function smiley(g: Context, x: number, y: number, r: number): void {
  const ink = '#4a2a10'
  ell(g, '#ffd040', x, y, r, r)
  for (const side of [-1, 1]) ell(g, ink, x + 0.35 * r * side, y - 0.2 * r, 0.12 * r, 0.18 * r)
  g.strokeStyle = ink
  g.lineWidth = Math.max(1, 0.12 * r)
  g.beginPath()
  g.arc(x, y + 0.05 * r, 0.5 * r, 0.3, Math.PI - 0.3)
  g.stroke()
}

const paintedSkiff = prop((g, { col }: { col: string }) => {
  poly(g, col, [-16, 0, 16, 0, 11, 6, -11, 6])
  rect(g, '#d8c090', -1, -10, 2, 10)
  poly(g, '#ffffff', [1, -11, 11, -4, 1, -3])
})

/** A small sailing boat with its deck at the row `y`. */
export function skiff(g: Context, x: number, y: number, s: number, col = '#5a6a8a'): void {
  paintedSkiff(g, x, y, { s, col })
}

const paintedNoodles = thing((g) => {
  ell(g, '#c8302a', 0, 0, 12, 5)
  poly(g, '#c8302a', [-12, 0, 12, 0, 7, 9, -7, 9])
  ell(g, '#f4e4b8', 0, -2, 10, 3.4)
  for (let i = -1; i < 2; i++) path(g, '#f4e4b8', 2, [3 * i, -2, 4 * i + 2, -9, 2 * i + 4, -17])
  path(g, '#6a3a1a', 2, [4, -2, 14, -22])
  path(g, '#6a3a1a', 2, [7, -1, 18, -20])
})

/** A bowl of noodles that are still being eaten. */
export function noodles(g: Context, x: number, y: number): void {
  paintedNoodles(g, x, y)
}

/** Bold lines that fly outward from the point, as cartoons draw speed. */
export function streaks(g: Context, x: number, y: number, t: number, col: string, n: number): void {
  for (let i = 0; i < n; i++) {
    const angle = 2 * Math.PI * hx(i, 9, 1)
    const from = 40 + ((200 * hx(i, 9, 2) + 300 * t) % 200)
    const to = from + 30 + 60 * hx(i, 9, 3)
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
    path(g, col, 1 + Math.floor(3 * hx(i, 9, 4)), [x + cos * from, y + sin * from, x + cos * to, y + sin * to])
  }
}

/** A line through x, y, x, y, … that has been drawn `k` of the way; its first stretch is always there. */
export function chalk(g: Context, pts: readonly number[], k: number, col: string, w: number): void {
  const stretches = Math.max(1, Math.floor((pts.length / 2 - 1) * k))
  g.save()
  g.lineCap = 'round'
  path(g, col, w, pts.slice(0, 2 * stretches + 2))
  g.restore()
}
