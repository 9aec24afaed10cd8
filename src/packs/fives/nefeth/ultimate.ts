// Nefeth's ultimate: he bows to the garden, and his lance of light leaves roses behind it.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, flare, FLOOR, hero, hump, hx, lerp, poly, rgba, seg, shine, waning } = Kit

function thrustOfRoses(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = Kit.stageEdges(g)
  const thrust = eased(t, 0.95, 1.35)
  const bright = waning(t, 1.2, 1.6)
  const along = (share: number): [x: number, y: number] => [lerp(150, right + 10, share), lerp(130, 110, share)]

  Fives.garden(g, 190)
  Fives.beam(g, 120, 80, '#ffd8b0', 0.08 + 0.17 * eased(t, 0.2, 0.8))
  hero(S, P, 120, Fives.FEET, { v: t < 0.95 ? { closed: true } : undefined, rot: 0.05 * hump(seg(t, 0.2, 0.9)) })
  Fives.roseBed(g, T, FLOOR, 9)
  Fives.petals(g, T, 40, 2, '#ff9ab0', left, right, 20, 220)
  if (thrust > 0) {
    const [x, y] = along(thrust)
    poly(g, rgba('#ff8aa0', 0.7 * bright), [144, 130, 160, 119, x + 8, y, 162, 139])
    poly(g, rgba('#ffffff', bright), [148, 130, 161, 125, x, y, 162, 133])
    shine(g, x, y, 34, '#ff8aa0', bright)
    for (let i = 0; i < 12; i++) {
      const [roseX, roseY] = along((thrust * (i + 0.5)) / 12)
      Fives.rose(g, roseX, roseY + (i % 2 ? 1 : -1) * (8 + 16 * thrust * hx(i, 2, 2)), 5 * thrust, undefined, bright)
    }
  }
  flare(S, '#ffd0d8', 0.5, 0.95, 0.998)
}

export const nefethUlt = {
  ult: {
    line: 'Пока не увижу это сияние ещё раз...',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'strum'],
      [0.95, 'swing'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: thrustOfRoses,
  },
} satisfies Partial<Kit.HeroFilms>
