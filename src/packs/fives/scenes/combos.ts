// The films of the pack's five combos.
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from './kit.ts'

const { during, eased, flare, FLOOR, hero, hump, hx, lerp, liveBolt, rect, seg, shine, waning } = Kit
const { sin, cos, PI } = Math

const TIMING = { d: 1.8, swap: 0.85 }

/** The two face each other, and whoever speaks has an open mouth for a moment. */
function members(S: Kit.CineStage, { m }: Kit.FusionProps, first = 80): void {
  const talking = (from: number): Look | undefined => (during(S.t, from + 0.1, from + 0.55) ? { mouth: 'open' } : undefined)
  hero(S, m[0], first, Fives.FEET, { v: talking(0) })
  hero(S, m[1], 240, Fives.FEET, { flip: true, v: talking(TIMING.swap) })
}

/** The general and his teacher: her cut and his bolt cross. */
function lessonByMoonlight(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const struck = seg(t, 1, 1.5)
  Fives.winterSky(g, T)
  Fives.bigMoon(g, 240, 60, 34)
  Fives.snowfield(g, 186)
  Fives.lordGiant(g, 80, 206, 1, 0.7 * eased(t, 0.2, 0.9), T, hump(struck))
  Fives.moonCut(g, 160, 140, 100, -2.6, struck)
  members(S, P)
  if (struck > 0) liveBolt(S, [100, 20, 200, 150], 0, Fives.LIGHTNING, 3, 1 - struck * struck)
  flare(S, '#d0e8ff', 0.5, 1, 1.06)
}

Kit.addFusionFilm('f_quintet', {
  ...TIMING,
  lines: [
    [0, 'Давно не виделись... наставник.'],
    [1, 'Луна прольёт свет на правду.'],
  ],
  sfx: [
    [0.1, 'glint'],
    [0.5, 'tech'],
    [1, 'swing'],
    [1.2, 'crit'],
    [1.4, 'break'],
  ],
  act: lessonByMoonlight,
})

/** The lieutenant cannot wait, and the general covers him. */
function swordsAndThunder(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const r = lerp(30, 70, seg(t, 0.2, 1.1))
  const swords = (near: boolean): void => {
    for (let i = 0; i < 6; i++) {
      const angle = 2 * T + (PI * i) / 3
      const a = seg(t, 0.2, 0.35) * waning(t, 1.1, 1.5)
      if (sin(angle) > 0 === near) Kit.sword(g, 240 + r * cos(angle), 110 + 0.7 * r * sin(angle), angle, 26, a)
    }
  }
  Fives.grethaxNight(g, T, 170, ['#0a1430', '#2a3a6a', '#6a6a9a'])
  Fives.terrace(g, 170, '#242c4c', '#0c1024')
  for (const [i, x] of [180, 230, 280].entries()) {
    if (during(t, 1.1 + 0.05 * i, 1.5)) liveBolt(S, [80, 20, x, FLOOR], i, Fives.LIGHTNING, 2)
  }
  swords(false)
  members(S, P)
  swords(true)
}

Kit.addFusionFilm('f_guard', {
  ...TIMING,
  lines: [
    [0, 'Помни, Бигар: сначала думай, потом делай.'],
    [1, 'Генерала можно не беспокоить!'],
  ],
  sfx: [
    [0.1, 'swing'],
    [0.5, 'swing'],
    [0.9, 'tech'],
    [1.2, 'crit'],
    [1.4, 'break'],
  ],
  act: swordsAndThunder,
})

/** The truant deals four tiles into the rings of her chief. */
function dealAsForeseen(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.1, 0.8)
  Fives.violetNight(g, T, 60)
  Fives.divRing(g, 160, 100, 90 * grown, T, grown)
  members(S, P)
  for (let i = 0; i < 4; i++) {
    const dealt = eased(seg(t, 0.6, 1.3), 0.15 * i, 0.5 + 0.15 * i)
    const [x, y] = [lerp(226, 110 + 34 * i, dealt), lerp(160, 100, dealt)]
    shine(g, x, y, 24, '#ffe090', 0.6 * hump(seg(t, 1.25, 1.8)))
    Fives.tile(g, x, y, 1.6, i, 3 * (1 - dealt), dealt)
  }
}

Kit.addFusionFilm('f_divination', {
  ...TIMING,
  lines: [
    [0, 'Греглайр? А я знала, что ты не в архиве.'],
    [1, 'Удар наудачу!'],
  ],
  sfx: [
    [0.1, 'scan'],
    [0.5, 'select'],
    [0.7, 'select'],
    [1.1, 'crit'],
    [1.3, 'star4'],
  ],
  act: dealAsForeseen,
})

/** The dragon passes over them both, and the doctor sees to the rest. */
function dragonAndDoctor(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  Fives.deepWater(g, 160)
  Fives.bigMoon(g, 160, 40, 18)
  Fives.waterLines(g, T, 160, 8)
  Fives.waterDragon(g, 20, 190, 284, 84, eased(t, 0.2, 1.2), 0.85, T, 70)
  members(S, P)
  for (let i = 0; i < 12 && t > 1.2; i++) {
    const risen = (t - 1.2 + hx(i, 5, 5)) % 1
    Kit.crossMark(
      g,
      lerp(...Kit.stageEdges(g), (i + 0.5) / 12),
      FLOOR - 150 * risen,
      5,
      '#9affc0',
      seg(t, 1.2, 1.53) * (1 - risen * risen),
    )
  }
}

Kit.addFusionFilm('f_vresole', {
  ...TIMING,
  lines: [
    [0, 'Не бойтесь.'],
    [1, 'Прими-ка витаминку.'],
  ],
  team: 'heal',
  sfx: [
    [0.1, 'splash'],
    [0.5, 'whoosh'],
    [1, 'crit'],
    [1.3, 'heal'],
  ],
  act: dragonAndDoctor,
})

/** The sentence is written, stamped and served. */
function nightSession(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = Kit.stageEdges(g)
  const shot = eased(t, 0.9, 1.4)
  Fives.courtYard(g, 190)
  rect(g, '#ece4c8', 120, 20, 80, 110)
  rect(g, '#6a3420', 116, 128, 88, 4)
  if (t > 0.2) Fives.brush(g, [138, 44, 182, 42, 146, 64, 180, 66, 158, 52, 156, 86], seg(t, 0.2, 0.8), '#181418', 4)
  Fives.stamp(g, 160, 106, 0.9, 'НОША', seg(t, 0.75, 0.9))
  Fives.tailSpirit(g, 34, 220, 1.2, T, seg(t, 0.3, 0.9))
  for (const [x, y] of [
    [left, 170],
    [right, 180],
    [290, 20],
  ])
    Fives.chain(g, x, y, 250, 120, shot)
  shine(g, 250, 120, 60, '#5affb0', 0.6 * hump(seg(t, 1.15, 1.8)))
  members(S, P, 70)
}

Kit.addFusionFilm('f_huzhyzu', {
  ...TIMING,
  lines: [
    [0, 'Госпожа Бетот, тоже бессонная ночь?..'],
    [1, 'Именем и волей Хужизу...'],
  ],
  sfx: [
    [0.1, 'select'],
    [0.5, 'confirm'],
    [0.95, 'debuff'],
    [1.25, 'break'],
  ],
  act: nightSession,
})
