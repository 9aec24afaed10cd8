// Zyzeth: time stands still for three cuts, and the fourth sets it going again.
// Six charges of frost go into three cuts, and the blade is back in its sheath.
// Her skill is one cut in falling snow.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, blastOn, blastOrder, chestOf, during, dying, eOut, felling, flare, flash, hx, lerp, LH, lighter } = Kit
const { line, mainFoe, poly, seg, shine, skyOf, slashMark, snowfall, stageEdges, standing, strokeThrough } = Kit
const { vignette } = Kit
const ICE = '#8adfff'
const STILL = { from: 0.5, to: 1.15 }
const CUTS: readonly (readonly [at: number, angle: number])[] = [
  [0.55, -0.28],
  [0.66, 0.06],
  [0.77, 0.34],
]

/** Her bare blade, from the hand that holds it. */
function katana(g: Context, { x, y }: Kit.Point, angle: number): void {
  Kit.placed(g, x, y, angle, 1, () => {
    Kit.rect(g, '#1c2438', -8, -1.5, 15, 3)
    Kit.rect(g, '#d8b060', 6, -4, 2, 8)
    poly(g, '#6a9ac8', [8, -2, 50, -3, 62, -6, 52, 1, 8, 2])
    poly(g, '#f4fcff', [8, -2, 50, -3, 62, -6, 50, -1, 8, 0])
  })
}

/** What lies above the line slides along it by so many pixels. */
function cutPicture(g: Context, [x0, y0, x1, y1]: Kit.Stroke, by: number): void {
  const { canvas } = g
  const [dx, dy] = [by, Math.round((by * (y1 - y0)) / (x1 - x0))]
  g.save()
  g.beginPath()
  for (const [x, y] of [
    [x0, y0],
    [x1, y1],
    [x1, -200],
    [x0, -200],
  ])
    g.lineTo(x, y)
  g.clip()
  // The black bands keep still.
  g.beginPath()
  g.rect(-60, Kit.BAR, 440, LH - 2 * Kit.BAR - by)
  g.clip()
  g.setTransform(1, 0, 0, 1, 0, 0)
  // Stretched, so that nothing is bare at the left.
  g.drawImage(canvas, 0, dy, canvas.width + dx, canvas.height)
  g.restore()
  lighter(g, () => line(g, '#ffffff', 1.5, x0, y0, x1, y1))
}

function cutInStoppedTime(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const still = t > STILL.from && t < STILL.to
  const left = 1 - seg(t, 1.25, 1.6)

  skyOf(g, '#060c1c', '#4a6a8c', [0.7, '#1a2c4a'])
  shine(g, 66, 74, 80, '#a8d8ff', 0.5)
  Kit.ell(g, '#e8f4ff', 66, 74, 25, 25)
  Kit.ell(g, '#c8dcf0', 58, 68, 5, 4)
  Kit.ell(g, '#c8dcf0', 74, 82, 7, 5)
  poly(g, '#2a4264', [-60, 190, -20, 140, 30, 166, 70, 150, 150, 176, 240, 128, 290, 156, 330, 138, 380, 170, 380, 190])
  poly(g, '#e8f0fa', [-60, 186.6, 380, 167.4, 380, LH, -60, LH])
  Kit.snowfall(g, still ? STILL.from : T, 60, 2, { speed: 26, wind: -12 })
  const them = Kit.victims(S, P, 236, 200, ...CUTS.map(([at]) => at), 1.1, 1.22)
  const { x, y } = chestOf(them)
  // She is gone for the last cut, and stands there again when it is over.
  const seen = t < 1.1 ? 1 - seg(t, 1, 1.1) : seg(t, 1.3, 1.4)
  const pose = t < STILL.from ? 'stand' : t < 1.1 ? 'strike' : 'guard'
  if (seen > 0) {
    const hand = Kit.acted(S, P, 108, 262, { a: seen, pose, v: pose === 'guard' ? { closed: true } : undefined })
    if (pose === 'strike') katana(g, hand, lerp(-0.9, 0.3, eOut(seg(t, STILL.from, 0.7))))
  }
  if (t < STILL.from) {
    const drawn = seg(t, 0.1, 0.45)
    shine(g, 128, 186, 26, ICE, 0.5 * drawn)
    line(g, '#ffffff', 2, 128, 186, 128 - 5 * drawn, 186 - 14 * drawn)
  }
  for (const [at, angle] of CUTS) {
    const stroke = strokeThrough(them, angle, 1.2)
    slashMark(g, [ICE, 6, '#ffffff', 1], stroke, eOut(seg(t, at, at + 0.05)), 1 - seg(t, 1, 1.15))
  }
  if (still) flash(g, '#0a1428', 0.25 * Math.sin(Math.PI * seg(t, STILL.from, STILL.to)))
  slashMark(g, [ICE, 10, '#ffffff', 3], strokeThrough(them, -0.55, 2), eOut(seg(t, 1.05, 1.2)), left)
  const frozen = eOut(seg(t, 1.15, 1.3)) * left
  shine(g, x, y, 90, ICE, 0.5 * frozen)
  for (let i = 0; i < 9 && frozen > 0; i++) {
    Kit.crystal(
      g,
      x - 60 + 15 * i,
      y - 26 + 56 * hx(i, 2, 12),
      14 + 18 * hx(i, 3, 12),
      -Math.PI / 2 + 2 * hx(i, 4, 12) - 1,
      frozen,
    )
  }
  flare(S, '#e8f8ff', 0.7, 1.05, 1.25)
  const split = 13 * eOut(seg(t, 1.1, 1.2)) * (1 - Kit.sm(seg(t, 1.3, 1.42)))
  if (split > 0.5) cutPicture(g, strokeThrough(them, -0.55, 5), Math.round(split))
}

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

export const zyzeth: Kit.HeroFilms = {
  ult: {
    line: 'Это займёт мгновение. Следующая.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.55, 'swing'],
      [0.66, 'swing'],
      [0.77, 'swing'],
      [1.05, 'whoosh'],
      [1.2, 'crit'],
    ],
    act: cutInStoppedTime,
  },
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
}
