// Gamagyn's case, and her field as a dome over the foes.

import { type Context, oval } from '../../../art/canvas.ts'
import { turnsLeft } from '../../../battle/abilities/statuses.ts'
import { pct } from '../../../battle/formats.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { TEXT_EDGE } from '../../../battle/screen/notices.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { EnemyLayout } from '../../../battle/screen/placement.ts'
import { hash } from '../../../core/math.ts'
import { TUNING } from '../../../core/tuning.ts'
import { fieldK, fieldOn } from './field.ts'

const VIOLET = '#c88aff'
const PINK_MOTE = 'rgba(255, 120, 200, 0.8)'
const LILAC_MOTE = 'rgba(232, 200, 255, 0.8)'
const MOTES = 18
/** Half the depth of the dome's floor. */
const DEPTH = 26

interface ShownField {
  turns: number
  /** Share of the defence that it takes. */
  def: number
  /** Opacity, and seconds since it appeared. */
  a: number
  t: number
  /** It is fading out. */
  off: boolean
}

interface Dome {
  x: number
  base: number
  rx: number
  height: number
}

function domeOver(layout: EnemyLayout): Dome | undefined {
  let [left, right, top, foot] = [Infinity, -Infinity, Infinity, -Infinity]
  for (const [{ dead, gone }, { x, y, s }] of layout) {
    if (dead || gone) continue
    left = Math.min(left, x - 0.4 * s)
    right = Math.max(right, x + 0.4 * s)
    top = Math.min(top, y - s)
    foot = Math.max(foot, y)
  }
  return left < right
    ? { x: (left + right) / 2, base: foot + 4, rx: (right - left) / 2 + 30, height: foot + 24 - top }
    : undefined
}

function drawDome(c: Context, { x, base, rx, height }: Dome, { a, t }: ShownField): void {
  c.save()
  c.globalAlpha = a
  c.translate(x, base)

  const floor = c.createRadialGradient(0, 0, 0, 0, 0, rx)
  floor.addColorStop(0, 'rgba(200, 138, 255, 0.42)')
  floor.addColorStop(0.7, 'rgba(140, 70, 220, 0.22)')
  floor.addColorStop(1, 'rgba(90, 40, 160, 0)')
  oval(c, 0, 0, rx, DEPTH)
  c.fillStyle = floor
  c.fill()
  c.strokeStyle = 'rgba(214, 170, 255, 0.55)'
  c.lineWidth = 1.5
  c.stroke()

  // The vault.
  c.beginPath()
  c.ellipse(0, 0, rx, height, 0, Math.PI, 2 * Math.PI)
  c.strokeStyle = 'rgba(214, 170, 255, 0.18)'
  c.lineWidth = 1
  c.stroke()

  // Motes, pulled to the middle.
  for (let i = 0; i < MOTES; i++) {
    const angle = 2 * Math.PI * hash(i, 1, 33)
    const far = 1 - ((0.45 * t + hash(i, 2, 33)) % 1)
    c.fillStyle = i % 3 ? LILAC_MOTE : PINK_MOTE
    c.fillRect(Math.cos(angle) * rx * far - 1, Math.sin(angle) * (DEPTH + 30) * far - 21, 3, 3)
  }
  c.restore()
}

onScreen('gamagyn', {
  behind(ui, c, { field }, layout) {
    const dome = field?.a && domeOver(layout)
    if (!field || !dome) return
    drawDome(c, dome, field)
    const left = Math.max(ui.left + 60, dome.x - dome.rx + 8)
    ui.text(`Поле · ${field.turns}`, left, dome.base + 16, { size: 9, bold: true, col: VIOLET, edge: TEXT_EDGE })
  },

  retag({ side }, tags, bt) {
    if (side === 'enemy' && bt?.field && !bt.field.off) tags.push(`Защ −${Math.round(100 * bt.field.def)}%`)
  },

  pips: (u) => ({ lit: u.dCase ?? u.flags.caseShots ?? 0, most: TUNING.caseShots, col: VIOLET }),

  update(bt, dt) {
    const { field } = bt
    if (!field) return
    field.t += dt
    field.a = field.off ? Math.max(0, field.a - 2.5 * dt) : Math.min(1, field.a + 3 * dt)
    if (field.off && !field.a) bt.field = undefined
  },

  events: {
    case(_ui, { u, v }) {
      u.dCase = v
    },

    field(ui, { on, src, turns, text }, bt) {
      const { field } = bt
      if (on === (!!field && !field.off)) {
        if (field) field.turns = turns
        return
      }
      for (const foe of bt.foes) bt.conditions.delete(foe)
      const def = (ui.game?.battle && fieldK(ui.game.battle, src))?.def ?? TUNING.fieldDef
      bt.field = { a: 0, t: 0, ...field, turns, def, off: !on }
      if (!on) return
      floatAt(ui, src, text || 'Энергетическое поле', VIOLET, 12)
      ui.sfx('debuff')
    },
  },

  anyStates({ side }, battle) {
    const { field } = battle
    if (side === 'ally' || !field || !fieldOn(battle)) return []
    const text = `Защита −${pct(fieldK(battle, field.src).def)}. Все враги считаются соседями цели.`
    return [{ group: 'debuff', rank: 5, name: 'Энергетическое поле', turns: turnsLeft(field.src, 'field', field.turns), text }]
  },

  states: (u, battle) => [
    gauge(
      'Патроны в кейсе',
      u.flags.caseShots,
      TUNING.caseShots + battle.sum('caseExtra', u),
      'Пока они есть, обычная атака задевает соседей и продлевает поле.',
    ),
    battle.gamagynNext && {
      name: 'Первому клиенту',
      text: `Союзник, который ходит следующим, получит ${battle.gamagynNext.v} энергии.`,
    },
  ],
})

declare module '../../../battle/screen/state.ts' {
  interface BattleScreenState {
    field?: ShownField
  }
}
declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dCase?: number
  }
}
