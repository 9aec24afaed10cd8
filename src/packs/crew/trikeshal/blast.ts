// Trikeshal can shield anybody from anything. Flowers are harder.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.trikeshal = {
  rim: '#a8e0ff',
  brief: 'garden',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 shield',
    shield: '1.1: 0.08 shield, 0.35 hit, 0.55 hit, 0.6 text',
    garden: '1: 0.15 splash, 0.6 cancel',
    bloom: '1.1: 0.05 splash, 0.3 buff, 0.65 glint',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, lerp, poly, rect, rgba, seg } = Kit
const { cos, PI, sin } = Math
const FROST = '#a8e0ff'

Kit.PAINTERS.trikeshal = {
  card: Kit.advCard({
    name: 'Трикешал Тиже',
    cls: 'крестоносец',
    stats: [
      ['Сила', 0.7],
      ['Ловкость', 0.36],
      ['Магия', 0.3],
      ['Интеллект', 0.5],
    ],
    big: ['Защита', '#3a90d8', '#e0f4ff'],
    stamp: 'ЧЕСТЬ',
    fx: (g, wow, _, { T }) => Kit.hexShield(g, 286, 196, 34, 0.8 * wow, T, FROST),
  }),

  shield(S, hero) {
    const { g, t, T } = S
    Kit.cabbageField(g, T)
    if (t > 0.58) return complaint(S, hero)
    Kit.actor(S, 'rageplo', 60, 230, 0.8, { v: { ...Kit.unarmed({ look: S.look('rageplo') }), blush: true }, pose: 'reach' })
    Kit.actor(S, hero, 144, 230, 0.92, { pose: t > 0.08 ? 'push' : 'guard' })
    iceWall(g, 212, 232, 122, eOut(seg(t, 0.05, 0.25)))
    volley(g, T, 10, 236, 1.4)
  },

  garden(S, hero) {
    const { g, t, T } = S
    const pour = seg(t, 0.15, 0.6)
    home(S)
    Kit.flower(g, 238, 216, 2.3, 0, seg(t, 0.2, 0.7))
    const pouring = pour > 0 && pour < 1
    const face = t > 0.5 ? ({ mouth: 'open', mood: 'gentle' } as const) : { mood: 'gentle' as const }
    Kit.bustHolding(S, hero, 84, 240, 156, { v: face }, 1, () => wateringCan(g, 4, -26, { s: 1.6, rot: pouring ? 0.5 : 0 }))
    if (pouring) Kit.jet(g, T, { x: 222, y: 154 }, { x: 238, y: 184 }, 2)
    Kit.sweat(g, T, 122, 130, seg(t, 0.6, 0.7), 1.4)
  },

  bloom(S, hero) {
    const { g, t, T } = S
    const grow = eOut(seg(t, 0.25, 0.65))
    home(S)
    S.bust(hero, 62, 240, 134, { v: grow > 0.5 ? { mouth: 'open' } : undefined, flip: true })
    Kit.tears(S, hero, 62, 240, 134, seg(t, 0.7, 0.8), { flip: true })
    Kit.flower(g, 150, 216, 2.5, grow, 1 - grow)
    Kit.bustHolding(S, 'zibek', 266, 240, 124, { v: { mouth: 'open' } }, -1, () =>
      Kit.fan(g, 0, -6, 32, -PI / 2 - 1.2, -PI / 2 + 0.8, '#f2bcd8', '#c87aa8'),
    )
    Kit.jet(g, T, { x: 192, y: 158 }, { x: 150, y: 184 }, 54)
    const burst = seg(t, 0.65, 1)
    for (let i = 0; i < 16 && burst > 0 && burst < 1; i++) {
      const angle = (2 * PI * i) / 16
      const [x, y] = [160 + 90 * burst * cos(angle), 110 + 50 * burst * sin(angle) + 30 * burst * burst]
      ell(g, rgba(i % 2 ? '#f8a8c8' : '#ffffff', 1 - burst), x, y, 3, 2, angle)
    }
  },
}

/** Crystals that grow from the ground before him. */
function iceWall(g: Kit.Context, x: number, foot: number, high: number, k: number): void {
  Kit.shine(g, x, foot - 0.4 * high, 0.6 * high, FROST, 0.5 * k)
  for (const i of [0, 5, 1, 4, 2, 3]) {
    const aside = i - 2.5
    Kit.shard(g, x + 0.085 * high * aside, foot + 3 * (i % 2), high * (0.66 + 0.34 * hx(i, 3, 49)) * k, 0.07 * aside - PI / 2)
  }
}

/** Cabbages that bounce off the shield, whose face is at `x`. */
function volley(g: Kit.Context, T: number, n: number, x: number, size: number): void {
  for (let i = 0; i < n; i++) {
    const phase = (1.1 * T + hx(i, 1, 47)) % 1
    const y = 90 + 120 * hx(i, 2, 47)
    const back = (phase - 0.6) / 0.4
    if (back < 0) Kit.cabbage(g, lerp(x + 104, x, phase / 0.6), y, size, 5 * T + i)
    else Kit.cabbage(g, x + 50 * back, y - 30 * sin(PI * back), size, 5 * T + i)
    if (back >= 0 && back < 0.3) Kit.shine(g, x, y, 10 * size, '#d8f4ff', 0.9 * (1 - back / 0.3))
  }
}

/** The knight had come for exactly this. */
function complaint(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  iceWall(g, 282, 250, 210, 1)
  S.bust('rageplo', 73, 246, 146, { v: { mood: 'pout', blush: true } })
  S.bust(hero, 186, 246, 150, { v: { mood: 'gentle' } })
  volley(g, T, 8, 270, 2)
  Kit.bubble(g, 76, 66, 'Это были мои удары!', seg(t, 0.58, 0.68), true)
}

/** His room, seen over the sill. */
function home(S: Kit.CineStage): void {
  S.soft('hotel', S.T, { night: true }, 0.1)
  sill(S, 0, 0)
}

const sill = Kit.prop((g) => {
  rect(g, '#6a4428', -60, 206, 440, 40)
  rect(g, '#9a6a40', -60, 206, 440, 5)
  for (let x = -50; x < 380; x += 62) rect(g, '#4a2e18', x, 213, 2, 30)
})

/** Its spout is on the right. */
const wateringCan = Kit.prop((g) => {
  Kit.arc(g, '#5a6a78', 3, -12, 0, 8, 9, PI / 2, 1.5 * PI)
  poly(g, '#5a6a78', [10, 4, 24, -10, 27, -7, 12, 9])
  ell(g, '#b8c8d4', 27, -9, 3, 5, -0.8)
  poly(g, '#7a8a98', [-12, -8, 12, -8, 13, 9, -13, 9])
  poly(g, '#a8b8c4', [-9, -8, -5, -8, -6, 9, -11, 9])
  rect(g, '#c8d4dc', -12, -9, 24, 2)
  rect(g, '#5a6a78', -13, 3, 26, 2)
})

const SMELLS = Kit.poseOf([5, 13, [-8, -4], [34, 160], [-6, 0], [6, 0]], 'smells a flower')

/** He holds his wall, and then shows what stands behind it. */
Kit.ENDINGS.trikeshal = {
  ground: (S) => S.bg('snow', S.T, { wall: true, storm: true }),
  pose: Kit.acts([0, 'guard'], [0.45, Kit.SHOWING], [1.5, SMELLS]),
  wears: (_, t) => (t > 1.5 ? { closed: true, mood: 'smile' } : { mood: 'gentle' }),
  behind({ g }, t) {
    const k = eOut(seg(t, 0.05, 0.35))
    for (const [i, x] of [-104, 96, -74, 68, -46].entries())
      Kit.shard(g, 200 + x, 222, (150 - 0.7 * Math.abs(x) + 24 * (i % 2)) * k, -PI / 2 + 0.003 * x)
  },
  holds({ g, T }, t, { x, y }) {
    if (t < 0.5) return
    Kit.shine(g, x, y - 30, 44, '#ffc0dc', 0.4)
    Kit.flower(g, x + 5, y + 8, 1.6, eOut(seg(t, 0.5, 0.9)), 0.12 * (1 + sin(2 * T)))
  },
}

Kit.LINES.trikeshal = {
  shield: ['Трикешал', 'Овощи полезны. Но не в лоб.'],
  garden: ['Трикешал', 'Пей, маленький. Ну что же ты…'],
  bloom: ['Трикешал', 'Расцвёл! Несите ему шапку!'],
}
Kit.QUOTES.trikeshal = 'Запишите меня стеной. С цветком на подоконнике.'
