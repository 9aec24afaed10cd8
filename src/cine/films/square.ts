// What fills the square of the snow city: its crowd, the stoves that were carried up from below, and garlands.
import type { Context } from '../../art/canvas.ts'
import { MARGIN } from '../../art/numbers.ts'
import { layer } from '../kit/pictures.ts'
import { ell, glow, hx, LW, lerp, lighter, path, rect, rgba, smoke } from '../kit.ts'
import { type CineStage, stage } from '../stage.ts'

const SPAN = LW + 2 * MARGIN

/** Those from above and those from below, mixed. */
const FOLK = ['townswoman', 'miner', 'guard', 'innkeeper', 'townsman', 'vagrant', 'clerk', 'sibe', 'kid', 'zegam', 'labrak']

/** A row of people from edge to edge, painted once as two halves that can move apart. */
function row(
  S: CineStage,
  key: string,
  y: number,
  gap: number,
  jump: number,
  person: (on: CineStage, who: string, x: number) => void,
): void {
  for (const half of [0, 1]) {
    const picture = layer(`crowd|${key}|${half}`, SPAN, 104, (own) => {
      const on = stage(own, undefined, 0)
      own.translate(0, 100)
      for (let i = half; i * gap < SPAN + gap; i += 2) {
        person(on, FOLK[(4 * i + gap) % FOLK.length], gap * (i + 0.5 * hx(i, gap, 3) - 0.5))
      }
    })
    const lift = jump * Math.abs(Math.sin(5 * S.T + 1.6 * half + gap))
    S.g.drawImage(picture, -MARGIN, Math.round(y - 100 + 2 * half - lift))
  }
}

/** People seen from behind, `size` times as large as on a map. */
export function backs(S: CineStage, y: number, size: number, jump = 0): void {
  row(S, `back${size}`, y, Math.round(11 * size), jump, (on, who, x) => {
    ell(on.g, rgba('#2a1410', 0.3), x, -1, 7 * size, 2 * size)
    on.g.save()
    on.g.translate(Math.round(x), 0)
    on.g.scale(size, size)
    on.sprite(who, 'up', 0, 0, 0)
    on.g.restore()
  })
}

const FACES = {
  waiting: {},
  cheering: { mood: 'smile', mouth: 'open' },
  blinking: { mood: 'smile', closed: true },
} as const

export type Mood = keyof typeof FACES

/** People who face the camera. */
export function fronts(S: CineStage, y: number, size: number, mood: Mood, jump = 0): void {
  row(S, `${mood}${size}`, y, Math.round(30 * size), jump, (on, who, x) => {
    ell(on.g, rgba('#2a1410', 0.25), x, -1, 16 * size, 3 * size)
    on.fig(who, x, 0, { s: size, v: FACES[mood] })
  })
}

/** Somebody known, in front of the crowd. */
export function among(S: CineStage, who: string, x: number, y: number, mood: Mood, lift = 0): void {
  ell(S.g, rgba('#2a1410', 0.25), x, y - 1, 15, 3)
  S.fig(who, x, y - lift, { v: FACES[mood] })
}

/** An iron stove that stands on the point. */
export function stove(g: Context, x: number, y: number, t: number): void {
  const [iron, rim, fire] = ['#2a2428', '#4a4248', '#ffb040']
  smoke(g, t + x, x + 3, y - 34, 5, 22, '#f4ece4', 0.4)
  rect(g, iron, x + 1, y - 34, 4, 18)
  rect(g, iron, x - 7, y - 17, 14, 15)
  rect(g, rim, x - 8, y - 18, 16, 2)
  for (const leg of [-6, 4]) rect(g, iron, x + leg, y - 2, 2, 2)
  rect(g, fire, x - 4, y - 12, 8, 6)
  lighter(g, () => glow(g, x, y - 9, 24, '#ff8a30', 0.5 + 0.1 * Math.sin(9 * t + x)))
}

const BRIGHT = ['#ff5a4a', '#ffd040', '#4ad890', '#4ab0ff', '#ff80d0']

/** A garland across the whole picture, lit from the left for `lit` of its length. `bulb` is the size of a lamp. */
export function garland(g: Context, left: number, right: number, sag: number, lit: number, bulb = 2): void {
  const count = Math.round(SPAN / (5 * bulb + 4))
  const at = (i: number): [x: number, y: number] => {
    const k = (i + hx(left, sag, 9) - 0.5) / count
    return [lerp(-MARGIN, LW + MARGIN, k), lerp(left, right, k) + 4 * sag * k * (1 - k)]
  }
  const lamps = Array.from({ length: count + 1 }, (_, i) => at(i))
  path(g, '#3a2a28', 1, lamps.flat())
  lamps.forEach(([x, y], i) => {
    const colour = BRIGHT[(i + left) % BRIGHT.length]
    const on = i < lit * (count + 1)
    if (on) ell(g, rgba(colour, 0.3), x, y + bulb, 2.2 * bulb, 2.2 * bulb)
    ell(g, on ? colour : '#6a5a58', x, y + bulb, 0.8 * bulb, bulb)
    if (on) rect(g, '#ffffff', Math.round(x - 0.5), Math.round(y + 0.6 * bulb), 1, bulb / 2)
  })
}
