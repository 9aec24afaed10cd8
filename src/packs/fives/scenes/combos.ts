// The films of the pack's five combos.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from './kit.ts'

const { during, eased, flare, FLOOR, hero, hump, hx, lerp, liveBolt, rect, seg, shine, waning } = Kit
const { sin, cos, PI } = Math

const TIMING = { d: 1.8, swap: 0.85 }

/** The two speak in turn, strike at the times `blows` and hold their weapons up. They face each other, or the foes to the right. */
function members(S: Kit.CineStage, { m }: Kit.FusionProps, blows: readonly [number?, number?] = [], places = [80, 240]): void {
  for (const [i, x] of places.entries()) {
    const won = S.t > (blows[i] ?? Infinity) + 0.34
    hero(S, m[i], x, Fives.FEET, { flip: x > 160, ...(won ? { pose: 'lift' } : Kit.acting(S.t, i * TIMING.swap, blows[i])) })
  }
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
  members(S, P, [1.2, 1.05])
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
      if (sin(angle) > 0 === near) Kit.sword(g, 136 + r * cos(angle), 110 + 0.7 * r * sin(angle), angle, 26, a)
    }
  }
  Fives.grethaxNight(g, T, 170, ['#0a1430', '#2a3a6a', '#6a6a9a'])
  Fives.terrace(g, 170, '#242c4c', '#0c1024')
  Kit.victims(S, P, 242, 206, 1.12, 1.26)
  for (const [i, x] of [200, 242, 284].entries()) {
    if (during(t, 1.1 + 0.05 * i, 1.5)) liveBolt(S, [80, 20, x, FLOOR], i, Fives.LIGHTNING, 2)
  }
  swords(false)
  members(S, P, [1.12, 1.2], [50, 136])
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

/** The truant deals four tiles into the rings of her chief, and all fall on the foes. */
function dealAsForeseen(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.1, 0.8)
  const n = Math.min(3, P.foes.length) || 3
  Fives.violetNight(g, T, 60)
  Fives.divRing(g, 160, 100, 90 * grown, T, grown)
  Kit.victims(S, P, 160, 204, 1.3, 1.44)
  // She lifts the rings with both hands, and the other deals.
  const lifts = t < 0.12 ? 'stand' : t < 1.16 ? 'cheer' : 'push'
  hero(S, P.m[0], 48, Fives.FEET, { pose: lifts, v: during(t, 0.1, 0.75) ? { mouth: 'open' } : { mood: 'stern' } })
  hero(S, P.m[1], 272, Fives.FEET, { flip: true, pose: t < 0.36 ? 'stand' : t < 1.16 ? 'reach' : 'lift', v: { mood: 'smile' } })
  for (let i = 0; i < n; i++) {
    const dealt = eased(seg(t, 0.4, 1.1), 0.15 * i, 0.5 + 0.15 * i)
    const fallen = seg(t, 1.16 + 0.03 * i, 1.3 + 0.03 * i)
    const [x, y] = [lerp(250, 160 + 46 * (i - (n - 1) / 2), dealt), lerp(140, 76, dealt) + 92 * fallen ** 2]
    shine(g, x, y, 30, '#ffe090', 0.7 * hump(seg(t, 0.8, 1.8)))
    if (fallen < 1) Fives.tile(g, x, y, 2.1, i, 3 * (1 - dealt), dealt)
    else Kit.BURST.quant(g, x, y, 44, t - 1.3 - 0.03 * i, i)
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

/** The dragon dives on the foes between them, and the doctor sees to the rest. */
function dragonAndDoctor(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  Fives.deepWater(g, 160)
  Fives.bigMoon(g, 160, 40, 18)
  Fives.waterLines(g, T, 160, 8)
  Kit.victims(S, P, 160, 204, 1, 1.16)
  Fives.waterDragon(g, 6, 190, 178, 160, eased(t, 0.2, 1.05), 0.85, T, 104)
  if (t > 1) Kit.BURST.quant(g, 164, 164, 70, t - 1, 0)
  members(S, P, [1], [56, 264])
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
  const shot = eased(t, 0.9, 1.12)
  const lifted = Kit.sm(seg(t, 1.16, 1.5))
  const [x, y] = [258, 206 - 44 * lifted]
  Fives.courtYard(g, 190)
  Kit.placed(g, 26, 6, 0, 1, () => {
    rect(g, '#ece4c8', 120, 20, 80, 110)
    rect(g, '#6a3420', 116, 128, 88, 4)
    if (t > 0.2) Fives.brush(g, [138, 44, 182, 42, 146, 64, 180, 66, 158, 52, 156, 86], seg(t, 0.2, 0.8), '#181418', 4)
    Fives.stamp(g, 160, 106, 0.9, 'НОША', seg(t, 0.75, 0.9))
  })
  Fives.tailSpirit(g, 24, 220, 1.2, T, seg(t, 0.3, 0.9))
  Kit.shadow(g, x, 206, lerp(70, 40, lifted))
  // The chains pull the foe off his feet.
  Kit.placed(g, x, y, 0.3 * lifted + 0.06 * lifted * sin(14 * t), 1, () => Kit.victims(S, P, 0, 0, 1.12, 1.3))
  for (const [fromX, fromY] of [
    [left, 120],
    [right, 130],
    [290, 0],
  ])
    Fives.chain(g, fromX, fromY, x + 10 * lifted, y - 48, shot)
  shine(g, x, y - 48, 60, '#5affb0', 0.6 * hump(seg(t, 1.15, 1.8)))
  members(S, P, [undefined, 0.95], [56, 136])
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
