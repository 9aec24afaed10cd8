// A player who does things as they come: the story, any errand that is open, a word with whoever stands about.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { hash } from '../../../core/math.ts'
import { chatAuto, chatSync } from '../../chats/chats.ts'
import { useProp } from '../../field/interaction.ts'
import { Game } from '../../game.ts'
import { questStep } from '../../quests/current.ts'
import { MAPS } from '../../tables.ts'
import { answer, follow, visit } from '../test-story.ts'
import { quests as above } from './above/quests.ts'
import { quests as below } from './below/quests.ts'
import { quests as hook } from './hook/quests.ts'
import { insideTheGate } from './main/test-gate.ts'

/**
 * Ids of the errands from the three areas in one list. Merging the tables by key means an id found
 * in two of them is counted once.
 */
const ERRANDS = Object.keys({ ...above, ...below, ...hook })
const DAY = 24 * 60 * 60 * 1000
/**
 * Upper limit on turns, so that an errand that can't be finished ends in the final comparison
 * failing and not in an endless loop.
 */
const MOST_TURNS = 3000

/** The planet's maps that open doors lead to from here. */
function withinReach(game: Game): string[] {
  const maps = new Set([game.map.id])
  // A Set being iterated also visits what is added on the way, so this one loop follows exits of
  // exits to any depth. Adding a map twice changes nothing, so doors that lead back and forth
  // can't keep it going.
  for (const map of maps) {
    for (const mark of Object.values(MAPS[map].marks ?? {})) {
      // The condition on a door is read from the present state, so the result holds only for this
      // moment and is worked out again for each use. Exits to maps without the j_ or u_ prefix are
      // not followed, though the starting map is kept whatever its name.
      if (mark.type === 'exit' && mark.to && /^[ju]_/.test(mark.to) && game.cond(mark.need)) maps.add(mark.to)
    }
  }
  return [...maps]
}

// Haste is the chance that a turn goes to the story while that is unfinished. At 0.1 about 10% of
// turns follow the story, 36% (0.9 × 0.4) run an errand and 54% are a stroll. At 0.8 the shares
// are 80%, 8% and 12%.
test.each([
  { seed: 1, haste: 0.1 },
  { seed: 2, haste: 0.1 },
  { seed: 3, haste: 0.3 },
  { seed: 4, haste: 0.8 },
])('the story never goes back, and it and all errands end (seed $seed, haste $haste)', ({ seed, haste }) => {
  let turn = 0
  let rolls = 0
  // The clock reads the turn counter at each call, so every turn falls on the next day and steps
  // that wait for another day can go on. The fixed start keeps a run independent of the real date.
  const game = new Game({ seed, state: insideTheGate().serialize(), clock: () => Date.UTC(2026, 0, 1) + turn * DAY })
  // The counter gives each draw a new input, so the same seed repeats the same run and a failure
  // can be played again. Its users need values from 0 up to, but not including, 1.
  const roll = () => hash(seed, ++rolls, 7)
  // An empty list gives undefined in spite of the return type, and the errand picker counts on
  // that.
  const oneOf = <T>(list: readonly T[]): T => list[Math.floor(roll() * list.length)]
  const tasks = [game.state.obj]

  // Answers whatever is pending until the game is idle, then checks the objective. It has to run
  // after each action, since the next one expects a game that isn't busy. A choice is drawn at
  // random: with three options a roll of 0.7 gives floor(2.1), the last one.
  function playOut(): void {
    for (let steps = 0; game.busy(); steps++) {
      const { pending } = game
      // A dialogue that loops fails here with the name of its script instead of hanging the test.
      expect(steps, game.script?.name).toBeLessThan(2000)
      answer(game, pending?.type === 'choice' ? Math.floor(roll() * pending.options.length) : 0)
    }
    const { obj } = game.state
    // An unchanged objective is no step back. Only a different text is compared with the history,
    // so A, B, A fails while A, A, B passes.
    if (obj === tasks.at(-1)) return
    expect(tasks).not.toContain(obj)
    tasks.push(obj)
  }

  function runErrand(): void {
    // The place of an errand's current step is written as map:mark, and is split here into the
    // pair that the visit needs.
    const open = ERRANDS.filter((id) => game.cond(`?${id}`)).map((id) => questStep(game, id).at!.split(':'))
    // With no open errand in reach the pick is undefined, the fallback leaves the map unset, and
    // the turn passes with nothing but a day gone by.
    const [map, mark] = oneOf(open.filter(([map]) => withinReach(game).includes(map))) ?? []
    // Queblik's stall is empty while the city hunts.
    if (map && (map !== 'j_mabreska' || game.cond('!fled|returned'))) visit(game, { map, mark })
  }

  function strollAbout(): void {
    game.loadMap(oneOf(withinReach(game)))
    playOut()
    // Kept to notice when a conversation has moved the player elsewhere. The rest of this map's
    // list is then skipped, as those people are no longer around.
    const { map } = game
    for (const ent of map.ents) {
      const speaks = ent.kind === 'npc' || (ent.kind === 'prop' && ent.def.obj === 'none')
      // Visibility is asked anew for each one, because an earlier talk may have changed it. The
      // roll comes last, so it is spent only on those who could be addressed, and about three in
      // ten of them are passed by.
      if (!speaks || game.map !== map || !game.visible(ent) || roll() < 0.3) continue
      if (ent.kind === 'npc') game.talkTo(ent)
      else useProp(game, ent, false)
      playOut()
    }
  }

  const left = () => ERRANDS.filter((id) => game.state.quests[id] !== 'done')
  for (; turn < MOST_TURNS && (left().length || !game.state.flags.fm2_done); turn++) {
    for (const thread of chatSync(game)) chatAuto(game, thread)
    // Once the story is done no roll is spent here, and the turns are shared 40 to 60 between
    // errands and strolls.
    if (!game.state.flags.fm2_done && roll() < haste) follow(game)
    else if (roll() < 0.4) runErrand()
    else strollAbout()
    playOut()
    game.events.length = 0
  }
  // Comparing the objective and the unfinished errands as one list makes a failure name exactly
  // what got stuck, including when the turns ran out.
  expect([game.state.obj, ...left()]).toEqual(['Ждать приглашения в дорогу'])
})
