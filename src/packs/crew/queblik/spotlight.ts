// Queblik sells out of his coat, until the captain of the guard comes by.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.queblik = {
  brief: 'chase',
  jury: 'pose',
  beats: scene({
    deal: `${Kit.BAR}: 0.1 whoosh, 0.4 glint, 0.8 chest, 1.2 ticket`,
    chase: `${Kit.BAR / 2}: 0.05 deny, 0.15 step, 0.3 step, 0.45 step, 0.6 step`,
    pose: `${Kit.BAR / 2}: 0.05 glint, 0.45 star4`,
  }),
}

const { eOut, ell, hx, lerp, line, path, placed, poly, rect, rgba, seg, shine } = Kit
const { abs, min, round, sin, PI } = Math
const VIOLET = '#c08aff'
const COLOURS = ['#ff5a5a', '#ff8ac8', '#5ab8ff', '#6ae08a', '#ffd060', '#b48aff']

/** What hangs on a string from the point: beads, bottles and watches. */
function trinket(g: Kit.Context, x: number, y: number, i: number, s: number, sway: number): void {
  const col = COLOURS[i % COLOURS.length]
  placed(g, x, y, sway, s, () => {
    line(g, '#f0c850', 0.9, 0, -8, 0, 0)
    if (i % 3 === 1) {
      rect(g, '#4a3050', -1.6, 0, 3.2, 3)
      poly(g, '#2a1438', [-2.4, 2.4, 2.4, 2.4, 5, 6, 5, 12, -5, 12, -5, 6])
      poly(g, col, [-1.8, 3, 1.8, 3, 4.2, 6.4, 4.2, 11.2, -4.2, 11.2, -4.2, 6.4])
      rect(g, rgba('#ffffff', 0.6), -3, 6.4, 1.2, 4)
      return
    }
    ell(g, '#2a1438', 0, 5.4, 5.6, 5.6)
    ell(g, i % 3 === 2 ? '#f0c850' : col, 0, 5, 5, 5)
    if (i % 3 === 2) {
      ell(g, '#fff8e4', 0, 5, 3.6, 3.6)
      path(g, '#2a1438', 0.9, [0, 2.4, 0, 5, 2, 6])
    } else ell(g, '#ffffff', -1.5, 3.4, 1.6, 1.6)
  })
}

/**
 * One half of the coat, held open from the row `y` down; the first `shop` pixels of its lining are one. `w` is below 0 when it opens
 * to the left, and `gone` is what hangs there no longer.
 */
function flap(g: Kit.Context, T: number, x: number, y: number, w: number, h: number, gone = -1, shop = h): void {
  const side = w < 0 ? -1 : 1
  poly(g, '#14204c', [x, y - 2, x + w + 3 * side, y - 6, x + w + 7 * side, y + h + 3, x, y + h + 5])
  poly(g, '#2c4aa8', [x, y, x + w + 2 * side, y - 4, x + w + 5 * side, y + h + 1, x, y + h + 3])
  poly(g, '#6a2c54', [x, y + 2, x + w - 2 * side, y - 1, x + w, y + h - 3, x, y + h - 1])
  poly(g, '#8a3c6a', [x, y + 2, x + 0.3 * w, y + 1, x + 0.3 * w, y + h - 1, x, y + h - 1])
  const s = min(1, abs(w) / 44)
  for (let i = 0; i < 6; i++) {
    if (i === gone) continue
    trinket(
      g,
      x + w * (i % 2 ? 0.72 : 0.28),
      y + 10 + (i >> 1) * 0.31 * shop,
      i + (side < 0 ? 3 : 0),
      s * min(1.5, shop / 72),
      0.12 * sin(3 * T + i),
    )
  }
  shine(g, x + w / 2, y + shop / 2, 0.8 * shop * s, '#ffc860', 0.22 + 0.06 * sin(6 * T))
}

const SELLER = 92

function deal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const open = eOut(seg(t, 0.1, 0.4))
  const lean = 8 * seg(t, 0.4, 0.7)
  const stolen = seg(t, 1.42, 1.54)
  Kit.hallShot(S, () => {
    if (open > 0) {
      for (const side of [-1, 1]) flap(g, T, SELLER + 13 * side, 92, side * (6 + 44 * open), 84, side > 0 && stolen > 0 ? 3 : -1)
    }
    Kit.guest(S, hero, SELLER, 0.64, { pose: open > 0.5 ? OPENS : 'stand', v: { mood: t > 1.5 ? 'blank' : 'sly' } })
    Kit.guest(S, Kit.lookOf('blipefor', S.game, false), 212 - lean, 0.58, { flip: true, pose: t > 0.7 ? 'reach' : 'stand' })
    Kit.guest(S, 'pugrigre', 274 - lean, 0.58, { flip: true, pose: 'proud' })
    const sold = seg(t, 0.8, 1.1)
    if (sold > 0 && sold < 1) {
      const k = eOut(sold)
      trinket(g, lerp(130, 186, k), lerp(130, 136, k) - 24 * sin(PI * k), 0, 1.3, 4 * k)
    }
    for (let i = 0; i < 4; i++) {
      const k = seg(t, 1.08 + 0.08 * i, 1.48 + 0.08 * i)
      if (k > 0 && k < 1) Kit.coin(g, lerp(190, 118, k), 140 - 34 * sin(PI * k), 6, 14 * k + i)
    }
    // A customer has left a receipt.
    if (stolen > 0) Kit.catSticker(g, 141, 129, 0.95 * (2 - stolen))
  })
}

/** His coat by its two flaps. */
const OPENS = Kit.poseOf([0, 0, [-52, -84], [52, 84], [-10, -2], [10, 2]], 'opens his coat')

function chase(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T, d } = S
  const k = t / d
  const x = lerp(84, 400, k)
  const captain = x - 128
  Kit.hallShot(S, () => {
    for (let i = 0; i < 5; i++) {
      const y = 84 + 27 * i
      line(g, rgba('#d8d0f0', 0.5), 2, captain - 44 - 8 * (i % 2), y, captain - 96 - 18 * (i % 3), y)
    }
    for (let i = 0; i < 3; i++) ell(g, rgba('#b8a8d0', 0.4), captain - 30 - 20 * i, 219 - 3 * i, 11 - 2 * i, 6 - i)
    Kit.guest(S, 'trikeshal', captain, 0.64, { pose: Kit.stride(T + 0.1), v: { mouth: 'open' } })
    for (let i = 0; i < 3; i++) {
      trinket(g, x - 40 - 17 * i, 128 + 24 * i - 8 * abs(sin(10 * T + i)), [0, 2, 4][i], 1.3, 0.8 * sin(9 * T + i))
    }
    const hop = 6 * abs(sin(18 * T))
    placed(g, x, 224 - hop, 0.18, 1, () => flap(g, T, -8, -130, -38, 74))
    Kit.guest(S, hero, x, 0.64, { pose: Kit.stride(T), v: { mood: 'smile' } })
    if (k < 0.4) Kit.mark(g, '!', captain + 58, 72, 36, '#ff6a5a')
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const open = eOut(seg(t, 0, 0.3))
  Kit.poseShot(S, hero, VIOLET, {
    v: { mood: 'sly' },
    behind() {
      for (let i = 0; i < 16; i++) {
        const k = (0.5 * T + hx(i, 1, 13)) % 1
        Kit.coin(g, round(Kit.across(g, hx(i, 2, 13))), lerp(-10, 250, k), 5, 6 * T + i, 0.9)
      }
      flap(g, T, 176, 34, 10 + 92 * open, 220, -1, 104)
    },
    before() {
      Kit.wink(S, hero, Kit.POSE.x, Kit.POSE.y, Kit.POSE.size, seg(t, 0.3, 0.4) - seg(t, 0.62, 0.72), {
        v: { mood: 'sly' },
        side: 1,
      })
      Kit.hand(g, 189 + 92 * open, 98, 1, open, true, hero)
    },
  })
}

Kit.PAINTERS.queblik = { deal, chase, pose }
Kit.CUT_LINES.queblik = {
  deal: 'Полбусины за три. Вторые за семь.',
  chase: 'Бег бесплатный! Догнать — триста!',
  pose: 'Подмигивание входит в счёт.',
}
Kit.QUOTES.queblik = 'Автограф бесплатно. Ручка двадцать. Чернила отдельно.'
