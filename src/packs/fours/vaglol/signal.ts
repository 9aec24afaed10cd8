// Vaglol on television: an ace who loses her licence as soon as she lands, and therefore doesn't.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { kite } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, lighter, path, person, placed, planted, poly, rect, rgba, seg, shine, sm, vgrad } = Kit
const { sin, abs, floor } = Math

Kit.SHOWS.vaglol = [
  {
    key: 'airshow',
    ch: '26',
    len: 2.8,
    light: '#a0c8ff',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: airshow,
  },
  { key: 'ace', ch: 'AV', len: 3, light: '#ffc890', fx: { noise: 0.1, chroma: 1, wobble: 0.9, track: true }, paint: ace },
  { key: 'kites', ch: '', len: 3.6, light: '#ffd8a0', fx: { noise: 0.02, wobble: 0.15 }, paint: kites },
]

/** The commission watches. */
function airshow(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, Kit.LH, [
    [0, '#4a6aa8'],
    [0.7, '#a8c4e8'],
    [1, '#e8d8b0'],
  ])
  for (let i = 0; i < 5; i++) {
    const [x, y] = [((90 * t + 30 * i) % 420) - 50, 40 + 14 * abs(i - 2)]
    Kit.skiff(g, x, y, 1.3)
    lighter(g, () => path(g, rgba('#ffffff', 0.6), 2, [x - 60, y + 2, x - 16, y + 2]))
  }
  person(S, hero, 80, 210, 1.2)
  rect(g, '#0c1e5a', 0, 212, Kit.LW, 28)
  rect(g, '#e8c040', 0, 212, 8, 28)
  caption(g, 'КОМИССИЯ ПО ПОЛЁТАМ', 14, 216, { size: 17 })
}

const POSTS = [30, 80, 130, 180, 230, 280]

/** Six red lights, all of them left standing and none of them upright. */
function ace({ g, t }: Kit.CineStage): void {
  const x = lerp(-40, 360, t / 3)
  Kit.handheld(g, 3 * sin(2.4 * t), 2 * sin(1.5 * t), () => {
    bgLayer(g, 'channel vaglol course', course)
    for (const [i, post] of POSTS.entries()) {
      const blown = seg(x - post, 0, 50)
      placed(g, post, 176, 0.5 * blown + 0.12 * blown * sin(16 * t + i), 1, () => signal(g, floor(4 * t + i) % 2 === 1))
      const photo = 1 - abs(x - post - 14) / 14
      if (photo > 0) shine(g, post, 84, 60, '#ffffff', 0.9 * photo)
    }
    lighter(g, () => {
      for (const [i, y] of [136, 142, 148].entries()) path(g, rgba('#ffd890', 0.6), 3, [x - 96 + 12 * i, y, x - 34, y])
    })
    placed(g, x, 140, -0.08, 1, () => Kit.skiff(g, 0, 0, 2.2, '#e04a2a'))
    patrol(g, x - 170, 146 + 3 * sin(7 * t), t)
  })
  caption(g, 'АС ОГНЕННАЯ ЛИСИЦА', 12, 10, { size: 17, col: '#ffe0b0' })
  caption(g, '6 РАЗ НА КРАСНЫЙ', 12, 32, { size: 14, col: '#ffb090' })
  Kit.playing(g)
}

function course(g: Context): void {
  Kit.wash(g, '#6a4a2c', '#3a2618')
  for (let i = 0; i < 9; i++) poly(g, '#4a3220', [40 * i - 30, 176, 40 * i + 40, 176, 40 * i + 4, 130 + 9 * (i % 3)])
  rect(g, '#2a1c14', 0, 176, Kit.LW, 64)
  rect(g, '#5a4028', 0, 176, Kit.LW, 3)
}

/** A signal on its pole, which stands on the origin. */
function signal(g: Context, red: boolean): void {
  rect(g, '#1a1a1e', -2, -82, 4, 82)
  rect(g, '#1a1a1e', -9, -116, 18, 38)
  ell(g, red ? '#ff3a2a' : '#7a1a14', 0, -106, 6, 6)
  ell(g, '#26302a', 0, -88, 6, 6)
  if (red) shine(g, 0, -106, 18, '#ff3a2a', 0.6)
}

/** Whoever is supposed to stop her. */
function patrol(g: Context, x: number, y: number, t: number): void {
  Kit.skiff(g, x, y, 1.5, '#2a4a9a')
  const blue = floor(6 * t) % 2 === 1
  ell(g, blue ? '#6ab0ff' : '#ff5a4a', x - 10, y - 5, 4, 4)
  shine(g, x - 10, y - 5, 26, blue ? '#4a90ff' : '#ff4a3a', 0.8)
}

const KITES = ['#d84a3a', '#e8b040', '#f2ece0']

/** The smallest goes up with his kite. She has thought of that. */
function kites(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel vaglol sunset', sunset)
  const lift = 26 * sm(seg(t, 2, 3.2)) + (t > 2 ? 2 * sin(4 * t) * seg(t, 2, 3.2) : 0)
  for (const [i, col] of KITES.entries()) {
    const [kid, up] = [166 + 46 * i, i === 2 ? lift : 0]
    const k = seg(t, 0.2 + 0.7 * i, 3.4)
    const [x, y] = [150 + 58 * i + 6 * sin(t + i), lerp(160, 34 + 14 * i, eOut(k))]
    if (k > 0) {
      path(g, rgba('#fff4dc', 0.8), 1.5, [x, y, (x + kid + 9) / 2 - 5, (y + 168 - up) / 2 + 6, kid + 10, 168 - up])
      kite(g, x, y, 1.3, col, t, i)
    }
    ell(g, 'rgba(20, 8, 10, 0.35)', kid, 211, 17 - 0.3 * up, 3.5)
    person(S, 'kid', kid, 212 - up, i === 2 ? 0.8 : 0.95)
    path(g, '#f0c8a8', 4, [kid + 6, 178 - up, kid + 10, 168 - up])
  }
  path(g, '#ff8a2a', 2.5, [94, 166, 140, 200 - 0.5 * lift, 206, 204 - 0.8 * lift, 256, 190 - lift])
  planted(S, lookWithout(hero, 'longbow'), 80, 214, 1.3, { v: { mood: 'gentle' } })
  ell(g, '#f0c8a8', 95, 166, 4, 4)
}

function sunset(g: Context): void {
  vgrad(g, 0, 196, [
    [0, '#3a2a5a'],
    [0.6, '#c87a6a'],
    [1, '#f0c090'],
  ])
  shine(g, 40, 180, 100, '#ffd890', 0.7)
  ell(g, '#fff0c0', 40, 186, 22, 22)
  rect(g, '#5a3a24', 0, 196, Kit.LW, 44)
  rect(g, '#8a5e3a', 0, 196, Kit.LW, 3)
}
