// The voyage as it may be played: in any order, with any answers, and with the page closed at any moment.
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { hash } from '../../../../core/math.ts'
import { useProp } from '../../../field/interaction.ts'
import { placePlayer } from '../../../field/loading.ts'
import { npcShown } from '../../../field/obstacles.ts'
import { Game } from '../../../game.ts'
import { missionTracked } from '../../../missions/missions.ts'
import { useSconce } from '../../../other-worlds/grethax/seals.ts'
import { questStep } from '../../../quests/current.ts'
import { recruit } from '../../../scenes/party.ts'
import { MAPS } from '../../../tables.ts'
import { answer, playTo } from '../../test-story.ts'
import { quests } from './quests.ts'

/**
 * Plays the missions of quests.ts through a whole Game, by fixed routes and by seeded random ones.
 * afterTheThaw prepares the start, openMissions tells what can be pursued, and pursue makes one
 * move towards a mission's current step, which usually leaves a script running. That script has to
 * be played out, by playTo or by playOut, before the next move. Progress lives in game.state
 * alone, so each test builds a game of its own. The ids come from the quests table, so a new
 * mission is covered as soon as it is added there.
 */
const MISSIONS = Object.keys(quests)
/**
 * The limit on turns for one seed. Running out raises no error by itself: the loop ends, and the
 * last expectation then lists the missions that aren't done.
 */
const MOST_TURNS = 3000

/**
 * Sets the flags of the earlier stories by hand instead of playing them, then adds the party and
 * boards the train. The fixed seed gives every game here the same start, so two plays with the
 * same answers can be compared.
 */
function afterTheThaw(): Game {
  const game = new Game({ seed: 1 })
  const passed = 'intro chaos doom express_intro departed queklim_arrive mabreska_intro underworld returned ending queklim_done'
  for (const flag of passed.split(' ')) game.state.flags[flag] = true
  for (const hero of ['dashas', 'veklaith', 'vaiho']) recruit(game, hero)
  game.loadMap('express', null, { silent: true })
  // Has to come after the flags, the heroes and the map. No test helper starts a mission by hand,
  // yet the random play expects an open one on its very first turn.
  game.missionTick()
  return game
}

/**
 * Keeps the order of the quests table, and play relies on it by taking the first entry: with
 * grethax_q10 and grethax_veklaith3 both open, it goes on with grethax_q10.
 */
const openMissions = (game: Game): string[] => MISSIONS.filter((id) => game.cond(`?${id}`))

/** Goes where a mission leads and does what is asked there. */
function pursue(game: Game, id: string): void {
  // 'lf_scale:n' gives the map lf_scale and the mark n. A bare 'express' leaves mark undefined, so
  // such a step has to start its script on arrival or behind a guide, or the search for an entity
  // below fails.
  const [map, mark] = questStep(game, id).at!.split(':')
  if (game.map.id !== map) game.loadMap(map)
  // Arriving can start a script by itself. That already is the move, and touching anything else
  // now would cut across it.
  if (game.busy()) return
  // While somebody leads the way, the player is set down on the guide before each tick, so the
  // guide can't lose them. A guide who gets nowhere is caught after 2000 ticks of 0.2, which is
  // 400 in game time.
  for (let i = 0; game.state.lf?.lead && !game.busy(); i++) {
    const guide = game.map.ents.find(({ kind }) => kind === 'leader')
    if (guide) placePlayer(game, guide.x, guide.y)
    game.update(0.2)
    expect(i, id).toBeLessThan(2000)
  }
  if (game.busy()) return
  // Visibility counts as well as the mark, since an entity hidden at this stage is nothing a
  // player could use.
  const ent = game.map.ents.find((ent) => 'ch' in ent && ent.ch === mark && game.visible(ent))
  expect(ent, `${id} at ${map}:${mark}`).toBeDefined()
  // Only grethax_q10 gets a seal here, false standing for the rest. It is low until the flag
  // lf_seal_low is set and high afterwards, so two calls of pursue are needed to break both.
  const seal = id === 'grethax_q10' && (game.state.flags.lf_seal_low ? 'high' : 'low')
  if (seal) {
    // The number is the outer loop because lamps must be lit from 1 to 4, whatever order the map
    // lists them in.
    for (const n of [1, 2, 3, 4]) {
      for (const lamp of game.map.ents)
        if (lamp.kind === 'sconce' && lamp.def.seal === seal && lamp.def.n === n) useSconce(game, lamp)
    }
  } else if (ent?.kind === 'pyxis') game.runScript((ent.def as { then: string }).then, { again: true })
  else if (ent?.kind === 'npc') game.talkTo(ent)
  else if (ent?.kind === 'prop') useProp(game, ent, false)
  else if (ent?.kind === 'trigger') game.runScript(ent.def.script, { again: true })
  // Whatever was used must have set something going. A mark that stays silent would leave the
  // mission stuck, and the message names the mission and the step.
  expect(game.busy(), `${id}: ${questStep(game, id).text}`).toBe(true)
}

/**
 * One full play up to lf_done from a new game. The same pick gives the same answers, so closing is
 * the only difference between the two runs compared below.
 */
const play = (pick: number, closing = false): Game =>
  playTo('lf_done', afterTheThaw(), { pick, closing, go: (game) => pursue(game, openMissions(game)[0]) })

test('the train is the goal until somebody has looked who sits there', () => {
  const game = afterTheThaw()
  game.state.flags.fm2_done = true
  game.state.obj = 'Ждать приглашения в дорогу'
  // Read before the mission moves on, as the same call has to give two answers: the train while
  // the sofa is still to be looked at, and null once the step is quainyk.
  const goal = game.objTarget()
  game.setQuest('grethax_q1', 'quainyk')
  expect([goal, game.objTarget()]).toEqual([{ map: 'express' }, null])
})

test('who stands elsewhere for a while is looked for there', () => {
  const game = afterTheThaw()
  game.setQuest('hook_foreman', 'ask')
  const cook = ['buyers', 'bid', 'done'].map((step) => {
    // Only hook_gift moves; hook_foreman stays at ask throughout. Its target must still change, to
    // the capital mark during bid and back to the small one afterwards.
    game.setQuest('hook_gift', step)
    return game.questTarget('hook_foreman')?.mark
  })
  expect(cook).toEqual(['k', 'К', 'k'])
})

test('a main mission is followed from its beginning, and at its end the main line again', () => {
  const game = afterTheThaw()
  // The calls share one game and their steps add up, so the expectations below depend on the order
  // in which they are made.
  const shown = (id: string, step: string): string | undefined => {
    game.setQuest(id, step)
    return missionTracked(game)?.id
  }
  // Starting a companion mission doesn't take the lead from a main one: grethax_veklaith3 is at
  // altar, and grethax_q9 is still the one shown.
  expect([shown('grethax_q9', 'crate'), shown('grethax_veklaith3', 'altar')]).toEqual(['grethax_q9', 'grethax_q9'])
  // Finishing grethax_q9 passes the lead to grethax_q10. After that the answer is main, although
  // grethax_veklaith3 is still open.
  expect([shown('grethax_q9', 'done'), shown('grethax_q10', 'done')]).toEqual(['grethax_q10', 'main'])
  expect(shown('grethax_veklaith4', 'done')).toBe('grethax_q11')
})

test('a page that is closed anywhere strands nothing and pays nothing twice', () => {
  // The same answers twice, the second time with the page closed along the way. The uninterrupted
  // run is the measure, so no sums need to be written down here.
  const [plain, broken] = [play(0).state, play(0, true).state]
  expect([broken.quests, broken.flags.lf_done]).toEqual([plain.quests, true])
  // Missions that end alike could still have paid twice; credits, jade and items would then
  // differ.
  expect([broken.credits, broken.jade, broken.inv.items]).toEqual([plain.credits, plain.jade, plain.inv.items])
  // The presents have left for the shore; a cake has not.
  expect(['lf_chest', 'lf_letter', 'lf_blend', 'lf_tovrinpic', 'lf_songcake'].map((id) => plain.inv.items[id])).toEqual([
    ...Array(4).fill(undefined),
    1,
  ])
})

/**
 * The train's maps lack the lf_ prefix by which the ship's maps are recognised, so they are listed
 * by name.
 */
const TRAIN = ['express', 'express_cabin']

/** They have many faces. */
const ANYBODY = new Set(['narrator', 'knight', 'xz_man', 'xz_woman', 'xz_elder'])
/**
 * Two ids for one person. Without this, drefledux on one map and veklaith on another would pass as
 * two people.
 */
const SAME: Readonly<Record<string, string>> = { drefledux: 'veklaith' }

/** Who stands about more than once on the maps of the train and the ship. */
function doubles(game: Game): string[] {
  // Shared by all the maps, so a person is caught on two maps as well as twice on one. The first
  // sighting is only noted; each later one is reported with its map.
  const seen = new Set<string>()
  // Goes through the table of maps and not the loaded one, so the whole voyage is checked against
  // the present state without travelling anywhere.
  return Object.entries(MAPS).flatMap(([id, { marks = {} }]) => {
    if (!id.startsWith('lf_') && !TRAIN.includes(id)) return []
    return Object.values(marks).flatMap((mark) => {
      // An NPC counts only if it is shown in the present state. Marks with a visitor are left out,
      // and anything else becomes an empty name that the next line drops.
      const who = mark.type === 'npc' && mark.visitor === undefined && npcShown(game, mark) ? (mark.who ?? '') : ''
      if (!who || ANYBODY.has(who)) return []
      const person = SAME[who] ?? who
      const again = seen.has(person)
      seen.add(person)
      return again ? `${person} at ${id}` : []
    })
  })
}

/** The ship's maps that open doors and skiffs lead to. */
function withinReach(game: Game): string[] {
  const maps = new Set(game.state.flags.lf_arrived ? [...TRAIN, 'lf_cloud'] : TRAIN)
  // A Set being looped over also visits members added on the way, and each only once. So this
  // single loop follows exits of exits until nothing new turns up, even where maps lead back to
  // each other.
  for (const map of maps) {
    for (const mark of Object.values(MAPS[map].marks ?? {})) {
      if (mark.type !== 'exit' || !game.cond(mark.need)) continue
      // The exit's own destination is put in the same shape as the rows of a lift, so one check
      // serves both. It brings no need of its own, since mark.need was tested just above.
      for (const [to, , need] of [...(mark.lift ?? []), [mark.to ?? '', '', ''] as const]) {
        if (to.startsWith('lf_') && game.cond(need)) maps.add(to)
      }
    }
  }
  return [...maps]
}

test.each([1, 2, 3, 4])('whatever is done first, every mission ends, and nobody is in two places (seed %i)', (seed) => {
  const game = afterTheThaw()
  let rolls = 0
  // Each call hashes the seed with the next number, so a failing seed plays out the same way
  // again. One more roll anywhere shifts all that follow.
  const roll = () => hash(seed, ++rolls, 7)
  // With five entries and a roll of 0.73, 3.65 is cut to index 3. An empty list gives undefined,
  // which the check on the chosen mission below turns into a failure.
  const oneOf = <T>(list: readonly T[]): T => list[Math.floor(roll() * list.length)]
  // Keeps the order in which steps were first seen, so its last entry tells in a failure message
  // how far the play had come.
  const reached = new Set<string>()

  function playOut(): void {
    for (let steps = 0; game.busy(); steps++) {
      const { pending } = game
      // A script that keeps returning to the same choice would hang the test; here it fails with
      // the script's name instead.
      expect(steps, game.script?.name).toBeLessThan(2000)
      answer(game, pending?.type === 'choice' ? Math.floor(roll() * pending.options.length) : 0)
    }
    // Noted after each script, not after each answer, so a step that a script passes straight
    // through isn't recorded.
    for (const id of MISSIONS) {
      const step = game.state.quests[id]
      if (step) reached.add(`${id} ${step}`)
    }
    // To the vote they hurry ahead of the hero.
    if (game.state.quests.grethax_q1 !== 'vote') expect(doubles(game), [...reached].at(-1)).toEqual([])
  }

  function strollAbout(): void {
    game.loadMap(oneOf(withinReach(game)))
    // Loading a map may start a script, which must end before anybody is spoken to.
    playOut()
    const { map } = game
    for (const ent of map.ents) {
      const speaks = ent.kind === 'npc' || (ent.kind === 'prop' && ent.def.obj === 'none')
      // A conversation can move the party to another map. The entities of this loop then belong to
      // the map left behind, and the rest are passed over. Of those that can be spoken to, about
      // half are skipped by the roll.
      if (!speaks || game.map !== map || !game.visible(ent) || roll() < 0.5) continue
      if (ent.kind === 'npc') game.talkTo(ent)
      else useProp(game, ent, false)
      playOut()
    }
  }

  for (let turn = 0; turn < MOST_TURNS && !game.state.flags.lf_done; turn++) {
    const mission = oneOf(openMissions(game))
    // Before lf_done there must be something to pursue at every turn. An empty choice here means
    // the story has run into a dead end.
    expect(mission, [...reached].at(-1)).toBeDefined()
    const [map] = questStep(game, mission).at!.split(':')
    // pursue jumps to the map without using doors, so it would hide a closed way. This makes sure
    // beforehand that exits and skiffs really lead there.
    expect(withinReach(game), `${mission}: ${questStep(game, mission).text}`).toContain(map)
    if (roll() < 0.5) pursue(game, mission)
    else strollAbout()
    playOut()
    // Nothing in this test reads the events, so they are emptied each turn rather than piling up
    // over a long play.
    game.events.length = 0
  }
  // Reaching lf_done isn't enough: the companion missions must be finished too, whatever order the
  // rolls took. Naming those left over says more than a count would.
  expect(MISSIONS.filter((id) => game.state.quests[id] !== 'done')).toEqual([])
})
