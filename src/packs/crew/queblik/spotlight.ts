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

const { eOut, ell, hx, lerp, rect, rgba, seg, addGlow } = Kit
const { abs, cos, sin, PI } = Math
const VIOLET = '#c08aff'
const BEADS = ['#ff5a5a', '#ff8ac8', '#5ab8ff', '#6ae08a', '#ffd060', '#b48aff']

/** What he sells: a bead with a light centre. */
function bead(g: Kit.Context, x: number, y: number, colour: string, s = 1): void {
  ell(g, colour, x, y, 5 * s, 5 * s)
  ell(g, '#fff8f0', x, y, 2 * s, 2 * s)
}

/** Six of them hang from his opened coat, whose middle is at `x`; the highest are at `y`. */
function trinkets(g: Kit.Context, x: number, y: number, open: number, T: number): void {
  if (open <= 0) return
  addGlow(g, x, y + 16, 30, '#ffc860', 0.3 * open + 0.1 * sin(6 * T))
  for (const [i, colour] of BEADS.entries()) {
    const at = x + (i % 2 ? 1 : -1) * (10 + 14 * open)
    rect(g, '#f0c850', at, y - 9 + 16 * (i >> 1), 1, 6)
    bead(g, at, y + 16 * (i >> 1), colour, open)
  }
}

function deal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lean = 6 * seg(t, 0.4, 0.7)
  const sold = seg(t, 0.8, 1.1)
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 128, 0.64)
    trinkets(g, 128, 128, eOut(seg(t, 0.1, 0.4)), T)
    Kit.guest(S, Kit.lookOf('blipefor', S.game, false), 210 - lean, 0.58)
    Kit.guest(S, 'pugrigre', 258 - lean, 0.58)
    if (sold > 0 && sold < 1)
      bead(g, lerp(152, 204, eOut(sold)), lerp(140, 150, eOut(sold)) - 20 * sin(PI * eOut(sold)), BEADS[0])
    for (let i = 0; i < 3; i++) {
      const k = seg(t, 1.1 + 0.08 * i, 1.5 + 0.08 * i)
      if (k > 0 && k < 1) Kit.coin(g, lerp(204, 148, k), 150 - 24 * sin(PI * k), 4, 14 * k + i)
    }
  })
}

function chase(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T, d } = S
  const k = t / d
  const x = lerp(-30, 380, k)
  Kit.hallShot(S, () => {
    Kit.lighter(g, () => {
      for (let i = 0; i < 4; i++) rect(g, rgba('#8a88a0', 0.5), x - 180 - 8 * (i % 2), 110 + 26 * i, 36, 2)
    })
    Kit.guest(S, 'trikeshal', x - 110, 0.64, { flip: true, hop: 3 * abs(sin(18 * T + 1)) })
    for (let i = 0; i < 3; i++) bead(g, x - 30 - 12 * i, 190 - 6 * abs(sin(10 * T + i)), [BEADS[0], BEADS[2], BEADS[4]][i])
    Kit.guest(S, hero, x, 0.64, { flip: true, hop: 3 * abs(sin(18 * T)) })
    if (k < 0.4) Kit.mark(g, '!', x - 110, 40, 24, '#ff6a5a')
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const { x, y, size } = Kit.POSE
  Kit.poseShot(S, hero, VIOLET, {
    behind() {
      for (let i = 0; i < 10; i++) {
        const fallen = (0.5 * T + hx(i, 1, 13)) % 1
        ell(g, '#ffd060', 320 * hx(i, 2, 13), Kit.LH * fallen, 4, 4 * abs(cos(6 * T + i)))
      }
    },
    before() {
      Kit.wink(S, hero, x, y, size, seg(t, 0.3, 0.4) - seg(t, 0.6, 0.7), { side: 1 })
      trinkets(g, 240, 160, 1, T)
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
