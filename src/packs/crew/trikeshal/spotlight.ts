// Trikeshal hums on patrol, sees that every admirer has a hat on, and teaches a crowd to queue.
import { light } from '../../../art/colours.ts'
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

const { ell, eOut, hx, lerp, line, placed, poly, rect, rgba, seg, shine } = Kit
const { abs, cos, max, sin, PI } = Math
const ICE = '#8ad0f6'
const BADGES = ['#ffd060', '#6ac0f0', '#ff8ac0']

const paintedWoollyHat = Kit.prop((g, { wool }: { wool: string }) => {
  ell(g, '#ffffff', 0, -6, 2.6, 2.6)
  poly(g, wool, [-6.6, 5, -6, -1, -3, -4, 3, -4, 6, -1, 6.6, 5])
  for (const rib of [-3, 0, 3]) rect(g, light(wool, 0.3), rib, -3, 1, 6)
  rect(g, '#f4f6fa', -7.4, 3, 14.8, 3.4)
})

/** A knitted hat with a bobble, pulled over a head whose top is at the point. */
function woollyHat(g: Kit.Context, x: number, y: number, s: number, wool: string): void {
  paintedWoollyHat(g, x, y, { s, wool })
}

function patrol(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 1.3)
  const caught = seg(t, 1.3, 1.42)
  const x = lerp(76, 150, going)
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, x, 0.66, {
      pose: Kit.arriving(t, going, caught > 0 ? 'guard' : 'proud'),
      v: { mood: caught > 0 ? 'serious' : 'smile' },
    })
    // A small visitor has heard the whole song.
    Kit.kid(g, 250, 222, '#e8584a', 0, 1.9)
    for (let i = 0; i < 4; i++) {
      const k = seg(t, 0.2 + 0.25 * i, 1.1 + 0.25 * i)
      const [nx, ny] = [x + 24 + 70 * k, 74 - 50 * k + 5 * sin(4 * T + i)]
      if (k > 0) Kit.note(g, nx, ny, 1.8, i % 2 ? '#bfe8ff' : '#ffd868', Math.min(1, 4 * (1 - k)) * (1 - caught))
    }
    if (caught === 0) return
    Kit.mark(g, '?', 250, 140, 20 * eOut(caught))
    const drop = 3 * seg(t, 1.42, 1.8)
    poly(g, '#2a5c90', [x + 23, 38 + drop, x + 29, 50 + drop, x + 23, 56 + drop, x + 17, 50 + drop])
    poly(g, '#a8e4ff', [x + 23, 41 + drop, x + 27, 50 + drop, x + 23, 54 + drop, x + 19, 50 + drop])
  })
}

/** Where each child ends, and the colours of its shirt and its new hat. */
const KIDS = [
  [112, '#4a80e0', '#e05050'],
  [62, '#e8b840', '#3a9a70'],
  [212, '#f07ab0', '#3a70d0'],
  [262, '#5ab868', '#d88a30'],
] as const

function kids(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const run = eOut(seg(t, 0, 0.5))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 160, 0.66, { pose: 'open', v: { mood: 'smile', mouth: 'open' } }, 218)
    for (const [i, [home, shirt, wool]] of KIDS.entries()) {
      const x = lerp(i < 2 ? -40 - 40 * i : 320 + 40 * i, home, run)
      const hop = max(0, sin(9 * T + 1.7 * i)) * 7 * seg(t, 0.4, 0.6)
      const y = i % 2 ? 220 : 226
      Kit.kid(g, x, y, shirt, hop, 1.8)
      const on = seg(t, 0.9 + 0.1 * i, 1.05 + 0.1 * i)
      if (on <= 0) continue
      woollyHat(g, x, y - hop - 66 - 60 * (1 - on) ** 2, 1.9, wool)
      const k = seg(t, 1 + 0.1 * i, 1.6 + 0.1 * i)
      if (k > 0 && k < 1) Kit.mark(g, '!', x, y - 92 - 12 * eOut(k), 18)
    }
  })
}

const hexagon = (x: number, y: number, w: number, h: number): number[] => {
  const half = w / 2
  return [x - w, y, x - half, y - h, x + half, y - h, x + w, y, x + half, y + h, x - half, y + h]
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
      poly(g, rgba('#3a78b0', 0.85), hexagon(bx, by, 10, 9))
      poly(g, rgba('#a8dcf8', 0.9), hexagon(bx, by, 9, 8))
      poly(g, rgba('#e8f8ff', 0.9), [bx - 8, by - 1, bx - 4, by - 8, bx + 4, by - 8, bx - 2, by - 3])
    }
  }
  shine(g, x + 12, foot - h / 2, 60, ICE, 0.45 * k)
  const glint = foot - h + ((60 * T) % max(1, h))
  line(g, rgba('#ffffff', 0.8), 1.5, x - 4, glint, x + 20, glint - 8)
}

const CROWD = 9
/** The room that each visitor has in their common picture, and where the feet are. */
const [ROOM, FEET] = [40, 120]

const paintedVisitor = Kit.prop((g, { i }: { i: number }) => {
  const [cloth, edge] = [['#4c3878', '#3c4a80', '#6a3a68'][i % 3], '#1a1030']
  for (const [col, w] of [
    [edge, 1],
    [cloth, 0],
  ] as const) {
    for (const side of [-1, 1]) poly(g, col, [side - w, -36, 6 * side, -36, 7 * side + w, 0, side * 2 - w, 0])
    poly(g, col, [-8 - w, -34, -7 - w, -74, 7 + w, -74, 8 + w, -34])
    if (i % 4 === 0) for (const side of [-1, 1]) poly(g, col, [side, -90 - w, (9 + w) * side, -104 - w, (8 + w) * side, -86])
    if (i % 4 === 1) poly(g, col, [-12 - w, -90 + w, 2, -114 - w, 12 + w, -90 + w])
    if (i % 4 === 2) for (const side of [-1, 1]) ell(g, col, 8 * side, -92, 4.4 + w, 4.4 + w)
    ell(g, col, 0, -84, 7.6 + w, 8.6 + w)
  }
  poly(g, light(cloth, 0.14), [-8, -34, -7, -74, -3, -74, -4, -34])
  rect(g, '#e8e0f0', -3, -74, 1, 8)
  rect(g, BADGES[i % 3], -6, -66, 9, 6)
  rect(g, '#fff4e0', -5, -64, 7, 1)
})

/** A visitor in costume, with a badge. */
function visitor(g: Kit.Context, x: number, y: number, i: number): void {
  paintedVisitor(g, x, y, { i })
}

function paintCrowd(g: Kit.Context): void {
  for (let i = 0; i < CROWD; i++) visitor(g, ROOM * (i + 0.5), FEET, i)
}

function wall(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const rush = eOut(seg(t, 0, 0.55))
  const queue = eOut(seg(t, 1, 1.6))
  const shaken = seg(t, 0.38, 0.42) - seg(t, 0.5, 0.8)
  if (shaken > 0) S.shake(t, 2 * shaken)
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 62, 0.66, { pose: 'push', v: { mood: t < 0.5 ? 'stern' : queue > 0.5 ? 'smile' : 'serious' } })
    const crowd = Kit.layer('spotlight crowd', ROOM * CROWD, FEET + 2, paintCrowd)
    for (let i = CROWD - 1; i >= 0; i--) {
      const jostling = 158 + 9 * i + 8 * hx(i, 1, 81)
      const x = lerp(lerp(360 + 26 * i, jostling, rush), 168 + 23 * i, queue)
      const hurry = 1 - queue
      placed(g, x, 222 - 4 * hurry * abs(sin(12 * T + i)), -0.2 * hurry, 1, () =>
        g.drawImage(crowd, ROOM * i, 0, ROOM, FEET + 2, -ROOM / 2, -FEET, ROOM, FEET + 2),
      )
    }
    const grown = eOut(seg(t, 0.4, 0.6))
    iceWall(g, 112, 110, 222, grown, T)
    Kit.sparks(g, 128, 150, seg(t, 0.45, 0.85), '#c8f0ff', 18, 83)
  })
}

function snowflake(g: Kit.Context, x: number, y: number, r: number, rot: number): void {
  g.beginPath()
  for (let arm = 0; arm < 3; arm++) {
    const [dx, dy] = [r * cos(rot + (arm * PI) / 3), r * sin(rot + (arm * PI) / 3)]
    g.moveTo(x - dx, y - dy)
    g.lineTo(x + dx, y + dy)
  }
  g.strokeStyle = rgba('#c8ecff', 0.7)
  g.lineWidth = 1
  g.stroke()
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.4, 0.7)) * (1 - seg(t, 1.3, 1.6))
  Kit.poseShot(S, hero, ICE, {
    v: { mood: up > 0.5 ? 'smile' : t > 1.3 ? 'blank' : 'gentle' },
    behind() {
      for (let i = 0; i < 20; i++) {
        const y = Kit.LH * ((0.2 * T + hx(i, 1, 43)) % 1)
        snowflake(g, Kit.across(g, hx(i, 2, 43)) + 5 * sin(T + i), y, 3 + (i % 2), 0.5 * T + i)
      }
    },
    before() {
      const [x, y] = [252, 112]
      shine(g, x, 60, 50, '#c8f0ff', 0.7 * up)
      Kit.pottedFlower(g, x, y, 1.9, 0.5 + 0.5 * up, 1 - up, ['#e4f2ff', '#ffffff'])
      // He has given its pot a scarf.
      poly(g, '#8c1c30', [x - 17, y - 17, x + 17, y - 17, x + 16, y - 7, x - 16, y - 7])
      poly(g, '#e84a58', [x - 17, y - 17, x + 17, y - 17, x + 16, y - 9, x - 16, y - 9])
      for (let i = 0; i < 4; i++) rect(g, '#ffd8d0', x - 13 + 8 * i, y - 17, 3, 8)
      poly(g, '#e84a58', [x + 8, y - 10, x + 17, y - 10, x + 20, y + 12, x + 11, y + 12])
      poly(g, '#ffd8d0', [x + 10, y + 5, x + 19, y + 5, x + 19.5, y + 8, x + 10.5, y + 8])
      Kit.hand(g, x - 2, y + 21, 1.2, 1, true, hero)
      const k = seg(t, 0.45, 1.1)
      if (k > 0 && k < 1) for (const side of [-1, 1]) Kit.heartAt(g, x + 32 * side, 76 - 26 * k, 9, sin(PI * k))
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
