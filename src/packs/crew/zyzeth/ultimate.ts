// Zyzeth: time stands still for three cuts, and the fourth sets it going again.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, flare, flash, hero, hx, LH, poly, seg, addGlow, skyOf, slashMark } = Kit
export const ICE = '#8adfff'
const STILL = { from: 0.5, to: 1.15 }
const CUTS: readonly (readonly [at: number, Kit.Stroke])[] = [
  [0.55, [150, 96, 300, 104]],
  [0.66, [150, 132, 310, 124]],
  [0.77, [150, 160, 300, 170]],
]

function cutInStoppedTime(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const still = t > STILL.from && t < STILL.to
  const left = 1 - seg(t, 1.25, 1.6)

  skyOf(g, '#060c1c', '#4a6a8c', [0.7, '#1a2c4a'])
  poly(g, '#e8f0fa', [-60, 186.6, 380, 167.4, 380, LH, -60, LH])
  Kit.snowfall(g, still ? STILL.from : T, 60, 2, { speed: 26, wind: -12 })
  if (t < 1.1) hero(S, P, 108, 262, { a: 1 - seg(t, 1, 1.1) })
  if (t < 1) addGlow(g, 128, 186, 26, ICE, 0.5 * seg(t, 0.1, 0.45))
  for (const [at, stroke] of CUTS) slashMark(g, [ICE, 6, '#ffffff', 1], stroke, eOut(seg(t, at, at + 0.05)), 1 - seg(t, 1, 1.15))
  if (still) flash(g, '#0a1428', 0.25 * Math.sin(Math.PI * seg(t, STILL.from, STILL.to)))
  slashMark(g, [ICE, 10, '#ffffff', 3], [40, 200, 300, 40], eOut(seg(t, 1.05, 1.2)), left)
  const frozen = eOut(seg(t, 1.15, 1.3)) * left
  for (let i = 0; i < 9 && frozen > 0; i++) {
    Kit.crystal(g, 110 + 15 * i, 90 + 60 * hx(i, 2, 12), 14 + 18 * hx(i, 3, 12), -Math.PI / 2 + 2 * hx(i, 4, 12) - 1, frozen)
  }
  flare(S, '#e8f8ff', 0.7, 1.05, 1.25)
}

Kit.addFilms('zyzeth', {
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
})
