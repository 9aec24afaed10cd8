// The train comes down on a meadow; a spell on the castle's hill reaches its last word.
import type { Context } from '../../../art/canvas.ts'
import { billow, STEAM } from '../../kit/elements.ts'
import { bgLayer } from '../../kit/pictures.ts'
import {
  between,
  eIn,
  ell,
  embers,
  eOut,
  expressSide,
  flash,
  glow,
  hx,
  lerp,
  lighter,
  line,
  placed,
  planet,
  poly,
  prop,
  rect,
  rgba,
  seg,
  shadow,
  shards,
  sparks,
  walking,
} from '../../kit.ts'
import { CINES, type ShotPainter } from '../../shots.ts'
import type { CineStage } from '../../stage.ts'
import { puff } from '../pieces.ts'
import { castle, meadow, SUN, toadEyes } from './meadow.ts'

/** The train dives at a planet that is all blue and green; its air begins to glow at the nose. */
const descent: ShotPainter = (S) => {
  const { g, t, T, d } = S
  const k = t / d
  S.bg('space', T, { drift: 6 })
  planet(g, 218, Math.round(lerp(190, 164, k)), 124, 'green')
  const heat = seg(k, 0.45, 0.95)
  const [x, y, s] = [lerp(40, 196, k), lerp(56, 112, k), lerp(0.72, 0.5, k)]
  placed(g, x, y, 0.3, s, () => {
    lighter(g, () => {
      for (let i = 0; i < 7; i++) line(g, rgba('#9ad8ff', 0.12), 3, -330 - 30 * i, -24 + 6 * i, -200, -24 + 6 * i)
      glow(g, 48, -8, 90 * heat, '#ff4a18', heat)
    })
    expressSide(S, 0, 0)
    if (heat <= 0) return
    lighter(g, () => {
      for (let i = 0; i < 14; i++) {
        const flick = 0.7 + 0.3 * Math.sin(31 * T + 2 * i)
        const up = -38 + 4 * i
        const bow = 62 - 0.022 * (up + 12) ** 2
        line(
          g,
          rgba(i % 3 ? '#ff9a40' : '#fff0b0', 0.8 * heat * flick),
          3,
          bow,
          up,
          bow - (60 + 90 * hx(i, 1, 60)) * heat * flick,
          up * 1.15,
        )
      }
    })
  })
}

/** Bare earth from where the train touched the ground to its nose, where it has heaped up. */
function furrow(g: CineStage['g'], from: number, to: number): void {
  poly(g, '#4a2c1c', [from - 70, 190, from, 186, to - 6, 187, to + 4, 194, to - 4, 201, from, 203, from - 40, 198])
  poly(g, '#7a4c2c', [from - 50, 192, from, 189, to - 8, 190, to - 8, 196, from, 198])
  for (let i = 0; i < 34; i++) {
    const x = lerp(from - 40, to, hx(i, 1, 65))
    ell(
      g,
      ['#8a5a38', '#5a3822', '#a87448'][i % 3],
      x,
      (i % 2 ? 187 : 201) + 2 * hx(i, 2, 65),
      3 + 4 * hx(i, 3, 65),
      2 + hx(i, 4, 65),
    )
  }
  for (const [dx, dy, r] of [
    [-2, 0, 9],
    [5, 3, 7],
    [-6, 5, 8],
  ] as const) {
    ell(g, '#4a2c1c', to + dx, 194 + dy, r + 1, 0.7 * r + 1)
    ell(g, '#8a5a38', to + dx - 1, 193 + dy, r - 1, 0.6 * r)
  }
}

/** What the ground is made of, as it flies up. */
const EARTH = ['#3a2218', '#6a4228', '#96643c', '#c89458'] as const

/** It comes down along its own streak, larger and larger, and ploughs the meadow towards us. */
const streak: ShotPainter = (S) => {
  const { g, t, T } = S
  const [down, slide] = [seg(t, 0, 1.7) ** 1.5, eOut(seg(t, 1.7, 3))]
  const hit = seg(t, 1.7, 1.72)
  g.save()
  S.shake(t, 7 * (hit - seg(t, 1.72, 3)))
  S.bg('meadow', T)
  const [x, y, s] = [lerp(-30, 120, down) + 92 * slide, lerp(34, 176, down) + 20 * slide, lerp(0.2, 0.94, down) + 0.14 * slide]
  if (hit) furrow(g, 40, x + 44)
  // It bounces once, and its nose goes in.
  const bounce = 16 * Math.sin(Math.PI * seg(t, 1.78, 2.15))
  const turn = hit ? 0.1 * Math.cos(5 * (t - 1.7)) * (1 - slide) : lerp(0.34, 0.26, down)
  if (!hit)
    lighter(g, () => {
      for (const [w, a] of [
        [16 * s, 0.25],
        [6 * s, 0.7],
      ] as const)
        line(g, rgba('#ffdc8c', a), w, x - 200 * Math.cos(turn), y - 200 * Math.sin(turn) - 10, x, y - 10 * s)
      glow(g, x + 40 * s, y, 50 * s, '#ffb060', 0.8)
    })
  expressSide(S, x, y - bounce, { s, rot: turn, grows: true })
  if (hit) {
    // Sods and earth fly before it, and dust rolls away behind.
    const nose = x + 56
    for (let i = 0; i < 9; i++) {
      const k = seg(t, 1.7 + 0.11 * i, 2.6 + 0.11 * i)
      if (k <= 0 || k >= 1) continue
      const out = (i % 3) - 1
      billow(
        g,
        nose - 26 * i * (1 - slide) + 18 * out + 30 * k,
        196 - (46 + 14 * (i % 4)) * Math.sin(Math.PI * k),
        22 - 9 * k,
        EARTH,
        { k, a: 1 - k * k, seed: i },
      )
    }
    for (let i = 0; i < 5; i++)
      puff(
        g,
        x - 30 - 44 * i,
        205,
        12 + 14 * seg(t, 1.75, 2.6),
        ['#8a7a60', '#b8a888', '#dccfb4'],
        i,
        0.85 * (1 - seg(t, 2.6, 3.4)),
        0.5,
      )
    shards(g, seg(t, 1.7, 2.9), 170, 190, 44, 21, '#4a8a2a', 190, '#8a5a38')
    shards(g, seg(t, 2, 3.2), nose, 190, 26, 33, '#6a4228', 110, '#5ca034')
  }
  g.restore()
}

/** An open door of a carriage that is as near as this: its sill at the point. */
const doorway = prop((g) => {
  rect(g, '#2a1410', -20, -72, 40, 74)
  for (const x of [-19, 16]) rect(g, '#c89c50', x, -71, 3, 72)
  rect(g, '#c89c50', -19, -71, 38, 3)
  rect(g, '#ffe8b0', -16, -68, 32, 68)
  rect(g, '#8a5434', -16, -24, 32, 24)
  rect(g, '#c88a58', -16, -24, 32, 3)
  rect(g, '#fff8d8', -6, -64, 12, 8)
  for (const [y, w] of [
    [2, 19],
    [10, 23],
  ] as const) {
    rect(g, '#1c1f2c', -w, y, 2 * w, 7)
    rect(g, '#9aa2c0', -w, y, 2 * w, 2)
  }
})

/** One is out already and has an eye on the pond, one comes down the steps, and one looks from the door. */
const landed: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('meadow', T, { pond: [80, 206] })
  expressSide(S, 316, 163, { s: 2.6 })
  doorway(S, 226, 173)
  lighter(g, () => glow(g, 226, 140, 70, '#ffc870', 0.45))
  const leans = between('stand', 'reel', 0.4 * seg(t, 1.9, 2.2))
  S.fig('grobrax', 226, 172, { k: 2, s: 0.35, flip: true, pose: leans, v: { gaze: 1, mood: 'calm' } })
  for (let i = 0; i < 3; i++)
    billow(g, 262 + 22 * i, 200, 17, STEAM, { k: seg(t, 0, 2.4), a: 0.8 * (1 - seg(t, 1, 2.6)), seed: i })
  const steps = eOut(seg(t, 0.7, 1.6))
  const his = { k: 2, s: lerp(0.4, 0.56, steps), grows: true, flip: true, v: { gaze: 1 } } as const
  const [x, y] = [lerp(222, 186, steps), lerp(180, 205, steps)]
  if (steps) {
    shadow(g, x, y, 36 * steps)
    S.fig('veklaith', x, y, { ...his, pose: steps < 1 ? walking(t) : 'stand' })
  }
  const out = eOut(seg(t, 0, 0.9))
  const herX = lerp(190, 124, out)
  shadow(g, herX, 212, 50)
  const startled = seg(t, 1.6, 1.8)
  const pose = out < 1 ? walking(t) : startled ? between('reach', 'reel', startled) : 'reach'
  S.fig('dashas', herX + 8 * startled, 212, {
    k: 2,
    s: 0.72,
    flip: true,
    pose,
    v: { gaze: 1, mood: startled ? 'blank' : 'smile' },
  })
  for (let i = 0; i < 8; i++) rect(g, '#4a7a2a', 34 + 9 * i, 190 - 4 * (i % 3), 2, 22)
  // Somebody looks at them out of the pond.
  if (t > 1.4) placed(g, 66, 202 - 5 * eOut(seg(t, 1.4, 1.6)), 0, 2.2, () => toadEyes(g, 0, 0, t))
}

/** How dark a spell leaves the day, 1 being night. From here on nobody sees the grass move: it is painted once. */
const DARKEST = 0.9

/** Ground and hill as they look once a spell has taken the light for itself. */
function spellNight(S: CineStage, dark: number): void {
  const paint = (g: Context, t: number): void => {
    meadow(g, t, { walls: false, castle: false })
    g.save()
    g.globalCompositeOperation = 'multiply'
    flash(g, '#3c1c38', dark)
    g.restore()
  }
  S.lamp(SUN)
  if (dark < DARKEST) paint(S.g, S.T)
  else bgLayer(S.g, 'spell night', (own) => paint(own, 0))
}

const HILL = { x: 224, y: 138 }
const AT_NIGHT = { lit: '#8a5a5a', dim: '#3a2434', roof: '#4a1c28' }

/** Circles stand over the castle, one above the other, and the light drains out of the day. */
const chant: ShotPainter = (S) => {
  const { g, t, T } = S
  const dark = DARKEST * seg(t, 0, 1.2)
  spellNight(S, dark)
  lighter(g, () => glow(g, HILL.x, HILL.y - 50, 120, '#ff5a20', 0.5 * seg(t, 0.2, 1.6)))
  const circles = (near: boolean): void => {
    for (let i = 0; i < 5; i++) {
      const open = eOut(seg(t, 0.1 + 0.26 * i, 0.5 + 0.26 * i))
      const r = (66 - 7 * i) * open
      if (r <= 0) continue
      const y = HILL.y - 34 - 22 * i
      const from = near ? 0 : Math.PI
      lighter(g, () => {
        for (const [share, w, col] of [
          [1, 3, i % 2 ? '#ff4a2a' : '#ff8a3a'],
          [0.8, 1, '#ffd890'],
        ] as const) {
          g.strokeStyle = col
          g.lineWidth = w
          g.beginPath()
          g.ellipse(HILL.x, y, share * r, 0.22 * share * r, 0, from, from + Math.PI)
          g.stroke()
        }
        for (let k = 0; k < 10; k++) {
          const angle = (k * Math.PI) / 5 + (i % 2 ? -1.3 : 1.3) * T
          if (Math.sin(angle) > 0 === near)
            rect(g, '#ffe8b0', HILL.x + 0.9 * r * Math.cos(angle) - 1, y + 0.2 * r * Math.sin(angle) - 1, 3, 2)
        }
      })
    }
  }
  circles(false)
  castle(S, HILL.x, HILL.y, { s: 1.3, ...(dark > 0.5 && AT_NIGHT) })
  circles(true)
  embers(g, T, 36, 7, 130, 320, 200, '#ff8a4a')
  // The last word: a column of light from above, as thin as a thread at first.
  if (t > 1.8) {
    const w = 2 + 12 * seg(t, 1.8, 2.6) ** 2
    lighter(g, () => {
      rect(g, rgba('#ff9a40', 0.5), HILL.x - 1.6 * w, 0, 3.2 * w, HILL.y - 40)
      rect(g, '#fff8dc', HILL.x - w / 2, 0, w, HILL.y - 40)
      glow(g, HILL.x, HILL.y - 40, 30 + 4 * w, '#fff0c0', 0.9)
    })
  }
}

const FIREBALL = ['#4a1a1e', '#8a2c1c', '#d8581c', '#ff9a38', '#fff0b8'] as const
const DUST = ['#3a1c20', '#6a3426', '#a85a30', '#e09048'] as const

/** What the one who said it sees: she stands dark against the greatest light of the film. */
const blast: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, Math.max(0, 6 - 3 * t))
  spellNight(S, DARKEST)
  const k = seg(t, 0.05, 2)
  const r = 22 + 100 * eOut(k)
  const { x } = HILL
  const y = HILL.y - 20
  lighter(g, () => {
    glow(g, x, y, 2 * r, '#ff5a18', 0.95 * (1 - 0.4 * k))
    glow(g, x, y, 1.2 * r, '#ff9a40', 0.9 * (1 - 0.3 * k))
  })
  // A cloud of fire on a stem as thick as the castle was; it rolls up and out.
  const grown = eOut(k)
  const cap = y + 4 - 46 * grown
  for (let i = 0; i < 6; i++)
    puff(g, x + 3 * Math.sin(2 * i + t), HILL.y - (i / 5) * (HILL.y - cap), 30 + 5 * Math.abs(i - 2.5) + 6 * grown, FIREBALL, i)
  const skirt = (near: boolean): void => {
    for (let i = 0; i < 9; i++) {
      const angle = (i * 2 * Math.PI) / 9 + 0.12 * t
      if (Math.sin(angle) >= 0 !== near) continue
      puff(g, x + 0.62 * r * Math.cos(angle), cap + 0.19 * r * Math.sin(angle), 0.32 * r, FIREBALL, i % 6)
    }
  }
  skirt(false)
  puff(g, x, cap - 0.14 * r, 0.62 * r, FIREBALL, 3, 1, 0.62)
  skirt(true)
  // Dust rolls away from its foot, low over the ground.
  for (let i = 0; i < 10; i++) {
    const way = (i % 2 ? 1 : -1) * (14 + 15 * i) * grown
    puff(g, x + way, HILL.y + 4, 13 + 10 * grown, DUST, i % 5, 1, 0.45)
  }
  lighter(g, () => {
    for (const [from, w] of [
      [0, 4],
      [0.16, 2],
    ] as const) {
      const wave = eOut(seg(k, from, 0.8 + from))
      if (wave <= 0 || wave >= 1) continue
      g.strokeStyle = rgba('#ffe0a8', 1 - wave)
      g.lineWidth = w
      g.beginPath()
      g.ellipse(x, HILL.y + 4, 300 * wave, 40 * wave, 0, 0, 2 * Math.PI)
      g.stroke()
    }
  })
  shards(g, seg(t, 0.05, 2.2), x, y, 40, 47, '#3a2434', 230, '#ffb060')
  sparks(g, T, x, y, 30, 13, '#ffb050', 150)
  S.lamp({ at: [x, y], colour: '#ffb060', reach: 150, shadow: '#1a0a14', depth: 0.9 })
  S.fig('grorax', 72, 204, {
    k: 2,
    s: 0.8,
    behind: true,
    // It has taken all that she had: she sways, sinks, and falls on her face.
    pose:
      t < 1.1
        ? 'cheer'
        : t < 1.55
          ? between('cheer', 'reel', seg(t, 1.1, 1.4))
          : t < 2
            ? between('reel', 'sink', seg(t, 1.55, 1.8))
            : between('sink', 'lie', eIn(seg(t, 2, 2.3))),
    tint: '#1c0c14',
    ta: 0.72,
  })
  g.restore()
  flash(g, '#ffffff', Math.max(0, 1 - 2.2 * t))
}

Object.assign(CINES, {
  c_ks_land: {
    music: 'express',
    shots: [
      { d: 3.2, draw: descent, sub: [[0.3, 'hidreskan|Входим в атмосферу. Хидрескан просит держать чашки.']] },
      {
        d: 3.4,
        draw: streak,
        sub: [[0.3, 'dashas|Вижу город! И замок! Снимаю оба!']],
        sfx: [[0.2, 'whoosh']],
      },
      {
        d: 3,
        draw: landed,
        sub: [[0.3, 'veklaith|Сели мягко. Слишком тихо. Записано.']],
        sfx: [[0, 'brake']],
      },
    ],
  },
  c_ks_blast: {
    shots: [
      { d: 2.6, draw: chant, sub: [[0.2, 'grorax|Рокотьма!']], sfx: [[0.3, 'glint']] },
      { d: 2.6, draw: blast, sfx: [[0, 'rumble']] },
    ],
  },
} satisfies typeof CINES)
