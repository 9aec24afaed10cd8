// Queblik sells a goddess her own water, and a thief his moths.
import { t as inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.queblik = {
  rim: '#6ae0c8',
  brief: 'swap',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
    deal: '1.1: 0.15 step, 0.52 ticket, 0.7 glint, 0.78 deny',
    swap: '1.1: 0.05 whoosh, 0.2 glint, 0.45 cancel, 0.6 chest',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, hx, lerp, poly, rect, rgba, seg } = Kit
const { cos, PI, round, sin } = Math
const WATER = '#8ad0ff'

function flask(g: Kit.Context, x: number, y: number, angle = 0): void {
  Kit.placed(g, round(x), round(y), angle, 1, () => {
    rect(g, WATER, -4, -10, 8, 14)
    rect(g, '#d8f0ff', -4, -10, 2, 14)
    rect(g, WATER, -2, -13, 4, 3)
    rect(g, '#f4f8ff', -2, -15, 4, 2)
    rect(g, '#f4ecd4', -4, -5, 8, 5)
  })
}

/** What he sells, with the counter's left end at the point. */
function stall(g: Kit.Context, x: number, y: number): void {
  poly(g, '#2a8a7a', [x - 4, y + 8, x + 132, y + 8, x + 128, y + 52, x, y + 52])
  for (let fold = 8; fold < 128; fold += 16)
    poly(g, '#237468', [x + fold, y + 8, x + fold + 6, y + 8, x + fold + 5, y + 52, x + fold + 1, y + 52])
  for (let tassel = 4; tassel < 128; tassel += 12) rect(g, '#d8b040', x + tassel, y + 48, 4, 4)
  rect(g, '#5a3a20', x - 4, y, 136, 8)
  rect(g, '#8a5e38', x - 4, y, 136, 1)
  for (let i = 0; i < 4; i++) flask(g, x + 14 + 14 * i, y - 4)
  for (let i = 0; i < 3; i++) {
    const length = 14 + 2 * i
    rect(g, '#d8c8a0', x + 74 + 6 * i, y - length, 5, length)
    rect(g, '#a89468', x + 78 + 6 * i, y - length, 1, length)
    rect(g, '#a8acb4', x + 98 + 9 * i, y - 10, 8, 10)
    rect(g, '#c83a3a', x + 98 + 9 * i, y - 7, 8, 4)
  }
}

function sign(g: Kit.Context, x: number, y: number, text: string): void {
  Kit.placed(g, x, y, -0.04, 1, () => {
    for (const cord of [-34, 34]) rect(g, '#1c1008', cord, -108, 1, 100)
    rect(g, '#3a2412', -44, -9, 88, 18)
    rect(g, '#f4ecd4', -42, -7, 84, 14)
    Kit.lettering(g, text, 0, 3, `bold 9px ${Kit.SERIF}`, '#c83030')
  })
}

Kit.PAINTERS.queblik = {
  card: Kit.advCard({
    name: 'Квеблик',
    cls: 'торговец',
    stats: [
      ['Сила', 0.38],
      ['Ловкость', 0.74],
      ['Магия', 0.3],
      ['Интеллект', 0.6],
    ],
    // Elsewhere the same word is what ties two heroes.
    get big() {
      return [inLang('Связи', 'Contacts'), '#2aa894', '#d8fff4'] as const
    },
    stamp: 'БЛАНК ПРОДАН',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 14; i++) {
        const fall = (0.8 * T + hx(i, 1, 33)) % 1
        Kit.coin(g, 130 + 190 * hx(i, 2, 33), 250 * fall - 20, 2.4, 6 * T + i, wow)
      }
    },
  }),

  deal(S, hero) {
    const { g, t } = S
    Kit.guildBack(g, S.T)
    S.fig(hero, 190, 214, { k: 2, s: 0.8, v: { mouth: 'open' } })
    stall(g, 126, 180)
    sign(g, 262, 104, 'РАСПРОДАЖА')
    const x = lerp(-40, 60, eOut(seg(t, 0.1, 0.4)))
    const paid = seg(t, 0.5, 0.75)
    const bought = seg(t, 0.6, 0.85)
    Kit.actor(S, 'zibek', x, 230, 0.82, { v: t > 0.5 ? { mouth: 'open', blush: true } : undefined })
    const hand = Kit.handAt(S.look('zibek'), x, 230, 1.64, 1)
    for (let i = 0; i < 4 && paid > 0 && paid < 1; i++) {
      Kit.coin(g, lerp(hand.x, 176, paid) + 5 * i, 150 - 30 * sin(PI * paid) + 3 * i, 3, 9 * t + i)
    }
    if (bought > 0) flask(g, lerp(140, hand.x + 2, bought), lerp(176, hand.y, bought) - 34 * sin(PI * bought), -2 * PI * bought)
    Kit.bubble(g, x + 12, 52, 'Из моего храма?!', seg(t, 0.68, 0.78), true)
  },

  swap(S, hero) {
    const { g, t, T } = S
    const grab = seg(t, 0.15, 0.3)
    const open = seg(t, 0.4, 0.55)
    Kit.guildBack(g, T)
    Kit.speedLines(g, T, 120, 130, 24, '#c8ffd8', 0.4, 30)
    S.bust('pugrigre', 70, 244, 140, { v: { mouth: 'open' } })
    S.bust(hero, 262, 244, 128, { v: { mouth: 'open' } })
    Kit.shine(g, 150, 112, 26 + 4 * sin(10 * T), '#9affb0', 0.7 * (1 - open))
    if (grab > 0) wallet(g, 150, 112, eOut(grab), open)
    for (let i = 0; i < 2 && open > 0; i++) {
      const rise = seg(t, 0.45 + 0.1 * i, 1)
      moth(g, 140 + 20 * i + 8 * sin(12 * T + i), 94 - 36 * rise, T + i, 1 - rise / 2)
    }
    const lifted = eOut(seg(t, 0.5, 0.62))
    if (lifted > 0) {
      const [x, y] = [lerp(300, 286, lifted), lerp(190, 74, lifted)]
      Kit.arm(g, [302, 252, 314, lerp(220, 146, lifted), x, y], 15, ['#2a4a98', '#d8b040', '#f0d2bc'])
      purse(g, x - 11, y - 8, 0.3 * sin(7 * T), 3 + 2 * sin(12 * T))
    }
    Kit.shout(g, 'КРАЖА!', 120, 50, 26, '#c8ffd8', eOut(seg(t, 0.05, 0.25)), '#062010')
  },
}

function wallet(g: Kit.Context, x: number, y: number, s: number, open: number): void {
  Kit.placed(g, x, y, -0.1, 1.5 * s, () => {
    poly(g, '#4a2a10', [-14, -8, 14, -8, 12, -9 - 12 * open, -12, -9 - 12 * open])
    rect(g, '#6a3a1a', -14, -9, 28, 18)
    rect(g, '#8a5a2a', -14, -2, 28, 4)
    rect(g, '#2a140a', -14, -9, 28, 2)
    rect(g, '#d8b040', -2, -3, 4, 5)
  })
}

function moth(g: Kit.Context, x: number, y: number, T: number, a: number): void {
  const spread = 5 + 6 * Math.abs(sin(30 * T))
  for (const side of [-1, 1]) {
    poly(g, rgba('#d8d0c0', a), [x, y, x + side * spread, y - 8, x + side * spread, y + 1])
    poly(g, rgba('#a8a090', a), [x, y, x + side * spread * 0.8, y + 1, x + side * spread * 0.5, y + 7])
  }
  rect(g, rgba('#6a6258', a), x - 1, y - 3, 2, 7)
}

/** His own purse on its string, out of the thief's reach. */
function purse(g: Kit.Context, x: number, y: number, swing: number, glint: number): void {
  Kit.placed(g, x, y, swing, 1.5, () => {
    rect(g, '#d8d0c0', 0, 0, 1, 12)
    ell(g, '#2f7438', 0.5, 19, 9, 8)
    ell(g, '#4a9a54', -2, 17, 4, 4)
    rect(g, '#1c4a24', -4, 10, 9, 3)
    ell(g, '#f2c040', 0.5, 20, 3, 3)
  })
  Kit.star4(g, x + 16 - 26 * sin(swing), y + 22 * cos(swing), glint, '#ffffff')
}

Kit.LINES.queblik = {
  deal: ['Квеблик', 'Святая вода! Почти новая!'],
  swap: ['Квеблик', 'Моль в подарок. Кошелёк — десять.'],
}
Kit.QUOTES.queblik = 'Вступил бесплатно. Место в очереди продал. Дважды.'
