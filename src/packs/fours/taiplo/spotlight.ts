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

const { ell, eOut, hx, lerp, placed, rect, rgba, seg, addGlow } = Kit
const { cos, floor, min, PI, sin } = Math
const GOLD = '#ffd060'
const PRICES = ['5 000 кр.', '3 000 кр.', '1 500 кр.', '800 кр.']

/** Held at its pivot, and opened as `open` runs from 0 to 1. */
const fan = Kit.prop(
  (g, { open }: { open: number }) => {
    rect(g, '#5a3420', -1, 0, 2, 8)
    if (!(open > 0)) return
    const rib = (i: number): number[] => [22 * sin(0.22 * open * (i - 3.5)), -22 * cos(0.22 * open * (i - 3.5))]
    for (let i = 0; i < 7; i++) Kit.poly(g, i % 2 ? '#dcc494' : '#fff4dc', [0, 0, ...rib(i), ...rib(i + 1)])
    ell(g, '#c8303a', 0, -14, 3 * open, 3 * open)
  },
  { fine: 6 },
)

const desk = Kit.thing((g) => {
  rect(g, '#5a2a20', 113, 174, 94, 48)
  for (let i = 0; i < 4; i++) rect(g, '#7a3c2c', 117 + 23 * i, 180, 17, 40)
  rect(g, '#c08048', 110, 168, 100, 6)
})

function deal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const talk = seg(t, 0.4, 1.3)
  const price = min(3, floor(3.99 * talk))
  const shake = eOut(seg(t, 1.35, 1.6))
  Kit.hallShot(S, () => {
    Kit.guest(S, Kit.lookWithout(hero, 'fan'), 80, 0.6, { holds: (hand) => fan(S, hand.x, hand.y, { open: 1 }) })
    Kit.guest(S, 'queblik', 240, 0.62)
    ell(g, 'rgba(0, 0, 0, 0.4)', 160, 222, 56, 5)
    desk(S, 0, 0)
    placed(g, 160, 140, -0.06, 1, () => {
      rect(g, '#2a1c20', -36, -11, 72, 22)
      rect(g, '#fff8e4', -34, -9, 68, 18)
      Kit.lettering(g, PRICES[price], 0, 4, 'bold 11px monospace', price < 3 ? '#c8202c' : '#1c8a3c')
    })
    if (t > 1.35) {
      const [hers, his] = [lerp(120, 156, shake), lerp(200, 164, shake)]
      Kit.arm(g, [hers - 24, 176, hers - 6, 176], 7, ['#7a48b8', '#ecc050', '#fadec8'])
      Kit.arm(g, [his + 24, 176, his + 6, 176], 7, ['#2c4aa8', '#f0c850', '#f4dcc8'])
      Kit.diamondBurst(g, 160, 176, seg(t, 1.5, 1.84), GOLD, 10, 63)
    }
    if (talk <= 0 || talk >= 1) return
    const k = (3 * t) % 1
    g.globalAlpha = 1 - k
    Kit.mark(g, '…', 80, 50 - 10 * k, 20, GOLD)
    Kit.mark(g, '!?', 240, 50 - 10 * k, 20, GOLD)
    g.globalAlpha = 1
  })
}

/** It grows from the point. */
const foxTail = Kit.thing((g) => {
  ell(g, '#c88c50', 26, 0, 26, 10)
  ell(g, '#fff2d8', 44, 0, 8, 7)
})

const FANS = [
  ['shozhim', 58, 1, 0.1],
  ['blipefor', 262, -1, 0.35],
] as const

function tail(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, Kit.CX, GOLD, 1, 50)
  foxTail(S, 170, 186, 1, -0.6 + 0.3 * sin(5 * T))
  Kit.guest(S, Kit.lookWithout(Kit.lookWithout(hero, 'fan'), 'foxtail'), 160, 0.6, {
    hands: [-1],
    holds: (hand) => fan(S, hand.x, hand.y, { open: 1 }),
  })
  for (const [id, x, side, at] of FANS)
    Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.56, {
      pose: Kit.SHOWING,
      flip: side < 0,
      holds(hand) {
        Kit.phone(g, hand.x, hand.y - 8, 1.1)
        if (t > at) addGlow(g, hand.x, hand.y - 10, 30, '#ffffff', 1 - seg(t, at, at + 0.15))
      },
    })
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, Kit.lookWithout(hero, 'fan'), GOLD, {
    behind() {
      Kit.lighter(g, () => {
        for (let i = 0; i < 14; i++) {
          const rise = (0.4 * T + hx(i, 1, 29)) % 1
          Kit.lozenge(g, rgba(GOLD, 0.8 * k * sin(PI * rise)), 320 * hx(i, 2, 29), 230 - 200 * rise, 2, 4)
        }
      })
    },
    before() {
      fan(S, 256, lerp(270, 230, k), { s: 2.2, open: k })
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
