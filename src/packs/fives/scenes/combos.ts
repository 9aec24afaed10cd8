// The films of the pack's five combos.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from './kit.ts'

const { during, eased, flare, FLOOR, hump, hx, lerp, rect, seg, shine } = Kit
const { sin, cos, PI } = Math

const TIMING = { d: 1.8, swap: 0.85 }

/** How each of two speaks in turn, strikes at the times `blows` and holds up the weapon. */
const acting =
  (t: number, ...blows: readonly [number, number?]) =>
  (i: number): Kit.FigureOptions =>
    t > (blows[i] ?? Infinity) + 0.34 ? { pose: 'lift' } : Kit.acting(t, i * TIMING.swap, blows[i])

/** Who is near us: whoever speaks. */
const speaker = (t: number): number => (t < 0.84 ? 0 : 1)

/** The general and his teacher: her cut opens the way, and his giant brings the glaive down. */
function lessonByMoonlight(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const blow = 1.22
  const middle = t < 0.84 ? 190 : 138
  const risen = eased(t, 0.2, 0.75)
  const [x, y, s] = [middle - 8, 202 - 6 * risen, 0.94]
  const swung = Kit.eIn(seg(t, blow - 0.14, blow))
  const fist = { x: x + 55 * s, y: y - 93 * s }
  Fives.winterSky(g, T)
  Fives.bigMoon(g, x, 84, 62)
  Fives.snowfield(g, 176)
  Fives.giant(S, x, y, { s, a: risen, bare: true })
  // The snow that he has whirled up parts the foes from his robe.
  Kit.vgrad(g, 118, 240, [
    [0, Kit.rgba('#9cb4dc', 0)],
    [0.55, Kit.rgba('#9cb4dc', 0.85 * risen)],
    [1, Kit.rgba('#7c96c4', 0.5 * risen)],
  ])
  Kit.onBothSides(S, P.m, speaker(t), acting(t, 1.2, 1.08), (at) => {
    Kit.beaten(S, P, at, 206, 1.06, blow)
  })
  Fives.moonCut(g, 150, 140, 110, -2.6, seg(t, 1, 1.2))
  if (during(t, blow - 0.1, blow + 0.12)) Kit.swoosh(g, '#d8c0ff', 20, fist.x, fist.y, 72, 72, -PI / 2, -PI / 2 - 2.5 * swung)
  Fives.glaive(S, fist.x, fist.y, { s, a: risen, rot: lerp(0.2 * seg(t, 0.9, 1.05), -2.5, swung) })
  Kit.impact(g, fist.x - 48, fist.y + 66, 64, seg(t, blow, blow + 0.42), Fives.LIGHTNING)
  Fives.snow(g, T, 40)
  flare(S, '#d0e8ff', 0.5, blow, blow + 0.08)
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
  const r = lerp(44, 84, seg(t, 0.2, 1.1))
  const general = t < TIMING.swap
  const x = general ? 138 : 70
  let row: readonly Parameters<typeof Kit.chestOf>[0][] = []
  // They circle their master until he strikes, and then each finds a foe.
  const swords = (near: boolean): void => {
    for (let i = 0; i < 3; i++) {
      const angle = 2 * T + (2 * PI * i) / 3
      const flown = seg(t, 1.08 + 0.07 * i, 1.18 + 0.07 * i)
      if ((flown > 0 || sin(angle) > 0) !== near) continue
      const circling = { x: x + r * cos(angle), y: 110 + 0.7 * r * sin(angle) }
      const aim = row.length ? Kit.chestOf(row[i % row.length]) : { x: 216, y: 160 }
      // They stick where they have hit.
      const end = { x: aim.x - 12 + (row.length < 3 ? 18 * (i - 1) : 0), y: aim.y - 66 }
      // They gather over the foes, and come down.
      const gathered = Kit.sm(seg(t, 0.84, 1))
      const course = 1.45 + 0.06 * i
      const above = { x: end.x - 70 * cos(course), y: end.y - 70 * sin(course) }
      const at = Kit.thrown(Kit.thrown(circling, above, gathered), end, flown)
      if (during(flown, 0, 1)) Kit.fireTail(g, at.x, at.y, course, 90, 16, '#8adfff')
      Kit.sword(g, at.x, at.y, lerp(angle % (2 * PI), course, gathered), lerp(56, 104, gathered), seg(t, 0.2, 0.35))
      Kit.impact(g, end.x + 8, FLOOR - 12, 40, seg(t, 1.18 + 0.07 * i, 1.5 + 0.07 * i), '#8adfff', i)
    }
  }
  Fives.grethaxNight(g, T, 170, ['#0a1430', '#2a3a6a', '#6a6a9a'])
  Fives.terrace(g, 170, '#242c4c', '#0c1024')
  const how = acting(t, 1.12, 1.2)
  // He is still lecturing when the other is off already.
  if (!general) Kit.far(S, P.m[0], 22, { k: 1.5, ...how(0) })
  row = Kit.beaten(S, P, 232, 206, 1.16, 1.3)
  swords(false)
  if (general) Kit.far(S, P.m[1], 138, { k: 1.6, ...how(1) })
  else Kit.near(S, P.m[1], lerp(40, 70, eased(t, 0.85, 1.2)), t < 1.5 ? { pose: 'raise' } : { pose: 'lift' })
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

/** Cracks in a floor that something heavy has hit. */
function cracks(g: Context, x: number, y: number, r: number, seed: number): void {
  for (let i = 0; i < 7; i++) {
    const [angle, way] = [(2 * PI * i) / 7 + seed, r * lerp(0.6, 1, hx(i, seed, 3))]
    const [dx, dy] = [way * cos(angle), 0.25 * way * sin(angle)]
    Kit.poly(g, '#0c0420', [
      x - 3,
      y,
      x + 0.5 * dx,
      y + 0.5 * dy + 2,
      x + dx,
      y + dy,
      x + 0.5 * dx + 4,
      y + 0.5 * dy - 2,
      x + 3,
      y,
    ])
  }
}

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
    const [from, landed] = [fall + 0.04 * i, 1.3 + 0.04 * i]
    const fallen = seg(t, from, landed)
    const [x, y] = [lerp(hand.x, aim.x, dealt), lerp(hand.y, 76, dealt) + (aim.y - 108) * fallen ** 2]
    if (fallen < 1) shine(g, x, y, 44, '#ffe090', 0.8 * hump(seg(t, 0.7, 1.8)))
    else cracks(g, x, aim.y, 46, i)
    // It stands where it has slammed down, and leans over in the end.
    if (t < landed + 0.3) Fives.tile(g, x, y, 3.1, i, 3 * (1 - dealt) + 0.1 * (i - 1) * fallen, dealt)
    else Kit.BURST.quant(g, x, y, 64, t - landed - 0.3, i)
    Kit.impact(g, x, aim.y - 4, 52, seg(t, landed, landed + 0.35), '#ffe090', i)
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
    // It goes right through them, and back into the water.
    const [from, to] = [t < 0.84 ? 20 : -10, x + 50]
    const size = 1.45
    const [head, tail] = [eased(t, 0.2, 1.02), 1.02 * seg(t, 0.95, 1.4) ** 1.5]
    Kit.placed(g, 0, 0, 0, size, () =>
      Fives.waterDragon(g, from / size, 190 / size, to / size, 212 / size, head, 1, T, 112 / size, tail),
    )
    for (const [i, aside] of [-22, 20, 0].entries())
      Kit.billow(g, to + aside - 6, 204 - 12 * i, 34, Kit.STEAM, {
        k: seg(t, 0.98 + 0.05 * i, 1.6),
        a: 1 - seg(t, 1.3, 1.6),
        seed: i,
      })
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

/** One of the jaws with which the spirit bites at the point. */
const jaw = Kit.prop((g, { low }: { low: boolean }) => {
  const [rim, body, core, dark] = ['#128a64', '#3ce09c', '#e4fff2', '#063a28']
  if (low) {
    Kit.poly(g, rim, [-46, -2, 46, -2, 42, 20, 22, 38, -22, 38, -42, 20])
    Kit.poly(g, body, [-41, 2, 41, 2, 36, 18, 18, 32, -18, 32, -36, 18])
    for (let x = -34; x <= 34; x += 17) Kit.poly(g, core, [x - 7, 4, x + 7, 4, x, -14])
    return
  }
  Kit.poly(g, rim, [-50, 2, -56, -26, -44, -60, -32, -44, -14, -84, 0, -54, 18, -74, 28, -44, 48, -58, 56, -26, 50, 2])
  Kit.poly(g, body, [-44, -2, -49, -25, -40, -46, -30, -36, -13, -66, 1, -44, 17, -60, 26, -36, 42, -46, 49, -25, 44, -2])
  for (const side of [-1, 1]) {
    Kit.poly(g, dark, [7 * side, -14, 38 * side, -34, 33 * side, -12])
    Kit.poly(g, '#fff8b0', [16 * side, -16, 31 * side, -25, 28 * side, -15])
  }
  for (let x = -40; x <= 40; x += 16) Kit.poly(g, core, [x - 7, -4, x + 7, -4, x, 16])
})

/** The sentence is written, stamped and served. */
function nightSession(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [x, y] = [232, 206]
  // It opens its jaws behind the foe, shuts them, and worries it.
  const bite = 1.24
  const open = eased(t, 0.92, 1.08) * (1 - Kit.eIn(seg(t, bite - 0.1, bite))) + eased(t, 1.56, 1.72)
  const there = seg(t, 0.9, 1) * (1 - seg(t, 1.66, 1.8))
  const shaken = during(t, bite, 1.56) ? 5 * sin(34 * t) : 0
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
  Fives.tailSpirit(g, reads ? 14 : 284, 216, 1.7, T, seg(t, 0.3, 0.8) * (1 - seg(t, 0.9, 1)))
  if (reads) Kit.far(S, judge, 146, { k: 1.6, pose: t < 0.2 ? 'stand' : 'lift' })
  else Kit.far(S, fox, 134, { k: 1.4, pose: 'reach' })
  shine(g, x, y - 60, 90, '#5affb0', 0.7 * there)
  Kit.beaten(S, P, x + shaken, y, bite)
  for (const low of [false, true])
    jaw(S, x + shaken, y - 56 + (low ? 46 : -34) * open, { low, s: 1.25, a: there, rot: 0.02 * shaken })
  Kit.impact(g, x, y - 56, 60, seg(t, bite, bite + 0.35), '#5affb0')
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
