// Bloklovar loses an arm-wrestling bout to a giant robot, then a meal to his principles.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.bloklovar = {
  brief: 'snack',
  jury: 'pose',
  beats: scene({
    arm: `${Kit.BAR}: 0.1 tech, 0.5 hit, 0.9 hit, 1.3 break`,
    snack: `${Kit.BAR / 2}: 0.05 select, 0.35 deny`,
    pose: `${Kit.BAR / 2}: 0.05 crit, 0.3 cheer, 0.5 star4`,
  }),
}

const { ell, eOut, hx, lerp, poly, rect, rgba, seg, shine } = Kit
const { sin, floor } = Math
const HEAT = '#ff8a3a'
const TABLE = 178

/** A forearm that stands on its elbow, 64 high. */
const forearm = (w: number, col: string, band: string): Kit.Thing =>
  Kit.thing((g) => {
    ell(g, col, 0, 0, 0.62 * w, 0.62 * w)
    poly(g, col, [-0.6 * w, 0, -0.44 * w, -64, 0.44 * w, -64, 0.6 * w, 0])
    for (const y of [-44, -38]) rect(g, band, -0.52 * w, y, 1.04 * w, 3)
    poly(g, band, [-0.1 * w, -6, 0.1 * w, -30, 0.24 * w, -8])
  })
const STEEL_ARM = forearm(21, '#5a5ca0', '#3c3e78')

function table(g: Kit.Context): void {
  rect(g, '#4c2416', 34, TABLE + 2, 252, 64)
  rect(g, '#6a3420', 40, TABLE + 8, 240, 58)
  rect(g, '#c08048', 28, TABLE, 264, 7)
  rect(g, '#f0b878', 28, TABLE, 264, 1.5)
  rect(g, 'rgba(0, 0, 0, 0.4)', 92, 190, 138, 18)
  rect(g, '#fff4dc', 91, 188, 138, 18)
  Kit.lettering(g, 'АРМРЕСТЛИНГ', 160, 201, `bold 13px ${Kit.SERIF}`, '#a83018')
}

/** His forearm on the table, from upright to pinned. */
const BOUT = Kit.moveOf(
  Array.from({ length: 9 }, (_, i) => [
    lerp(2, -8, i / 8),
    lerp(0, 10, i / 8),
    [-46, 52],
    [30, lerp(130, 262, i / 8)],
    [-8, -2],
    [8, 2],
  ]),
)

function arm(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const down = eOut(seg(t, 1.25, 1.4))
  const strain = seg(t, 0.4, 1.2)
  const at = lerp(0.3 + 0.22 * strain * sin(9 * t), 1, down)
  const jolt = down > 0 ? 3 * (1 - seg(t, 1.3, 1.5)) * sin(70 * t) : 0
  Kit.hallShot(
    S,
    () => {
      g.save()
      g.translate(0, Math.round(jolt))
      Kit.tresodrunAt(S, 244, 298, 1.45)
      Kit.waistUp(S, hero, 84, {
        k: 4.2,
        top: 36,
        pose: BOUT[Math.round(at * (BOUT.length - 1))],
        v: down > 0 ? { mood: 'pout', mouth: 'open' } : { mood: 'stern', closed: strain > 0.5 },
        whole: true,
        holds({ x, y }) {
          table(g)
          const elbow = lerp(212, 176, down)
          STEEL_ARM(g, elbow, TABLE - 11, Math.max(0.9, Math.hypot(x - elbow, y - TABLE) / 64), Math.atan2(x - elbow, TABLE - y))
          if (t > 0.4 && t < 1.25) Kit.sparks(g, x, y - 6, (2.4 * t) % 1, '#ffd060', 6, floor(2.4 * t))
        },
      })
      g.restore()
      for (let i = 0; i < 3 && strain > 0 && down === 0; i++) {
        const k = (1.9 * t + i / 3) % 1
        ell(g, rgba('#bfeaff', strain * (1 - k)), 46 - 14 * k, 66 + 12 * i - 10 * k + 30 * k * k, 2, 3)
      }
      if (t > 1.4) Kit.mark(g, 'ещё раз!', 208, 44, 24, '#ffd060')
    },
    0.3,
  )
}

const paintedDrumstick = Kit.prop((g) => {
  rect(g, '#f4ecdc', -1.4, 4, 2.8, 12)
  for (const side of [-1.6, 1.6]) ell(g, '#f4ecdc', side, 16, 2.2, 2.2)
  ell(g, '#5a2c14', 0, -1, 7.6, 9.6)
  ell(g, '#b86830', 0, -1.5, 6.8, 8.6)
  ell(g, '#e8a060', -2, -4, 2.4, 3.6, 0.3)
})

function drumstick(g: Kit.Context, x: number, y: number, rot: number, s: number): void {
  paintedDrumstick(g, x, y, { s, rot })
}

function plate(g: Kit.Context, x: number, y: number, left: number): void {
  ell(g, '#8a90a8', x, y + 3, 36, 7)
  ell(g, '#ffffff', x, y, 36, 7)
  ell(g, '#d4d8e8', x, y, 27, 4.5)
  for (let i = 0; i < 9; i++) {
    const way = -24 + 5.4 * i
    const tall = 11 + 8 * hx(i, 1, 27)
    poly(g, i % 2 ? '#3c9a3c' : '#66c84c', [x + way - 6, y + 1, x + way - 5 + 3 * hx(i, 2, 27), y - tall, x + way + 6, y + 1])
  }
  for (let i = 0; i < left; i++) drumstick(g, x + 8 + 13 * i, y - 11, -0.5 + 1.3 * i, 0.85)
}

const SERVES = Kit.poseOf([4, 2, [-46, 52], [50, 96], [-8, -2], [8, 2]], 'serves a plate')
const TAKES = Kit.poseOf([6, 0, [-46, 52], [62, 92], [-8, -2], [8, 2]], 'takes from a plate')
const EATS = Kit.poseOf([-2, 2, [-46, 52], [34, -158], [-8, -2], [8, 2]], 'eats')

function snack(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const sour = t > 0.2 && t < 0.46
  const eats = t > 0.5
  Kit.hallShot(
    S,
    () => {
      Kit.waistUp(S, 'vaiho', 264, {
        k: 4.2,
        top: 50,
        flip: true,
        pose: SERVES,
        v: eats ? { mood: 'pout' } : { mood: 'smile', mouth: 'open' },
        holds: ({ x, y }) => plate(g, x - 10, y - 8, eats ? 1 : 2),
      })
      Kit.waistUp(S, hero, 70, {
        k: 4.2,
        top: 30,
        pose: eats ? Kit.between(TAKES, EATS, eOut(seg(t, 0.5, 0.66))) : Kit.between('stand', TAKES, eOut(seg(t, 0.34, 0.5))),
        v: sour ? { closed: true, mood: 'stern' } : eats ? { mood: 'smile', mouth: 'open' } : { mood: 'stern' },
        holds({ x, y }) {
          if (eats) drumstick(g, x + 2, y - 10, -0.5, 1.5)
        },
      })
    },
    0.4,
  )
}

/** The iron arm drawn back, and thrown up. */
const COILED = Kit.poseOf([6, 4, [-34, -150], [40, 96], [-14, -4], [14, 2]], 'iron fist back')
const PUNCH = Kit.poseOf([-8, -4, [-136, -172], [46, -52], [-14, -4], [14, 2]], 'iron fist up')

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const hit = seg(t, 0.25, 0.7)
  const fist = { x: 232, y: 48 }
  Kit.poseShot(S, hero, HEAT, {
    x: 150,
    top: 40,
    flip: true,
    pose: Kit.between(COILED, PUNCH, t < 0.14 ? 0 : t < 0.25 ? (t - 0.14) / 0.11 : t < 0.8 ? 1 : 0.88 + 0.12 * sin(5 * T)),
    v: hit > 0 ? { mood: 'stern', mouth: 'open' } : { mood: 'stern' },
    hands: [-1],
    holds(hand) {
      Object.assign(fist, hand)
    },
    before() {
      for (let i = 0; i < 5 && hit > 0; i++) {
        const k = (0.8 * T + i / 5) % 1
        Kit.billow(g, fist.x - 16 + 8 * i + 4 * sin(3 * T + i), fist.y - 14 - 40 * k, 7 + 6 * k, Kit.STEAM, {
          k,
          a: 0.8 * (1 - k),
          seed: i,
        })
      }
      if (hit <= 0 || hit >= 1) return
      shine(g, fist.x, fist.y, 90, HEAT, 0.6 * (1 - hit))
      Kit.impact(g, fist.x, fist.y - 8, 46, hit, '#ffb040', 3)
      Kit.sparks(g, fist.x, fist.y, hit, '#ffd060', 18, 41)
    },
  })
}

Kit.PAINTERS.bloklovar = { arm, snack, pose }
Kit.CUT_LINES.bloklovar = {
  arm: 'Раз — проиграл. Бьёмся до трёх.',
  snack: 'Зелень? Снята с соревнований.',
  pose: 'Раз. Два уже не понадобилось.',
}
Kit.QUOTES.bloklovar = 'Сожми кулак. Палец снаружи. Всё, ты тоже финалист.'
