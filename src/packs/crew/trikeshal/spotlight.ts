// Trikeshal hums on patrol, sees that every admirer has a hat on, and teaches a crowd to queue.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.trikeshal = {
  brief: 'wall',
  jury: 'pose',
  beats: scene({
    patrol: `${Kit.BAR}: 0.1 step, 0.35 text, 0.6 text, 0.85 text, 1.3 deny`,
    kids: `${Kit.BAR}: 0.1 cheer, 0.4 step, 0.7 step, 1.0 select, 1.3 clap`,
    wall: `${Kit.BAR}: 0.05 rumble, 0.4 shield, 0.5 break, 0.9 hit, 1.4 buff`,
    pose: `${Kit.BAR}: 0.05 lever, 0.4 heal, 0.6 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

const { ell, eOut, hx, lerp, line, path, placed, poly, rect, rgba, seg, addGlow } = Kit
const { abs, cos, max, sin, PI } = Math
const ICE = '#8ad0f6'
const BADGES = ['#ffd060', '#6ac0f0', '#ff8ac0']

function patrol(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const x = lerp(90, 170, seg(t, 0, 1.3))
  const caught = seg(t, 1.3, 1.45)
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, x, 0.7, { hop: t < 1.3 ? 1.5 * abs(sin(9 * t)) : 0 })
    for (let i = 0; i < 4; i++) {
      const k = seg(t, 0.3 + 0.25 * i, 1.1 + 0.25 * i)
      if (k <= 0 || k >= 1) continue
      const col = rgba(i % 2 ? ICE : '#ffd060', (1 - k) * (1 - caught))
      Kit.lettering(g, i % 2 ? '♫' : '♪', x + 16 + 26 * k + 4 * sin(4 * T + i), 74 - 50 * k, `bold 12px ${Kit.SERIF}`, col)
    }
    if (caught > 0) poly(g, rgba('#a8e4ff', caught), [x + 18, 56, x + 22, 63, x + 18, 68, x + 14, 63])
  })
}

/** Where each child ends, and the colour of its shirt. */
const KIDS = [
  [108, '#4a80e0'],
  [68, '#ffd060'],
  [212, '#f07ab0'],
  [252, '#5ab868'],
] as const

function kids(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const run = eOut(seg(t, 0, 0.5))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 160, 0.7)
    for (const [i, [home, shirt]] of KIDS.entries()) {
      const hop = 6 * max(0, sin(9 * T + 1.7 * i)) * seg(t, 0.4, 0.6)
      Kit.kid(g, lerp(i < 2 ? -20 : 340, home, run), 200, shirt, hop, 1.7)
    }
    for (const [i, x] of [85, 135, 185, 235].entries()) {
      const k = seg(t, 1 + 0.1 * i, 1.5 + 0.1 * i)
      if (k > 0 && k < 1) Kit.lettering(g, '!', x, 150 - 20 * k, `bold 16px ${Kit.SERIF}`, rgba('#ffd060', 1 - k))
    }
  })
}

/** It stands on `foot` and grows up to `top`; it is two blocks wide from `x`. */
function iceWall(g: Kit.Context, x: number, top: number, foot: number, k: number, T: number): void {
  if (k <= 0) return
  const h = (foot - top) * k
  for (let row = 0; row < 6; row++) {
    const up = 14 + 18 * row
    if (up > h + 10) break
    for (let i = 0; i < 2; i++) {
      const [bx, by] = [x + 16 * i + (row % 2 ? 8 : 0), foot - up]
      poly(g, rgba('#a8dcf8', 0.45), [bx - 8, by, bx - 4, by - 9, bx + 4, by - 9, bx + 8, by, bx + 4, by + 9, bx - 4, by + 9])
      line(g, '#e8f8ff', 1, bx - 4, by - 9, bx + 4, by - 9)
    }
  }
  addGlow(g, x + 12, foot - h / 2, 50, ICE, 0.35 * k)
  const glint = foot - h + ((60 * T) % max(1, h))
  Kit.lighter(g, () => line(g, rgba('#ffffff', 0.8), 1, x, glint + 4, x + 20, glint - 4))
}

/** A visitor whom nobody would know again, with a badge. */
const paintedVisitor = Kit.prop((g, { i }: { i: number }) => {
  ell(g, '#1c1430', 0, -74, 7, 9)
  rect(g, '#1c1430', -8, -66, 16, 66)
  rect(g, BADGES[i % 3], -3, -56, 6, 4)
})

function wall(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const rush = eOut(seg(t, 0, 0.55))
  const queue = eOut(seg(t, 1, 1.6))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 84, 0.7)
    for (let i = 0; i < 9; i++) {
      const x = lerp(lerp(350 + 22 * i, 140 + 6 * i + 8 * hx(i, 1, 81), rush), 144 + 20 * i, queue)
      paintedVisitor(g, x, 222 - (queue < 1 ? 2 * abs(sin(12 * T + i)) : 0), { i })
    }
    iceWall(g, 116, 110, 216, eOut(seg(t, 0.4, 0.6)), T)
    Kit.diamondBurst(g, 134, 170, seg(t, 0.5, 0.75), '#c8f0ff', 16, 83)
  })
}

function snowflake(g: Kit.Context, x: number, y: number): void {
  for (let arm = 0; arm < 3; arm++) {
    const [dx, dy] = [3 * cos((arm * PI) / 3), 3 * sin((arm * PI) / 3)]
    line(g, rgba('#c8ecff', 0.6), 1, x - dx, y - dy, x + dx, y + dy)
  }
}

/** It stands on the point. */
const flowerPot = Kit.thing((g) => {
  poly(g, '#b8603c', [-12, -20, 12, -20, 9, 0, -9, 0])
  rect(g, '#d07a50', -13, -24, 26, 4)
})

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = seg(t, 0.4, 0.8) * (1 - seg(t, 1.3, 1.6))
  const bend = 1 - up
  Kit.poseShot(S, hero, ICE, {
    behind() {
      for (let i = 0; i < 14; i++) snowflake(g, 320 * hx(i, 2, 43), Kit.LH * ((0.2 * T + hx(i, 1, 43)) % 1))
    },
    before() {
      Kit.hand(g, 234, 214, 0.8, 1, true, hero)
      const [x, y] = [234 + 14 * bend, 166 + 14 * bend]
      path(g, '#4a9a50', 2, [234, 190, 234 + 4 * bend, 176 + 4 * bend, x, y])
      if (up > 0) addGlow(g, x, y, 14, ICE, 0.5 * up)
      placed(g, x, y, bend, 1, () => {
        for (let i = 0; i < 5; i++) {
          const angle = (2 * PI * i) / 5
          ell(g, up > 0.5 ? '#ffffff' : '#b0b0b8', 4 * cos(angle), 4 * sin(angle), 3, 3)
        }
        ell(g, '#ffd060', 0, 0, 2, 2)
      })
      flowerPot(g, 234, 212)
    },
  })
}

Kit.PAINTERS.trikeshal = { patrol, kids, wall, pose }
Kit.CUT_LINES.trikeshal = {
  patrol: 'Ля-ля... Кхм. Это служебный сигнал.',
  kids: 'Автографы? Сначала шапки.',
  wall: 'По одному. И застегнулись все.',
  pose: 'Ожил! Носом дышит! Ой.',
}
Kit.QUOTES.trikeshal = 'Цветочку дует от вспышек. Шарф ему, одеяло и колыбельную.'
