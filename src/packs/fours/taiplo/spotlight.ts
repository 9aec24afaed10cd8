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
function fan(g: Kit.Context, x: number, y: number, s: number, open: number): void {
  placed(g, x, y, 0, s, () => {
    rect(g, '#5a3420', -1.2, -2, 2.4, 11)
    rect(g, '#c8303a', -0.7, 9, 1.4, 6)
    if (!(open > 0)) return
    const half = 0.77 * open
    Kit.Trades.fan(g, 0, 0, 23, UP - half, UP + half, '#dcc494', '#e0b040')
    ell(g, '#c8303a', 0, -14, 3 * open, 3 * open)
  })
}

function priceCard(g: Kit.Context, x: number, y: number, price: number): void {
  placed(g, x, y, -0.06, 1, () => {
    rect(g, '#1c1018', -2, 12, 4, 34)
    rect(g, '#1c1018', -42, -14, 84, 28)
    rect(g, '#fff8e4', -39, -11, 78, 22)
    Kit.lettering(g, PRICES[price], 0, 5, 'bold 14px monospace', price < 3 ? '#c8202c' : '#1c8a3c')
  })
}

const [HER, HIM] = [92, 230]

function deal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const talk = seg(t, 0.4, 1.3)
  const price = min(3, floor(3.99 * talk))
  const shake = eOut(seg(t, 1.35, 1.55))
  Kit.hallShot(S, () => {
    Kit.guest(S, Kit.lookWithout(hero, 'fan'), HER, 0.6, { v: { mood: price > 2 ? 'smile' : 'sly' } })
    Kit.guest(S, 'queblik', HIM, 0.62, { v: price > 1 ? { mood: 'blank', mouth: 'open' } : undefined })
    ell(g, 'rgba(0, 0, 0, 0.4)', 161, 222, 52, 5)
    rect(g, '#5a2a20', 118, 172, 86, 50)
    for (let i = 0; i < 4; i++) rect(g, '#7a3c2c', 123 + 20 * i, 178, 16, 40)
    rect(g, '#c08048', 112, 166, 98, 6)
    rect(g, '#f0b878', 112, 166, 98, 1)
    // The middle comes nearer to her with every offer.
    priceCard(g, 176 - 26 * min(1, talk), 122, price)
    const left = Kit.handOf(S, hero, HER, 0.6, -1)
    fan(g, left.x - 2, left.y - 4, 1.1, 0.7 + 0.3 * sin(5 * t))
    const [hers, his] = [Kit.handOf(S, hero, HER, 0.6, 1), Kit.handOf(S, 'queblik', HIM, 0.62, -1)]
    if (shake > 0) {
      const y = 152 + 3 * sin(22 * t) * (1 - seg(t, 1.7, 1.84))
      Kit.arm(g, [his.x, his.y - 4, lerp(his.x, 166, shake), lerp(his.y, y, shake)], 8, ['#2c4aa8', '#f0c850', '#f4dcc8'])
      Kit.arm(g, [hers.x, hers.y - 4, lerp(hers.x, 152, shake), lerp(hers.y, y, shake)], 7, ['#7a48b8', '#ecc050', '#fadec8'])
      Kit.sparks(g, 160, y, seg(t, 1.5, 1.84), GOLD, 10, 63)
    }
    if (talk <= 0 || talk >= 1) return
    const k = (3 * t) % 1
    g.globalAlpha = 1 - k * k
    Kit.mark(g, '…', HER, 46 - 8 * k, 32, GOLD)
    Kit.mark(g, '!?', HIM, 46 - 8 * k, 24, GOLD)
    g.globalAlpha = 1
  })
}

/** It grows from the point. */
function foxTail(g: Kit.Context, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1, () => {
    poly(g, '#6a3c18', [-4, -5, 16, -20, 42, -27, 68, -22, 88, -2, 70, 13, 42, 17, 16, 12, -4, 5])
    poly(g, '#c88c50', [-3, -4, 17, -18, 42, -25, 67, -20, 85, -2, 69, 11, 42, 15, 16, 10, -3, 4])
    poly(g, '#e4b078', [8, -8, 20, -17, 42, -23, 62, -19, 44, -14, 24, -9])
    poly(g, '#fff2d8', [58, -23, 67, -20, 85, -2, 69, 11, 60, 13, 64, 6, 56, 2, 63, -4, 55, -10, 62, -15])
  })
}

const FANS = [
  ['shozhim', 50, 1, 0.1],
  ['blipefor', 270, -1, 0.35],
] as const

function tail(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, Kit.CX, GOLD, 1, 50)
  Kit.motes(g, Kit.CX, T, 0.8)
  foxTail(g, 164, 160, -0.75 + 0.3 * sin(5 * T))
  Kit.guest(S, Kit.lookWithout(Kit.lookWithout(hero, 'fan'), 'foxtail'), 160, 0.64, { v: { mood: 'sly' } })
  const left = Kit.handOf(S, hero, 160, 0.64, -1)
  fan(g, left.x - 4, left.y - 6, 1.3, 1)
  for (const [id, x, side, at] of FANS) {
    const look = Kit.lookOf(id, S.game, true)
    Kit.guest(S, look, x, 0.56, { flip: side < 0 })
    const hand = Kit.handOf(S, look, x, 0.56, side)
    const [px, py] = [x + 30 * side, 108]
    Kit.arm(g, [hand.x, hand.y - 4, px, py + 14], 6, [look.sleeve ?? look.top ?? '#ffffff', '#ffffff', look.gloves ?? '#f8e0d0'])
    Kit.phone(g, px, py, 1.2, 0.1 * side)
    const flash = t > at ? 1 - seg(t, at, at + 0.15) : 0
    shine(g, px + 6 * side, py - 8, 60, '#ffffff', flash)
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
      fan(g, 254, y - 8, 2.9, k)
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
