// Vaiho operates on a bear; her next patient is in better health than she thought.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.vaiho = {
  brief: 'shot',
  jury: 'pose',
  beats: scene({
    teddy: `${Kit.BAR}: 0.1 step, 0.45 select, 0.7 select, 0.95 select, 1.3 heal`,
    shot: `${Kit.BAR / 2}: 0.05 step, 0.2 step, 0.35 step, 0.55 deny`,
    pose: `${Kit.BAR / 2}: 0.05 heal, 0.45 star4`,
  }),
}

const { eOut, ell, lerp, line, path, placed, poly, rect, rgba, seg, shine } = Kit
const { abs, sin, PI } = Math
const PINK = '#ff6aa8'
const MINT = '#8affc8'

const paintedBear = Kit.prop((g, { sewn }: { sewn: number }) => {
  const [fur, shade, pale, ink] = ['#a06a40', '#74482a', '#dcb488', '#1a1014']
  const arm = (side: number, drop: number, turn: number): void =>
    placed(g, 8 * side, -15 + drop, turn * side, 1, () => {
      ell(g, shade, 2.6 * side, 5, 3.8, 6.4, -0.5 * side)
      ell(g, fur, 2.6 * side, 4.4, 3.2, 5.8, -0.5 * side)
    })
  for (const side of [-1, 1]) {
    ell(g, shade, 6.4 * side, -2.6, 5, 4.2)
    ell(g, fur, 6.4 * side, -3.2, 4.6, 3.8)
    ell(g, pale, 7.6 * side, -3.2, 2.2, 2.4)
    ell(g, shade, 6.4 * side, -29, 3.8, 3.8)
    ell(g, pale, 6.4 * side, -28.8, 2, 2)
  }
  ell(g, shade, 0, -9, 9, 9.4)
  ell(g, fur, 0, -9.6, 8.4, 8.8)
  ell(g, pale, 0, -9, 5.2, 6)
  arm(1, 0, 0)
  if (sewn < 1) {
    // Its stuffing comes out.
    for (const [fx, fy] of [
      [-8, -15],
      [-10, -13.4],
      [-7.4, -12.6],
    ])
      ell(g, '#fffaf0', fx, fy, 2.4, 2)
    line(g, '#e8505a', 0.7, -8, -14, -13 + 3 * sewn, -9 - 3 * sewn)
  }
  placed(g, -5 * (1 - sewn), 0, 0, 1, () => arm(-1, 6 * (1 - sewn), 0.9 * (1 - sewn)))
  if (sewn > 0)
    for (let i = 0; i < 3 * sewn; i++) path(g, PINK, 0.9, [-9.5 + 1.6 * i, -16 + 1.4 * i, -6.5 + 1.6 * i, -15 + 1.4 * i])
  ell(g, shade, 0, -21.4, 9.2, 8.2)
  ell(g, fur, 0, -22, 8.8, 7.8)
  ell(g, pale, 0, -19.4, 4.4, 3.4)
  for (const eye of [-4.4, 2.8]) rect(g, ink, eye, -24.4, 1.8, 2.2)
  ell(g, ink, 0, -21, 1.5, 1)
  path(g, ink, 0.7, sewn < 1 ? [-2, -17, 0, -18, 2, -17] : [-2, -18.2, 0, -17, 2, -18.2])
})

/** A toy bear that sits on the point. Its arm hangs by a thread until `sewn` is 1. */
function bear(g: Kit.Context, x: number, y: number, s: number, sewn: number): void {
  paintedBear(g, Math.round(x), Math.round(y), { s, sewn })
}

const paintedTable = Kit.thing((g) => {
  for (const side of [-1, 1]) path(g, '#8a98a8', 3, [24 * side, 0, 20 * side, 221])
  rect(g, '#5a6a7c', -22, 26, 44, 2)
  rect(g, '#c8f0e0', -34, 0, 68, 9)
  rect(g, '#ffffff', -34, 0, 68, 2)
  for (let i = 0; i < 5; i++) poly(g, '#a0d8c4', [-34 + 14 * i, 9, -22 + 14 * i, 9, -28 + 14 * i, 14])
})

/** A small operating table with a lamp over it. */
function table(g: Kit.Context, x: number, y: number): void {
  Kit.shadow(g, x, 222, 70)
  paintedTable(g, x, y)
}

const TABLE = { x: 152, y: 172 }

const SEWS = [
  Kit.poseOf([10, 8, [30, 80], [64, 96], [-10, -4], [12, 2]], 'sews'),
  Kit.poseOf([10, 8, [30, 80], [54, 128], [-10, -4], [12, 2]], 'pulls the thread'),
]

function teddy(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const sewing = seg(t, 0.4, 1.2)
  const given = eOut(seg(t, 1.25, 1.5))
  Kit.hallShot(S, () => {
    rect(g, '#6a4030', 196, 46, 112, 24)
    rect(g, '#fff4d8', 198, 48, 108, 20)
    Kit.lettering(g, 'ДЕТСКАЯ КОМНАТА', 252, 62, `bold 10px ${Kit.FONT}`, '#d8487c')
    Kit.guest(S, hero, 78, 0.62, {
      pose: given > 0 ? 'open' : sewing > 0 ? SEWS[Math.floor(8 * t) % 2] : 'proud',
      v: { mood: given > 0 ? 'smile' : 'serious' },
    })
    table(g, TABLE.x, TABLE.y)
    Kit.kid(g, 250, 222, '#f0c040', given > 0.9 ? 6 * abs(sin(9 * t)) : 0, 1.9)
    if (t < 1.25) {
      // Tears, until the patient is well.
      for (const [i, side] of [-1, 1].entries()) {
        const k = (1.6 * T + 0.5 * i) % 1
        ell(g, rgba('#8ad0ff', 1 - k), 250 + side * (8 + 10 * k), 166 + 26 * k * k, 2, 3)
      }
    }
    if (t < 0.4) Kit.mark(g, 'у-у…', 280, 138, 17, '#a8dcff')
    const k = given
    bear(g, lerp(TABLE.x, 224, k), lerp(TABLE.y, 200, k) - 34 * sin(PI * k), lerp(2, 1.2, k), sewing)
    if (sewing > 0 && sewing < 1) {
      const swing = sin(30 * sewing)
      const [nx, ny] = [132 + 5 * swing, 140 + 8 * sewing]
      shine(g, 140, 140, 34, '#fff4c8', 0.6)
      g.lineJoin = 'round'
      path(g, PINK, 1, [138, 143, nx - 6, ny - 12, 118, 118 + 6 * swing])
      line(g, '#5a6a80', 2.4, nx - 10, ny - 12, nx + 3, ny + 2)
      line(g, '#ffffff', 1.2, nx - 10, ny - 12, nx + 3, ny + 2)
    }
    for (let i = 0; given >= 1 && i < 4; i++) {
      const rise = (0.9 * T + i / 4) % 1
      Kit.heartAt(g, 224 + 18 * i, 140 - 40 * rise, 12, 1 - rise)
    }
  })
}

function shot(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const run = seg(t, 0.15, 0.9)
  const x = lerp(214, 372, run ** 1.4)
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 84, PINK, 1, 52)
  Kit.guest(S, hero, 62, 0.64, {
    pose: 'thrust',
    v: { ...Kit.unarmed({ look: hero }), mood: 'smile' },
    holds(hand) {
      Kit.syringe(g, hand.x - 8, hand.y + 2, -0.1, 1.35)
      shine(g, hand.x + 76, hand.y - 6, 18 + 4 * sin(20 * T), PINK, 1)
    },
  })
  if (run > 0 && run < 1) {
    for (let i = 0; i < 5; i++)
      line(g, rgba('#c8c8e0', 0.7), 2, x - 34 - 7 * (i % 2), 84 + 26 * i, x - 74 - 16 * (i % 3), 84 + 26 * i)
    for (let i = 0; i < 3; i++) ell(g, rgba('#b8a8d0', 0.5 * (1 - run)), x - 30 - 18 * i, 220 - 3 * i, 9 - 2 * i, 5 - i)
  }
  Kit.guest(S, 'pugrigre', x, 0.62, { pose: run > 0 ? Kit.stride(T) : 'reel', flip: run === 0, v: { mouth: 'open' } })
  if (t < 0.3) Kit.mark(g, '!', 250, 70, 36)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, PINK, {
    v: { mood: 'smile' },
    behind() {
      const at = ((1.1 * T) % 1.2) * 440 - 70
      const beat: number[] = []
      for (let x = -60; x <= 380; x += 4) {
        const way = (x - at) / 16
        beat.push(x, 62 - (abs(way) < 1 ? 30 * sin(2 * PI * way) * (1 - abs(way)) : 0))
      }
      path(g, rgba(MINT, 0.25), 5, beat)
      path(g, MINT, 1.5, beat)
      shine(g, at, 62, 26, MINT, 0.7)
    },
    before() {
      const y = lerp(280, 122, up)
      shine(g, 262, y - 50, 54, MINT, 0.5 * up)
      Kit.hand(g, 250, y + 8, 1.05, 1, true, hero)
      Kit.syringe(g, 246, y + 6, -1.2, 1.6)
      const k = (1.4 * T) % 1
      ell(g, rgba(MINT, 1 - k), 282 + 4 * k, y - 96 + 40 * k * k, 2, 3)
    },
  })
}

Kit.PAINTERS.vaiho = { teddy, shot, pose }
Kit.CUT_LINES.vaiho = {
  teddy: 'Плюшевый пациентик! Этот не убежит!',
  shot: 'Стойте! Это прививочка от беготни!',
  pose: 'Пульсик ровненький! Пока что.',
}
Kit.QUOTES.vaiho = 'Пациентики меня обожают! Аплодируют прямо на бегу.'
