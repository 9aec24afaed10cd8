// Zyzeth: one cut in falling snow. Six charges of frost go into three cuts, and the blade is back in its sheath.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { ICE, katana } from './props.ts'

const { backdrop, blastOn, blastOrder, chestOf, during, dying, eOut, felling, hx } = Kit
const { mainFoe, poly, seg, shine, slashMark, snowfall, stageEdges, standing, strokeThrough } = Kit
const { vignette } = Kit

/** On her hip, with the hilt in it until she draws. */
function sheath(g: Context, x: number, y: number, full: boolean): void {
  Kit.placed(g, x, y, 2.72, 1, () => {
    poly(g, '#0a1020', [-4, -4, 52, -3, 60, 3, 50, 4, -4, 3])
    poly(g, '#2a4a78', [-2, -2, 51, -1.5, 56, 2, 50, 2, -2, 1])
    Kit.rect(g, '#d8b060', -4, -4, 4, 8)
    if (full) {
      Kit.rect(g, '#d8b060', -8, -5, 3, 10)
      Kit.rect(g, '#f0f4ff', -24, -2.5, 16, 5)
      for (const wrap of [-22, -17, -12]) Kit.rect(g, '#1c2438', wrap, -2.5, 2, 5)
    }
  })
}

function letTheRimeFall(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const drawn = during(t, 0.3, 0.78)

  backdrop(S, P, 0.65, '#04101e')
  felling(S, P, 0.52)
  const pose = t < 0.3 ? 'pounce' : t < 0.4 ? 'thrust' : t < 0.78 ? 'strike' : 'proud'
  const hand = standing(S, P, 84, 0.74, { pose })
  sheath(g, 86, 152, !drawn)
  if (drawn) katana(g, hand, pose === 'thrust' ? 0 : 0.3)
  // Three thin cuts, one after the other.
  for (let i = 0; i < 3; i++) {
    const at = 0.32 + 0.08 * i
    const stroke = strokeThrough(main, [-0.5, 0.12, 0.7][i], 1.3)
    slashMark(g, [ICE, 3, '#e8fbff', 1.2], stroke, seg(t, at, at + 0.04), 1 - seg(t, at + 0.05, at + 0.16))
  }
  blastOn(S, P, 'ice', [0.52, 0.7], [0.58, 0.5])
  shine(g, 92, 148, 18, '#ffffff', dying(t, 0.78, 0.9))
  snowfall(g, S.T, 30 + Math.floor(40 * seg(t, 0.5, 1)), 9, { a: 0.6 })
  vignette(g, 0.45)
}

function drawAndSheathe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const [left, right] = stageEdges(g)
  const drawn = during(t, 0.28, 0.6)
  const clicked = seg(t, 0.62, 0.86)

  backdrop(S, P, 0.6, '#061020')
  felling(S, P, 0.32)
  snowfall(g, t < 0.28 ? 0 : T, 20, 3, { a: 0.7 })
  const hand = standing(S, P, 84, 0.74, { pose: t < 0.28 ? 'pounce' : t < 0.6 ? 'thrust' : 'proud' })
  sheath(g, 86, 152, !drawn)
  if (drawn) katana(g, hand, 0.05)
  // All stands still, even the snow; then one thin line goes through everything.
  if (t < 0.28) shine(g, 96, 148, 26 * seg(t, 0.1, 0.28), ICE, 0.9)
  const cutY = chestOf(main).y
  slashMark(
    g,
    [ICE, 5, '#ffffff', 1.5],
    [left - 20, cutY + 4, right + 20, cutY - 6],
    eOut(seg(t, 0.28, 0.34)),
    1 - seg(t, 0.4, 0.55),
  )
  // The click of the sheath cracks the ice.
  shine(g, 92, 148, 34, '#ffffff', dying(t, 0.62, 0.76))
  for (const [i, one] of clicked > 0 ? blastOrder(P).entries() : []) {
    const { x, y } = chestOf(one)
    for (let j = 0; j < 7; j++) {
      const angle = 0.9 * j + i
      const [near, far] = [0.2 * one.s, (0.34 + 0.16 * hx(j, i, 4)) * one.s]
      const bent = angle + 0.5 * (hx(j, i, 5) - 0.5)
      const crack = [
        x,
        y,
        x + near * Math.cos(angle),
        y + near * Math.sin(angle),
        x + far * Math.cos(bent),
        y + far * Math.sin(bent),
      ]
      Kit.path(g, '#ffffff', 1, crack)
    }
    Kit.shards(g, clicked, x, y, 8, i + 2, '#d8f6ff', 1.1 * one.s, '#ffffff')
  }
  vignette(g, 0.4)
}

export const zyzethSkill = {
  skill: {
    line: 'Прошу не двигаться.',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.32, 'swing'],
      [0.62, 'snap'],
    ],
    act: drawAndSheathe,
  },
  cuts: {
    zyzeth3: {
      line: 'Иней, пади.',
      enhanced: true,
      d: 1,
      sfx: [
        [0.02, 'glint'],
        [0.36, 'swing'],
        [0.48, 'crit'],
      ],
      act: letTheRimeFall,
    },
  },
} satisfies Partial<Kit.HeroFilms>
