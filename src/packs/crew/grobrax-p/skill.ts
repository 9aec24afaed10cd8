// Grobrax with the lance: planted, it raises a wall of flame, or splits the floor up to the foes.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { AMBER, FLAME, lance } from './ultimate.ts'

const { backdrop, blastOn, blastOrder, during, eIn, ell, embers, eOut, FEET, FLOOR, floorCrack, hero, hump } = Kit
const { hx, lerp, lighter, LW, mainFoe, poly, reeling, rgba, seg, shine, shockRing, standing, vignette } = Kit
const EMBERS = '#ffd070'

/** A tongue of fire that stands on the point, with a pale core. */
function tongue(g: Context, x: number, y: number, half: number, h: number, sway: number, a: number): void {
  lighter(g, () => {
    poly(g, rgba('#ff7a20', 0.55 * a), [
      x - half,
      y,
      x - 0.8 * half - sway,
      y - 0.4 * h,
      x + sway,
      y - h,
      x + 0.8 * half - sway,
      y - 0.35 * h,
      x + half,
      y,
    ])
    poly(g, rgba('#ffe0a0', 0.6 * a), [x - 0.45 * half, y, x - 0.6 * sway, y - 0.6 * h, x + 0.45 * half, y])
  })
}

function plantTheLance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const grown = eOut(seg(t, 0.3, 0.6))
  const sink = seg(t, 0.7, 0.9)

  backdrop(S, P, 0.5, '#1a0800')
  for (let i = 0; i < 14 && grown > 0; i++) {
    const height = (60 + 50 * hx(i, 1, 4)) * grown * lerp(1, 0.4, sink)
    tongue(g, 40 + 18 * i, FLOOR, 9, height, 4 * Math.sin(14 * T + 2 * i), 1 - sink)
  }
  standing(S, P, 140, 0.78)
  lance(g, 166, lerp(74, 104, eOut(seg(t, 0, 0.25))), -Math.PI / 2)
  if (t > 0.25) shine(g, 166, FLOOR, 20 + 20 * grown, AMBER, 0.6)
  shine(g, 140, 144, 60, AMBER, 0.5 * sink)
  shockRing(g, '#ffd080', 2, 140, 144, lerp(90, 50, eOut(sink)), sink)
  embers(g, T, 20, 3, 0, LW, FLOOR, EMBERS)
  vignette(g, 0.4)
}

function splitTheFloor(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const hop = seg(t, 0.28, 0.42)
  const y = FEET - 30 * hump(hop)
  const pull = eIn(seg(t, 0.05, 0.28))
  const left = 1 - seg(t, 0.75, 0.95)

  backdrop(S, P, 0.6, '#1a0600')
  reeling(S, P, 0.6, during(t, 0.46, 0.66))
  lance(g, 110, y - 140 + 20 * hop, -Math.PI / 2)
  hero(S, P, 84, y, { s: 0.78, rot: 0.08 * hop })
  for (let i = 0; i < 4 && pull < 1; i++) {
    const angle = (i * Math.PI) / 2 + 3 * T
    const moteX = 84 + 40 * (1 - pull) * Math.cos(angle)
    const moteY = y - 80 + 28 * (1 - pull) * Math.sin(angle)
    shine(g, moteX, moteY, 6, FLAME, 0.9)
    ell(g, '#ffe0a0', moteX, moteY, 2, 2)
  }
  if (pull > 0.5 && t < 0.45) shine(g, 110, y - 122 + 20 * hop, 16, AMBER, 0.7)
  floorCrack(g, { x: 114, y: 208 }, main, 8, seg(t, 0.44, 0.62), AMBER, left)
  for (const one of blastOrder(P)) {
    const risen = eOut((t - (one === main ? 0.52 : 0.58)) / 0.1)
    for (let j = 0; j < 4 && risen > 0; j++)
      tongue(g, one.x - 12 + 8 * j, one.y + 4, 4, risen * one.s * (0.6 + 0.3 * Math.sin(12 * T + j)), j - 1.5, left)
  }
  blastOn(S, P, 'fire', [0.52, 1], [0.58, 0.7])
  if (t > 0.7) embers(g, T, 20, 11, 0, LW, FLOOR, EMBERS)
  vignette(g, 0.4)
}

export const grobrax_pSkill = {
  skill: {
    line: 'Погреемся!',
    d: 0.9,
    sfx: [
      [0.02, 'step'],
      [0.3, 'rumble'],
      [0.68, 'shield'],
    ],
    act: plantTheLance,
  },
  cuts: {
    magma: {
      line: 'Магма, вперёд!',
      enhanced: true,
      d: 0.95,
      sfx: [
        [0.02, 'rumble'],
        [0.36, 'swing'],
        [0.46, 'crit'],
      ],
      act: splitTheFloor,
    },
  },
} satisfies Partial<Kit.HeroFilms>
