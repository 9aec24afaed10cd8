// The train comes down on a meadow; a spell on the castle's hill reaches its last word.
import {
  between,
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
  poly,
  rect,
  rgba,
  seg,
  shadow,
  shards,
  smoke,
  sparks,
  walking,
} from '../../kit.ts'
import { CINES, type ShotPainter } from '../../shots.ts'
import type { CineStage } from '../../stage.ts'
import { castle, grevrar, toadEyes } from './meadow.ts'

/** The train dives at a planet that is all blue and green; its air begins to glow at the nose. */
const descent: ShotPainter = (S) => {
  const { g, t, T, d } = S
  const k = t / d
  S.bg('space', T, { drift: 6 })
  grevrar(g, 214, lerp(176, 160, k), lerp(112, 128, k))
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

/** It comes down along its own streak, larger and larger, and ploughs the meadow. */
const streak: ShotPainter = (S) => {
  const { g, t, T } = S
  const down = seg(t, 0, 2)
  const slide = eOut(seg(t, 2, 3.2))
  g.save()
  S.shake(t, 4 * (seg(t, 1.98, 2) - seg(t, 2, 3)))
  S.bg('meadow', T, { pond: [262, 198] })
  const [x, y, s] = [lerp(-20, 76, down) + 88 * slide, lerp(34, 188, down ** 1.3), lerp(0.24, 0.66, down)]
  if (slide) furrow(g, 20, x + 40)
  const turn = 0.5 * (1 - slide) * (1 - 0.4 * down)
  if (!slide)
    lighter(g, () => {
      for (const [w, a] of [
        [16 * s, 0.25],
        [6 * s, 0.7],
      ] as const)
        line(g, rgba('#ffdc8c', a), w, x - 200 * Math.cos(turn), y - 200 * Math.sin(turn) - 10, x, y - 10 * s)
      glow(g, x + 40 * s, y, 50 * s, '#ffb060', 0.8)
    })
  expressSide(S, x, y, { s, rot: turn, grows: true })
  if (slide) {
    for (let i = 0; i < 4; i++)
      smoke(g, T + i, x - 120 + 52 * i, 204, 8, 40, i % 2 ? '#ffffff' : '#7a9a50', 0.8 * (1 - seg(t, 2.4, 3.4)))
    shards(g, seg(t, 2, 3.3), x + 40, 196, 34, 21, '#4a7a2a', 120, '#8a5a38')
  }
  g.restore()
}

const STEPPING_OUT = ['dashas', 'veklaith', 'grobrax'] as const

const landed: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('meadow', T, { pond: [80, 206] })
  expressSide(S, 316, 163, { s: 2.6 })
  rect(g, '#3a1c14', 185, 99, 40, 75)
  rect(g, '#ffe0a0', 188, 102, 34, 71)
  lighter(g, () => glow(g, 205, 140, 70, '#ffc870', 0.5))
  smoke(g, T, 230, 190, 8, 60, '#ffffff', 0.5 * (1 - seg(t, 0.4, 2)))
  for (const [i, who] of STEPPING_OUT.entries()) {
    const k = eOut(seg(t, 0.2 + 0.3 * i, 1 + 0.3 * i))
    if (!k) continue
    const [x, y] = [lerp(205, 146 + 40 * i, k), lerp(176, 205 - 2 * i, k)]
    shadow(g, x, y, 30)
    S.fig(who, x, y, {
      k: 2,
      s: lerp(0.36, 0.46, k),
      grows: true,
      flip: true,
      pose: k < 1 ? walking(t + 0.2 * i) : i ? 'stand' : 'reach',
    })
  }
  for (let i = 0; i < 8; i++) rect(g, '#4a7a2a', 40 + 9 * i, 190 - 4 * (i % 3), 2, 22)
  // Somebody looks at them out of the pond.
  if (t > 1.4) placed(g, 78, 200, 0, 2.2, () => toadEyes(g, 0, 0, t))
}

/** Ground and hill as they look once a spell has taken the light for itself. */
function spellNight(S: CineStage, dark: number): void {
  const { g, T } = S
  S.bg('meadow', T, { walls: false, castle: false })
  g.save()
  g.globalCompositeOperation = 'multiply'
  flash(g, '#3c1c38', dark)
  g.restore()
}

const HILL = { x: 224, y: 138 }
const AT_NIGHT = { lit: '#8a5a5a', dim: '#3a2434', roof: '#4a1c28' }

/** Circles stand over the castle, one above the other, and the light drains out of the day. */
const chant: ShotPainter = (S) => {
  const { g, t, T } = S
  const dark = 0.9 * seg(t, 0, 1.2)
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

/** What the one who said it sees: she stands dark against the greatest light of the film. */
const blast: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, Math.max(0, 6 - 3 * t))
  spellNight(S, 0.94)
  const k = seg(t, 0.05, 2)
  const r = 22 + 130 * eOut(k)
  const { x } = HILL
  const y = HILL.y - 20
  lighter(g, () => {
    glow(g, x, y, 2 * r, '#ff5a18', 0.95 * (1 - 0.4 * k))
    glow(g, x, y, 1.2 * r, '#ff9a40', 0.9 * (1 - 0.3 * k))
  })
  // A cloud of fire on its stem: dark above, burning below, and dust where it stands.
  const cap = y - 6 - 50 * eOut(k)
  for (const [colour, share, up] of [
    ['#5a2420', 1, 6],
    ['#8a3420', 0.9, 2],
    ['#c8541f', 0.76, -3],
    ['#ff9a3c', 0.56, -7],
    ['#fff0b8', 0.3, -9],
  ] as const) {
    const foot = HILL.y + 8
    poly(g, colour, [
      x - 30 * share,
      foot,
      x - 12 * share,
      foot - 16,
      x - 8 * share,
      cap,
      x + 8 * share,
      cap,
      x + 12 * share,
      foot - 16,
      x + 30 * share,
      foot,
    ])
    for (let i = 0; i < 13; i++) {
      const angle = 0.49 * i + 0.3 * T
      const way = (0.2 + 0.2 * hx(i, 3, 64)) * r * (i ? 1 : 0)
      const size = (0.2 + 0.12 * hx(i, 5, 64)) * r
      ell(
        g,
        colour,
        x + 1.25 * way * Math.cos(angle),
        cap + 0.36 * way * Math.sin(angle) - up * (0.02 * r + 0.6),
        share * size,
        0.72 * share * size,
      )
    }
  }
  // Dust rolls away from its foot, low over the ground.
  for (let i = 0; i < 26; i++) {
    const way = (hx(i, 1, 66) * 2 - 1) * (30 + 70 * eOut(k))
    const size = (5 + 8 * hx(i, 2, 66)) * (0.5 + 0.5 * k)
    ell(g, ['#7a3a24', '#a8562c', '#c87838'][i % 3], x + way, HILL.y + 9 - 0.5 * size + 5 * hx(i, 3, 66), 1.6 * size, 0.7 * size)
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
    pose: t < 1.7 ? 'cheer' : between('sink', 'lie', seg(t, 1.9, 2.3)),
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
