// Grobrax with the lance: planted, it raises a wall of flame, or splits the floor up to the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { AMBER, EMBERS, FLAME, lance, tongue } from './props.ts'

const { backdrop, blastOn, blastOrder, eIn, ell, embers, eOut, FEET, felling, FLOOR, floorCrack, hump, hx, lerp } = Kit
const { LW, mainFoe, seg, shine, stageEdges, standing, vignette } = Kit

function plantTheLance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const grown = eOut(seg(t, 0.34, 0.6))
  const sink = seg(t, 0.7, 0.9)

  backdrop(S, P, 0.5, '#1a0800')
  // A ring of fire, which closes round him.
  const wall = (near: boolean): void => {
    const [rx, ry, high] = [lerp(132, 84, sink), lerp(20, 14, sink), near ? 26 : 82]
    const tongues = Array.from({ length: 27 }, (_, i): Kit.Tongue => {
      const angle = Math.PI * (near ? 1 - i / 26 : 1 + i / 26)
      const flicker = 0.72 + 0.5 * hx(i, near ? 1 : 2, 4) + 0.12 * Math.sin(15 * T + 2.6 * i)
      const x = 146 + rx * Math.cos(angle)
      return [x, 192 + ry * Math.sin(angle), lerp(14, 10, sink), high * flicker * grown, 8 * Math.sin(9 * T + 1.7 * i)]
    })
    if (grown > 0) Kit.blaze(g, ['#c22c0c', '#ff8a1c', '#ffe488'], tongues)
  }
  wall(false)
  const held = standing(S, P, 140, 0.8, { pose: t < 0.34 ? 'raise' : 'kneel', v: { ...Kit.without(P, 'glaive'), mood: 'stern' } })
  lance(g, t < 0.34 ? held.x + 6 : 168, t < 0.34 ? held.y - 40 : 92, -Math.PI / 2 + (t < 0.34 ? 0.16 : 0))
  if (t > 0.34) shine(g, 166, FLOOR, 20 + 20 * grown, AMBER, 0.6)
  wall(true)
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
  felling(S, P, 0.46)
  const how = {
    s: 0.8,
    pose: t < 0.26 ? 'raise' : t < 0.42 ? 'leap' : 'strike',
    v: { ...Kit.without(P, 'glaive'), mouth: t >= 0.26 ? 'open' : undefined },
  } as const
  const held = Kit.acted(S, P, 84, y, how)
  // Raised over the head, and driven into the floor.
  if (t < 0.42) lance(g, held.x + 10, held.y - 52, -1.35)
  else lance(g, held.x + 24, 184, 1.1)
  for (let i = 0; i < 4 && pull < 1; i++) {
    const angle = (i * Math.PI) / 2 + 3 * T
    const moteX = 84 + 40 * (1 - pull) * Math.cos(angle)
    const moteY = y - 80 + 28 * (1 - pull) * Math.sin(angle)
    shine(g, moteX, moteY, 6, FLAME, 0.9)
    ell(g, '#ffe0a0', moteX, moteY, 2, 2)
  }
  if (pull > 0.5 && t < 0.45) shine(g, 110, y - 122 + 20 * hop, 16, AMBER, 0.7)
  // It runs on under their feet.
  for (const lane of [-3, 3])
    floorCrack(g, { x: held.x + 22, y: 182 }, { x: stageEdges(g)[1] + 20, y: 180 + lane }, 11, seg(t, 0.44, 0.64), AMBER, left)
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
    from: 144,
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
