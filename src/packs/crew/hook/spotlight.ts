// Todrem marches into the convention with her gang, and wins at hide-and-seek with a drill.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

/** A march with the drill up in front. */
const LEADS = [
  Kit.poseOf([4, -2, [-24, 20], [60, 146], [-24, -50], [40, -6]], 'leads'),
  Kit.poseOf([4, -2, [-10, 30], [54, 150], [30, 4], [-10, -40]], 'leads on'),
]

Kit.CUTS.hook = {
  brief: 'hide',
  jury: 'pose',
  beats: scene({
    march: `${Kit.BAR}: 0.1 step, 0.35 step, 0.6 step, 0.85 step, 1.2 cheer`,
    hide: `${Kit.BAR / 2}: 0.05 whoosh, 0.5 break_obj, 0.6 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 ult, 0.45 star4`,
  }),
}

const { eOut, ell, hx, lerp, path, placed, poly, rect, rgba, seg, shine } = Kit
const { abs, max, min, sin, PI } = Math
const FIRE = '#ff8a3a'

const paintedDrill = Kit.prop(
  (g, _, T) => {
    rect(g, '#3c2418', -6, -18, 12, 18)
    rect(g, '#8a5430', -5, -18, 10, 17)
    for (const grip of [-13, -9, -5]) rect(g, '#5a3420', -5, grip, 10, 1.4)
    rect(g, '#a87418', -8, -23, 16, 6)
    rect(g, '#ffd060', -8, -23, 16, 2)
    poly(g, '#4a5060', [-10.6, -23, 0, -55, 10.6, -23])
    poly(g, '#b4bccc', [-9.6, -23, 0, -53, 9.6, -23])
    poly(g, '#e8eef8', [-9.6, -23, 0, -53, -2, -23])
    for (let i = 0; i < 4; i++) {
      const up = (40 * T + 7 * i) % 28
      const half = 9.6 * (1 - up / 30)
      path(g, '#5a6274', 1.6, [-half, -23 - up, half, -26 - up])
    }
  },
  { loop: 0.7 },
)

/** A hand drill that stands on its handle; its thread runs up while it turns. */
function drill(g: Kit.Context, x: number, y: number, s: number, T: number): void {
  paintedDrill(g, x, y, { s, t: T })
}

const paintedHardHat = Kit.prop((g) => {
  ell(g, '#7a5208', 0, 1, 19, 4.4)
  ell(g, '#d89c20', 0, 0, 18, 3.6)
  poly(g, '#f0c030', [-15, 0, -14, -8, -8, -14, 0, -16, 8, -14, 14, -8, 15, 0])
  poly(g, '#ffe890', [-11, -3, -9, -9, -3, -13, -5, -3])
  rect(g, '#d89c20', -2, -16, 4, 15)
  ell(g, '#fff8d8', 0, -7, 4, 4)
})

/** Its brim is at the point. */
function hardHat(g: Kit.Context, x: number, y: number, rot: number): void {
  paintedHardHat(g, x, y, { rot })
}

function march(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 1.3)
  const x = lerp(-10, 202, going)
  const drop = seg(t, 1.2, 1.45)
  const worn = drop >= 1
  Kit.hallShot(S, () => {
    for (const [i, shirt] of ['#f0c040', '#5a9ae8', '#f07ab0'].entries()) {
      const hop = going < 1 ? 6 * abs(sin(12 * t + i)) : worn ? 5 * abs(sin(12 * t + 2 * i)) : 0
      Kit.kid(g, x - 54 - 46 * i, 223, shirt, hop, 1.75)
      hardHat(g, x - 54 - 46 * i, 223 - hop - 58, 0)
    }
    Kit.guest(S, hero, x, 0.62, {
      pose: going < 1 ? LEADS[Math.floor(6 * t) % 2] : 'lift',
      v: { ...Kit.unarmed({ look: hero }), mouth: 'open' },
      holds: (hand) => drill(g, hand.x, hand.y + 8, 1.25, T),
    })
    const acc = S.look('pugrigre').acc ?? []
    Kit.guest(S, 'pugrigre', 282, 0.58, {
      pose: worn ? 'stand' : 'proud',
      flip: true,
      v: worn ? { acc: [...acc, 'minerhat:#f0c030'], mood: 'blank' } : { mood: 'lazy' },
    })
    if (!worn && drop > 0) hardHat(g, 282, lerp(-10, 82, drop * drop), 0.5 * (1 - drop))
    if (worn) Kit.sparks(g, 282, 72, seg(t, 1.45, 1.8), '#ffe080', 10, 71)
  })
}

const TOP = 166

/** `hole` is how far somebody has come through its top. */
function table(g: Kit.Context, hole: number): void {
  const [left, right] = [88, 232]
  rect(g, '#7c2c3c', left + 4, TOP, right - left - 8, 56)
  for (let i = 0; i < 9; i++)
    poly(g, '#983a4c', [left + 6 + 15 * i, TOP, left + 15 + 15 * i, TOP, left + 13 + 15 * i, 221, left + 8 + 15 * i, 221])
  rect(g, '#5a1c2a', left + 4, 219, right - left - 8, 3)
  const [a, b] = [160 - 34 * hole, 160 + 34 * hole]
  for (const [x0, x1] of [
    [left, a],
    [b, right],
  ]) {
    rect(g, '#5a3420', x0, TOP, x1 - x0, 7)
    rect(g, '#c08850', x0, TOP - 1, x1 - x0, 4)
  }
  if (hole <= 0) return
  for (let i = 0; i < 3; i++) {
    for (const [x, side] of [
      [a, 1],
      [b, -1],
    ]) {
      poly(g, i % 2 ? '#8a5c34' : '#c08850', [x, TOP + 2 * i, x + side * (9 - 2 * i), TOP - 9 + 5 * i, x, TOP + 4 + 2 * i])
    }
  }
}

function hide(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const down = seg(t, 0.05, 0.2)
  const up = eOut(seg(t, 0.45, 0.6))
  const sunk = 130 * (down - up)
  const glad = up > 0 ? 5 : 0
  Kit.hallShot(S, () => {
    for (const [i, [id, x]] of (
      [
        ['shozhim', 46],
        ['klidryfax', 276],
      ] as const
    ).entries()) {
      Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.58, {
        hop: glad * abs(sin(10 * t + i)),
        pose: glad ? 'cheer' : down >= 1 ? 'open' : 'proud',
        flip: i > 0,
      })
      if (down >= 1 && up <= 0) Kit.mark(g, '?', x + (i ? -34 : 36), 74, 34)
    }
    Kit.shadow(g, 160, 222, 150)
    if (sunk < 130) {
      Kit.clip(g, 60, -10, 200, TOP + 10, () => {
        if (up > 0) drill(g, 206, 148 + sunk, 1.5, T)
        S.fig(hero, 160, 206 + sunk, { k: 1.875, v: { ...Kit.unarmed({ look: hero }), mood: 'smile' } })
      })
    }
    // The table trembles before she comes.
    g.save()
    if (t > 0.3 && t < 0.5) g.translate(Math.round(1.5 * sin(90 * t)), 0)
    table(g, up)
    g.restore()
    if (up <= 0) return
    Kit.sparks(g, 160, 150, seg(t, 0.45, 0.85), '#ffd060', 16, 31)
    for (let i = 0; i < 9; i++) {
      const k = seg(t, 0.45, 0.92)
      const [way, high] = [130 * (hx(i, 1, 73) - 0.5), 60 + 50 * hx(i, 2, 73)]
      placed(g, 160 + way * k, TOP - high * sin(PI * min(1, k)) + 40 * k * k, 9 * k + i, 1, () => {
        rect(g, '#8a5c34', -6, -2, 13, 4)
        rect(g, '#d8a468', -6, -2, 13, 1.5)
      })
    }
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.3))
  Kit.poseShot(S, hero, FIRE, {
    behind() {
      for (let i = 0; i < 24; i++) {
        const k = (0.7 * T + hx(i, 1, 19)) % 1
        const x = Kit.across(g, hx(i, 2, 19)) + 5 * sin(2 * T + i)
        Kit.diamond(g, rgba(i % 2 ? FIRE : '#ffd060', 0.8 * up * sin(PI * k)), x, lerp(236, 30, k), 1.8, 3)
      }
    },
    before() {
      const y = lerp(290, 128, up)
      shine(g, 252, y - 60, 64, FIRE, 0.6 * up)
      drill(g, 252 + max(0, sin(40 * T)), y + 4, 2, T)
      Kit.hand(g, 252, y, 1, 1, true, hero)
    },
  })
}

Kit.PAINTERS.hook = { march, hide, pose }
Kit.CUT_LINES.hook = {
  march: 'Вуртаны! Захватываем конвекцию!',
  hide: 'Под столом никого! Я проверила!',
  pose: 'Великий Мрак! И Великий Бур!',
}
Kit.QUOTES.hook = 'Великий Мрак победила. Приз принимает печеньем.'
