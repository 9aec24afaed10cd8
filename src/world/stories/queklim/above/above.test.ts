/*
 * Plays the side stories of the planet's surface through a real `Game` and checks which scripts
 * run, what they pay and who is present. `visiting` builds a game at a chosen point of the story
 * by setting flags, `use` loads a map, starts what stands at a mark and answers until the scene is
 * over, and `standing` finds that somebody on the map now loaded. State stays in the one `game`
 * between calls, so within a test the order of the visits is part of what is checked.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { barkLine } from '../../../field/bystanders.ts'
import { useProp } from '../../../field/interaction.ts'
import { placePlayer } from '../../../field/loading.ts'
import { Game } from '../../../game.ts'
import { MAPS } from '../../../tables.ts'
import { answer } from '../../test-story.ts'
import { quests } from './quests.ts'

/**
 * Takes further flags as one string separated by single spaces and adds them to the common ones,
 * so a test names only what sets its moment apart.
 */
function visiting(flags: string): Game {
  const game = new Game({ seed: 1 })
  for (const flag of `intro doom express_intro departed queklim_arrive plains_met mabreska_intro ${flags}`.split(' '))
    game.state.flags[flag] = true
  // The main missions pay for these flags.
  game.missionTick()
  // Settling the missions here, before the game is handed out, keeps their pay out of any credits
  // a test measures afterwards.
  return game
}

/**
 * Looks only at the map loaded last, and skips whatever is hidden at this point of the story.
 * `undefined` can therefore mean either that the mark has nobody or that its owner is not visible
 * now; the tests below rely on the second. The `'ch' in ent` check is needed because not every
 * kind of entity has a mark.
 */
const standing = (game: Game, mark: string) => game.map.ents.find((ent) => 'ch' in ent && ent.ch === mark && game.visible(ent))

/** Uses what stands at a mark and plays the scene out. Tells which scripts ran. */
function use(game: Game, map: string, mark: string, pick = 0): string[] {
  // The map is loaded anew on each call, even when it is the current one, so the lookup that
  // follows works on the entities of that map and not on those of the previous visit.
  game.loadMap(map, null, { silent: true })
  const ent = standing(game, mark)
  // The message names the map and the mark, since a bare `undefined` would not tell which of
  // several visits failed.
  expect(ent, `${map}:${mark}`).toBeDefined()
  if (ent?.kind === 'npc') game.talkTo(ent)
  else if (ent?.kind === 'prop') useProp(game, ent, false)
  // A set keeps the order of first appearance, so element 0 of the result is the script that
  // started first, and a script that takes many turns is listed once.
  const ran = new Set<string>()
  // The limit of 200 turns stops a scene that never ends from hanging the run. Reaching it raises
  // no error here: the names gathered so far are returned, and the caller's own expectations have
  // to notice.
  for (let i = 0; game.busy() && i < 200; i++) {
    // The name is noted before the answer is given, because that answer may finish the script or
    // lead into another.
    if (game.script) ran.add(game.script.name)
    answer(game, pick)
  }
  return [...ran]
}

// Each quest is played twice, picking answer 0 throughout and then answer 1, so that neither
// choice can leave it stuck. `as const` keeps the quest ids as literal types, which lets
// `quests[quest]` be indexed without a cast.
test.each([
  ['mu_first', 'j_museum', 'd', 0],
  ['mu_first', 'j_museum', 'd', 1],
  ['bf_patch', 'j_plains', 'b', 0],
  ['bf_patch', 'j_plains', 'b', 1],
] as const)('%s is given at %s:%s, leads to its end and pays once (answers %i)', (quest, map, giver, pick) => {
  const game = visiting('baifam_met returned')
  // Read before the giver is first spoken to, so the difference at the end covers the whole quest.
  const { credits } = game.state
  use(game, map, giver, pick)
  // Follows the game's own pointer from step to step instead of a fixed route. Eight turns are the
  // ceiling; a quest still open after that fails below, with its current state shown in place of
  // `done`.
  for (let turn = 0; turn < 8 && game.state.quests[quest] !== 'done'; turn++) {
    const target = game.questTarget()!
    use(game, target.map, target.mark!, pick)
  }
  // One more talk with the giver after the quest is done. If the reward were paid again, the
  // difference in credits would be twice the expected sum.
  use(game, map, giver, pick)
  expect([game.state.quests[quest], game.state.credits - credits]).toEqual(['done', quests[quest].reward.credits])
})

// `returned` is left out here, unlike in the test above, and `memory1` is set only near the end,
// so the effect of that flag can be seen by itself.
test('the stakes go in in any order, each once, and Baifam hears of her fire only from somebody who has seen it', () => {
  const game = visiting('baifam_met')
  use(game, 'j_plains', 'b')
  for (const map of ['j_pregulast', 'j_plains', 'j_restricted']) {
    // Checked before each stake, so the quest must still be on this step after the first and the
    // second one. The order of the maps differs from none in particular: the giver's own map comes
    // in the middle.
    expect(game.state.quests.bf_patch).toBe('stakes')
    use(game, map, 'z')
    // The map is still the one that `use` loaded, so this shows that the stake vanishes at once,
    // without leaving and coming back.
    expect(standing(game, 'z')).toBeUndefined()
  }
  // The closing scene plays on the first visit after the third stake, and the next visit falls
  // back to her ordinary talk, which proves that the ending does not repeat.
  expect(use(game, 'j_plains', 'b')).toEqual(['bf_patch_end'])
  expect(use(game, 'j_plains', 'b')).toEqual(['j_baifam'])
  game.state.flags.memory1 = true
  // The two calls in the array run from left to right, so the first visit must play `bf_carter`
  // and the second must find it already spent.
  expect([use(game, 'j_plains', 'b'), use(game, 'j_plains', 'b')]).toEqual([['bf_carter'], ['j_baifam']])
})

test('the scenes of other stories come before the talk of the traders', () => {
  const game = visiting('returned ending stamp_asked')
  game.setQuest('ri_screen', 'parcel')
  // Only the first script of each visit is compared. What may follow it in the same conversation
  // is left open, since the test is about which scene takes precedence.
  expect([use(game, 'j_mabreska', 'q')[0], use(game, 'j_mabreska', 'j')[0]]).toEqual(['ri_screen_parcel', 'j_cert1'])
})

// The three rows are successive moments: one line early on, silence once `returned` is set, and
// another line when `ending` joins it. `undefined` is the expected value for silence, because
// `barkLine(game)?.text` yields it when there is no line. The texts are compared in Russian, as
// written in the source.
test.each([
  ['fort_met', 'Я старше праздника.'],
  ['returned', undefined],
  ['returned ending', 'Я всё равно старше праздника!'],
])('what is said in passing follows the story (%s)', (flags, heard) => {
  const game = visiting(flags)
  game.loadMap('j_mabreska', null, { silent: true })
  const child = standing(game, 'x')!
  // The player is put on the tile next to the child without talking to them, and a single short
  // update then gives the game its chance to pick a remark.
  placePlayer(game, child.x, child.y - 1)
  game.update(0.1)
  expect(barkLine(game)?.text).toBe(heard)
})

// Compares the marks declared for a map with the entities really created from it, for maps whose
// id starts with `j_`. Visibility is not asked about, so somebody hidden at this moment of the
// story still counts as present.
test('everybody who is written into a map of the surface stands on it', () => {
  const game = visiting('fled')
  const absent = Object.keys(MAPS)
    .filter((map) => map.startsWith('j_'))
    .flatMap((map) => {
      game.loadMap(map, null, { silent: true })
      // Returning an empty array for other kinds makes `flatMap` drop them, leaving a flat list of
      // marks.
      const placed = game.map.ents.flatMap((ent) => (ent.kind === 'npc' || ent.kind === 'prop' ? ent.ch : []))
      return Object.entries(MAPS[map].marks ?? {})
        .filter(([mark, { type }]) => (type === 'npc' || type === 'prop') && !placed.includes(mark))
        .map(([mark]) => `${map}:${mark}`)
    })
  // Each missing entry reads as map and mark, so a failure lists all the gaps at once instead of
  // stopping at the first.
  expect(absent).toEqual([])
})
