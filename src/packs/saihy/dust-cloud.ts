// The all-out attack as it is seen: a cloud of dust with stars and heads flying out of it.
import { type Context, oval } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import type { EnemyLayout } from '../../battle/screen/placement.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { clamp, hash } from '../../core/math.ts'
import type { UI } from '../../shell/ui.ts'
import { bodyOf, CLOUD_TIME, GOLD } from './show.ts'

/** `u` leads; `t` is the seconds on show. */
interface DustCloud {
  u: BattleUnit
  team: readonly BattleUnit[]
  foes: readonly BattleUnit[]
  t: number
}

const TURN = 2 * Math.PI
const STARS = 9
const HEAD = 62

type Puff = readonly [x: number, y: number, size: number]

/** Puffs that grew into one: a dark edge around all of them, and a lit side each. */
function dust(c: Context, heap: readonly Puff[]): void {
  for (const [col, grow, up] of [
    ['#4e4640', 3, 0],
    ['#c4bbab', 0, 0],
    ['#f2ece0', -5, 4],
  ] as const) {
    // biome-ignore format: from the edge to the light
    c.fillStyle = col
    for (const [x, y, size] of heap) {
      oval(c, x - 0.7 * up, y - up, size + grow, 0.92 * (size + grow))
      c.fill()
    }
  }
}

/** `count` puffs in a ring that turns. */
const puffs = (count: number, far: number, least: number, turned: number): Puff[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (TURN * i) / count + turned
    const out = far * (0.86 + 0.2 * hash(i, count, 7) + 0.05 * Math.sin(8 * turned + i))
    return [out * Math.cos(angle), 0.52 * out * Math.sin(angle), least + 16 * hash(i, 2, 7)]
  })

function stars(c: Context, r: number, t: number): void {
  c.strokeStyle = '#4e2a14'
  c.lineWidth = 2
  for (let i = 0; i < STARS; i++) {
    const flown = (2 * t + hash(i, 3, 7)) % 1
    const heading = (TURN * (i + 0.5)) / STARS
    const [x, y] = [r * (0.2 + 0.95 * flown) * Math.cos(heading), 0.6 * r * (0.2 + 0.95 * flown) * Math.sin(heading)]
    c.fillStyle = i % 2 ? '#ff7a48' : GOLD
    c.beginPath()
    for (let point = 0; point < 10; point++) {
      const reach = point % 2 ? 5 : 12
      const angle = (TURN * point) / 10 + 6 * t
      c.lineTo(x + reach * Math.cos(angle), y + reach * Math.sin(angle))
    }
    c.closePath()
    c.stroke()
    c.fill()
  }
}

export function drawCloud(ui: UI, c: Context, { team, foes, t }: DustCloud, layout: EnemyLayout): void {
  const bodies = foes.flatMap((foe) => layout.get(foe) ?? []).map(bodyOf)
  if (!bodies.length) return
  const x = Math.round(bodies.reduce((sum, body) => sum + body.x, 0) / bodies.length)
  const y = Math.round(bodies.reduce((sum, body) => sum + body.y, 0) / bodies.length)
  const r = 90 + 30 * bodies.length
  c.save()
  c.globalAlpha = clamp(5 * t, 0, 1) * clamp(4 * (CLOUD_TIME - t), 0, 1)
  c.translate(x, y)
  dust(c, [...puffs(20, 0.9 * r, 22, 0.9 * t), ...puffs(12, 0.45 * r, 42, -0.7 * t), [0, 0, 0.42 * r]])
  // Folds, in which somebody is hit.
  for (const fold of puffs(7, 0.5 * r, 14, -1.2 * t)) dust(c, [fold, [fold[0] + 20, fold[1] + 6, 0.7 * fold[2]]])
  const heads = team.map(({ charId }, i) => {
    const angle = TURN * ((i + 0.5) / team.length) + 0.5 * t
    const hop = 12 * Math.abs(Math.sin(2.4 * Math.PI * t + i))
    return { charId, x: Math.round(0.52 * r * Math.cos(angle)), y: Math.round(0.26 * r * Math.sin(angle) - hop) }
  })
  for (const head of heads.sort((one, other) => one.y - other.y)) {
    Gfx.drawPortrait(c, lookOf(head.charId, ui.game), head.x - HEAD / 2, head.y - HEAD / 2, HEAD)
    // Nobody shows more than a head.
    dust(
      c,
      [-20, 0, 20].map((dx) => [head.x + dx, head.y + HEAD / 2 + (dx ? 0 : 4), 15]),
    )
  }
  stars(c, r, t)
  c.translate(-x, -y)
  // Puffs rise as high as the words, which need a ground of their own.
  const title = 'АТАКА ВСЕМ ОТРЯДОМ'
  const top = Math.max(8, y - 0.5 * r - 52)
  const w = ui.measure(title, 18, true, true) + 24
  c.fillStyle = 'rgba(4, 6, 20, 0.82)'
  c.fillRect(x - w / 2, top - 3, w, 26)
  ui.text(title, x, top, { size: 18, bold: true, serif: true, align: 'center', col: GOLD })
  c.restore()
}

declare module '../../battle/screen/state.ts' {
  interface BattleScreenState {
    quelm?: DustCloud | null
  }
}
