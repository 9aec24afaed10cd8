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

const { ell, eOut, hx, lerp, path, poly, rect, rgba, seg, shine } = Kit
const { cos, sin, floor } = Math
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
const BARE_ARM = forearm(16, '#e4b48c', '#c08a64')

/** His hand in that of the machine. */
const clasp = Kit.thing((g) => {
  ell(g, '#5a5ca0', 3, -1, 16, 14)
  for (let i = 0; i < 4; i++) rect(g, '#8a8cd0', -10, -11 + 6 * i, 16, 4)
  ell(g, '#e4b48c', -3, 3, 11, 9)
  for (let i = 0; i < 3; i++) rect(g, '#a86c4c', -1, -1 + 4 * i, 8, 1)
})

/** Draws one from its elbow on the table to the fist. */
const reaching = (g: Kit.Context, one: Kit.Thing, elbow: number, { x, y }: Kit.Point): void =>
  one(g, elbow, TABLE, Math.hypot(x - elbow, y - TABLE) / 64, Math.atan2(x - elbow, TABLE - y))

function table(g: Kit.Context): void {
  rect(g, '#4c2416', 34, TABLE + 2, 252, 64)
  rect(g, '#6a3420', 40, TABLE + 8, 240, 58)
  rect(g, '#c08048', 28, TABLE, 264, 7)
  rect(g, '#f0b878', 28, TABLE, 264, 1.5)
  rect(g, 'rgba(0, 0, 0, 0.4)', 92, 190, 138, 18)
  rect(g, '#fff4dc', 91, 188, 138, 18)
  Kit.lettering(g, 'АРМРЕСТЛИНГ', 160, 201, `bold 13px ${Kit.SERIF}`, '#a83018')
}

function arm(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const down = eOut(seg(t, 1.25, 1.4))
  const strain = seg(t, 0.4, 1.2)
  const lean = lerp(0.3 * strain, 0.03, down) * sin(9 * t) - 1.28 * down
  const fist = { x: 162 + 54 * sin(lean), y: TABLE - 2 - 58 * cos(lean) }
  const jolt = down > 0 ? 3 * (1 - seg(t, 1.3, 1.5)) * sin(70 * t) : 0
  Kit.hallShot(
    S,
    () => {
      g.save()
      g.translate(0, Math.round(jolt))
      Kit.tresodrunAt(S, 244, 298, 1.45)
      S.bust(hero, 82, 200, 146, { v: down > 0 ? { mood: 'pout', mouth: 'open' } : { mood: 'stern' } })
      if (strain > 0.2 && down === 0) Kit.wink(S, hero, 82, 200, 146, strain, { v: { mood: 'stern' } })
      table(g)
      reaching(g, STEEL_ARM, lerp(190, 168, down), fist)
      reaching(g, BARE_ARM, 134, fist)
      clasp(g, fist.x, fist.y, 1, lean)
      g.restore()
      if (t > 0.4 && t < 1.25) Kit.sparks(g, fist.x, fist.y - 6, (2.4 * t) % 1, '#ffd060', 6, floor(2.4 * t))
      for (let i = 0; i < 3 && strain > 0 && down === 0; i++) {
        const k = (1.9 * t + i / 3) % 1
        ell(g, rgba('#bfeaff', strain * (1 - k)), 46 - 14 * k, 96 + 12 * i - 10 * k + 30 * k * k, 2, 3)
      }
      if (t > 1.4) Kit.mark(g, 'ещё раз!', 82, 44, 24, '#ffd060')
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

function snack(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const sour = seg(t, 0.3, 0.4) * (1 - seg(t, 0.56, 0.64))
  const away = eOut(seg(t, 0.5, 0.8))
  const [x, y, size] = [108, 236, 158] as const
  Kit.hallShot(
    S,
    () => {
      Kit.closeUp(S, hero, x, y, size, { v: { mood: t > 0.5 ? 'smile' : 'stern' } })
      Kit.wink(S, hero, x, y, size, sour, { v: { mood: 'stern' } })
      for (const side of sour > 0.6 ? ([-1, 1] as const) : []) {
        const eye = Kit.bustAt(hero, x, y, size, side)
        path(g, '#3a2018', 3, [eye.x + 5 * eye.u * side, eye.y - 5 * eye.u, eye.x - 3 * eye.u * side, eye.y - 2 * eye.u])
      }
      const [px, py] = [lerp(lerp(350, 232, eOut(seg(t, 0, 0.2))), 380, away), lerp(132, 108, away)]
      Kit.hand(g, px, py + 22, 1.1, 1, true, { skin: '#f6dcc6', top: '#f4ecdc', trim: '#c83a34' })
      plate(g, px, py, t > 0.5 ? 1 : 2)
      if (t > 0.5) {
        const [l, r] = [Kit.bustAt(hero, x, y, size, -1), Kit.bustAt(hero, x, y, size, 1)]
        drumstick(g, (l.x + r.x) / 2 + 7 * l.u, l.y + 11 * l.u, -1.2, 1.5)
      }
    },
    0.4,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.25))
  const y = lerp(300, 112, up)
  const hit = seg(t, 0.25, 0.7)
  Kit.poseShot(S, hero, HEAT, {
    behind() {
      for (let i = 0; i < 20; i++) {
        const k = (0.5 * T + hx(i, 1, 37)) % 1
        Kit.diamond(
          g,
          rgba(i % 2 ? HEAT : '#ffd060', 0.7 * up * (1 - k)),
          Kit.across(g, hx(i, 2, 37)),
          lerp(236, 40, k),
          1.6,
          2.6,
        )
      }
    },
    before() {
      rect(g, '#2a2c36', 236, y + 40, 40, 240)
      rect(g, '#6a6e7c', 239, y + 40, 34, 240)
      rect(g, '#a8acb8', 239, y + 40, 8, 240)
      Kit.Trades.gauntlet(g, 256, y, 2.6, -Math.PI / 2, 0.25 + 0.15 * sin(6 * T))
      for (let i = 0; i < 4; i++) {
        const k = (0.8 * T + i / 4) % 1
        ell(g, rgba('#fff4ec', 0.35 * up * (1 - k)), 236 + 13 * i + 3 * sin(3 * T + i), y - 38 - 44 * k, 4 + 5 * k, 4 + 4 * k)
      }
      if (hit > 0 && hit < 1) {
        shine(g, 256, y - 44, 60, HEAT, 0.7 * (1 - hit))
        Kit.sparks(g, 256, y - 40, hit, '#ffd060', 16, 41)
      }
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
