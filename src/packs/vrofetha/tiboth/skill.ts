// Tiboth twirls two pistols and shoots every foe twice.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, breath, chestOf, during, flashOf, foes, hitAll, lightBeam } = Kit
const { mote, placed, rect, seg, standing, thrown, vignette, without } = Kit

function pistol(g: Context, x: number, side: number, twirl: number): void {
  placed(g, x, 152, side * twirl, 1, () => {
    g.scale(side, 1)
    rect(g, '#6a4a2a', -1, -1, 3, 7)
    rect(g, '#3a3a44', 0, -4, 12, 4)
    rect(g, '#c8c8d0', 0, -4, 12, 1)
  })
}

function twirlAndFire(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const twirl = 6 * Math.PI * seg(t, 0.02, 0.3)
  const muzzle = { x: 112, y: 150 }

  backdrop(S, P, 0.55, '#0a0a10')
  foes(S, P, { flash: flashOf(P, t, 0.36, 0.08, 0.12) })
  standing(S, P, 80, 0.76, { v: without(P, 'revolvers') })
  for (const side of [-1, 1]) pistol(g, 80 + 19 * side, side, twirl)
  for (const [i, one] of P.foes.entries()) {
    if (t >= 0.75 || !during(t - 0.08 * i, 0.34, 0.43)) continue
    const { x, y } = chestOf(one)
    lightBeam(g, '#ffe0a0', 1, muzzle, { x, y: y + (t - 0.08 * i < 0.38 ? -3 : 3) }, 1)
    mote(g, muzzle, 2, '#ffd060', '#ffffff')
  }
  hitAll(g, P, t, 0.36, 0.08, 'phys')
  for (let i = 0; i < 6; i++) {
    const fallen = seg(t - 0.05 * i, 0.4, 0.6)
    const { x, y } = thrown({ x: 104, y: 148 }, { x: 108 + 3 * i, y: 196 }, fallen, 20)
    if (fallen > 0 && fallen < 1) rect(g, '#e0b040', x, y, 2, 1)
  }
  for (const side of [-1, 1]) breath(g, 80 + 32 * side, 144, seg(t, 0.8, 1), '#c8c8d0')
  vignette(g, 0.35)
}

export const tibothSkill = {
  skill: {
    line: 'Серия седьмая!',
    d: 1,
    sfx: [
      [0.02, 'swing'],
      [0.36, 'hit'],
      [0.48, 'hit'],
      [0.6, 'crit'],
    ],
    act: twirlAndFire,
  },
} satisfies Partial<Kit.HeroFilms>
