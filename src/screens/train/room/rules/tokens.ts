// The conditions by which the map shows the room: "%rm_built_BUILD", "%rm_slot_SLOT_ITEM" and "%rm_stand_N_TROPHY", each
// alone or behind a "!". Among other terms they are flags that nobody sets.
import { wrap } from '../../../../core/extend.ts'
import { Game } from '../../../../world/game.ts'
import { roomBuilt, roomSlotItem, roomStandBuilt } from './furnishing.ts'
import { roomQuestSync } from './progress.ts'
import { roomSeen } from './record.ts'

type Test = (game: Game) => boolean

function readToken(token: string): Test | null {
  const [, kind, rest] = /^%rm_(built|slot|stand)_([^|&]*)$/.exec(token) ?? []
  if (kind === 'built') return (game) => roomBuilt(game, rest)
  if (kind === 'slot') {
    const [, slot, item] = /^(.+)_([^_]*)$/.exec(rest) ?? []
    return (game) => roomSlotItem(game, slot) === item
  }
  const [, n, trophy] = (kind && /^([1-3])_(.*)$/.exec(rest)) || []
  if (!n) return null
  const stand = Number(n) - 1
  return (game) => roomStandBuilt(game, stand) && roomSeen(game.state).stands[stand] === trophy
}

/** The room asks some hundred and fifty of them in every frame, so each is taken apart once. */
const tests = new Map<string, Test | null>()

function testOf(condition: string): Test | null {
  let test = tests.get(condition)
  if (test === undefined) {
    const not = condition.startsWith('!')
    const plain = readToken(not ? condition.slice(1) : condition)
    test = plain && not ? (game) => !plain(game) : plain
    tests.set(condition, test)
  }
  return test
}

wrap(
  Game,
  'cond',
  (previous) =>
    function (condition) {
      if (!condition) return previous.call(this, condition)
      const { flags, quests } = this.state
      // A game that finished the snow world before there was a room finds the quest begun as soon as anything asks for it.
      if (flags.ending && !quests.room_home && condition.includes('room_home')) roomQuestSync(this)
      const test = condition.startsWith('%rm_') || condition.startsWith('!%rm_') ? testOf(condition) : null
      return test ? test(this) : previous.call(this, condition)
    },
)
