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

const { ell, eOut, hx, lerp, path, placed, poly, rect, rgba, seg, addGlow } = Kit
const { cos, max, sin, PI } = Math
const PINK = '#ff8ab8'
const RED = '#d03a48'
/** The robot's size beside her, where it stands, and the row of the top of its head. */
const GIANT = 0.86
const FLOOR = 226
const TOP = FLOOR - 166 * GIANT

/** A long coat that hangs from the point at its collar. */
const redCoat = Kit.thing((g) => {
  poly(g, RED, [-22, 0, 22, 0, 30, 60, -30, 60])
  poly(g, dark(RED, 0.25), [-4, 0, 4, 0, 2, 60, -2, 60])
  for (const button of [14, 28, 42]) ell(g, '#ffe8c0', 8, button, 2, 2)
})

function shy(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const out = seg(t, 0.6, 0.9) - seg(t, 1.25, 1.4)
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, lerp(170, 136, out), 0.56, {}, 222)
    Kit.tresodrunAt(S, 196, FLOOR, GIANT)
    for (let i = 0; i < 5; i++) {
      const x = 370 - ((60 * T + 90 * i) % 420)
      ell(g, '#1a1028', x, 186, 9, 10)
      rect(g, '#1a1028', x - 11, 194, 22, 46)
    }
    if (t > 1.25 && t < 1.7) {
      const white = rgba('#ffffff', 1 - seg(t, 1.5, 1.7))
      Kit.lettering(g, '!', 150, 120, `bold 20px ${Kit.SERIF}`, white)
    }
  })
}

const COSTUMES = ['#4a7ad0', '#3a9a68', '#e0a838', '#8a58c8', '#f07ab0']

const rack = Kit.thing((g) => {
  for (const post of [20, 136]) rect(g, '#8a8a9c', post, 120, 3, 102)
  rect(g, '#c8c8d8', 20, 120, 119, 3)
  for (const [i, cloth] of COSTUMES.entries()) {
    const x = 35 + 22 * i
    path(g, '#c8c8d8', 1, [x, 122, x, 126, x - 7, 130, x + 7, 130, x, 126])
    rect(g, cloth, x - 8, 130, 16, 44)
    rect(g, light(cloth, 0.4), x - 5, 142, 10, 2)
  }
})

function coat(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const on = eOut(seg(t, 0.95, 1.35))
  const shake = on > 0 ? 0 : 2 * sin(6 * T)
  Kit.hallShot(S, () => {
    rack(g, 0, 0)
    Kit.shadow(g, 230, 225, 100)
    Kit.tresodrunAt(S, 230, FLOOR, GIANT)
    Kit.guest(S, hero, 104, 0.56)
    placed(g, lerp(128, 230, on), lerp(150, TOP + 34, on) + shake, 0, lerp(0.5, 1.2, on), () => redCoat(g, 0, 0))
    placed(g, lerp(124, 230, on), lerp(136, TOP - 6, on) + shake, 0, lerp(0.6, 1.1, on), () => Kit.hat(g, 0, 0))
    Kit.diamondBurst(g, 230, 130, seg(t, 1.35, 1.8), '#ffd060', 14, 51)
  })
}

function tree(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const drop = seg(t, 0.85, 1.2)
  const pat = eOut(seg(t, 1, 1.3))
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, 200, PINK, 1, 60)
  Kit.shadow(g, 200, 225, 100)
  Kit.tresodrunAt(S, 200, FLOOR, GIANT)
  redCoat(g, 200, TOP + 34, 1.2)
  Kit.hat(g, 200, TOP - 6, 1.1)
  for (let i = 0; i < 14; i++) {
    const [angle, way] = [2 * PI * hx(i, 1, 53), 30 + 40 * hx(i, 2, 53)]
    const y = TOP + 20 + 0.6 * way * sin(angle) + 200 * drop * drop * (0.6 + hx(i, 3, 53))
    if (y < Kit.LH) ell(g, i % 2 ? '#3a8a48' : '#52a854', 200 + way * cos(angle), y, 8, 5)
  }
  Kit.guest(S, hero, 120, 0.56)
  if (t < 0.85) Kit.mark(g, '…', 120, 92, 20, '#ffffff')
  if (pat > 0) {
    const [x, y] = [lerp(180, 122, pat), lerp(TOP + 60, 100, pat)]
    path(g, '#7a8494', 9, [180, TOP + 46, x, y])
    rect(g, '#a0aab8', x - 12, y - 5, 24, 10)
    for (let i = 0; i < 4; i++) rect(g, '#a0aab8', x - 12 + 6 * i, y + 5, 5, 6)
  }
  for (let i = 0; pat > 0 && i < 5; i++) {
    const k = (0.7 * T + i / 5) % 1
    Kit.heartAt(g, 100 + 22 * i, 120 - 40 * k, 6, pat * (1 - k))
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
      S.foe('tresodrun_b', 250, 300, 200, { tint: '#0c0814', ta: 0.6, a: 0.55 })
      addGlow(g, 250, 110, 26, PINK, 0.5)
      Kit.hat(g, 250, 93, 1.4)
    },
    before() {
      Kit.wink(S, hero, Kit.POSE.x, Kit.POSE.y, Kit.POSE.size, shut, { bare: true })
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
