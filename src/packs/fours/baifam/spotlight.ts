// Baifam meets a crowd, and pitches a tent in the middle of the hall.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.baifam = {
  brief: 'family',
  jury: 'pose',
  beats: scene({
    tent: `${Kit.BAR}: 0.1 step, 0.5 swing, 0.8 swing, 1.2 door`,
    family: `${Kit.BAR / 2}: 0.05 step, 0.3 text, 0.6 deny`,
    pose: `${Kit.BAR / 2}: 0.05 heal, 0.45 star4`,
  }),
}

const { eOut, ell, lerp, path, poly, rgba, seg, shine, sm } = Kit
const { abs, max, sin, PI } = Math

const paintedTent = Kit.prop((g, { up, open }: { up: number; open: number }) => {
  g.scale(1, up)
  poly(g, '#5c1a18', [-25, 0, 0, -31, 29, -4, 24.6, 0])
  poly(g, '#942e28', [0, -30.4, 28, -4, 24, 0])
  poly(g, '#e05a3c', [-24, 0, 0, -30, 24, 0])
  poly(g, '#f4805a', [-24, 0, 0, -30, -3, -20, -18, 0])
  const half = 7.5 * open
  poly(g, '#3a1418', [-8, 0, 0, -20, 8, 0])
  poly(g, '#c44430', [-8, 0, 0, -20, -half, 0])
  poly(g, '#b03a2a', [8, 0, 0, -20, half, 0])
  path(g, '#ffd8a0', 0.5, [0, -20, 0, open > 0.4 ? -20 : 0])
  path(g, '#4a2c20', 0.8, [0, -30, 0, -35])
  poly(g, '#ffd060', [0, -35, 6, -33.4, 0, -31.6])
  for (const side of [-1, 1]) path(g, '#e8dcc8', 0.3, [14 * side, -12.5, 30 * side, 0])
})

/** It stands on the point and is 30 × `s` tall once it is `up`; its door is `open` from 0 to 1. */
function tent(g: Kit.Context, x: number, y: number, s: number, up: number, open: number): void {
  if (up > 0) Kit.shadow(g, x, y, 50 * s)
  paintedTent(g, x, y, { s, up, open })
}

const CROWD = ['gabesku', 'bigar', 'veklaith', 'fogor', 'lablun', 'quainyk']

/** People who pass from left to right, and are nobody in particular. */
function passers(S: Kit.CineStage, y: number, tint: string): void {
  const { T } = S
  for (const [i, who] of CROWD.entries()) {
    S.fig(who, ((50 * T + 85 * i) % 512) - 96, y - 2 * abs(sin(7 * T + i)), { k: 1.625, tint })
  }
}

const CAMP = { x: 214, y: 222 }

function pitch(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const up = eOut(seg(t, 0.4, 0.9))
  const inside = seg(t, 1.1, 1.5)
  const going = seg(t, 0, 0.4)
  const x = lerp(96, 138, sm(going)) + (CAMP.x - 138) * sm(seg(t, 0.95, 1.2))
  Kit.hallShot(S, () => {
    passers(S, 212, '#140b28')
    if (inside < 1) {
      // She dives in from behind.
      Kit.clip(g, -60, -10, 460, CAMP.y + 12, () => {
        const low = 200 * sm(inside)
        if (inside <= 0) Kit.shadow(g, x, 223, 56)
        S.fig(hero, x, 224 + low - Kit.bounce(t, going), { k: 1.8125, v: { mood: 'pout' } })
      })
    }
    const puff = 1 + 0.06 * sin(PI * seg(t, 1.5, 1.75))
    tent(g, CAMP.x, CAMP.y, 4.3 * puff, up, max(0, 1 - inside))
    if (inside >= 1) {
      shine(g, CAMP.x, 190, 60, '#ffb050', 0.5)
      Kit.mark(g, 'ф-фух', 276, 126, 22)
      for (let i = 0; i < 3; i++) {
        const k = seg(t, 1.5, 1.84)
        ell(g, rgba('#ffffff', 0.5 * (1 - k)), CAMP.x + 14 + 12 * i * k, 92 - 24 * k - 4 * i, 4 + 5 * k, 3 + 4 * k)
      }
    } else if (t < 0.4) Kit.mark(g, '!!', x + 36, 84, 30)
  })
}

function family(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const come = eOut(seg(t, 0, 0.3))
  const peek = eOut(seg(t, 0.3, 0.45))
  Kit.hallShot(S, () => {
    Kit.guest(S, 'trikeshal', lerp(-60, 46, come), 0.64, { pose: Kit.arriving(t, come, 'open'), v: { mood: 'gentle' } })
    Kit.guest(S, 'brokefas', lerp(380, 278, come), 0.6, { pose: Kit.arriving(t, come, 'lift'), flip: true, v: { mood: 'smile' } })
    tent(g, 160, 222, 5, 1, 1)
    shine(g, 160, 196, 60, '#ffb050', 0.5)
    // The door shows what is behind it.
    g.save()
    g.beginPath()
    for (const [x, y] of [
      [122, 222],
      [122, 150],
      [198, 150],
      [198, 222],
    ])
      g.lineTo(x, y)
    g.clip()
    S.bust(hero, 160, lerp(310, 226, peek), 84, { v: { mood: 'flat' } })
    g.restore()
    for (const side of [-1, 1])
      poly(g, side < 0 ? '#f4805a' : '#c84a34', [160 + 38 * side, 223, 160 + 24 * side, 150, 160 + 44 * side, 223])
    if (peek >= 1) Kit.mark(g, '…', 226, 176, 30, '#ffffff')
  })
}

/** A snowfield at night, and on it the only tent. */
function paintCamp(g: Kit.Context): void {
  Kit.vgrad(g, 0, 178, [
    [0, '#04081a'],
    [0.7, '#0e1c3c'],
    [1, '#2a3a5c'],
  ])
  Kit.ground(g, 178, '#9ab0d0', '#5a6e98')
  tent(g, 34, 186, 1.5, 1, 1)
  shine(g, 34, 178, 30, '#ffb050', 0.8)
}

/** A band of the northern lights, `half` to each side of its middle. */
function aurora(g: Kit.Context, T: number, i: number, half: number, col: string): void {
  const [upper, lower]: [number[], number[]] = [[], []]
  for (let x = -60; x <= 380; x += 10) {
    const y = 40 + 18 * i + 10 * sin(0.04 * x + 1.5 * T + i)
    upper.push(x, y - half)
    lower.unshift(x, y + half)
  }
  poly(g, col, [...upper, ...lower])
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lit = seg(t, 0, 0.5)
  Kit.bgLayer(g, 'camp in the snow', paintCamp)
  Kit.stars(g, T, 50, 2, 0.6, 120)
  Kit.lighter(g, () => {
    for (const [i, col] of ['#5affa0', '#5ae0ff', '#b07aff'].entries()) {
      aurora(g, T, i, 11, rgba(col, 0.16 * lit))
      aurora(g, T, i, 5, rgba(col, 0.36 * lit))
    }
  })
  const { x, y, size } = Kit.POSE
  Kit.closeUp(S, hero, x, y, size, { v: { mood: 'gentle' } })
  const up = eOut(seg(t, 0.1, 0.45))
  const top = lerp(280, 104, up)
  Kit.hand(g, 252, top + 30, 1.1, 1, true, hero)
  Kit.Trades.can(g, 252, top, 3, 0.08)
  Kit.steam(g, T, 252, top - 18, 44, 0.8 * up)
  Kit.camFlashes(g, 2 * t)
  Kit.vignette(g, 0.4)
}

Kit.PAINTERS.baifam = { tent: pitch, family, pose }
Kit.CUT_LINES.baifam = {
  tent: 'Приём. Вокруг люди. Ставлю палатку.',
  family: 'Закрыто. Родня тоже люди. Приём.',
  pose: 'Слышу одну себя. Связь отличная.',
}
Kit.QUOTES.baifam = 'Приём. Посетителей ноль. Лучший день выставки. Конец связи.'
