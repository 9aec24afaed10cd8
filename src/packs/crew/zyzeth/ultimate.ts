// Zyzeth: snow stands still in the air while she cuts from three sides, and the last cut parts the picture.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { ICE, katana } from './props.ts'

const { chestOf, eOut, flare, hx, lerp, LH, lighter, line, path, poly, seg, shine, skyOf, stageEdges, strokeThrough } = Kit

const STILL = 0.5
const LAST = 1.05

/** When she cuts, from where, and how the cut lies. */
const CUTS = [
  { at: 0.55, dx: -96, feet: 212, flip: false, angle: 0.5 },
  { at: 0.66, dx: 84, feet: 214, flip: true, angle: 2.5 },
  { at: 0.77, dx: -34, feet: 170, flip: false, angle: 1.2 },
] as const

/** What lies above the line slides along it by so many pixels. */
function cutPicture(g: Context, [x0, y0, x1, y1]: Kit.Stroke, by: number): void {
  const { canvas } = g
  const [dx, dy] = [by, Math.round((by * (y1 - y0)) / (x1 - x0))]
  g.save()
  g.beginPath()
  for (const [x, y] of [
    [x0, y0],
    [x1, y1],
    [x1, -200],
    [x0, -200],
  ])
    g.lineTo(x, y)
  g.clip()
  // The black bands keep still.
  g.beginPath()
  g.rect(-60, Kit.BAR, 440, LH - 2 * Kit.BAR - by)
  g.clip()
  g.setTransform(1, 0, 0, 1, 0, 0)
  // Stretched, so that nothing is bare at the left.
  g.drawImage(canvas, 0, dy, canvas.width + dx, canvas.height)
  g.restore()
  lighter(g, () => line(g, '#ffffff', 1.5, x0, y0, x1, y1))
}

/** Snow on firs, under the moon. */
function clearing(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#0a1430', '#8cb0d8', [0.6, '#2c4c80'])
  for (const [ink, snow, y, high] of [
    ['#34548c', '#7ca0d0', 188, 64],
    ['#1c3058', '#c8dcf4', 198, 92],
  ] as const)
    for (let x = left - 10, i = 0; x < right + 30; x += 30, i++) {
      const tall = high * (0.55 + 0.6 * hx(i, high, 3))
      for (let tier = 0; tier < 4; tier++) {
        const [top, half] = [y - tall * (1 - 0.22 * tier), tall * (0.1 + 0.07 * tier)]
        poly(g, ink, [x, top, x - half, top + 0.32 * tall, x + half, top + 0.32 * tall])
        poly(g, snow, [x, top, x - half, top + 0.32 * tall, x - 0.5 * half, top + 0.24 * tall])
      }
    }
  Kit.vgrad(g, 188, LH, [
    [0, '#e4f0ff'],
    [1, '#7c9cc8'],
  ])
  for (let i = 0; i < 14; i++)
    path(g, '#a8c0e0', 1.4, [
      lerp(left, right, hx(i, 1, 6)),
      194 + 18 * hx(i, 2, 6),
      lerp(left, right, hx(i, 1, 6)) + 26,
      195 + 18 * hx(i, 2, 6),
    ])
}

const SHEATHES = poseOf([4, 10, [12, 40], [24, -30], [-16, -6], [16, 2]], 'sheathes')
const DRAWS = poseOf([14, -4, [16, 50], [-10, 58], [-26, -20], [34, -4]], 'a hand on the hilt')

function cutInStoppedTime(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const still = t > STILL && t < LAST
  bgLayer(g, 'zyzeth clearing', clearing)
  S.lamp({ at: [80, 60], colour: '#d8ecff', reach: 150, shadow: '#101c40', depth: 0.55 })
  shine(g, 76, 76, 100, '#a8d8ff', 0.5)
  Kit.moon(S, 76, 76, { s: 0.7, col: '#c4d8f0' })
  Kit.snowfall(g, t > STILL && t < 1.15 ? T - t + STILL : T, 80, 2, { speed: 40, wind: -30 })
  if (t < STILL) {
    const shot = Kit.closeUp(170, { k: 2.3, pose: DRAWS, v: { mood: 'stern', closed: t < 0.2 } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    Kit.impact(g, hand.x + 4, hand.y - 4, 30, seg(t, 0.2, 0.48), '#ffffff', 2)
    return
  }
  // The colour goes out of the world with the time.
  if (still) Kit.flash(g, '#1c2c54', 0.42)
  const them = Kit.victims(S, P, 206, 204, ...CUTS.map(({ at }) => at), LAST + 0.06, LAST + 0.16)
  const { x, y } = chestOf(them)
  if (still)
    for (const { at, dx, feet, flip, angle } of CUTS) {
      const since = t - at
      if (since < -0.06) continue
      // She is here already, while one still sees her there.
      const seen = since < 0.16 ? 1 : 0.42 * Kit.waning(t, LAST - 0.1, LAST)
      const place = [
        x + dx,
        feet,
        {
          k: 2,
          s: 0.74,
          pose: since < 0 ? 'leap' : 'strike',
          flip,
          a: seen,
          v: { mood: 'stern' },
          ...(since >= 0.16 && { tint: '#8cc8ff', ta: 0.7 }),
        },
      ] as const
      S.fig(P.look, ...place)
      if (since < 0.16) {
        const hand = Kit.handOf(S, P.look, ...place)
        katana(g, hand, flip ? Math.PI - 0.3 : 0.3)
      }
      const [x0, y0, x1, y1] = strokeThrough(them, angle, 1.1)
      const k = eOut(seg(since, 0, 0.06))
      const [nx, ny] = [-(y1 - y0) / 26, (x1 - x0) / 26]
      // It stays in the air, as all does.
      poly(g, '#4aa8f0', [
        x0,
        y0,
        lerp(x0, x1, 0.6 * k) + 1.5 * nx,
        lerp(y0, y1, 0.6 * k) + 1.5 * ny,
        lerp(x0, x1, k),
        lerp(y0, y1, k),
        lerp(x0, x1, 0.6 * k) - 0.4 * nx,
        lerp(y0, y1, 0.6 * k) - 0.4 * ny,
      ])
      poly(g, '#ffffff', [
        x0,
        y0,
        lerp(x0, x1, 0.6 * k) + 0.8 * nx,
        lerp(y0, y1, 0.6 * k) + 0.8 * ny,
        lerp(x0, x1, k),
        lerp(y0, y1, k),
        lerp(x0, x1, 0.6 * k),
        lerp(y0, y1, 0.6 * k),
      ])
    }
  else {
    Kit.shadow(g, 62, 212, 48)
    S.fig(P.look, 62, 213, { k: 2, s: 0.84, flip: true, pose: SHEATHES, v: { closed: true } })
    shine(g, x, y, 90, ICE, 0.6 * Kit.dying(t, LAST, 1.4))
    Kit.shards(g, seg(t, LAST, 1.6), x, y, 22, 5, '#8adfff', 100)
  }
  flare(S, '#e8f8ff', 0.5, LAST, LAST + 0.12)
  const split = 15 * eOut(seg(t, LAST, LAST + 0.08)) * (1 - Kit.sm(seg(t, 1.24, 1.36)))
  if (split > 0.5) cutPicture(g, strokeThrough(them, -0.55, 5), Math.round(split))
}

export const zyzethUlt = {
  ult: {
    line: 'Это займёт мгновение. Следующая.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.55, 'swing'],
      [0.66, 'swing'],
      [0.77, 'swing'],
      [1.05, 'whoosh'],
      [1.2, 'crit'],
    ],
    act: cutInStoppedTime,
  },
} satisfies Partial<Kit.HeroFilms>
