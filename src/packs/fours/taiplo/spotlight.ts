// Taiplo moves the middle of a bargain to her side, and shows her tail to the cameras for free.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.taiplo = {
  brief: 'tail',
  jury: 'pose',
  beats: scene({
    deal: `${Kit.BAR}: 0.2 text, 0.5 select, 0.8 select, 1.1 select, 1.4 confirm`,
    tail: `${Kit.BAR / 2}: 0.1 shutter, 0.35 shutter, 0.55 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 buff, 0.3 sparkle, 0.5 star4`,
  }),
}

const { ell, eOut, hx, lerp, placed, poly, rect, rgba, seg, shine } = Kit
const { floor, min, PI, sin } = Math
const GOLD = '#ffd060'
const PRICES = ['5 000 кр.', '3 000 кр.', '1 500 кр.', '800 кр.']
const UP = -PI / 2

/** Held at its pivot, and opened as `open` runs from 0 to 1. */
const fan = Kit.prop(
  (g, { open }: { open: number }) => {
    rect(g, '#5a3420', -1.2, -2, 2.4, 11)
    rect(g, '#c8303a', -0.7, 9, 1.4, 6)
    if (!(open > 0)) return
    const half = 0.77 * open
    Kit.Trades.fan(g, 0, 0, 23, UP - half, UP + half, '#dcc494', '#e0b040')
    ell(g, '#c8303a', 0, -14, 3 * open, 3 * open)
  },
  { fine: 6 },
)

const board = Kit.thing((g) => {
  rect(g, '#8a5a34', -42, -14, 84, 28)
  for (const x of [-40, 38]) for (const y of [-12, 10]) rect(g, '#f0c860', x, y, 2, 2)
})

function priceCard(S: Kit.CineStage, x: number, y: number, price: number): void {
  board(S, x, y, 1, -0.06)
  placed(S.g, x, y, -0.06, 1, () => {
    rect(S.g, '#fff8e4', -39, -11, 78, 22)
    Kit.lettering(S.g, PRICES[price], 0, 5, 'bold 14px monospace', price < 3 ? '#c8202c' : '#1c8a3c')
  })
}

const desk = Kit.thing((g) => {
  rect(g, '#5a2a20', -43, -50, 86, 50)
  for (let i = 0; i < 4; i++) {
    rect(g, '#7a3c2c', -38 + 20 * i, -44, 16, 40)
    rect(g, '#94503a', -35 + 20 * i, -40, 10, 32)
  }
  rect(g, '#c08048', -49, -56, 98, 6)
  rect(g, '#3c1a14', -43, -3, 86, 3)
})

const [HER, HIM] = [104, 214]
const FANNING = Kit.poseOf([-3, 3, [-26, -146], [26, 48], [-12, -4], [12, 2]], 'fans herself')
const SHAKING = Kit.poseOf([8, -4, [-26, -146], [72, 84], [-16, -12], [20, 2]], 'fans herself and shakes hands')
const GIVING = Kit.poseOf([8, -4, [-12, 4], [72, 84], [-16, -12], [20, 2]], 'shakes hands')

function deal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const talk = seg(t, 0.4, 1.3)
  const price = min(3, floor(3.99 * talk))
  Kit.hallShot(S, () => {
    const dealt = t > 1.35
    Kit.guest(S, 'queblik', HIM, 0.62, {
      pose: dealt ? GIVING : price > 1 ? 'open' : price > 0 ? 'guard' : 'proud',
      flip: true,
      v: price > 1 ? { mood: 'blank', mouth: 'open' } : undefined,
    })
    Kit.guest(S, Kit.lookWithout(hero, 'fan'), HER, 0.6, {
      pose: dealt ? SHAKING : FANNING,
      v: { mood: price > 2 ? 'smile' : 'sly' },
      hands: [-1],
      holds: (hand) => fan(S, hand.x, hand.y, { s: 1.1, open: 0.7 + 0.3 * sin(5 * t) }),
    })
    if (dealt) Kit.sparks(g, 160, 126, seg(t, 1.5, 1.84), GOLD, 10, 63)
    ell(g, 'rgba(0, 0, 0, 0.4)', 161, 222, 52, 5)
    desk(S, 161, 222)
    // The middle comes nearer to her with every offer.
    priceCard(S, 176 - 26 * min(1, talk), 184, price)
    if (talk <= 0 || talk >= 1) return
    const k = (3 * t) % 1
    g.globalAlpha = 1 - k * k
    Kit.mark(g, '…', HER, 46 - 8 * k, 32, GOLD)
    Kit.mark(g, '!?', HIM, 46 - 8 * k, 24, GOLD)
    g.globalAlpha = 1
  })
}

/** It grows from the point. */
const foxTail = Kit.thing((g) => {
  poly(g, '#c88c50', [-3, -4, 17, -18, 42, -25, 67, -20, 85, -2, 69, 11, 42, 15, 16, 10, -3, 4])
  poly(g, '#e4b078', [8, -8, 20, -17, 42, -23, 62, -19, 44, -14, 24, -9])
  poly(g, '#fff2d8', [58, -23, 67, -20, 85, -2, 69, 11, 60, 13, 64, 6, 56, 2, 63, -4, 55, -10, 62, -15])
  // Its fur.
  for (let i = 0; i < 9; i++)
    Kit.path(g, '#a06a34', 1, [
      12 + 5 * i,
      8 - 14 * hx(i, 1, 5),
      19 + 5 * i,
      9 - 15 * hx(i, 1, 5),
      25 + 5 * i,
      7 - 15 * hx(i, 1, 5),
    ])
})

const FANS = [
  ['shozhim', 50, 1, 0.1],
  ['blipefor', 270, -1, 0.35],
] as const

function tail(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, Kit.CX, GOLD, 1, 50)
  Kit.motes(g, Kit.CX, T, 0.8)
  foxTail(S, 164, 160, 1, -0.75 + 0.3 * sin(5 * T))
  Kit.guest(S, Kit.lookWithout(Kit.lookWithout(hero, 'fan'), 'foxtail'), 160, 0.64, {
    pose: FANNING,
    v: { mood: 'sly' },
    hands: [-1],
    holds: (hand) => fan(S, hand.x, hand.y, { s: 1.3, open: 1 }),
  })
  for (const [id, x, side, at] of FANS) {
    const flash = t > at ? 1 - seg(t, at, at + 0.15) : 0
    Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.56, {
      pose: Kit.SHOWING,
      flip: side < 0,
      v: flash > 0 ? { mood: 'smile' } : undefined,
      holds(hand) {
        Kit.phone(g, hand.x, hand.y - 10, 1.2, 0.1 * side)
        shine(g, hand.x, hand.y - 18, 60, '#ffffff', flash)
      },
    })
    Kit.flash(g, '#ffffff', 0.25 * flash)
  }
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, Kit.lookWithout(hero, 'fan'), GOLD, {
    v: { mood: 'sly' },
    behind() {
      Kit.lighter(g, () => {
        for (let i = 0; i < 20; i++) {
          const rise = (0.4 * T + hx(i, 1, 29)) % 1
          const a = 0.8 * k * sin(PI * rise)
          Kit.diamond(g, rgba(GOLD, a), Kit.across(g, hx(i, 2, 29)), 230 - 200 * rise, 2, 4)
        }
      })
    },
    before() {
      const y = lerp(280, 118, k)
      shine(g, 254, y - 30, 70, GOLD, 0.4 * k)
      fan(S, 254, y - 8, { s: 2.9, open: k })
      Kit.grip(g, 254, y + 4, hero)
    },
  })
}

Kit.PAINTERS.taiplo = { deal, tail, pose }
Kit.CUT_LINES.taiplo = {
  deal: 'Сойдёмся на середине. Двигаю её.',
  tail: 'Хвост даром. Улыбка по прейскуранту.',
  pose: 'Половину оваций вперёд, пожалуйста.',
}
Kit.QUOTES.taiplo = 'Вы хотели меня даром. Я хотела всё. Сошлись посередине: у меня.'
