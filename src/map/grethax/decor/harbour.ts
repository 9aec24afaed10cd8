// What floats, flies and is shipped: skiffs, freight containers, lifts, and the train at the quay.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import { EXPRESS } from '../../lands/express.ts'
import { landNamed } from '../lands/lands.ts'

const { abs, round } = Math
const [JADE, JADE_LIT, JADE_DARK] = ['#58f0d8', '#d8fff4', '#1e6a64']

/**
 * These colours paint the lid alone; the front of a container looks the same for each Lid.
 */
type Lid = readonly [top: string, lit: string, dark: string]
const ORANGE: Lid = ['#c8552e', '#e07a4a', '#a03e20']
const SLATE: Lid = ['#3e4e62', '#5a6c82', '#2a3648']

/** A freight container seen from above; its front is `lift` tall. */
export function container(P: TilePen, x: number, y: number, w: number, h: number, lift: number, [top, lit, dark]: Lid): void {
  // h counts lid and front together: with h = 36 and lift = 14 the lid takes 22 rows and the front
  // begins at y + 22. The inner panel is lid - 10 tall, so the lid needs more than 10 rows, and
  // lift must exceed 5.
  const lid = h - lift
  const front = y + lid
  P(x, y, w, lid, top)
  P(x, y, w, 2, lit)
  // The second rectangle is a pixel smaller on each side, which leaves a thin dark groove.
  P(x + 4, y + 5, w - 8, lid - 8, dark)
  P(x + 5, y + 6, w - 10, lid - 10, top)
  P(x, front, w, lift, '#2e3a4c')
  P(x, front, w, 1, '#566478')
  P(x + 2, front + 3, w - 4, lift - 5, '#1e2836')
  for (let at = x + 4; at < x + w - 4; at += 7) P(at, front + 4, 3, 1, '#f0c040')
  for (const at of [x, x + w - 1]) P(at, front + 2, 1, lift - 2, '#4ad8c0')
}

function jadeLamp(P: TilePen, x: number, y: number): void {
  P(x - 1, y - 1, 3, 3, JADE)
  P.dot(x, y, JADE_LIT)
}

const skiffFrame: DecorDef['draw'] = (P, v) => {
  // Only the exact word 'whole' gives the planked hull with its sail; any other variant shows bare
  // ribs. Mast, lamp and yard rail are shared.
  const whole = v === 'whole'
  const [wood, lit, dark] = ['#9a7450', '#d0a878', '#4c3626']
  P.oval(64, 94, 62, 16, '#101c2c')
  P.oval(64, 95, 57, 12, '#1e6470')
  P(63, 14, 3, 70, '#6a7e96')
  for (const x of [14, 114]) P.line(x, 60, 64, 12, '#7c90a8')
  if (whole) {
    P.tri([12, 28, 116, 28, 104, 64, 68, 96, 60, 96, 24, 64], wood)
    for (let y = 46; y < 92; y += 9) {
      // Follows the edge of the hull polygon, which bends at y = 64: half is 46 at y = 46, 40 at
      // the bend and 10 at y = 91. If the polygon's points change, both slopes must change too.
      const half = round(y < 64 ? 52 - (y - 28) / 3 : 40 - 1.1 * (y - 64))
      P(64 - half, y, 2 * half, 1, dark)
    }
    P(12, 28, 104, 2, lit)
    P(14, 33, 100, 4, '#c8452a')
    P.tri([68, 8, 104, 26, 68, 26], '#f4ecd8')
  } else {
    // Nine ribs share their foot at y = 98 and grow from 32 pixels at the ends to 64 in the
    // middle.
    for (let i = -4; i <= 4; i++) {
      const [x, h] = [62 + 11 * i, 64 - 8 * abs(i)]
      P(x, 98 - h, 4, h, wood)
      P(x, 98 - h, 1, h, lit)
    }
    P(14, 72, 100, 3, dark)
    P(14, 72, 100, 1, lit)
  }
  P.oval(64, 9, 5, 6, JADE_DARK)
  P.oval(64, 9, 4, 5, JADE)
  P.oval(64, 8, 1, 2, '#ffffff')
  // The rail around the yard.
  P(4, 105, 120, 2, '#2a3e54')
  P(4, 105, 120, 1, '#6a86a4')
  // Each lamp is centred one row above its post and covers the post's top.
  for (let x = 8; x < 124; x += 16) {
    P(x, 103, 2, 9, '#2a3e54')
    jadeLamp(P, x, 102)
  }
}

const skiff: DecorDef['draw'] = (P, v) => {
  const Z = landNamed(v)
  const [plaster, lit, dark] = Z.face
  P.shadow(42, 41, 32, 2)
  P(35, 1, 2, 24, Z.gold)
  P(28, 2, 7, 2, Z.trim[0])
  P(30, 4, 5, 1, Z.trim[1])
  // The cabin.
  P(38, 17, 24, 9, Z.ground2[2])
  P(39, 18, 22, 8, Z.ground2[0])
  P(37, 15, 26, 2, Z.roof[0])
  P(37, 15, 26, 1, Z.roof[1])
  for (let i = 0; i < 4; i++) {
    P(41 + 5 * i, 19, 3, 4, '#8affd8')
    P(41 + 5 * i, 19, 3, 1, '#ffffff')
  }
  // The hull: its bow is drawn out to the left.
  for (let y = 24; y < 39; y++) {
    const from = 3 + round(0.09 * (y - 24) ** 2)
    const to = 76 - round(0.05 * (y - 24) ** 2)
    P(from, y, to - from, 1, y < 32 ? plaster : dark)
  }
  P(3, 23, 73, 1, lit)
  P(5, 27, 70, 3, Z.trim[0])
  P(5, 29, 70, 1, Z.trim[1])
  P(18, 37, 50, 3, Z.frame)
  P.oval(14, 33, 1, 1, Z.gold)
  for (const y of [24, 31]) {
    P(73, y, 5, 5, JADE_DARK)
    P(74, y + 1, 4, 3, JADE)
    P(75, y + 1, 2, 1, '#ffffff')
  }
}

export const HARBOUR: Readonly<Record<string, DecorDef>> = {
  express: EXPRESS,
  skiffframe: { w: 8, h: 7, up: 0, draw: skiffFrame, lights: () => [[64, 40, 60, JADE, 0.2, true]] },
  skiff: { w: 5, h: 2, up: 12, draw: skiff, lights: () => [[70, 22, 18, '#8affd8', 0.3, true]] },
  liftpad: {
    w: 1,
    h: 1,
    up: 12,
    draw(P) {
      P(1, 12, 14, 14, '#1e3248')
      P(1, 12, 14, 1, '#58809e')
      P(3, 15, 10, 9, '#0e2a40')
      P(4, 19, 8, 2, JADE)
      for (const x of [1, 13]) P(x, 2, 2, 12, '#34506c')
      P(1, 0, 14, 3, '#c8452a')
    },
    lights: () => [[8, 14, 22, JADE, 0.3, true]],
  },
  cont: {
    w: 2,
    h: 2,
    up: 4,
    draw(P) {
      P.shadow(16, 34, 16, 1)
      container(P, 0, 0, 32, 36, 14, ORANGE)
    },
  },
  crown: {
    w: 2,
    h: 2,
    up: 8,
    draw(P) {
      // The lower container goes first; the smaller one then covers part of its lid and makes the
      // stack.
      container(P, 0, 12, 32, 28, 10, SLATE)
      container(P, 4, 0, 24, 22, 8, ORANGE)
    },
  },
}
