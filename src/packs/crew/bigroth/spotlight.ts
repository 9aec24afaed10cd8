// Bigroth hides behind a robot, hides the robot in a coat, and stands on the stage beside a tree.
import { dark, light } from '../../../art/colours.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.bigroth = {
  brief: 'tree',
  jury: 'pose',
  beats: scene({
    shy: `${Kit.BAR}: 0.1 step, 0.3 step, 0.8 select, 1.25 cheer, 1.35 deny`,
    coat: `${Kit.BAR}: 0.1 select, 0.5 text, 1.0 whoosh, 1.3 chest, 1.45 tech`,
    tree: `${Kit.BAR}: 0.05 lever, 0.4 steam, 0.9 swing, 1.1 heal, 1.4 clap`,
    pose: `${Kit.BAR}: 0.05 lever, 0.35 shutter, 0.6 deny, 0.9 shutter, 1.4 star5`,
  }),
}

Kit.CUT_WHO.bigroth = { tree: 'Тресодрун' }

const { ell, eOut, hx, lerp, path, placed, poly, rect, seg, shine, sm } = Kit
const { abs, cos, max, sin, PI } = Math
const PINK = '#ff8ab8'
const RED = '#d03a48'
/** The robot's size beside her, where it stands, and the row of the top of its head. */
const GIANT = 1.1
const FLOOR = 226
const TOP = FLOOR - 166 * GIANT

const paintedRedCoat = Kit.prop((g, { reach }: { reach: number }) => {
  const [shade, shine] = [dark(RED, 0.4), light(RED, 0.16)]
  for (const side of [-1, 1]) {
    placed(g, 18 * side, 4, side < 0 ? 1.05 * reach : 0, 1, () => {
      poly(g, shade, [-4 * side, -5, 6 * side, -3, 18 * side, 30, 6 * side, 35])
      poly(g, side < 0 ? shine : RED, [-3 * side, -4, 5 * side, -2, 16 * side, 29, 7 * side, 33])
      poly(g, '#ffe8c0', [7 * side, 33, 16 * side, 29, 15 * side, 26, 6 * side, 30])
    })
  }
  poly(g, shade, [-21, -1, 21, -1, 31, 62, -31, 62])
  poly(g, RED, [-20, 0, 20, 0, 29, 60, -29, 60])
  poly(g, shine, [-20, 0, -8, 0, -14, 60, -29, 60])
  poly(g, dark(RED, 0.25), [-4, 0, 4, 0, 2, 60, -2, 60])
  for (const side of [-1, 1]) poly(g, shade, [0, 15, 13 * side, 0, 3 * side, 0])
  for (const button of [18, 31, 44]) ell(g, '#ffe8c0', 7, button, 2, 2)
})

/** A long coat that hangs from the point at its collar; `reach` lifts its left sleeve. */
function redCoat(g: Kit.Context, x: number, y: number, s: number, reach = 0): void {
  paintedRedCoat(g, x, y, { s, reach })
}

/** The robot in its disguise. */
function dressed(S: Kit.CineStage, x: number, reach: number, arm: () => void): void {
  Kit.tresodrunAt(S, x, FLOOR, GIANT)
  arm()
  redCoat(S.g, x, TOP + 36, 1.75, reach)
  Kit.hat(S.g, x, TOP - 8, 1.5)
}

function shy(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const out = sm(seg(t, 0.6, 0.9)) * (1 - eOut(seg(t, 1.25, 1.4)))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, lerp(204, 118, out), 0.56, { pose: out > 0 ? 'reach' : 'stand', flip: out > 0 && out < 1 }, 222)
    Kit.shadow(g, 214, 225, 130)
    Kit.tresodrunAt(S, 214, FLOOR, GIANT)
    for (let i = 0; i < 5; i++) {
      const x = 400 - ((60 * T + 96 * i) % 480)
      const step = 2 * abs(sin(5 * T + i))
      ell(g, '#8a6aa8', x, 193 - step, 11, 12)
      ell(g, '#2a1c3c', x + 1, 194 - step, 11, 12)
      poly(g, '#2a1c3c', [x - 14, 250, x - 12, 208 - step, x, 202 - step, x + 12, 208 - step, x + 14, 250])
    }
    const k = seg(t, 1.25, 1.35) - seg(t, 1.6, 1.8)
    if (k > 0) Kit.mark(g, '!', 128, 118, 30 * k)
  })
}

const COSTUMES = ['#4a7ad0', '#3a9a68', '#e0a838', '#8a58c8', '#f07ab0']

const rack = Kit.thing((g) => {
  for (const post of [18, 138]) {
    rect(g, '#8a8a9c', post, 108, 3, 114)
    rect(g, '#5c5c70', post - 8, 220, 19, 3)
  }
  rect(g, '#c8c8d8', 16, 108, 127, 3)
  for (const [i, cloth] of COSTUMES.entries()) {
    const x = 34 + 22 * i
    path(g, '#c8c8d8', 1, [x, 110, x, 115, x - 7, 120, x + 7, 120, x, 115])
    poly(g, dark(cloth, 0.35), [x - 5, 118, x + 5, 118, x + 11, 124, x + 10, 172, x - 10, 172, x - 11, 124])
    poly(g, cloth, [x - 5, 118, x + 3, 118, x + 8, 124, x + 7, 171, x - 9, 171, x - 10, 124])
    rect(g, light(cloth, 0.4), x - 7, 132 + 3 * (i % 3), 13, 2)
  }
})

function coat(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const on = eOut(seg(t, 0.95, 1.35))
  const shake = on > 0 ? 0 : 2 * sin(6 * T)
  Kit.hallShot(S, () => {
    rack(g, 0, 0)
    Kit.shadow(g, 236, 225, 110)
    Kit.tresodrunAt(S, 236, FLOOR, GIANT)
    Kit.guest(S, hero, 106, 0.56, { pose: on > 0 ? 'cheer' : 'reach', v: { mood: on > 0 ? 'smile' : 'pout' } })
    redCoat(g, lerp(142, 236, on), lerp(148, TOP + 36, on) + shake - 30 * sin(PI * on), lerp(0.7, 1.75, on))
    Kit.hat(g, lerp(142, 236, on), lerp(134, TOP - 8, on) + shake - 50 * sin(PI * on), lerp(0.9, 1.5, on))
    Kit.sparks(g, 236, 130, seg(t, 1.35, 1.8), '#ffd060', 16, 51)
  })
}

const LEAVES = 46
const GREENS = ['#3a8a48', '#52a854', '#2c6c40']

/** A leaf of each green in a row, 22 × 16 each. */
function paintLeaves(g: Kit.Context): void {
  for (const [i, leaf] of GREENS.entries()) {
    const x = 11 + 22 * i
    ell(g, dark(leaf, 0.5), x, 8.5, 9, 6)
    ell(g, leaf, x, 8, 8.4, 5.2)
    path(g, light(leaf, 0.35), 1, [x - 6, 8, x + 6, 8])
  }
}

function tree(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const drop = seg(t, 0.85, 1.35)
  const pat = eOut(seg(t, 1, 1.3))
  const press = pat * max(0, sin(9 * t))
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 200, PINK, 1, 70)
  Kit.guest(S, hero, 104, 0.56, { v: pat > 0.6 ? { closed: true, blush: true } : { mood: 'blank' }, hop: -2 * press })
  Kit.shadow(g, 206, 225, 130)
  dressed(S, 206, pat, () => {
    if (pat === 0) return
    placed(g, lerp(150, 104, pat), lerp(130, 92, pat) + 3 * press, 0.8, 1, () => Kit.tresodrunHand(g, 0, 0, 0.5))
  })
  const leaves = Kit.layer('spotlight leaves', 66, 16, paintLeaves)
  for (let i = 0; i < LEAVES; i++) {
    const [angle, way] = [(2 * PI * (i + hx(i, 1, 53))) / LEAVES, 30 + 34 * hx(i, 2, 53)]
    const x = 206 + way * cos(angle) + 8 * drop * sin(9 * t + i)
    const y = TOP + 22 + 0.8 * way * sin(angle) + drop * drop * 240 * (0.6 + hx(i, 3, 53))
    if (y >= Kit.LH) continue
    placed(g, x, y, angle, 1, () => g.drawImage(leaves, 22 * (i % 3), 0, 22, 16, -11, -8, 22, 16))
  }
  if (t < 0.85) Kit.mark(g, '…', 104, 90, 20, '#ffffff')
  for (let i = 0; pat > 0 && i < 5; i++) {
    const k = (0.7 * T + i / 5) % 1
    Kit.heartAt(g, 40 + 18 * i, 96 - 46 * k, 9, pat * (1 - k))
  }
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  let shut = 0
  for (let i = 0; i < 4; i++) {
    const at = 0.28 * i
    shut = max(shut, seg(t, 0.35 + at, 0.4 + at) - seg(t, 0.45 + at, 0.55 + at))
  }
  Kit.poseShot(S, hero, PINK, {
    behind() {
      S.foe('tresodrun_b', 252, 290, 250, { tint: '#140a20', ta: 0.4 })
      shine(g, 252, 66, 34, PINK, 0.6)
      Kit.hat(g, 252, 32, 2)
    },
    before() {
      Kit.wink(S, hero, Kit.POSE.x, Kit.POSE.y, Kit.POSE.size, shut)
    },
  })
}

Kit.PAINTERS.bigroth = { shy, coat, tree, pose }
Kit.CUT_LINES.bigroth = {
  shy: 'Тресодрун говорит, нас тут нет.',
  coat: 'В шляпе его никто не узнает.',
  tree: 'Я ДЕРЕВО. ОСЕНЬ: ВНЕ ПЛАНА.',
  pose: 'Это Тресодрун моргает. Не я.',
}
Kit.QUOTES.bigroth = 'Тресодрун говорит, что придёт и завтра. Если можно, в шляпе.'
