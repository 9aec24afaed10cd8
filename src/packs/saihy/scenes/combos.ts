// The films of the pack's five combos.
import { type Context, clipped } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import * as Saihy from './kit.ts'

const { eased, flare, hump, lerp, seg, waning } = Kit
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

/** Two who may become anybody find that they hold the same card, and the Fool himself steps out of it. */
function foolsShow(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const dealt = eased(t, 0.08, 0.42)
  const [cut, blow] = [0.76, 1.2]
  Saihy.town(g, true)
  if (t < cut) {
    Kit.shine(g, 160, 110, 150, '#6a9aff', 0.3 + 0.6 * seg(t, 0.5, cut))
    for (const [i, x] of [44, 276].entries()) {
      const v = { ...Kit.unarmed(P.m[i]), mouth: i === 0 && t < 0.7 ? 'open' : undefined } as const
      const hand = Kit.near(S, P.m[i], x, { flip: i > 0, pose: 'reach', v })
      // The same card twice: they hold them side by side.
      const card = { x: lerp(hand.x, i ? 192 : 128, dealt), y: lerp(hand.y - 14, 92, dealt) }
      Saihy.tarot(g, card.x, card.y + 14, 2.4, (i ? -1 : 1) * (Math.PI * (dealt - 1) - 0.12))
    }
    Kit.shine(g, 160, 92, 70 + 60 * seg(t, 0.55, cut), '#ffe8a0', seg(t, 0.45, cut))
    return
  }
  const came = eased(t, cut, 0.98)
  const struck = Kit.eIn(seg(t, blow - 0.1, blow))
  Kit.shine(g, 130, 110, 150, '#6a9aff', 0.6)
  for (const i of [0, 1]) {
    const v = { ...Kit.unarmed(P.m[i]), mouth: i || t > blow ? 'open' : undefined } as const
    Kit.far(S, P.m[i], i ? 298 : 24, { k: 1.35, flip: i > 0, v, pose: t < blow - 0.05 ? 'raise' : 'strike' })
  }
  const row = Kit.beaten(S, P, 212, 208, blow, 1.3)
  const [x, y] = [lerp(60, 92, came) + 16 * struck, 214]
  const fist = { x: x - 17, y: y - 95 }
  if (t > blow - 0.08 && t < blow + 0.14) Kit.swoosh(g, '#e4dcff', 26, fist.x, fist.y, 112, 112, -1, -1 + 1.5 * struck)
  spirit(S, x, y, { id: 'pofleflyl', s: 1.75, flip: true, a: came, swing: lerp(1.35, -0.1, struck) })
  for (const [i, one] of row.entries()) {
    const aim = Kit.chestOf(one)
    Kit.impact(g, aim.x, aim.y, 46, seg(t, blow + 0.04 * i, blow + 0.4 + 0.04 * i), VIOLET, i)
  }
  flare(S, '#c8d8ff', 0.5, cut, cut + 0.1)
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
  Kit.shine(g, x, y, 90, '#ffd040', 0.6 * a)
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

/** One brings the lightning, and the other the wind that lifts whoever it shall strike, and a present on top. */
function twoForOne(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [blow, present] = [1.02, 1.34]
  const whirled = eased(t, 0.6, 0.95)
  Saihy.tvWall(g)
  Saihy.screensOn(g, T, seg(t, 0, 0.7) * (1 - whirled), 0)
  Kit.flash(g, '#060a1c', 0.5 + 0.25 * whirled)
  if (t > TIMING.swap) oneAndOne(g, 136, 54, seg(t, 0.8, 0.88) * waning(t, blow - 0.04, blow))
  const how = (i: number): Kit.FigureOptions => {
    const pose = i ? (t < 0.5 ? 'stand' : t < present ? 'raise' : 'cheer') : t < 0.8 ? 'lift' : t < blow ? 'raise' : 'strike'
    return { pose, v: { mouth: (i ? t >= 0.8 : t < 0.6) || t >= blow ? 'open' : undefined } }
  }
  Kit.onBothSides(S, P.m, t < TIMING.swap ? 0 : 1, how, (x) => {
    Saihy.saleWind(g, T, x, 208, 0.72 * eased(t, 0.6, 1.1) * waning(t, 1.2, 1.4), 0)
    const row = Kit.beaten(S, P, x - (x < 160 ? 8 : 0) + 5 * whirled * Math.sin(11 * t), 208 - 22 * whirled, blow, present)
    const middle = row[row.length >> 1]
    if (!middle || t < blow) return
    // One bolt, as thick as a tree, and one present of the same size.
    zig(g, middle.x + 16, 10, middle.x, middle.y, 2 + Math.floor(9 * t), VIOLET, 13, waning(t, 1.16, 1.3))
    Kit.impact(g, middle.x, middle.y - 20, 64, seg(t, blow, blow + 0.3), VIOLET)
    const [high, top] = [1 - seg(t, present - 0.14, present), middle.y - 62]
    const bounced = 12 * hump(seg(t, present, present + 0.2))
    if (high < 1) Kit.gift(g, middle.x, top - 190 * high - bounced, 34, 0.5 * high - 0.08)
    Kit.impact(g, middle.x, top + 30, 74, seg(t, present, present + 0.35), '#ffd850', 3)
  })
  flare(S, '#d0ffe8', 0.5, blow, blow + 0.08)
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
  const [released, caught, opened] = [0.28, 0.72, 1]
  Saihy.inn(g)
  Kit.flash(g, '#140818', 0.35)
  if (t < caught) {
    const at = Kit.far(S, tregegli, 284, { k: 1.5, flip: true, pose: t < 0.4 ? 'stand' : 'reach' })
    Kit.beaten(S, P, 178, 206, 0.7)
    const throws = t < released ? 'reach' : 'thrust'
    const hand = Kit.near(S, plugris, 58, { pose: throws, v: { mouth: 'open' } })
    const flown = seg(t, released, caught)
    const box = Kit.thrown({ x: hand.x + 4, y: hand.y + 44 }, { x: at.x, y: at.y + 14 }, flown, 40)
    Kit.placed(g, box.x, box.y, flown && 0.4 * Math.sin(9 * t), lerp(2.2, 1.2, flown), () => Saihy.lunchBox(g, 0, 0, 1))
    return
  }
  const fire = seg(t, opened, 1.2) * waning(t, 1.6, 1.8)
  Kit.far(S, plugris, 26, { k: 1.5, pose: t < opened ? 'stand' : 'cheer', v: { mood: 'smile' } })
  Kit.beaten(S, P, 138, 206, 1.06, 1.22)
  const v: Kit.FigureOptions['v'] = t < opened ? { mood: 'smile' } : { mouth: 'open', closed: true }
  const who = Kit.closeUp(266, { flip: true, pose: 'aim', v })
  const plate = Kit.near(S, tregegli, 266, { flip: true, pose: 'aim', v })
  const [x, y] = [plate.x - 2, plate.y + 4]
  if (t < opened) Saihy.lunchBox(g, x, y, 2.2)
  else {
    Saihy.openTin(g, x, y, 2.2)
    Kit.shine(g, x, y - 20, 70, '#ffb050', 0.9 * fire)
    for (let i = 0; i < 34; i++) {
      const flown = (3 * T + i / 34) % 1
      const blown = lerp(y - 16, 158, flown ** 1.5) + 34 * flown * Math.sin(5 * i)
      const ink = i % 3 ? '#ff7a20' : '#ffd870'
      Kit.shine(g, lerp(x - 8, 90, flown), blown, lerp(12, 34, flown), ink, 0.9 * fire * (1 - flown ** 2))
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

/** A foe who has been made to sit: the chair comes up behind it, its legs are in front of whoever sits, and a rabbit comes down on both. */
function seated(S: Kit.CineStage, one: Kit.FusionProps['foes'][number], x: number, y: number, since: number): void {
  const { g } = S
  const size = 2
  const seat = y - 24 * size
  const chair = (): void => Saihy.foldingChair(g, x, y, 0, size)
  if (since <= 0) {
    Kit.foe(S, one, { x, y, scale: 112 / one.s })
    return
  }
  const body = { x, scale: 104 / one.s }
  const landed = since - 0.26
  Kit.shadow(g, x, y, 70)
  chair()
  clipped(g, { x: x - 90, y: 0, w: 180, h: seat }, () =>
    Kit.foe(S, one, { ...body, y: seat + 22 - 9 * hump(seg(since, 0, 0.25)), hit: landed > 0 ? landed : since, aloft: true }),
  )
  clipped(g, { x: x - 90, y: seat, w: 180, h: 60 }, chair)
  Saihy.bunny(g, x, seat - 66 - 110 * (1 - seg(since, 0.08, 0.26)) - 9 * hump(seg(landed, 0, 0.2)), 1.7)
  Kit.impact(g, x, y - 6, 44, seg(since, 0, 0.3), '#ffd0e8')
  Kit.impact(g, x, seat - 74, 38, seg(landed, 0, 0.3), '#ffe890', 2)
}

/** She announces the fitting; he has sewn the chairs, and everybody has to sit. */
function publicFitting(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [thrown, sat] = [0.85, 1.15]
  const guest = P.foes[Math.min(2, P.foes.length) >> 1]
  Saihy.concertHall(g)
  Saihy.searchlights(g, T, 0.4)
  Kit.jolted(S, sat, 4, () => {
    const calls: Kit.FigureOptions = { pose: t < thrown ? 'lift' : t < sat ? 'reach' : 'cheer', v: { mouth: 'open' } }
    const sews: Kit.FigureOptions = {
      pose: t < thrown ? 'reach' : t < sat ? 'thrust' : 'guard',
      v: { mouth: t < thrown ? undefined : 'open', closed: t >= sat },
    }
    const announced = t < thrown
    const [hand] = Kit.onBothSides(
      S,
      P.m,
      announced ? 1 : 0,
      (i) => (i ? calls : sews),
      (x) => {
        if (announced) {
          // They come to the bait from the back of the stage.
          const near = eased(t, 0.36, 0.76)
          if (near > 0)
            Kit.placed(g, lerp(190, 196, near), lerp(176, 200, near), 0, lerp(0.3, 0.86, near), () => Kit.beaten(S, P, 0, 0))
          return
        }
        if (!guest) return
        seated(S, guest, x + 4, 208, t - sat)
        const flown = seg(t, thrown, sat)
        if (flown >= 1) return
        const chair = Kit.thrown({ x: 110, y: 150 }, { x: x + 4, y: 208 }, flown, 70)
        Saihy.foldingChair(g, chair.x, chair.y, 6 * (1 - flown), 2)
      },
    )
    if (!announced) return
    const stitch = 6 * Math.sin(14 * t)
    Kit.shine(g, 122, 150, 70, '#ffe0f0', 0.5)
    Kit.shadow(g, 122, 206, 70)
    Saihy.foldingChair(g, 122, 206, 0, 2.1)
    Saihy.bunny(g, 126, 138 - 3 * Math.abs(Math.sin(9 * t)), 2.4)
    // The thread goes from the needle in his hand to the rabbit.
    Kit.slack(g, '#ffe8a0', 1.5, { x: hand.x + 10, y: hand.y + stitch }, { x: 126, y: 98 }, { x: 118, y: 118 })
    Kit.needle(g, hand.x + 12, hand.y + stitch, 24, 0.6, 1)
  })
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

/** How each member's double strikes: its weapon before and after the blow, and how far it leaps. */
const NIGHT_SHIFT = [
  { id: 'pofleflyl', flip: true, swing: [1.35, -0.1], leaps: 40 },
  { id: 'saiplyr', swing: [0, 1.3], leaps: 176 },
  { id: 'zoumen', swing: [0, 0.9], leaps: 54 },
  { id: 'refamai', swing: [0, 0], leaps: 20, s: 1.4 },
] as const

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
    Kit.shine(g, 160, 130, 150, '#6a9aff', 0.4)
    for (const i of [3, 2, 1, 0]) {
      const [x, k] = QUEUE[i]
      // Each breaks a card of their own, with the bare hand.
      const broken = 0.55 + 0.06 * i
      const v = { ...Kit.unarmed(P.m[i]), mouth: i === 0 || t > broken ? 'open' : undefined } as const
      const o = { k, v, pose: t < 0.12 ? 'stand' : t < broken ? Kit.SHOWING : 'cheer' } as const
      const hand = i ? Kit.far(S, P.m[i], x, o) : Kit.near(S, P.m[i], x, o)
      Kit.shine(g, hand.x, hand.y - 10 * k, 22 * k, '#9ac0ff', 0.8)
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
  Kit.shine(g, 128, 110, 120, col, 0.5)
  const v = { ...Kit.unarmed(P.m[who]), mouth: 'open' } as const
  Kit.far(S, P.m[who], 30, { k: 1.55, pose: blow ? 'strike' : 'raise', v })
  const { swing, leaps, ...double } = NIGHT_SHIFT[who]
  const leapt = Kit.eIn(seg(since, 0.04, BLOW + 0.02))
  const x = 104 + leaps * leapt
  const strikes = (): void => {
    // The lady in red stays in the air, and throws her fire from there.
    const y = who === 3 ? 204 - 8 * eased(since, 0, 0.12) : 212
    spirit(S, x, y, { s: 1.7, ...double, rot: 0.12 * leapt, swing: lerp(swing[0], swing[1], leapt) })
  }
  if (who === 3) strikes()
  const row = Kit.beaten(S, P, 226, 208, ...TURNS.map((_, i) => OPENED + i * TURN + BLOW))
  if (who === 1)
    for (let i = 0; i < 3; i++)
      Kit.swoosh(g, Kit.rgba(i % 2 ? '#e0fff0' : col, fading * leapt), 16, x - 70, 210, 130, 40 + 46 * i, -2.6, -0.4)
  if (who === 2 && blow) Kit.swoosh(g, Kit.rgba('#ffe0a0', fading), 18, x + 20, 110, 96, 84, -2, 0.9)
  if (who === 0 && blow) Kit.swoosh(g, Kit.rgba('#e4dcff', fading), 22, x - 16, 118, 112, 112, -1, 0.5)
  if (who !== 3) strikes()
  else if (!blow) Kit.fireball(g, T, lerp(x + 20, 226, leapt), lerp(84, 160, leapt), 24)
  else Kit.BURST.fire(g, 226, 168, 130, since - BLOW, 0)
  for (const [i, one] of row.entries()) {
    const aim = Kit.chestOf(one)
    if (who !== 3) Kit.impact(g, aim.x, aim.y, 40, seg(since, BLOW + 0.02 * i, TURN), col, i + turn)
  }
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
