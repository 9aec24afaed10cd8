// The films of the agency's three combos.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from './kit.ts'

const { during, eased, eOut, flare, hero, hx, lerp, placed, ray, rect, rgba, seg, shine, thrown, waning } = Kit
const { sin, cos, PI } = Math

const { bolt, dome, FEET, GOLD, stage, star } = Vrofetha
const ICE = '#8adfff'

/** The face of a member whose line begins at the time `from`. */
const speaking = (t: number, from: number): Look => (during(t, from + 0.1, from + 0.55) ? { mouth: 'open' } : {})

/** What each does as its turn comes, before and after its blow. */
const ORDERS = [
  ['open', 'reach', Infinity],
  ['raise', 'strike', 0.96],
  ['lift', 'thrust', 1.76],
] as const

/** The whole agency on one job: her field, her thunder, his stars. Whoever's turn it is stands before us, and the others behind. */
function allHands(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const turn = Math.min(2, Math.floor(t / 0.8))
  const came = eased(t - 0.8 * turn, 0, 0.16)
  const grown = eased(t, 0.2, 0.6)
  const volley = seg(t, 1.6, 2.4)

  stage(g, [Vrofetha.VIOLET, Vrofetha.VOLT, GOLD][turn])
  dome(g, T, 236, 150, 92 * grown, grown)
  const target = Kit.chestOf(Kit.victims(S, P, 236, 204, 0.5, 0.96, 1.76, 1.92, 2.08, 2.32))
  for (const [i, member] of P.m.entries()) {
    if (i === turn) continue
    const x = [14, 140][(i - turn + 2) % 3]
    Kit.shadow(g, x, 194, 34)
    hero(S, member, x, 194, { s: 0.52, pose: i < turn ? 'cheer' : 'stand' })
  }
  const [before, after, blow] = ORDERS[turn]
  const struck = turn ? t > blow : t > 0.4
  shine(g, 74, 120, 90, [Vrofetha.VIOLET, Vrofetha.VOLT, GOLD][turn], 0.5)
  hero(S, P.m[turn], lerp(40, 74, came), FEET + 20, {
    s: 1.16,
    pose: struck ? after : before,
    v: t < 0.8 * turn + 0.6 ? { mouth: 'open' } : undefined,
  })
  bolt(g, [target.x - 12, -10, target.x, target.y], Math.floor(20 * T), Kit.dying(t, 0.95, 1.4))
  for (let i = 0; i < 6; i++) {
    const flown = seg(volley, 0.1 * i, 0.4 + 0.1 * i)
    const { x, y } = thrown({ x: 130, y: 120 }, target, flown, 50 - 14 * i)
    if (during(flown, 0, 1)) star(g, x, y, 11, GOLD)
  }
  if (volley > 0.9) {
    shine(g, target.x, target.y, 80, GOLD, 0.6)
    star(g, target.x, target.y - 50, 24 * eased(t, 2.32, 2.5), '#fff4c0')
  }
  flare(S, '#ffffff', 0.4, 0.8, 0.9)
  flare(S, '#ffffff', 0.4, 1.6, 1.7)
}

Kit.addFusionFilm('f_vrofetha', {
  d: 2.6,
  lines: [
    [0, 'Работаем, Врофета! Счёт потом!'],
    [1, 'Цель определена.'],
    [2, 'Звёздные рыцари, вперёд!'],
  ],
  swaps: [0.8, 1.6],
  sfx: [
    [0.1, 'lever'],
    [0.5, 'debuff'],
    [0.95, 'tech'],
    [1.2, 'break'],
    [1.7, 'crit'],
    [1.9, 'crit'],
    [2.1, 'star4'],
  ],
  act: allHands,
})

/** She puts on the theme of his show, and he lives up to it. */
function mainTheme(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const playing = seg(t, 0.2, 0.3) * waning(t, 0.9, 1.1)
  const burst = seg(t, 1, 1.6)

  stage(g, GOLD)
  shine(g, 44, 120, 64, Vrofetha.VOLT, 0.25)
  Kit.victims(S, P, 262, 204, 1.12, 1.28, 1.44)
  const plays = t < 0.6 ? speaking(t, 0) : { closed: true }
  const beats = t < 0.6 ? 'reach' : Math.floor(t / 0.2) % 2 ? 'open' : 'cheer'
  hero(S, P.m[1], 44, FEET, { pose: beats, v: { ...Kit.without(P.m[1], 'voltblade'), ...plays } })
  Vrofetha.player(g, 94, 188, playing * sin(24 * T))
  Vrofetha.notes(g, 1.2 * t, 5, 94, 168, GOLD, playing)
  hero(S, P.m[0], 144, FEET, { pose: t < 0.8 ? 'stand' : t < 1 ? 'raise' : 'thrust', v: speaking(t, 0.85) })
  if (burst === 0) return
  shine(g, 172, 124, 80, '#fff0c0', 0.8 * (1 - burst))
  for (let i = 0; i < 10; i++) {
    const [angle, way] = [0.24 * (i - 4.5), eOut(burst) * (i % 2 ? 62 : 88)]
    ray(g, rgba(GOLD, 0.5 * (1 - burst)), 2, 180, 130, angle, way)
    star(g, 180 + way * cos(angle), 130 + way * sin(angle), 9, GOLD, waning(t, 1.5, 1.8))
  }
}

Kit.addFusionFilm('f_starknight', {
  d: 1.8,
  lines: [
    [1, 'Включаю главную тему.'],
    [0, 'Мираж… звёздного света!'],
  ],
  swap: 0.85,
  sfx: [
    [0.1, 'select'],
    [0.4, 'strum'],
    [0.7, 'strum'],
    [1, 'ult'],
    [1.2, 'crit'],
    [1.45, 'star4'],
  ],
  act: mainTheme,
})

/** With its grip at the point and its blade to the right. The price is still on it. */
function katana(g: Context, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, '#3c5c98', 8, -2, 62, 4)
    rect(g, ICE, 8, -2, 62, 1)
    rect(g, '#e8ecf4', -8, -1.5, 16, 3)
    rect(g, GOLD, 7, -5, 2, 10)
    rect(g, '#ff9ad0', -10, 3, 5, 8)
  })
}

/** A katana for hire: it is thrown, caught and used. */
function katanaForHire(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = Kit.stageEdges(g)
  const [released, caught, blow] = [0.3, 0.8, 1.05]
  const cut = seg(t, blow, 1.7)

  stage(g, ICE)
  dome(g, T, 160, 146, 80, 0.7)
  Kit.victims(S, P, 160, 204, blow, 1.3)
  if (during(cut, 0, 1)) {
    Kit.slashMark(g, [ICE, 12, '#ffffff', 3], [right, 44 + 30 * cut, left, 170 + 30 * cut], 1, 1 - cut * cut)
    for (let i = 0; i < 12; i++) {
      const along = (i + 0.5) / 12
      const drift = cut * (90 * hx(i, 5, 105) - 20)
      Kit.flake(g, lerp(right, left, along), lerp(44, 170, along) + drift, 5, 3 * cut + i, rgba('#e0f8ff', 1 - cut * cut))
    }
  }
  shine(g, 264, 120, 64, ICE, 0.3)
  const thrower = { pose: t < released ? 'raise' : t < 0.6 ? 'thrust' : t < blow ? 'stand' : 'cheer', v: speaking(t, 0) } as const
  hero(S, P.m[0], 52, FEET, thrower)
  const pose = t < 0.14 ? 'stand' : t < caught ? 'lift' : t < blow ? 'raise' : 'strike'
  const o = { k: 2, flip: true, pose, v: { ...Kit.without(P.m[1], 'katana'), ...speaking(t, 0.85) } } as const
  hero(S, P.m[1], 264, FEET, o)
  const [from, to] = [Kit.handOf(S, P.m[0].look, 52, FEET, { k: 2, ...thrower }), Kit.handOf(S, P.m[1].look, 264, FEET, o)]
  if (t < released) katana(g, from.x, from.y, -0.9)
  else if (t < caught) {
    const flown = seg(t, released, caught)
    const { x, y } = thrown({ x: 100, y: 130 }, to, flown, 40)
    katana(g, x, y, 4 * PI * flown - 1.2)
  } else katana(g, to.x, to.y, t < blow ? -1 : 2.7)
  if (t >= caught) Kit.grip(S, P.m[1].look, 264, FEET, o)
  flare(S, '#e0f8ff', 0.55, blow, 1.15)
}

Kit.addFusionFilm('f_katana', {
  d: 1.8,
  lines: [
    [0, 'Новичком ты была куда милее.'],
    [1, 'Я уже не тот новичок.'],
  ],
  swap: 0.85,
  sfx: [
    [0.1, 'debuff'],
    [0.5, 'whoosh'],
    [0.9, 'glint'],
    [1.15, 'crit'],
    [1.3, 'break'],
  ],
  act: katanaForHire,
})
