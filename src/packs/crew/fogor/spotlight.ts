// Fogor buys out a stall, gives it all away, and goes on to the sky.
import { dark, light } from '../../../art/colours.ts'
import { fmt } from '../../../core/format.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// The shop takes one bar, the gift and the pose half a bar each, two bars in all. The keys of the
// beats are also the keys of the painters and the spoken lines below.
Kit.CUTS.fogor = {
  brief: 'gift',
  jury: 'pose',
  beats: scene({
    shop: `${Kit.BAR}: 0.1 select, 0.4 chest, 0.7 chest, 1.0 chest, 1.3 confirm`,
    gift: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 sparkle, 0.6 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 glint, 0.45 star4`,
  }),
}

const { ell, eOut, lerp, path, rect, rgba, seg, addGlow } = Kit
const { floor, min, PI, sin } = Math
const PEACH = '#ff9a6a'
/**
 * The count of six is also written into shop, in the 6.99, the cap of 6 and the steps of 1/6.
 */
const GOODS = ['#f07ab0', '#6ac0f0', '#f0c040', '#9a70d8', '#5ab868', '#f09838']
const PRICE = 20000

/** A boxed good; its upper left corner is at the point. Its label is on it as long as nobody has paid. */
function good(g: Kit.Context, x: number, y: number, i: number, labelled: boolean): void {
  rect(g, dark(GOODS[i], 0.5), x - 1, y - 1, 18, 28)
  rect(g, GOODS[i], x, y, 16, 26)
  rect(g, light(GOODS[i], 0.4), x, y, 2, 26)
  if (labelled) rect(g, '#fff4dc', x + 4, y + 10, 8, 6)
}

/**
 * Painted at its place in the hall, which is why shop puts it at 0, 0.
 */
const stall = Kit.thing((g) => {
  rect(g, '#6a3c2c', 152, 174, 146, 48)
  for (let i = 0; i < 4; i++) rect(g, '#80503a', 156 + 36 * i, 180, 30, 38)
  rect(g, '#d89a6a', 150, 168, 150, 6)
})

function creditCard(g: Kit.Context, x: number, y: number): void {
  Kit.placed(g, x, y, -0.2, 1, () => {
    rect(g, '#f0c040', -12, -7, 24, 14)
    rect(g, '#4a3010', -12, -4, 24, 3)
  })
}

function shop(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // Counts up in whole goods: halfway, at 0.8, 3.495 gives 3. With 6.99 the sixth is bought at
  // about 1.16 and not only at the very end.
  const bought = min(6, floor(6.99 * seg(t, 0.3, 1.3)))
  const paid = eOut(seg(t, 1.25, 1.5))
  Kit.hallShot(S, () => {
    ell(g, 'rgba(0, 0, 0, 0.4)', 225, 222, 80, 5)
    stall(g, 0, 0)
    Kit.guest(S, hero, 112, 0.62)
    for (const i of GOODS.keys()) {
      if (i >= bought) {
        good(g, 162 + 22 * i, 140, i, true)
        continue
      }
      const k = eOut(seg(t, 0.3 + i / 6, 0.45 + i / 6))
      // Bought goods stand in two rows of three at x 62, 80 and 98. The rows are 26 apart, the
      // height of a box, so the second stands right on the first.
      good(g, lerp(162 + 22 * i, 62 + 18 * (i % 3), k), lerp(140, i < 3 ? 196 : 170, k), i, false)
    }
    // The card comes up only when all six are bought, rises by 8 and outlasts its glow.
    if (paid > 0) {
      addGlow(g, 140, 120 - 8 * paid, 30, '#ffd890', 0.8 * (1 - paid))
      creditCard(g, 140, 120 - 8 * paid)
    }
    rect(g, '#140c1c', 236, 34, 76, 18)
    // The sum follows the goods: 60000 after three, 120000 at the end.
    Kit.lettering(g, `${fmt(PRICE * bought)} кр.`, 306, 47, 'bold 10px monospace', '#ffd060', 'right')
  })
}

const FRIENDS = ['shozhim', 'blipefor', 'klidryfax'] as const

function gift(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, 70, PEACH, 1, 40)
  Kit.guest(S, hero, 70, 0.62)
  for (const [i, id] of FRIENDS.entries()) {
    const x = 150 + 56 * i
    const k = eOut(seg(t, 0.05 + 0.12 * i, 0.35 + 0.12 * i))
    Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.58)
    // The sine lifts the box in an arc: halfway it is at 159 - 50 = 109, and at both ends the lift
    // is 0. The burst below starts at the moment the box arrives.
    if (k > 0) Kit.giftBox(g, lerp(84, x, k), lerp(150, 168, k) - 50 * sin(PI * k), 1.2, Kit.HER[id])
    Kit.diamondBurst(g, x, 160, seg(t, 0.35 + 0.12 * i, 0.9 + 0.12 * i), '#ffd060', 8, 71 + i)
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
    // Line i grows while 6k goes from i to i + 1, and star i lights up one step earlier, so it is
    // full just as the line from the star before reaches it. At k = 0.5 three lines are whole and
    // four stars are full. The remainder in the index leads the last line back to the first star.
    const line = Kit.cl(6 * k - i)
    if (line > 0) path(g, rgba('#b8d8ff', 0.7), 1, [x, y, lerp(x, nextX, line), lerp(y, nextY, line)])
    addGlow(g, x, y, 6, '#ffffff', 0.9 * Kit.cl(6 * k - i + 1))
  }
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.poseShot(S, hero, PEACH, {
    behind() {
      Kit.stars(g, S.T, 60, 2, 0.6)
      constellation(g, eOut(seg(t, 0, 0.5)))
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
