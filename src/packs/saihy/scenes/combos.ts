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

/** Two members in their places: they speak in turn, strike at once and hold up what they struck with. */
function members(S: Kit.CineStage, { m }: Kit.FusionProps, places: readonly number[], blow = 1.05): void {
  for (const [i, x] of places.entries()) {
    const line = i * TIMING.swap
    hero(S, m[i], x, FEET, { flip: x > 160, ...(S.t > blow + 0.4 ? { pose: 'lift' } : Kit.acting(S.t, line, blow)) })
  }
}

/** Two who may become anybody find that they hold the same card, and the Fool himself stands up between them. */
function foolsShow(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const dealt = eased(t, 0.1, 0.7)
  const risen = eased(t, 0.6, 0.95)
  const blow = 1.2
  const struck = seg(t, blow, 1.7)
  Saihy.town(g, true)
  Kit.shine(g, 160, 110, 130, '#6a9aff', 0.3 + 0.4 * risen)
  Kit.ell(g, 'rgba(106, 154, 255, 0.3)', 160, 206, 90, 9)
  if (risen > 0) Ragefleth.draw(g, 'pofleflyl', 160, lerp(260, 196, risen), 148, { a: risen, swing: lerp(-0.4, 0.8, struck) })
  Kit.victims(S, P, 160, 214, blow, 1.3)
  for (const [i, x] of [46, 274].entries()) {
    const pose = t < 0.95 ? 'reach' : t < blow ? 'raise' : 'strike'
    const speaks = i ? t >= 0.95 : t < 0.7
    const o: Kit.FigureOptions = { flip: i > 0, pose, v: speaks ? { mouth: 'open' } : undefined }
    const hand = Kit.whole(S, P.m[i], x, o)
    if (t < 0.95) Saihy.tarot(g, lerp(hand.x, i ? 178 : 142, dealt), lerp(hand.y - 14, 84, dealt), (i ? -2 : 2) * Math.PI * dealt)
  }
  if (t < blow) return
  zig(g, 160, 0, 160, 180, 11, VIOLET, 3, waning(t, 1.5, 1.8))
  lighter(g, () => Kit.ring(g, Kit.rgba('#ffd850', 1 - struck), 3, 160, 170, lerp(10, 130, struck)))
  flare(S, '#c8d8ff', 0.5, blow, 1.3)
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

/** The dinner is thrown over on ice, caught, opened and warmed up. */
function roomService(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const [caught, opened] = [0.72, 1]
  const served = seg(t, 0.28, caught)
  Saihy.inn(g)
  Kit.flash(g, '#140818', 0.35)
  Saihy.spikes(g, left, 120, FLOOR, 110, seg(t, 0.2, 0.9), 5)
  Saihy.fireWall(g, T, 200, right, FLOOR, 130 * eased(t, 0.9, 1.2), 0.8 * seg(t, 0.9, 1))
  Kit.victims(S, P, 156, 204, 0.7, 1.06, 1.22)
  const throws = t < 0.28 ? 'reach' : t < 0.6 ? 'thrust' : t < opened ? 'stand' : 'cheer'
  const hand = Kit.whole(S, P.m[0], 42, { pose: throws, v: t < 0.6 ? { mouth: 'open' } : { mood: 'smile' } })
  const v: Kit.FigureOptions['v'] = t < opened ? { mood: 'smile' } : { mouth: 'open', closed: true }
  const o: Kit.FigureOptions = { flip: true, pose: 'aim', v }
  const plate = Kit.whole(S, P.m[1], 276, o)
  const box = Kit.thrown({ x: hand.x, y: hand.y + 38 }, { x: plate.x - 2, y: plate.y + 4 }, served, 20)
  const fire = seg(t, opened, 1.2) * waning(t, 1.6, 1.8)
  if (t < opened) Saihy.lunchBox(g, box.x, box.y, 1.7)
  else {
    Saihy.openTin(g, box.x, box.y, 1.7)
    Kit.shine(g, box.x, box.y - 18, 50, '#ffb050', 0.9 * fire)
    for (let i = 0; i < 30; i++) {
      const flown = (3 * T + i / 30) % 1
      const y = lerp(box.y - 14, 172, flown ** 1.5) + 26 * flown * Math.sin(5 * i)
      Kit.shine(
        g,
        lerp(box.x - 8, 120, flown),
        y,
        lerp(9, 26, flown),
        i % 3 ? '#ff7a20' : '#ffd870',
        0.9 * fire * (1 - flown ** 2),
      )
    }
    Kit.smoke(g, T, box.x, box.y - 24, 8, 20, '#ffffff', 0.6)
  }
  Kit.grip(S, P.m[1].look, 276, Kit.WHOLE.y, { k: 2, s: Kit.WHOLE.s, ...o })
  flare(S, '#ffe0c0', 0.5, opened, 1.08)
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

/** She announces the fitting; he has sewn his rabbit a chair, and sends both to where the foes are. */
function publicFitting(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [thrown, sat] = [0.85, 1.25]
  const flown = seg(t, thrown, sat)
  Saihy.concertHall(g)
  Saihy.searchlights(g, T, 0.4)
  Kit.jolted(S, sat, 4, () => {
    Kit.victims(S, P, 166, 206, sat, 1.38)
    const tailor = t < thrown ? 'reach' : t < sat ? 'thrust' : 'guard'
    const hand = Kit.whole(S, P.m[0], 48, {
      pose: tailor,
      v: t >= thrown ? { mouth: 'open', closed: t >= sat } : { mood: 'stern' },
    })
    const calls = { pose: t < thrown ? 'lift' : t < sat ? 'reach' : 'cheer', flip: true, v: { mouth: 'open' } } as const
    Kit.whole(S, P.m[1], 278, calls)
    const at = Kit.thrown({ x: 104, y: 202 }, { x: 166, y: 196 }, flown, 70)
    const stitch = 6 * Math.sin(14 * t)
    Saihy.foldingChair(g, at.x, at.y, 0.5 * hump(flown), 1.9)
    Saihy.bunny(g, at.x + 5, at.y - 64, 2)
    if (t >= thrown) return
    // The thread goes from the needle in his hand to the rabbit.
    Kit.slack(g, '#ffe8a0', 1.5, { x: hand.x + 10, y: hand.y + stitch }, { x: 96, y: 160 }, { x: at.x, y: at.y - 56 })
    Kit.needle(g, hand.x + 12, hand.y + stitch, 24, 0.6, 1)
  })
  Saihy.hearts(g, T, 14, seg(t, sat, 1.4))
  Saihy.crowd(g, T, 208)
  flare(S, '#ffe8f4', 0.5, sat, 1.33)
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
    for (const [i, x] of places.entries()) {
      // Each breaks a card of their own, with the bare hand.
      const v = { ...Kit.unarmed(P.m[i]), mouth: i === 0 || t > 0.6 ? 'open' : undefined } as const
      hero(S, P.m[i], x, FEET - (i % 2 ? 0 : 10), { flip: i > 1, pose: t < 0.14 ? 'stand' : 'lift', v })
      Kit.rageflethCard(g, x, 56, t, 0.55 + 0.06 * i)
    }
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
