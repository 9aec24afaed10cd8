// The films of the pack's five combos.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from './kit.ts'

const { during, eased, flare, FLOOR, hump, hx, lerp, liveBolt, rect, seg, shine } = Kit
const { sin, cos, PI } = Math

const TIMING = { d: 1.8, swap: 0.85 }

/** How each of two speaks in turn, strikes at the times `blows` and holds up the weapon. */
const acting =
  (t: number, ...blows: readonly [number, number?]) =>
  (i: number): Kit.FigureOptions =>
    t > (blows[i] ?? Infinity) + 0.34 ? { pose: 'lift' } : Kit.acting(t, i * TIMING.swap, blows[i])

/** Who is near us: whoever speaks. */
const speaker = (t: number): number => (t < 0.84 ? 0 : 1)

/** The general and his teacher: her cut and his bolt cross. */
function lessonByMoonlight(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const struck = seg(t, 1, 1.5)
  Fives.winterSky(g, T)
  Fives.bigMoon(g, 190, 76, 46)
  Fives.snowfield(g, 176)
  Fives.giant(S, 84, 206, { s: 1.1, a: 0.9 * eased(t, 0.2, 0.9) })
  shine(g, 84, 60, 60, Fives.LIGHTNING, 0.8 * hump(struck))
  Kit.onBothSides(S, P.m, speaker(t), acting(t, 1.2, 1.08), (x) => {
    Kit.beaten(S, P, x, 206, 1.05, 1.2)
    Fives.moonCut(g, 150, 130, 120, -2.6, struck)
    if (struck > 0) liveBolt(S, [90, 20, x, 180], 0, Fives.LIGHTNING, 5, 1 - struck * struck)
  })
  Fives.snow(g, T, 40)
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
  const r = lerp(34, 84, seg(t, 0.2, 1.1))
  const x = t < TIMING.swap ? 138 : 96
  let row: readonly Parameters<typeof Kit.chestOf>[0][] = []
  // They circle their master until he strikes, and then each finds a foe.
  const swords = (near: boolean): void => {
    for (let i = 0; i < 6; i++) {
      const angle = 2 * T + (PI * i) / 3
      const flown = seg(t, 1.04 + 0.04 * i, 1.16 + 0.04 * i)
      if ((flown > 0 || sin(angle) > 0) !== near) continue
      const circling = { x: x + r * cos(angle), y: 110 + 0.7 * r * sin(angle) }
      const aim = row.length ? Kit.chestOf(row[i % row.length]) : { x: 216, y: 160 }
      // They stick where they have hit.
      const end = { x: aim.x - 26 + 22 * Math.floor(i / 3), y: aim.y - 34 + 9 * (i % 3) }
      // They gather over the foes, and come down.
      const gathered = Kit.sm(seg(t, 0.84, 1))
      const course = 1.6 + 0.2 * Math.floor(i / 3)
      const above = { x: end.x - 100 * cos(course), y: end.y - 100 * sin(course) }
      const at = Kit.thrown(Kit.thrown(circling, above, gathered), end, flown)
      if (during(flown, 0, 1)) Kit.fireTail(g, at.x, at.y, course, 60, 7, '#8adfff')
      Kit.sword(g, at.x, at.y, lerp(angle % (2 * PI), course, gathered), lerp(40, 46, gathered), seg(t, 0.2, 0.35))
    }
  }
  Fives.grethaxNight(g, T, 170, ['#0a1430', '#2a3a6a', '#6a6a9a'])
  Fives.terrace(g, 170, '#242c4c', '#0c1024')
  const how = acting(t, 1.12, 1.2)
  const general = t < TIMING.swap
  // He is still lecturing when the other is off already.
  if (!general) Kit.far(S, P.m[0], 22, { k: 1.5, ...how(0) })
  row = Kit.beaten(S, P, general ? 232 : 216, 206, 1.12, 1.26)
  for (const [i, x] of [168, 216, 264].entries()) {
    if (during(t, 1.1 + 0.05 * i, 1.5)) liveBolt(S, [x + 26, 20, x, FLOOR - 6], i, Fives.LIGHTNING, 4)
  }
  swords(false)
  if (general) Kit.far(S, P.m[1], 138, { k: 1.6, ...how(1) })
  else Kit.near(S, P.m[1], lerp(40, 96, eased(t, 0.85, 1.2)), how(1))
  swords(true)
  if (general) Kit.near(S, P.m[0], 52, how(0))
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

/** The truant deals her tiles into the rings of her chief, and all fall on the foes. */
function dealAsForeseen(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.1, 0.8)
  const fall = 1.16
  Fives.violetNight(g, T, 60)
  Fives.divRing(g, 160, 100, 100 * grown, T, grown)
  Fives.terrace(g, 184, '#3a2870', '#140c30')
  let row: readonly { readonly x: number; readonly y: number }[] = []
  // One lifts the rings with both hands, and the other deals.
  const how = (i: number): Kit.FigureOptions =>
    i
      ? {
          pose: t < 0.36 ? 'stand' : t < 1.1 ? 'reach' : t < 1.34 ? 'strike' : 'lift',
          v: { mood: 'smile', mouth: t > 0.9 ? 'open' : undefined },
        }
      : {
          pose: t < 0.11 ? 'stand' : t < fall ? 'cheer' : 'push',
          v: during(t, 0.11, 0.75) ? { mouth: 'open' } : { mood: 'stern' },
        }
  const [, hand] = Kit.onBothSides(S, P.m, speaker(t), how, (x) => {
    row = Kit.beaten(S, P, x, 206, 1.3, 1.44)
  })
  const aims = row.length ? row : [110, 160, 210].map((x) => ({ x, y: 206 }))
  for (const [i, aim] of aims.entries()) {
    const dealt = eased(seg(t, 0.4, 1.1), 0.15 * i, 0.5 + 0.15 * i)
    const fallen = seg(t, fall + 0.03 * i, 1.3 + 0.03 * i)
    const [x, y] = [lerp(hand.x, aim.x, dealt), lerp(hand.y, 76, dealt) + (aim.y - 112) * fallen ** 2]
    shine(g, x, y, 44, '#ffe090', 0.8 * hump(seg(t, 0.7, 1.8)))
    if (fallen < 1) Fives.tile(g, x, y, 3, i, 3 * (1 - dealt), dealt)
    else Kit.BURST.quant(g, x, y + 20, 64, t - 1.3 - 0.03 * i, i)
  }
  flare(S, '#f0e0ff', 0.45, 1.3, 1.42)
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
  Fives.bigMoon(g, 160, 46, 24)
  Fives.waterLines(g, T, 160, 8)
  Kit.onBothSides(S, P.m, speaker(t), acting(t, 1), (x) => {
    Kit.beaten(S, P, x, 206, 1, 1.16)
    Fives.waterDragon(g, 6, 190, 178, 160, eased(t, 0.2, 1.05), 1, T, 104)
    if (t > 1) Kit.BURST.quant(g, 164, 164, 90, t - 1, 0)
  })
  for (let i = 0; i < 14 && t > 1.2; i++) {
    const risen = (t - 1.2 + hx(i, 5, 5)) % 1
    const x = lerp(...Kit.stageEdges(g), (i + 0.5) / 14)
    Kit.crossMark(g, x, FLOOR - 150 * risen, 6, '#9affc0', seg(t, 1.2, 1.53) * (1 - risen * risen))
  }
  flare(S, '#c8fff0', 0.4, 1, 1.1)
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

/** A sheet for a sentence between two rods, its upper edge at the point. */
const scroll = Kit.prop((g) => {
  rect(g, '#8c2c34', -46, 0, 92, 112)
  for (const y of [10, 34, 58, 82]) for (const x of [-43, 40]) rect(g, '#e0b050', x, y, 3, 8)
  for (const y of [-4, 108]) {
    rect(g, '#6a3420', -52, y, 104, 7)
    for (const x of [-56, 50]) rect(g, '#e0b050', x, y - 1, 6, 9)
  }
  for (const x of [-30, 30]) Kit.line(g, '#c8a050', 1.5, x, -4, 0, -24)
})

/** The sentence is written, stamped and served. */
function nightSession(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = Kit.stageEdges(g)
  const shot = eased(t, 0.9, 1.12)
  const lifted = Kit.sm(seg(t, 1.16, 1.5))
  const [x, y] = [232, 206 - 44 * lifted]
  Fives.courtYard(g, 190)
  Kit.placed(g, 34, 2, 0, 1, () => {
    scroll(S, 160, 20)
    rect(g, '#f0e8cc', 121, 28, 78, 99)
    if (t > 0.2) Fives.brush(g, [138, 44, 182, 42, 146, 64, 180, 66, 158, 52, 156, 86], seg(t, 0.2, 0.8), '#181418', 4)
    Fives.stamp(g, 160, 106, 0.9, 'НОША', seg(t, 0.75, 0.9))
  })
  const [fox, judge] = P.m
  const reads = t < TIMING.swap
  const how = acting(t, Infinity, 0.95)
  // The spirit rises beside whom it belongs to, and then behind whoever is sentenced.
  Fives.tailSpirit(g, reads ? 14 : 284, 216, 1.7, T, seg(t, 0.3, 0.9))
  if (reads) Kit.far(S, judge, 146, { k: 1.6, pose: t < 0.2 ? 'stand' : 'lift' })
  else Kit.far(S, fox, 134, { k: 1.4, pose: 'reach' })
  Kit.shadow(g, x, 206, lerp(70, 40, lifted))
  // The chains pull the foe off his feet.
  Kit.placed(g, x, y, 0.3 * lifted + 0.06 * lifted * sin(14 * t), 1, () => Kit.beaten(S, P, 0, 0, 1.12, 1.3, Infinity))
  for (const [fromX, fromY] of [
    [left, 120],
    [right, 130],
    [290, 0],
  ])
    Fives.chain(g, fromX, fromY, x + 10 * lifted, y - 48, shot)
  shine(g, x, y - 48, 60, '#5affb0', 0.6 * hump(seg(t, 1.15, 1.8)))
  if (reads) Kit.near(S, fox, 66, how(0))
  else Kit.near(S, judge, 62, how(1))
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
