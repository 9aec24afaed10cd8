// The films of the pack's five combos.
import { type Context, clipped } from '../../../art/canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import * as Saihy from './kit.ts'

const { eased, flare, FLOOR, hump, lerp, lighter, seg, stageEdges, waning } = Kit
const { zig } = Saihy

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

/** Somebody's double, 100 units tall. */
const spirit = Kit.prop((g, { id, swing }: { id: string; swing: number }) => Ragefleth.draw(g, id, 0, 0, 100, { swing }))

/** The Fool's card, with its middle at the point. */
const tarot = Kit.thing((g) => {
  Kit.rect(g, '#f4ecd8', -12, -18, 24, 36)
  Kit.rect(g, '#1c2c6c', -10, -16, 20, 32)
  Kit.lettering(g, '0', 0, 6, `bold 18px ${SERIF}`, '#f4ecd8')
})

/** Two who may become anybody find that they hold the same card. */
function foolsShow(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const dealt = eased(t, 0.2, 0.9)
  const struck = seg(t, 1, 1.5)
  Kit.skyOf(g, '#04051a', '#1a2a6a')
  tarot(g, lerp(40, 130, dealt), 70, 1, 2 * T)
  tarot(g, lerp(280, 190, dealt), 70, 1, -2 * T)
  Ragefleth.draw(g, 'pofleflyl', 220, FLOOR + 10, 144, { a: 0.85, swing: lerp(-0.4, 0.8, struck) })
  for (const [i, x] of [90, 180].entries()) Kit.hero(S, P.m[i], x, Saihy.COMBO_FEET)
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

/** The offer, in the lights of many screens. */
function oneAndOne(g: Context, x: number, y: number, a: number): void {
  Kit.addGlow(g, x, y, 90, '#ffd040', 0.6 * a)
  for (const [col, rim] of [
    ['#a82018', 3],
    ['#fff0a0', 0],
  ] as const) {
    const block = (left: number, top: number, w: number, h: number): void =>
      Kit.rect(g, Kit.rgba(col, a), x + left - rim, y + top - rim, w + 2 * rim, h + 2 * rim)
    for (const digit of [-38, 30]) {
      block(digit, -18, 8, 36)
      block(digit - 6, -14, 6, 6)
    }
    block(-13, -4, 26, 8)
    block(-4, -13, 8, 26)
  }
}

/** One brings the lightning, and the other the wind that lifts whoever it shall strike. */
function twoForOne(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const blow = 1.02
  const whirled = eased(t, 0.6, 0.95)
  Saihy.tvWall(g)
  Saihy.screensOn(g, T, seg(t, 0, 0.7), seg(t, 0.9, 1.1))
  Kit.flash(g, '#060a1c', 0.5 + 0.2 * whirled)
  if (t > TIMING.swap) oneAndOne(g, 136, 54, seg(t, 0.8, 0.9) * (0.85 + 0.15 * Math.sin(18 * T)))
  const how = (i: number): Kit.FigureOptions => {
    const pose = i ? (t < 0.5 ? 'stand' : t < 0.8 ? 'raise' : 'push') : t < 0.8 ? 'lift' : t < blow ? 'raise' : 'strike'
    return { pose, v: { mouth: (i ? t >= 0.8 : t < 0.6) || t >= blow ? 'open' : undefined } }
  }
  Saihy.onBothSides(S, P.m, t < TIMING.swap ? 0 : 1, how, (x) => {
    Saihy.saleWind(g, T, x, 208, 0.72 * eased(t, 0.6, 1.1))
    const row = Saihy.beaten(S, P, x - (x < 160 ? 8 : 0) + 5 * whirled * Math.sin(11 * t), 208 - 22 * whirled, blow, 1.18, 1.34)
    for (const [i, one] of row.entries()) {
      if (t > blow) zig(g, one.x + 12, 20, one.x, one.y - 0.5 * one.s, i + Math.floor(14 * T), VIOLET, 4, waning(t, 1.4, 1.7))
    }
  })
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
  const [plugris, tregegli] = P.m
  const [left, right] = stageEdges(g)
  const [released, caught, opened] = [0.28, 0.72, 1]
  Saihy.inn(g)
  Kit.flash(g, '#140818', 0.35)
  Saihy.spikes(g, left, 120, FLOOR, 120, seg(t, 0.2, 0.9), 5)
  Saihy.fireWall(g, T, 200, right, FLOOR, 130 * eased(t, 0.9, 1.2), 0.8 * seg(t, 0.9, 1))
  if (t < caught) {
    const at = Saihy.far(S, tregegli, 284, { k: 1.5, flip: true, pose: t < 0.4 ? 'stand' : 'reach' })
    Saihy.beaten(S, P, 178, 206, 0.7)
    const throws = t < released ? 'reach' : 'thrust'
    const hand = Saihy.near(S, plugris, 58, { pose: throws, v: { mouth: 'open' } })
    const flown = seg(t, released, caught)
    const box = Kit.thrown({ x: hand.x + 4, y: hand.y + 44 }, { x: at.x, y: at.y + 14 }, flown, 40)
    Kit.placed(g, box.x, box.y, flown && 0.4 * Math.sin(9 * t), lerp(2.2, 1.2, flown), () => Saihy.lunchBox(g, 0, 0, 1))
    return
  }
  const fire = seg(t, opened, 1.2) * waning(t, 1.6, 1.8)
  Saihy.far(S, plugris, 26, { k: 1.5, pose: t < opened ? 'stand' : 'cheer', v: { mood: 'smile' } })
  Saihy.beaten(S, P, 138, 206, 1.06, 1.22)
  const v: Kit.FigureOptions['v'] = t < opened ? { mood: 'smile' } : { mouth: 'open', closed: true }
  const who = Saihy.closeUp(266, { flip: true, pose: 'aim', v })
  const plate = Saihy.near(S, tregegli, 266, { flip: true, pose: 'aim', v })
  const [x, y] = [plate.x - 2, plate.y + 4]
  if (t < opened) Saihy.lunchBox(g, x, y, 2.2)
  else {
    Saihy.openTin(g, x, y, 2.2)
    Kit.addGlow(g, x, y - 20, 70, '#ffb050', 0.9 * fire)
    for (let i = 0; i < 34; i++) {
      const flown = (3 * T + i / 34) % 1
      const blown = lerp(y - 16, 158, flown ** 1.5) + 34 * flown * Math.sin(5 * i)
      const ink = i % 3 ? '#ff7a20' : '#ffd870'
      Kit.addGlow(g, lerp(x - 8, 90, flown), blown, lerp(12, 34, flown), ink, 0.9 * fire * (1 - flown ** 2))
    }
    Kit.smoke(g, T, x, y - 28, 8, 24, '#ffffff', 0.6)
  }
  Kit.grip(S, tregegli.look, ...who)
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

/** A foe who has been made to sit: the chair comes up behind it, and its legs are in front of whoever sits. */
function seated(S: Kit.CineStage, one: Kit.FusionProps['foes'][number], i: number, x: number, y: number, since: number): void {
  const { g } = S
  const size = 1.45
  const seat = y - 24 * size
  const chair = (): void => Saihy.foldingChair(g, x, y, 0, size)
  const body = { x, y, scale: 76 / one.s }
  if (since <= 0) {
    Kit.foe(S, one, body)
    return
  }
  Kit.shadow(g, x, y, 50)
  chair()
  clipped(g, { x: x - 90, y: 0, w: 180, h: seat }, () =>
    Saihy.struckFoe(S, one, { ...body, y: y - 6 - 7 * hump(seg(since, 0, 0.25)), hit: since, aloft: true }),
  )
  clipped(g, { x: x - 90, y: seat, w: 180, h: 60 }, chair)
  if (i === 1) Saihy.bunny(g, x, y - 84 - 40 * (1 - eased(since, 0.1, 0.3)), 1.6)
}

/** She announces the fitting; he has sewn the chairs, and everybody has to sit. */
function publicFitting(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [thrown, sat] = [0.85, 1.15]
  const some = P.foes.slice(0, 3)
  Saihy.concertHall(g)
  Saihy.searchlights(g, T, 0.4)
  Kit.jolted(S, sat, 4, () => {
    const calls: Kit.FigureOptions = { pose: t < thrown ? 'lift' : t < sat ? 'reach' : 'cheer', v: { mouth: 'open' } }
    const sews: Kit.FigureOptions = {
      pose: t < thrown ? 'reach' : t < sat ? 'thrust' : 'guard',
      v: { mouth: t < thrown ? undefined : 'open', closed: t >= sat },
    }
    const announced = t < thrown
    const [hand] = Saihy.onBothSides(
      S,
      P.m,
      announced ? 1 : 0,
      (i) => (i ? calls : sews),
      (x) => {
        if (announced) {
          // They come to the bait from the back of the stage.
          const near = eased(t, 0.36, 0.76)
          if (near > 0)
            Kit.placed(g, lerp(190, 196, near), lerp(176, 200, near), 0, lerp(0.3, 0.86, near), () => Saihy.beaten(S, P, 0, 0))
          return
        }
        for (const [i, one] of some.entries()) {
          const aside = i - (some.length - 1) / 2
          const [to, floor, at] = [x + 2 + 50 * aside, 206 - 12 * Math.abs(aside), sat + 0.07 * i]
          seated(S, one, some.length > 1 ? i : 1, to, floor, t - at)
          const flown = seg(t, thrown + 0.07 * i, at)
          if (flown <= 0 || flown >= 1) continue
          const chair = Kit.thrown({ x: 110, y: 150 }, { x: to, y: floor }, flown, 70)
          Saihy.foldingChair(g, chair.x, chair.y, 6 * (1 - flown), 1.45)
        }
      },
    )
    if (!announced) {
      Saihy.seam(g, 178, eased(t, 1.4, 1.75), [104, 216])
      return
    }
    const stitch = 6 * Math.sin(14 * t)
    Kit.addGlow(g, 122, 150, 70, '#ffe0f0', 0.5)
    Kit.shadow(g, 122, 206, 70)
    Saihy.foldingChair(g, 122, 206, 0, 2.1)
    Saihy.bunny(g, 126, 138 - 3 * Math.abs(Math.sin(9 * t)), 2.4)
    // The thread goes from the needle in his hand to the rabbit.
    Kit.slack(g, '#ffe8a0', 1.5, { x: hand.x + 10, y: hand.y + stitch }, { x: 126, y: 98 }, { x: 118, y: 118 })
    Kit.needle(g, hand.x + 12, hand.y + stitch, 24, 0.6, 1)
  })
  Saihy.risingHearts(g, T, 14, seg(t, sat, 1.4))
  Saihy.wavingCrowd(g, T, 208)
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

/** Where the members stand in a line that comes towards us, and how large. */
const QUEUE = [
  [50, 2.4],
  [138, 1.85],
  [212, 1.5],
  [276, 1.25],
] as const

/** When the four take their turns, whose turn it is, and in which light. */
const [OPENED, TURN, BLOW] = [0.9, 0.4, 0.14]
const TURNS = [
  [1, '#5fe0a8'],
  [0, VIOLET],
  [2, '#8adfff'],
  [3, '#ff9a50'],
] as const

/** The four open the desk. Then each steps up in turn, and strikes together with the double behind. */
function openTheDesk(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  Saihy.town(g, t > OPENED)
  if (t < OPENED) {
    Kit.addGlow(g, 160, 130, 150, '#6a9aff', 0.4)
    for (const i of [3, 2, 1, 0]) {
      const [x, k] = QUEUE[i]
      // Each breaks a card of their own, with the bare hand.
      const broken = 0.55 + 0.06 * i
      const v = { ...Kit.unarmed(P.m[i]), mouth: i === 0 || t > broken ? 'open' : undefined } as const
      const o = { k, v, pose: t < 0.12 ? 'stand' : t < broken ? Kit.SHOWING : 'cheer' } as const
      const hand = i ? Saihy.far(S, P.m[i], x, o) : Saihy.near(S, P.m[i], x, o)
      Kit.addGlow(g, hand.x, hand.y - 10 * k, 22 * k, '#9ac0ff', 0.8)
      Kit.placed(g, hand.x, hand.y - 8 * k, 0, 0.8 * k, () => Kit.rageflethCard(g, 0, 0, t, broken))
    }
    return
  }
  const turn = Math.min(TURNS.length - 1, Math.floor((t - OPENED) / TURN))
  const [who, col] = TURNS[turn]
  const since = t - OPENED - turn * TURN
  const blow = since > BLOW
  const fading = waning(since, BLOW, TURN + 0.1)
  Kit.elementLamp(S, col, 110)
  Kit.addGlow(g, 128, 110, 120, col, 0.5)
  spirit(S, lerp(108, 124, eased(since, 0, 0.1)), 210, { id: NIGHT_SHIFT[who], s: 1.55, swing: blow ? 0.75 : -0.5 })
  Saihy.beaten(S, P, 226, 208, ...TURNS.map((_, i) => OPENED + i * TURN + BLOW))
  // Each strikes with what the double is made of.
  if (blow && who === 1) for (let i = 0; i < 4; i++) Saihy.swirl(g, 3 * T + i, 226, 204 - 34 * i, 50 + 12 * i, 40, col, fading, 2)
  if (blow && who === 0) for (const i of [0, 1]) zig(g, 150, 20, 206 + 44 * i, 190, Math.floor(14 * T) + i, col, 5, fading)
  if (blow && who === 2) Saihy.spikes(g, 172, 284, FLOOR, 74, eased(since, BLOW, 0.3) * fading ** 0.3, 7)
  if (blow && who === 3) {
    Kit.addGlow(g, 226, 170, 100, '#ff7a20', fading)
    Kit.BURST.fire(g, 226, 168, 130, since - BLOW, 0)
  }
  const v = { ...(blow ? {} : Kit.unarmed(P.m[who])), mouth: 'open' } as const
  Saihy.near(S, P.m[who], lerp(30, 58, eased(since, 0, BLOW)), { pose: blow ? 'strike' : 'raise', v })
  flare(S, '#c8dcff', 0.6, OPENED, OPENED + 0.1)
}

Kit.addFusionFilm('f_desk', {
  d: OPENED + TURN * TURNS.length + 0.1,
  swap: OPENED,
  lines: [
    [0, 'Полночь. Открываемся.'],
    [1, 'Всё, что вы теряли, — с доставкой!'],
  ],
  sfx: [
    [0.1, 'glint'],
    [0.55, 'snap'],
    [0.9, 'ult'],
    [1.05, 'whoosh'],
    [1.44, 'crit'],
    [1.84, 'shield'],
    [2.24, 'break'],
  ],
  act: openTheDesk,
})
