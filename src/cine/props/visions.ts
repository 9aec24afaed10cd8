// What shows between the worlds: the burning eye, the wall of amber, floating memories, and framed pictures of old stories.
import type { Context } from '../../art/canvas.ts'
import { cl, hx, LH, rgba } from '../../art/numbers.ts'
import { ell, glow, lighter, line, poly, rect, type Stop, vgrad } from '../../art/shapes.ts'
import { embers, snowfall } from '../kit/effects.ts'

/**
 * Here k drives both size and opacity, so the eye grows out of its centre as it brightens. The
 * layers go from the outside in, each on top of the last: rays, fiery disc, ring, dark iris, slit.
 */
export function taihaithEye(g: Context, x: number, y: number, k: number, t: number): void {
  // Written this way round, the test also turns away NaN, which k <= 0 would let through.
  if (!(k > 0)) return
  lighter(g, () => {
    glow(g, x, y, 120 * k, '#ff3a10', 0.35 * k)
    for (let i = 0; i < 24; i++) {
      const a = (i * 2 * Math.PI) / 24 + 0.05 * t
      // Rays start at 44 k, just inside the disc's radius of 46 k, so the disc painted afterwards
      // hides their inner ends.
      const reach = (70 + 50 * hx(i, 2, 91)) * k
      const [c, s] = [Math.cos(a), Math.sin(a)]
      line(g, rgba('#ff7a30', 0.5 * k), 1, x + 44 * k * c, y + 44 * k * s, x + reach * c, y + reach * s)
    }
  })
  // The iris height swings between 0.35 and 1 of its width. The slit does not follow: at the
  // narrowest the iris is about 12 k high from its centre while the slit still reaches 26 k.
  const opening = 0.35 + 0.65 * (0.5 + 0.5 * Math.sin(0.8 * t))
  ell(g, rgba('#ff5a1a', k), x, y, 46 * k, 46 * k)
  g.strokeStyle = rgba('#ffd080', k)
  g.lineWidth = 3 * k
  g.beginPath()
  g.arc(x, y, 40 * k, 0, Math.PI * 2)
  g.stroke()
  ell(g, rgba('#1a0404', k), x, y, 34 * k, 34 * k * opening)
  ell(g, rgba('#ff2010', k), x, y, 6 * k, 26 * k)
}

/**
 * A wall of six-sided tiles in six rows, with k fading everything together. Every other row is
 * shifted left by half a tile, 19 of 38, as in brickwork.
 */
export function amberWall(g: Context, t: number, k: number): void {
  if (!(k > 0)) return
  lighter(g, () => glow(g, 160, 110, 160, '#ffa030', 0.45 * k))
  for (let r = 0; r < 6; r++) {
    const y = 20 + 36 * r
    // A wide stage gets two more columns on either side, -2 to 10 in place of 0 to 8.
    for (let c = g._wide ? -2 : 0; c <= (g._wide ? 10 : 8); c++) {
      const x = 38 * c - 19 * (r % 2)
      // The tile is bright when hx exceeds 0.6. The + 4 keeps the first argument positive, even in
      // column -2.
      const bright = 0.4 + 0.5 * hx(c + 4, r, 93) > 0.7
      g.fillStyle = rgba(bright ? '#ffd070' : '#c88a30', 0.55 * k)
      g.beginPath()
      g.moveTo(x, y)
      g.lineTo(x + 34, y)
      g.lineTo(x + 38, y + 16)
      g.lineTo(x + 34, y + 32)
      g.lineTo(x, y + 32)
      g.lineTo(x - 4, y + 16)
      g.fill()
      // Since c and r are both added to the phase, the shimmer on the upper edges travels
      // diagonally over the wall.
      rect(g, rgba('#fff0c0', 0.3 * k * (0.5 + 0.5 * Math.sin(2 * t + c + r))), x + 4, y + 3, 26, 1)
    }
  }
}

const MEMORIES: Readonly<Record<string, readonly [light: string, dark: string] | undefined>> = {
  snow: ['#c8d8ec', '#6a7a98'],
  fire: ['#ff9a4a', '#3a0a0a'],
  ice: ['#7ad0f0', '#1a2a4a'],
  city: ['#d8b870', '#2a3048'],
}

/** One of several memories that float side by side, three in a row. */
export function memoryShard(g: Context, t: number, i: number, kind: string): void {
  // A kind that is not in the table gets a violet pair of colours.
  const [light, dark] = MEMORIES[kind] ?? ['#8a8aff', '#1a1a3a']
  g.save()
  // The grid place comes first, then a small sway: i 4 floats around x 185, y 149, by up to 6
  // across and 5 down.
  g.translate(75 + 110 * (i % 3) + 6 * Math.sin(0.7 * t + i), 59 + 90 * Math.floor(i / 3) + 5 * Math.cos(0.6 * t + i))
  // The tilt depends on i alone, so each shard keeps its own angle, at most 0.18 radians.
  g.rotate(0.18 * Math.sin(1.7 * i))
  vgrad(
    g,
    -23,
    23,
    [
      [0, light],
      [1, dark],
    ],
    -35,
    70,
  )
  for (let k = 0; k < 4; k++) {
    const h = k % 2 ? 24 : 16
    rect(g, rgba(dark, 0.7), -29 + 16 * k, 23 - h, 10, h)
  }
  g.strokeStyle = rgba('#ffffff', 0.6)
  g.lineWidth = 1
  // The line is centred half a unit inside, so its outer edge ends with the gradient at 35 and 23
  // from the middle.
  g.strokeRect(-34.5, -22.5, 69, 45)
  g.restore()
}

// The framed picture's edges on the stage.
const [LEFT, TOP, W, H] = [36, 34, 248, 172]
const BOTTOM = TOP + H

/** A gradient inside the picture. */
const sky = (g: Context, y0: number, y1: number, ...stops: Stop[]): void => vgrad(g, y0, y1, stops, LEFT, W)

function fire(g: Context, t: number): void {
  sky(g, TOP, BOTTOM, [0, '#3a0a04'], [0.5, '#c84a14'], [1, '#ffb040'])
  // The tenth bar would end 8 beyond the right edge; the clip in storyPanel cuts it off.
  for (let i = 0; i < 10; i++) {
    const h = 30 + 50 * hx(i, 1, 101)
    rect(g, '#1a0804', LEFT + 26 * i, BOTTOM - h, 22, h)
  }
  for (let i = 0; i < 7; i++) {
    const x = 56 + 34 * i
    const y = 54 + 14 * (i % 3) + 6 * t
    poly(g, '#140404', [x, y - 6, x + 7, y, x + 10, y - 4, x + 13, y, x + 20, y - 6, x + 15, y + 5, x + 10, y + 12, x + 5, y + 5])
  }
  embers(g, t, 50, 103, LEFT, LEFT + W, BOTTOM, '#ffd070')
}

/** A small standing person, their feet at the point. */
function person(g: Context, col: string, x: number, y: number): void {
  ell(g, col, x, y - 13, 3, 3)
  poly(g, col, [x - 3, y - 10, x + 3, y - 10, x + 6, y, x - 6, y])
}

function freeze(g: Context, t: number): void {
  sky(g, TOP, BOTTOM, [0, '#5a6a88'], [1, '#e8f0f8'])
  // The people pale from alpha 0.8 at t 0 to 0.2 at t 3.
  const col = rgba('#2a1a3a', 0.8 - 0.6 * cl(t / 3))
  for (let i = 0; i < 12; i++) person(g, col, 52 + 20 * i, BOTTOM - 14 - 8 * (i % 3))
  // The snow's upper edge climbs 8 per unit of t, from 176 to 136 at t 5. It is painted after the
  // people so that it buries them.
  const top = 176 - 8 * t
  sky(g, top, BOTTOM, [0, rgba('#f4f8fc', 0)], [0.3, rgba('#f4f8fc', 0.9)], [1, '#f4f8fc'])
  snowfall(g, t, 160, 105, { speed: 50, wind: 120, streak: true })
}

function founding(g: Context, t: number): void {
  sky(g, TOP, BOTTOM, [0, '#6a5a3a'], [1, '#d8c090'])
  lighter(g, () => glow(g, 160, 74, 80, '#ffd070', 0.6))
  poly(g, '#e8c060', [150, 56, 170, 56, 176, 80, 160, 94, 144, 80])
  rect(g, '#5a4a36', LEFT, BOTTOM - 62, W, 62)
  for (let x = LEFT; x < LEFT + W; x += 14) rect(g, '#6a5a44', x, BOTTOM - 74, 10, 12)
  for (let i = 0; i < 9; i++) {
    // One of the nine is lifted by 2 at a time, each for half a unit of t: at t 1.2 it is number
    // 2, whose y becomes 182.
    const y = 184 + 6 * (i % 2) - (Math.floor(2 * t) % 9 === i ? 2 : 0)
    ell(g, '#2a2014', 56 + 26 * i, y - 14, 3, 3)
    rect(g, '#2a2014', 53 + 26 * i, y - 11, 6, 11)
  }
}

/** A picture of an old story in a golden frame. */
export function storyPanel(g: Context, t: number, kind: string): void {
  vgrad(g, 0, LH, [
    [0, '#1a1208'],
    [1, '#0a0804'],
  ])
  g.save()
  g.beginPath()
  g.rect(LEFT, TOP, W, H)
  // The scenes paint past their edges and rely on this clip. It is lifted before the frame, which
  // lies wholly outside the picture.
  g.clip()
  if (kind === 'fire') fire(g, t)
  else if (kind === 'freeze') freeze(g, t)
  else founding(g, t)
  g.restore()
  g.strokeStyle = '#d8b060'
  g.lineWidth = 3
  // A stroke of 3 centred 1.5 outside touches the picture's edge without covering any of it.
  g.strokeRect(LEFT - 1.5, TOP - 1.5, W + 3, H + 3)
  g.strokeStyle = '#6a4a20'
  g.lineWidth = 1
  g.strokeRect(LEFT - 6.5, TOP - 6.5, W + 13, H + 13)
  for (const x of [LEFT - 5, LEFT + W + 5])
    for (const y of [TOP - 5, BOTTOM + 5]) poly(g, '#d8b060', [x - 5, y, x, y - 5, x + 5, y, x, y + 5])
  const aged = [
    [0, rgba('#78501e', 0.18)],
    [1, rgba('#3c280a', 0.28)],
  ] as const
  // The brown tint goes last so that it ages frame and backdrop along with the picture.
  vgrad(g, 0, LH, aged, 0, 320)
}
