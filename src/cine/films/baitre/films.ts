// The train comes down on a meadow; a spell on the castle's hill reaches its last word.
import type { Context } from '../../../art/canvas.ts'
import { expressSide, flash, glow, lerp, lighter, line, rect, seg } from '../../kit.ts'
import { CINES, type ShotPainter } from '../../shots.ts'
import { CASTLE, grevrar, toadEyes } from './meadow.ts'

const descent: ShotPainter = (S) => {
  const { g, t, T, d } = S
  const k = t / d
  S.bg('space', T, { drift: 6 })
  grevrar(g, 200, 140, 90)
  expressSide(S, lerp(40, 190, k), lerp(60, 100, k), { s: 0.3 })
}

const streak: ShotPainter = (S) => {
  const { g, t, T, d } = S
  const k = t / d
  S.bg('meadow', T, { pond: [250, 196] })
  const [x, y] = [lerp(80, 300, k), lerp(70, 186, k)]
  lighter(g, () => {
    line(g, 'rgba(255,220,140,0.8)', 2, -20, 40, x, y)
    glow(g, x, y, 10, '#ffffff', 0.8)
  })
  expressSide(S, lerp(40, 260, k), lerp(60, 180, k), { s: 0.45 })
}

const landed: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('meadow', T, { pond: [80, 206] })
  expressSide(S, 250, 190, { s: 0.7 })
  for (let i = 0; i < 8; i++) rect(g, '#4a7a2a', 40 + 9 * i, 190 - 4 * (i % 3), 2, 22)
  if (t > 1.4) toadEyes(g, 78, 194, t)
}

function circle(g: Context, r: number): void {
  const oval = (colour: string, width: number, size: number): void => {
    g.strokeStyle = colour
    g.lineWidth = width
    g.beginPath()
    g.ellipse(244, 92, size, 0.4 * size, 0, 0, 2 * Math.PI)
    g.stroke()
  }
  lighter(g, () => {
    oval('#ff4a2a', 2, r)
    oval('#ffb040', 1, 0.7 * r)
    glow(g, 244, 92, r, '#ff6a2a', 0.4)
  })
}

const chant: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('meadow', T, { walls: false })
  rect(g, CASTLE, 226, 88, 40, 20)
  rect(g, CASTLE, 220, 76, 10, 32)
  rect(g, CASTLE, 260, 80, 10, 28)
  rect(g, CASTLE, 238, 68, 10, 20)
  circle(g, lerp(4, 46, seg(t, 0, 1.6)))
  if (t > 1.8) line(g, '#fff4c8', 6, 244, -10, 244, 92)
}

const blast: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('meadow', T, { walls: false, castle: false })
  S.shake(t, Math.max(0, 4 - 2 * t))
  const k = Math.min(1, t / 1.2)
  lighter(g, () => {
    glow(g, 244, 96, 30 + 90 * k, '#ffd070', 0.9)
    glow(g, 244, 96, 20 + 40 * k, '#ffffff', 0.9)
  })
  // One shape, so that the stem doesn't show through the cap.
  const top = 90 - 30 * k
  g.fillStyle = 'rgba(90,60,50,0.85)'
  g.beginPath()
  g.rect(236, top, 16, 40 + 30 * k)
  g.ellipse(244, top, 20 + 40 * k, 14 + 16 * k, 0, 0, 2 * Math.PI)
  g.fill()
  flash(g, '#ffffff', Math.max(0, 0.9 - 1.5 * t))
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
