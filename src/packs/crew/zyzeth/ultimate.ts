// Zyzeth: time stands still for three cuts, and the fourth sets it going again.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { ICE, katana } from './props.ts'

const { chestOf, eOut, flare, flash, hx, lerp, LH, lighter } = Kit
const { line, poly, seg, shine, skyOf, slashMark, strokeThrough } = Kit

const STILL = { from: 0.5, to: 1.15 }

const CUTS: readonly (readonly [at: number, angle: number])[] = [
  [0.55, -0.28],
  [0.66, 0.06],
  [0.77, 0.34],
]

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

function cutInStoppedTime(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const still = t > STILL.from && t < STILL.to
  const left = 1 - seg(t, 1.25, 1.6)

  skyOf(g, '#060c1c', '#4a6a8c', [0.7, '#1a2c4a'])
  shine(g, 66, 74, 80, '#a8d8ff', 0.5)
  Kit.ell(g, '#e8f4ff', 66, 74, 25, 25)
  Kit.ell(g, '#c8dcf0', 58, 68, 5, 4)
  Kit.ell(g, '#c8dcf0', 74, 82, 7, 5)
  poly(g, '#2a4264', [-60, 190, -20, 140, 30, 166, 70, 150, 150, 176, 240, 128, 290, 156, 330, 138, 380, 170, 380, 190])
  poly(g, '#e8f0fa', [-60, 186.6, 380, 167.4, 380, LH, -60, LH])
  Kit.snowfall(g, still ? STILL.from : T, 60, 2, { speed: 26, wind: -12 })
  const them = Kit.victims(S, P, 236, 200, ...CUTS.map(([at]) => at), 1.1, 1.22)
  const { x, y } = chestOf(them)
  // She is gone for the last cut, and stands there again when it is over.
  const seen = t < 1.1 ? 1 - seg(t, 1, 1.1) : seg(t, 1.3, 1.4)
  const pose = t < STILL.from ? 'stand' : t < 1.1 ? 'strike' : 'guard'
  if (seen > 0) {
    const hand = Kit.acted(S, P, 108, 262, { a: seen, pose, v: pose === 'guard' ? { closed: true } : undefined })
    if (pose === 'strike') katana(g, hand, lerp(-0.9, 0.3, eOut(seg(t, STILL.from, 0.7))))
  }
  if (t < STILL.from) {
    const drawn = seg(t, 0.1, 0.45)
    shine(g, 128, 186, 26, ICE, 0.5 * drawn)
    line(g, '#ffffff', 2, 128, 186, 128 - 5 * drawn, 186 - 14 * drawn)
  }
  for (const [at, angle] of CUTS) {
    const stroke = strokeThrough(them, angle, 1.2)
    slashMark(g, [ICE, 6, '#ffffff', 1], stroke, eOut(seg(t, at, at + 0.05)), 1 - seg(t, 1, 1.15))
  }
  if (still) flash(g, '#0a1428', 0.25 * Math.sin(Math.PI * seg(t, STILL.from, STILL.to)))
  slashMark(g, [ICE, 10, '#ffffff', 3], strokeThrough(them, -0.55, 2), eOut(seg(t, 1.05, 1.2)), left)
  const frozen = eOut(seg(t, 1.15, 1.3)) * left
  shine(g, x, y, 90, ICE, 0.5 * frozen)
  for (let i = 0; i < 9 && frozen > 0; i++) {
    Kit.crystal(
      g,
      x - 60 + 15 * i,
      y - 26 + 56 * hx(i, 2, 12),
      14 + 18 * hx(i, 3, 12),
      -Math.PI / 2 + 2 * hx(i, 4, 12) - 1,
      frozen,
    )
  }
  flare(S, '#e8f8ff', 0.7, 1.05, 1.25)
  const split = 13 * eOut(seg(t, 1.1, 1.2)) * (1 - Kit.sm(seg(t, 1.3, 1.42)))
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
