// Grobrax with the lance: a wall of plates rises, and the burning lance is thrown over it.
// Planted, it raises a wall of flame, or splits the floor up to the foes.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { mix } from '../../../../art/colours.ts'
import * as Kit from '../../kit.ts'

const { backdrop, blastOn, blastOrder, eIn, ell, embers, eOut, FEET, felling, FLOOR, floorCrack, hump, hx, lerp, LH } = Kit
const { lighter, line, LW, mainFoe, poly, rect, rgba, seg, shine, shockRing, stageEdges, standing, vignette } = Kit
const EMBERS = '#ffd070'
const FLAME = '#ff8a20'
const AMBER = '#ffb040'

/** The row in which the wall stands on the floor. */
const GROUND = 178

/** Five rows of six-sided plates that come up out of the floor; the wide stage has four columns more. */
function wall(g: Context, rise: number): void {
  const spare = g._wide ? 2 : 0
  const [left, right] = stageEdges(g)
  const sunk = 150 * (1 - rise)
  clipped(g, { x: left, y: 0, w: right - left, h: GROUND }, () => {
    rect(g, '#2c1808', left, 28 + sunk, right - left, GROUND)
    for (let row = 0; row < 5; row++) {
      for (let column = -spare; column < 9 + spare; column++) {
        const [x, y] = [38 * column + (row % 2 ? 19 : 0), 48 + 33 * row + sunk]
        const lit = hx(column + spare, row, 3)
        poly(g, mix('#5a3410', '#a4702c', lit), Kit.hexCorners(x, y, 20))
        poly(g, mix('#744818', '#c88a38', lit), Kit.hexCorners(x - 1, y - 1, 15))
      }
    }
  })
  Kit.vgrad(g, GROUND, LH, [
    [0, rgba('#3a1c08', rise)],
    [0.2, rgba('#7a4a1c', rise)],
    [1, rgba('#2a1206', rise)],
  ])
}

/** With its tip at the point. */
function lance(g: Context, x: number, y: number, rot: number): void {
  Kit.placed(g, x, y, rot, 1, () => {
    line(g, '#3a2a20', 4, -200, 0, -22, 0)
    line(g, '#c88a30', 1, -200, -1, -22, -1)
    poly(g, AMBER, [0, 0, -22, 6, -30, 0, -22, -6])
    poly(g, '#fff0c0', [0, 0, -28, 0, -22, -5])
  })
}

/** Where he stands, clear of the foes. */
const HIS = 76

function throwTheLance(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const rise = eOut(seg(t, 0, 0.5))
  const held = { x: 152, y: 46 }
  const struck = { x: 250, y: 190 }

  Kit.backdrop(S, P, 0.62, '#140600')
  Kit.shine(g, 150, 150, 170, FLAME, 0.35)
  wall(g, rise)
  // He kneels while the wall grows, and throws from the shoulder.
  const pose = t < 0.5 ? 'kneel' : t < 0.9 ? 'raise' : 'strike'
  const him = { s: 0.9, pose, v: { ...Kit.without(P, 'glaive'), mood: 'serious' } } as const
  const hand = Kit.handOf(S, P.look, HIS, 208, { k: 2, ...him })
  if (t < 0.5) Kit.hero(S, P, HIS, 208, him)
  if (t < 0.9) {
    // Its tip is far from the hand that holds it by the middle.
    const heading = t < 0.5 ? -1.45 : lerp(-1.45, -0.1, eOut(seg(t, 0.5, 0.7)))
    const tip = { x: hand.x + 100 * Math.cos(heading), y: hand.y + 100 * Math.sin(heading) }
    lance(g, tip.x, tip.y, heading)
    Kit.shine(g, tip.x, tip.y, 26 + 5 * Math.sin(14 * T), FLAME, 0.85)
    embers(g, T, 14, 3, tip.x - 14, tip.x + 14, 130)
  }
  // The raised shaft passes behind his head.
  if (t >= 0.5) Kit.hero(S, P, HIS, 208, him)
  if (t >= 0.9) {
    // It comes down among the foes, and stays there in its fire.
    const { x, y } = Kit.thrown(held, struck, eIn(seg(t, 0.9, 1.12)))
    const heading = Math.atan2(struck.y - held.y, struck.x - held.x)
    lance(g, x, y, heading)
    if (t < 1.12) Kit.fireTail(g, x, y, heading, 150, 9, FLAME)
    Kit.shine(g, x, y, 34, FLAME, 0.9)
    const burnt = seg(t, 1.12, 1.45)
    for (let i = 0; i < 7 && burnt > 0; i++) {
      const high = (30 + 44 * hx(i, 1, 8)) * eOut(3 * burnt) * (0.85 + 0.15 * Math.sin(20 * T + 2 * i))
      tongue(g, x + 19 * (i - 3), FLOOR, 11, high, 4 * Math.sin(9 * T + i), 1 - 0.5 * burnt)
    }
    shockRing(g, EMBERS, 4, x, y - 10, 20 + 100 * eOut(burnt), Kit.dying(t, 1.12, 1.4))
  }
  embers(g, T, 40, 5, 0, LW, FLOOR)
  Kit.flare(S, '#ffa040', 0.6, 1.12, 1.45)
}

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
  const grown = eOut(seg(t, 0.34, 0.6))
  const sink = seg(t, 0.7, 0.9)

  backdrop(S, P, 0.5, '#1a0800')
  // A ring of fire, which closes round him.
  const wall = (near: boolean): void => {
    for (let i = 0; i < 10 && grown > 0; i++) {
      const angle = Math.PI * (near ? 1 - (i + 0.5) / 10 : 1 + (i + 0.5) / 10)
      const [x, y] = [146 + lerp(124, 78, sink) * Math.cos(angle), 192 + lerp(18, 13, sink) * Math.sin(angle)]
      const height = (near ? 34 : 74) * (0.75 + 0.5 * hx(i, near ? 1 : 2, 4)) * grown * (1 - 0.35 * sink)
      Kit.flame(
        g,
        ['#c83410', '#ff8a20', '#fff0a8'],
        x,
        y,
        near ? 9 : 12,
        height + 5 * Math.sin(17 * T + 3 * i),
        7 * Math.sin(11 * T + 2 * i),
      )
    }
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

export const grobrax_p: Kit.HeroFilms = {
  ult: {
    line: 'Все за меня, будет жарко!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'shield'],
      [0.45, 'rumble'],
      [0.95, 'whoosh'],
      [1.12, 'crit'],
    ],
    act: throwTheLance,
  },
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
}
