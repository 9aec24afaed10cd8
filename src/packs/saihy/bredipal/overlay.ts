// Bredipal's thread between two foes.

import type { Context } from '../../../art/canvas.ts'
import { turnsLeft } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { pct } from '../../../battle/formats.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { lerp } from '../../../core/math.ts'
import type { Point } from '../../../shell/ui.ts'
import { bodyOf } from '../stage.ts'
import { stitchPartner, stitchShare, tailor } from './rules.ts'

const SEGMENTS = 14
const SAG = 18

function drawThread(c: Context, from: Point, to: Point, clock: number): void {
  const xAt = (i: number) => lerp(from.x, to.x, i / SEGMENTS)
  const yAt = (i: number) => lerp(from.y, to.y, i / SEGMENTS) + SAG * Math.sin((Math.PI * i) / SEGMENTS)
  c.strokeStyle = 'rgba(250, 246, 255, 0.85)'
  c.lineWidth = 1.5
  c.beginPath()
  for (let i = 0; i <= SEGMENTS; i++) c.lineTo(xAt(i), yAt(i) + 1.5 * Math.sin(4 * clock + i))
  c.stroke()
  c.strokeStyle = '#c8243a'
  c.lineWidth = 2
  c.beginPath()
  for (let i = 1; i < SEGMENTS; i += 2) {
    c.moveTo(xAt(i) - 3, yAt(i) - 4)
    c.lineTo(xAt(i) + 3, yAt(i) + 4)
  }
  c.stroke()
}

/** How many of the tailor's turns the stitch still holds for: the next one uses one up as it begins. */
const turnsSewn = (battle: Battle, u: BattleUnit): number => {
  const { turns = 0 } = u.flags.stitch ?? {}
  return u === battle.current && !u.flags.inExtra ? turnsLeft(u, 'stitch', turns) : Math.max(1, turns - 1)
}

onScreen('bredipal', {
  over(ui, c, { stitch, fade }, layout) {
    if (!stitch) return
    const [from, to] = [layout.get(stitch.a), layout.get(stitch.b)]
    // The thread holds until a foe is seen to fall; the rules may be further on.
    if (from && to && !fade.has(stitch.a) && !fade.has(stitch.b)) drawThread(c, bodyOf(from), bodyOf(to), ui.t)
  },
  events: {
    stitch(ui, { a, b }, bt) {
      bt.stitch = a && b ? { a, b } : null
      if (!a || !b) return
      for (const foe of [a, b]) floatAt(ui, foe, 'Стежок', '#f4f0ff', 11)
      ui.sfx('debuff')
    },
  },
  holds: { stitch: 0.25 },
  lastTags: (u, battle) => [u.flags.stitch && `Стежок ${turnsSewn(battle, u)}`],
  anyStates(u, battle) {
    const stitcher = tailor(battle)
    const stitch = stitcher?.flags.stitch
    if (!stitcher || !stitch || (u !== stitcher && !stitchPartner(battle, u))) return []
    const holds = !!stitchPartner(battle, stitch.a) && !!stitchPartner(battle, stitch.b)
    const text = holds
      ? `${pct(stitchShare(battle, stitcher))} урона по одному из сшитых врагов достаётся и другому.`
      : 'Один из сшитых врагов пал: нить ничего не передаёт.'
    const partner = stitchPartner(battle, u)
    return [{ name: partner ? `Стежок: ${partner.name}` : 'Стежок', turns: turnsSewn(battle, stitcher), text }]
  },
  conditions: { stitch: 'Действует, пока враги сшиты.' },
})

declare module '../../../battle/screen/state.ts' {
  interface BattleScreenState {
    stitch?: { a: BattleUnit; b: BattleUnit } | null
  }
}
