// Fogor buys out a stall, gives it all away, and goes on to the sky.
import { dark, light } from '../../../art/colours.ts'
import { fmt } from '../../../core/format.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.fogor = {
  brief: 'gift',
  jury: 'pose',
  beats: scene({
    shop: `${Kit.BAR}: 0.1 select, 0.4 chest, 0.7 chest, 1.0 chest, 1.3 confirm`,
    gift: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 sparkle, 0.6 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 glint, 0.45 star4`,
  }),
}

const { ell, eOut, lerp, path, placed, poly, rect, rgba, seg, shine } = Kit
const { floor, min, PI, sin } = Math
const PEACH = '#ff9a6a'
const GOODS = ['#f07ab0', '#6ac0f0', '#f0c040', '#9a70d8', '#5ab868', '#f09838']
const PRICE = 20000

/** A boxed figure; its upper left corner is at the point. Its price is on it as long as nobody has paid. */
function good(g: Kit.Context, x: number, y: number, i: number, priced: boolean): void {
  const box = GOODS[i]
  rect(g, dark(box, 0.5), x - 1, y - 1, 20, 30)
  rect(g, box, x, y, 18, 28)
  rect(g, '#fff8ec', x + 3, y + 3, 12, 15)
  ell(g, dark(box, 0.4), x + 9, y + 9, 3.4, 3.6)
  poly(g, dark(box, 0.4), [x + 4, y + 18, x + 7, y + 12, x + 11, y + 12, x + 14, y + 18])
  rect(g, light(box, 0.4), x, y, 2, 28)
  if (priced) rect(g, '#fff4dc', x + 4, y + 21, 10, 4)
}

function stall(g: Kit.Context, soldOut: boolean): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 236, 222, 82, 5)
  for (const post of [166, 306]) rect(g, '#4a2a20', post, 78, 3, 94)
  rect(g, '#4a2430', 184, 78, 106, 20)
  rect(g, soldOut ? '#d03848' : '#fff4dc', 186, 80, 102, 16)
  const ink = soldOut ? '#ffffff' : '#7a3420'
  Kit.lettering(g, soldOut ? 'ПРОДАНО' : 'СУВЕНИРЫ', 237, 92, `bold 11px ${Kit.SERIF}`, ink)
  rect(g, '#6a3c2c', 162, 172, 150, 50)
  for (let i = 0; i < 4; i++) rect(g, '#80503a', 168 + 36 * i, 179, 30, 38)
  rect(g, '#d89a6a', 158, 167, 158, 6)
  rect(g, '#ffd0a0', 158, 167, 158, 1)
}

const paintedCreditCard = Kit.prop((g) => {
  rect(g, '#7a5010', -13, -8, 26, 16)
  rect(g, '#f0c040', -12, -7, 24, 14)
  rect(g, '#fff0b0', -12, -7, 24, 2)
  rect(g, '#4a3010', -12, -3, 24, 3)
  rect(g, '#fff8e0', -9, 3, 7, 2)
})

function creditCard(g: Kit.Context, x: number, y: number, s: number): void {
  paintedCreditCard(g, x, y, { s, rot: -0.2 })
}

function shop(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const bought = min(6, floor(6.99 * seg(t, 0.3, 1.3)))
  const paid = eOut(seg(t, 1.25, 1.5))
  Kit.hallShot(S, () => {
    stall(g, bought === 6)
    Kit.guest(S, hero, 116, 0.64, {
      pose: paid > 0 ? Kit.SHOWING : 'reach',
      v: { mouth: 'open', mood: 'gentle' },
      holds({ x, y }) {
        if (paid === 0) return
        shine(g, x, y - 10, 54, '#ffd890', 0.9 * (1 - 0.6 * paid))
        creditCard(g, x, y - 10, 1.5)
      },
    })
    for (const i of GOODS.keys()) {
      const [home, pileX, pileY] = [168 + 23 * i, 24 + 22 * (i % 3), i < 3 ? 194 : 165]
      if (i >= bought) {
        good(g, home, 139, i, true)
        continue
      }
      const k = eOut(seg(t, 0.3 + i / 6, 0.45 + i / 6))
      good(g, lerp(home, pileX, k), lerp(139, pileY, k) - 60 * sin(PI * k), i, false)
    }
    rect(g, '#c89040', 216, 34, 96, 24)
    rect(g, '#140c1c', 217, 35, 94, 22)
    Kit.lettering(g, `${fmt(PRICE * bought)} кр.`, 306, 50, 'bold 13px monospace', '#ffd060', 'right')
  })
}

const FRIENDS = ['shozhim', 'blipefor', 'klidryfax'] as const

function gift(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 54, PEACH, 1, 44)
  Kit.guest(
    S,
    hero,
    54,
    0.62,
    { pose: t < 0.45 ? (['strike', 'raise'] as const)[floor(t / 0.15) % 2] : 'open', v: { mouth: 'open' } },
    220,
  )
  for (const [i, id] of FRIENDS.entries()) {
    const x = 142 + 62 * i
    const [thrown, caught] = [0.05 + 0.12 * i, 0.35 + 0.12 * i]
    const k = eOut(seg(t, thrown, caught))
    const glad = seg(t, caught, caught + 0.2)
    Kit.beam(g, x, Kit.HER[id], 0.7 * k, 30)
    Kit.guest(
      S,
      Kit.lookOf(id, S.game, true),
      x,
      0.56,
      {
        hop: 8 * sin(PI * glad),
        pose: glad > 0 ? Kit.HUGGING : 'reach',
        flip: true,
        v: { mouth: glad > 0 ? 'open' : undefined },
      },
      220,
    )
    if (k > 0) {
      const y = lerp(126, 134, k) - 60 * sin(PI * k) - 8 * sin(PI * glad)
      Kit.giftBox(g, lerp(80, x, k), y, 1.7, Kit.HER[id], 6 * (1 - k))
    }
    Kit.sparks(g, x, 128, seg(t, caught, caught + 0.55), '#ffd060', 10, 71 + i)
  }
  Kit.vignette(g, 0.4)
}

const STARS = [
  [214, 44],
  [244, 62],
  [270, 50],
  [290, 80],
  [256, 96],
  [226, 84],
] as const

/** Its stars light up one after another, each with the line that reaches it. */
function constellation(g: Kit.Context, k: number): void {
  for (const [i, [x, y]] of STARS.entries()) {
    const [nextX, nextY] = STARS[(i + 1) % STARS.length]
    const line = Kit.cl(6 * k - i)
    if (line > 0) path(g, rgba('#b8d8ff', 0.8), 1.5, [x, y, lerp(x, nextX, line), lerp(y, nextY, line)])
    const lit = Kit.cl(6 * k - i + 1)
    shine(g, x, y, 14, '#ffffff', 0.9 * lit)
    Kit.star4(g, x, y, 7 * lit, '#ffffff')
  }
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const k = eOut(seg(t, 0, 0.5))
  Kit.poseShot(S, hero, PEACH, {
    v: { mood: 'gentle' },
    behind() {
      Kit.stars(g, S.T, 60, 2, 0.6)
      constellation(g, k)
    },
    before() {
      const hung = eOut(seg(t, 0.5, 0.7))
      if (hung === 0) return
      // She has paid for it.
      placed(g, 256, 98, 0.3 * (1 - hung) + 0.06 * sin(3 * S.T), 1, () => {
        path(g, '#f0e0c0', 1, [0, 0, 0, 12])
        rect(g, '#5a2a1c', -31, 11, 62, 18)
        rect(g, '#fff4dc', -30, 12, 60, 16)
        ell(g, '#5a2a1c', 0, 14, 1.5, 1.5)
        Kit.lettering(g, 'ОПЛАЧЕНО', 0, 25, `bold 10px ${Kit.SERIF}`, '#c83038')
      })
    },
  })
}

Kit.PAINTERS.fogor = { shop, gift, pose }
Kit.CUT_LINES.fogor = {
  shop: 'Простите, витрина. Я беру всё.',
  gift: 'Простите, что так мало!',
  pose: 'Простите, звёзды. Чек у меня.',
}
Kit.QUOTES.fogor = 'Простите, ценник, я вас не заметила. Мне ещё раз то же самое.'
