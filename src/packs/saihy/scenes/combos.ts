// The films of the pack's five combos.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import * as Saihy from './kit.ts'

const { eased, flare, FLOOR, hero, hump, lerp, lighter, seg, stageEdges, waning } = Kit
const { double, FEET, zig } = Saihy

const TIMING = { d: 1.8, swap: 0.8 }
const VIOLET = '#c08aff'
const cues = (...middle: readonly [string, string]) =>
  [
    [0.1, 'glint'],
    [0.6, middle[0]],
    [1, 'ult'],
    [1.2, middle[1]],
    [1.3, 'break'],
  ] as const

/** The members in their places: they speak in turn, and all strike at once. */
function members(S: Kit.CineStage, { m }: Kit.FusionProps, places: readonly number[], speakers = [0, 1], blow = 1.05): void {
  for (const [i, x] of places.entries()) {
    const turn = speakers.indexOf(i)
    hero(S, m[i], x, FEET, { flip: x > 160, ...Kit.acting(S.t, turn < 0 ? Infinity : turn * TIMING.swap, blow) })
  }
}

/** Two who may become anybody find that they hold the same card. */
function foolsShow(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const dealt = eased(t, 0.2, 0.9)
  const struck = seg(t, 1, 1.5)
  Kit.skyOf(g, '#04051a', '#1a2a6a')
  Kit.stars(g, T, 40, 79, 0.7)
  Kit.shine(g, 220, 130, 70, '#6a9aff', 0.4)
  Saihy.tarot(g, lerp(40, 130, dealt), 70, 2 * T)
  Saihy.tarot(g, lerp(280, 190, dealt), 70, -2 * T)
  Ragefleth.draw(g, 'pofleflyl', 220, FLOOR + 10, 144, { a: 0.85, swing: lerp(-0.4, 0.8, struck) })
  members(S, P, [90, 180])
  if (t < 1) return
  zig(g, 160, 0, 160, 140, 11, VIOLET, 3, waning(t, 1.5, 1.8))
  lighter(g, () => Kit.ring(g, Kit.rgba('#ffd850', 1 - struck), 3, 160, 70, lerp(10, 130, struck)))
}

Kit.addFusionFilm('f_fools', {
  ...TIMING,
  lines: [
    [0, 'Погоди. Ты тоже Шут?'],
    [1, 'Вариант первый: колода с браком.'],
  ],
  sfx: cues('ticket', 'crit'),
  act: foolsShow,
})

/** One brings the wind, and the other wires it. */
function twoForOne(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  Saihy.tvWall(g)
  Saihy.screensOn(g, T, seg(t, 0, 0.7), seg(t, 0.9, 1.1))
  Kit.flash(g, '#060a1c', 0.5)
  Saihy.saleWind(g, T, 160, 204, eased(t, 0.6, 1.1))
  Kit.victims(S, P, 160, 204, 1.02, 1.18, 1.34)
  for (let i = 0; i < 3 && t > 1; i++)
    zig(g, 110 + 50 * i, 20, 160, FLOOR, i + Math.floor(14 * T), VIOLET, 3, waning(t, 1.5, 1.8))
  members(S, P, [54, 266])
  flare(S, '#d0ffe8', 0.5, 1, 1.08)
}

Kit.addFusionFilm('f_sale', {
  ...TIMING,
  lines: [
    [0, 'Вариант первый: молния.'],
    [1, 'А второй — в подарок!'],
  ],
  sfx: cues('whoosh', 'crit'),
  act: twoForOne,
})

/** The dinner comes on ice, and is warmed up. */
function roomService(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const served = seg(t, 0.15, 0.8)
  Saihy.inn(g)
  Kit.flash(g, '#140818', 0.5)
  Saihy.spikes(g, left, 140, FLOOR, 120, seg(t, 0.2, 0.9), 5)
  Saihy.fireWall(g, T, 170, right, FLOOR, 140 * eased(t, 0.9, 1.2), 0.8 * seg(t, 0.9, 1))
  Kit.victims(S, P, 160, 204, 0.7, 1.06, 1.22)
  members(S, P, [54, 266])
  Saihy.lunchBox(g, lerp(80, 160, served), 180 - 40 * hump(served) - 88 * served, 2)
  if (t > 1) Kit.smoke(g, T, 160, 62, 8, 26, '#ffffff', 0.6)
  flare(S, '#ffe0c0', 0.5, 1, 1.08)
}

Kit.addFusionFilm('f_supper', {
  ...TIMING,
  lines: [
    [0, 'Заливное, двойную порцию!'],
    [1, 'Сейчас подогреем. Пф-ф... простите.'],
  ],
  sfx: cues('swing', 'crit'),
  team: 'heal',
  act: roomService,
})

/** She announces the fitting, and he brings the chair. */
function publicFitting(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const thrown = seg(t, 0.85, 1.25)
  Saihy.concertHall(g)
  Saihy.searchlights(g, T, 0.4)
  Saihy.seam(g, 58, seg(t, 0.2, 1))
  Kit.jolted(S, 1.25, 4, () => {
    members(S, P, [70, 250], [1, 0], 0.88)
    if (thrown > 0) Saihy.foldingChair(g, lerp(90, 160, thrown), 196 - 80 * hump(thrown), 2 * Math.PI * thrown, 2)
    if (thrown === 1) Saihy.bunny(g, 170, 136, 1.6)
  })
  Saihy.hearts(g, T, 14, seg(t, 1.25, 1.4))
  Saihy.crowd(g, T, 208)
  flare(S, '#ffe8f4', 0.5, 1.25, 1.33)
}

Kit.addFusionFilm('f_fitting', {
  ...TIMING,
  lines: [
    [1, 'Внимание, зал: сейчас будет стул!'],
    [0, 'СИДЕТЬ! ...Простите.'],
  ],
  sfx: cues('swing', 'crit'),
  act: publicFitting,
})

const NIGHT_SHIFT = ['pofleflyl', 'saiplyr', 'zoumen', 'refamai']

/** The four open the desk, and all that they once lost stands up in their places. */
function openTheDesk(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const places = [46, 122, 198, 274]
  const struck = seg(t, 1.2, 1.6)
  Saihy.town(g, t > 0.9)
  if (t < 0.9) {
    Kit.shine(g, 160, 150, 130, '#6a9aff', 0.3)
    members(S, P, places)
    for (const [i, x] of places.entries()) Kit.rageflethCard(g, x, 56, t, 0.55 + 0.06 * i)
    return
  }
  Saihy.fireWall(g, T, 236, stageEdges(g)[1], FLOOR, 150 * struck, 0.6 * struck)
  Saihy.spikes(g, 166, 230, FLOOR, 100, struck, 7)
  for (const [i, id] of NIGHT_SHIFT.entries())
    double(S, id, places[i], 136, eased(t, 0.85 + 0.05 * i, 1.1 + 0.05 * i), { swing: 0.8 * struck })
  for (const y of [110, 150, 190]) Saihy.swirl(g, 3 * T + y, places[1], y, 26, 50, '#5fe0a8', struck, 2)
  zig(g, 10, 20, 14, FLOOR, Math.floor(14 * T), VIOLET, 3, struck)
  flare(S, '#c8dcff', 0.7, 0.9, 1.02)
}

Kit.addFusionFilm('f_desk', {
  ...TIMING,
  lines: [
    [0, 'Полночь. Открываемся.'],
    [1, 'Всё, что вы теряли, — с доставкой!'],
  ],
  sfx: cues('snap', 'crit'),
  act: openTheDesk,
})
