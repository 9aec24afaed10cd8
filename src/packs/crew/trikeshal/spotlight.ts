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

const { ell, eOut, hx, lerp, poly, rect, rgba, seg, shine } = Kit
const { cos, max, sin, PI } = Math
const ICE = '#8ad0f6'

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
    Kit.kid(S, 250, 222, '#e8584a', { flip: true, v: caught > 0 ? { mouth: 'open' } : undefined })
    for (let i = 0; i < 4; i++) {
      const k = seg(t, 0.2 + 0.25 * i, 1.1 + 0.25 * i)
      const [nx, ny] = [x + 24 + 70 * k, 74 - 50 * k + 5 * sin(4 * T + i)]
      if (k > 0) Kit.note(g, nx, ny, 1.8, i % 2 ? '#bfe8ff' : '#ffd868', Math.min(1, 4 * (1 - k)) * (1 - caught))
    }
    if (caught === 0) return
    Kit.mark(g, '?', 250, 126, 20 * eOut(caught))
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
      Kit.kid(S, x, y, shirt, {
        hop,
        girl: i % 2 === 1,
        flip: i > 1,
        pose: run < 1 ? Kit.stride(t) : hop > 1 ? 'cheer' : 'reach',
        v: { mouth: 'open' },
      })
      const on = seg(t, 0.9 + 0.1 * i, 1.05 + 0.1 * i)
      if (on <= 0) continue
      woollyHat(g, x, y - hop - Kit.KID + 4 - 60 * (1 - on) ** 2, 2, wool)
      const k = seg(t, 1 + 0.1 * i, 1.6 + 0.1 * i)
      if (k > 0 && k < 1) Kit.mark(g, '!', x, y - 108 - 12 * eOut(k), 18)
    }
  })
}

/** Ice as tall as a man, from the point up. */
const ice = Kit.thing((g) => {
  for (const [x, half, h] of [
    [20, 11, 92],
    [-15, 12, 100],
    [3, 14, 122],
    [27, 8, 58],
    [-27, 9, 62],
  ] as const) {
    const [left, right] = [x - half, x + half]
    poly(g, '#5aa0d4', [left, 0, left - 1, 14 - h, x - 2, -h, right, 20 - h, right + 2, 0])
    poly(g, '#c4ecff', [left, 0, left - 1, 14 - h, x - 2, -h, x - 4, 0])
    poly(g, '#8ccaf0', [x - 4, 0, x - 2, -h, x + 0.4 * half, 10 - h, x + 0.5 * half, 0])
    rect(g, '#ffffff', left + 2, 20 - h, 2, 0.5 * h)
  }
})

/** Whoever wants an autograph, the nearest first. */
const FANS = ['shozhim', 'plagyl', 'blipefor', 'vaglol', 'klidryfax'] as const

function wall(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const rush = seg(t, 0, 0.45)
  const queue = eOut(seg(t, 1, 1.5))
  const shaken = seg(t, 0.38, 0.42) - seg(t, 0.5, 0.8)
  if (shaken > 0) S.shake(t, 2 * shaken)
  Kit.hallShot(S, () => {
    for (let i = FANS.length - 1; i >= 0; i--) {
      const id = FANS[i]
      const who = Kit.heroine(id) ? Kit.lookOf(id, S.game, true) : id
      const x = lerp(lerp(370 + 34 * i, 176 + 20 * i, rush), 176 + 34 * i, queue)
      Kit.guest(S, who, x, 0.56, {
        flip: true,
        pose: rush < 1 ? Kit.stride(t + 0.1 * i) : queue < 0.5 ? (i % 2 ? 'reel' : 'push') : 'stand',
        v: queue < 0.5 ? { mouth: 'open' } : undefined,
      })
    }
    Kit.guest(S, hero, 62, 0.66, { pose: 'push', v: { mood: t < 0.5 ? 'stern' : queue > 0.5 ? 'smile' : 'serious' } })
    const grown = eOut(seg(t, 0.36, 0.52))
    if (grown <= 0) return
    shine(g, 130, 160, 80, ICE, 0.5 * grown)
    Kit.clip(g, 80, 60, 110, 166, () => ice(S, 130, 224 + 126 * (1 - grown), 1))
    Kit.sparks(g, 130, 150, seg(t, 0.42, 0.85), '#c8f0ff', 18, 83)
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

/** A flower that stands up or droops; he has given its pot a scarf. */
const patient = Kit.prop((g, { up }: { up: number }) => {
  Kit.pottedFlower(g, 0, 0, 1.9, 0.5 + 0.5 * up, 1 - up, ['#e4f2ff', '#ffffff'])
  poly(g, '#e84a58', [-17, -17, 17, -17, 16, -8, -16, -8])
  for (let i = 0; i < 4; i++) rect(g, '#ffd8d0', -13 + 8 * i, -17, 3, 8)
  poly(g, '#c83444', [8, -9, 17, -9, 20, 12, 11, 12])
  poly(g, '#ffd8d0', [10, 5, 19, 5, 19.5, 8, 10.5, 8])
})

const NURSING = Kit.poseOf([4, 8, [-46, 52], [40, 104], [-8, -2], [8, 2]], 'looks after a flower')
const SHOWN = Kit.poseOf([-3, -2, [-46, 52], [64, 128], [-8, -2], [8, 2]], 'shows a flower')

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.4, 0.7)) * (1 - seg(t, 1.3, 1.6))
  Kit.poseShot(S, hero, ICE, {
    x: 124,
    pose: Kit.between(NURSING, SHOWN, eOut(seg(t, 0.35, 0.6)) - eOut(seg(t, 1.35, 1.6))),
    v: up > 0.5 ? { mood: 'smile', mouth: 'open' } : { mood: t > 1.3 ? 'blank' : 'gentle' },
    behind() {
      for (let i = 0; i < 20; i++) {
        const y = Kit.LH * ((0.2 * T + hx(i, 1, 43)) % 1)
        snowflake(g, Kit.across(g, hx(i, 2, 43)) + 5 * sin(T + i), y, 3 + (i % 2), 0.5 * T + i)
      }
    },
    holds({ x, y }) {
      shine(g, x, y - 50, 60, '#c8f0ff', 0.7 * up)
      patient(S, x, y + 12, { up })
      const k = seg(t, 0.45, 1.1)
      if (k > 0 && k < 1) for (const side of [-1, 1]) Kit.heartAt(g, x + 32 * side, y - 40 - 26 * k, 11, sin(PI * k))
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
