// Tiboth twirls two pistols and shoots every foe twice.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, breath, chestOf, during, flashOf, foes, hitAll, lightBeam, placed, poseOf, rect, seg, addGlow, standing } = Kit
const { thrown, vignette, without } = Kit

const GUNS = [
  { x: 78, y: 128 },
  { x: 102, y: 128 },
]
const AIMS = poseOf([0, 0, [4, 90, 0.6], [0, 58, 0.45], [0, 0], [0, 0]], 'twirls two pistols')

function twirlAndFire(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const twirl = 6 * Math.PI * seg(t, 0.02, 0.3)
  const muzzle = { x: 114, y: 128 }

  backdrop(S, P, 0.55, '#0a0a10')
  foes(S, P, { flash: flashOf(P, t, 0.36, 0.08, 0.12) })
  standing(S, P, 80, 0.76, { v: without(P, 'revolvers'), pose: AIMS })
  for (const [i, { x, y }] of GUNS.entries())
    placed(g, x, y, i ? twirl : Math.PI - twirl, 1, () => rect(g, '#3a3a44', 0, -2, 12, 4))
  for (const [i, one] of P.foes.entries()) {
    for (const at of [0.34, 0.38]) {
      if (!during(t - 0.08 * i, at, at + 0.05) || !during(t, 0.32, 0.75)) continue
      lightBeam(g, '#ffe0a0', 1, muzzle, chestOf(one), 1)
      addGlow(g, muzzle.x, muzzle.y, 8, '#ffd060', 1)
    }
  }
  hitAll(g, P, t, 0.36, 0.08, 'phys')
  for (let i = 0; i < 6; i++) {
    const fallen = seg(t - 0.05 * i, 0.4, 0.6)
    const { x, y } = thrown({ x: 104, y: 128 }, { x: 108 + 3 * i, y: 196 }, fallen, 20)
    if (during(fallen, 0, 1)) rect(g, '#e0b040', x, y, 2, 1)
  }
  for (const { x, y } of GUNS) breath(g, x, y - 6, seg(t, 0.8, 1), '#c8c8d0')
  vignette(g, 0.35)
}

Kit.addFilms('tiboth', {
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
})
