// The all-out attack as it is seen: a cloud of dust with stars and heads flying out of it.
import { type Context, oval } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { TEXT_EDGE } from '../../battle/screen/notices.ts'
import type { EnemyLayout } from '../../battle/screen/placement.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { clamp, hash } from '../../core/math.ts'
import type { UI } from '../../shell/ui.ts'
import { bodyOf, CLOUD_TIME, GOLD } from './stage.ts'

/** `u` leads; `t` is the seconds on show. */
interface DustCloud {
  u: BattleUnit
  team: readonly BattleUnit[]
  foes: readonly BattleUnit[]
  t: number
}

const TURN = 2 * Math.PI
const PUFFS = 22
const STARS = 8

function dust(c: Context, r: number, t: number): void {
  for (let i = 0; i < PUFFS; i++) {
    const angle = (TURN * i) / PUFFS + 2 * t
    const far = r * (0.5 + 0.5 * hash(i, 1, 7)) * (1 + 0.2 * Math.sin(9 * t + i))
    const size = 22 + 14 * hash(i, 2, 7)
    c.fillStyle = i % 3 ? '#e8e4dc' : '#bcb6ac'
    oval(c, far * Math.cos(angle), 0.5 * far * Math.sin(angle), size, size)
    c.fill()
  }
  c.fillStyle = '#f4f0e8'
  oval(c, 0, 0, 0.7 * r, 0.38 * r)
  c.fill()
}

function stars(c: Context, r: number, t: number): void {
  for (let i = 0; i < STARS; i++) {
    const flown = (3 * t + hash(i, 3, 7)) % 1
    const heading = (TURN * (i + 0.5)) / STARS
    const x = 0.45 * r * flown * Math.cos(heading)
    const y = 0.25 * r * flown * Math.sin(heading)
    c.fillStyle = i % 2 ? '#ff6a40' : GOLD
    c.beginPath()
    for (let point = 0; point < 10; point++) {
      const reach = point % 2 ? 4 : 10
      const angle = (TURN * (point - 2.5)) / 10
      c.lineTo(x + reach * Math.cos(angle), y + reach * Math.sin(angle))
    }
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
  dust(c, r, t)
  stars(c, r, t)
  team.forEach(({ charId }, i) => {
    const angle = (TURN * i) / team.length + t
    const hop = 14 * Math.abs(Math.sin(2.4 * Math.PI * t + i))
    const left = Math.round(0.4 * r * Math.cos(angle) - 16)
    Gfx.drawPortrait(c, lookOf(charId, ui.game), left, Math.round(0.2 * r * Math.sin(angle) - 16 - hop), 32)
  })
  c.translate(-x, -y)
  ui.text('АТАКА ВСЕМ ОТРЯДОМ', x, y - 0.5 * r - 30, {
    size: 18,
    bold: true,
    serif: true,
    align: 'center',
    col: GOLD,
    edge: TEXT_EDGE,
  })
  c.restore()
}

declare module '../../battle/screen/state.ts' {
  interface BattleScreenState {
    quelm?: DustCloud | null
  }
}
