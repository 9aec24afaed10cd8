// Thutuvrak's announcements: the next move over an analysed foe, and her warning.
import type { Context } from '../../../art/canvas.ts'
import { intentOf } from '../../../battle/foes/foes.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { say } from '../../../battle/screen/cues.ts'
import { roomBeside } from '../../../battle/screen/hud/enemy-hud.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { EnemySkill } from '../../../core/content/foes.ts'
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import { ANALYZED } from './words.ts'

interface Intent {
  label: string
  col: string
}

/** By the type of the move. */
const INTENT: Readonly<Record<string, Intent>> = {
  single: { label: 'Удар', col: '#ffb070' },
  blast: { label: 'Удар по группе', col: '#ff9050' },
  all: { label: 'Удар по всем', col: '#ff5050' },
  charge: { label: 'Заряд', col: '#ffd040' },
  lock: { label: 'Прицел', col: '#ff70d0' },
  summon: { label: 'Подмога', col: '#c0a0ff' },
  rally: { label: 'Приказ', col: '#ffd090' },
  self: { label: 'Усиление', col: '#90d0ff' },
}

const WIDEST = 190
const BOSS_BAR_END = { narrow: 64, wide: 88 }

const intentFor = ({ charging }: BattleUnit, { t }: EnemySkill): Intent =>
  INTENT[charging === null ? t : 'charge'] ?? INTENT.single

/**
 * Where the tag begins. Over the target it makes way for the arrow, as far as a boss's bar lets it. Where that bar or the edge of
 * the stage would hide it, it stands under the foe's own bars.
 */
function topOver(ui: UI, foe: BattleUnit, head: number): number {
  const barEnd = BOSS_BAR_END[ui.wide() ? 'wide' : 'narrow']
  if (foe.data.boss) return Math.max(head - 20, barEnd + 2)
  const boss = ui.game?.battle?.living.some(({ data }) => data.boss)
  const top = head - (ui.bt?.target !== foe ? 76 : boss ? clamp(head - barEnd, 76, 88) : 88)
  return top < (boss && !ui.wide() ? barEnd : 0) ? head + 22 : top
}

function drawIntent(ui: UI, c: Context, foe: BattleUnit, move: EnemySkill, at: Spot): void {
  const { x, y, s } = at
  const { label, col } = intentFor(foe, move)
  const text = `▶ ${label}: ${move.n}`
  // Above the bars it has no more room than they have, or it would cover the neighbour's.
  const room = foe.data.boss ? WIDEST : Math.min(WIDEST, roomBeside(ui, at))
  const w = Math.min(room, ui.measure(text, 9, true) + 12)
  const left = Math.round(x - w / 2)
  const top = Math.round(topOver(ui, foe, y - s))
  c.fillStyle = 'rgba(30, 6, 24, 0.82)'
  c.fillRect(left, top, w, 14)
  c.fillStyle = col
  c.fillRect(left, top, 2, 14)
  ui.text(text, x, top + 2, { size: 9, bold: true, align: 'center', col, within: w - 8, stop: true })
}

onScreen('rise', {
  /** The first tag tells of all three. */
  retag(_u, tags) {
    for (let i = tags.length - 1; i >= 0; i--) if (tags[i].startsWith(`${ANALYZED}:`)) tags.splice(i, 1)
  },
  overBars(ui, c, foe, at) {
    const move = ui.game?.battle && intentOf(ui.game.battle, foe)
    if (move) drawIntent(ui, c, foe, move, at)
  },
  events: {
    warn(ui, { u, text }, bt) {
      floatAt(ui, u, 'Осторожно!', '#ff8ac8', 14)
      say(bt, text, 1.2, true)
      ui.sfx('shield')
    },
  },
  holds: { warn: 0.5 },
  extra: { [ANALYZED]: 'Следующий приём врага известен. О тяжёлом ударе Тутуврак предупредит и даст щит.' },
  anyStates(u, battle) {
    const move = u.side === 'enemy' && u.charging === null ? intentOf(battle, u) : null
    return [move && { name: `${intentFor(u, move).label}: ${move.n}`, text: 'Следующим ходом применит этот навык.' }]
  },
})
