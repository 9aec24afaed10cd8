// What the daily training counts: the events of a battle, and the deeds of the workshop.
import type { BattleEvent } from '../../battle/events.ts'
import { wrap } from '../../core/extend.ts'
import { type BattleKindId, kindOf } from '../battles/kinds.ts'
import { Game } from '../game.ts'
import { dailyCount } from './daily.ts'
import { GUIDE_DAILY } from './daily-table.ts'

function countersOf(event: BattleEvent, kind: BattleKindId): string[] {
  if (event.t === 'kill' && event.u.side !== 'ally')
    return ['kills', ...GUIDE_DAILY.flatMap(({ id, foesIn }) => (foesIn === kind ? id : []))]
  if (event.t === 'break') return ['breaks']
  if (event.t === 'fusion') return ['fusion']
  return event.t === 'leave' ? ['contact'] : []
}

wrap(
  Game,
  'startBattle',
  (previous) =>
    function (o) {
      const battle = previous.call(this, o)
      if (battle.dailyHook || !kindOf(o).counts.includes('training')) return battle
      battle.dailyHook = true
      const { push } = battle
      battle.push = (event) => {
        for (const name of countersOf(event, o.kind)) dailyCount(this, name)
        push.call(battle, event)
      }
      return battle
    },
)

/** Operations that give something when they succeed, and the counter of each. */
const DEEDS = [
  ['calyxReward', 'domain'],
  ['synth', 'synth'],
  ['exchange', 'synth'],
  ['cook', 'synth'],
  ['craftRelic', 'synth'],
  ['useItem', 'item'],
  ['trace', 'trace'],
  ['useExp', 'levelup'],
  ['applyUp', 'levelup'],
  ['coneUseExp', 'coneup'],
  ['coneApply', 'coneup'],
] as const

type Deed = (this: Game, ...args: unknown[]) => unknown

for (const [operation, counter] of DEEDS) {
  wrap(Game, operation, (previous) => {
    const counted: Deed = function (...args) {
      const result = (previous as Deed).apply(this, args)
      if (Array.isArray(result) ? result.length : result) dailyCount(this, counter)
      return result
    }
    return counted as typeof previous
  })
}

declare module '../../battle/battle.ts' {
  interface Battle {
    /** The daily training listens to its events. */
    dailyHook?: boolean
  }
}
