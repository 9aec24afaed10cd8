/*
 * Plays the `room_home` quest through and checks which step it stands on after each move. `follow`
 * visits the place that the current step names, `buildUpTo` works shifts and builds, and both
 * return the step that results, so a chain of moves fits in one array. Array items are evaluated
 * left to right, so their order is the order of play, and a fund read last sees the moves before
 * it. Each test starts from its own game out of `withRoom`.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { chatThread } from '../../../../world/chats/chats.ts'
import type { Game } from '../../../../world/game.ts'
import { questStep } from '../../../../world/quests/current.ts'
import { playOn, visit } from '../../../../world/stories/test-story.ts'
import { roomCanBuild, roomStars } from '../rules/furnishing.ts'
import { roomStartEarly } from '../rules/progress.ts'
import { roomOf } from '../rules/record.ts'
import { ALL_BUILDS, withRoom, workShift } from '../test-room.ts'

/** Goes where the quest points. */
function follow(game: Game): string {
  // A step's `at` reads "map:mark". The `!` holds only while the quest has somewhere to point: on
  // a step without `at` the split throws and the test fails here.
  const [map, mark] = questStep(game, 'room_home').at!.split(':')
  visit(game, { map, mark })
  return game.state.quests.room_home
}

/**
 * Brings the room to `stars` builds and returns the quest step. One build is taken to be one star,
 * and the builds so far to be the head of `ALL_BUILDS`, so the star count is also the index of the
 * next one. With 1 star and a target of 14 the slice holds indexes 1 to 13; with the target
 * already reached it is empty and nothing happens.
 */
function buildUpTo(game: Game, stars: number): string {
  for (const id of ALL_BUILDS.slice(roomStars(game), stars)) {
    // Works as many shifts as this one build needs, perhaps none. The loop ends only if shifts are
    // what the build lacks; a build barred for another reason would hang the test.
    while (!roomCanBuild(game, id)) workShift(game)
    game.buildRoomItem(id)
  }
  return game.state.quests.room_home
}

test('after the snow world the stairs lead to a room, and the room to a housewarming', () => {
  const game = withRoom({}, 'departed ending')
  expect(game.cond('?room_home=talk')).toBe(true)
  follow(game)
  expect(game.map.id).toBe('express_room')
  expect([follow(game), follow(game), roomOf(game.state).fund]).toEqual(['clean', 'build', 20000])
  expect(buildUpTo(game, 1)).toBe('duty')
  // Both sides of a threshold: 14 stars still leave the quest at `renovate`, and the fifteenth,
  // half of the thirty, moves it to `inspect`.
  expect([buildUpTo(game, 14), buildUpTo(game, 15)]).toEqual(['renovate', 'inspect'])
  // Taken after the fifteenth build, so that the difference below is the payment of the inspection
  // alone, whatever the shifts have left over.
  const { fund } = roomOf(game.state)
  expect([follow(game), roomOf(game.state).fund - fund]).toEqual(['finish', 30000])
  expect([buildUpTo(game, 29), buildUpTo(game, 30), follow(game)]).toEqual(['finish', 'party', 'done'])
  expect(game.state.flags.room_done).toBe(true)
  // The journal is about full when the room is.
  expect(roomOf(game.state).shifts).toBeGreaterThanOrEqual(11)
  // A balance check on costs and pay: raising the costs in the build table pushes the count of
  // shifts up towards this bound, and cheaper builds pull it down towards the other.
  expect(roomOf(game.state).shifts).toBeLessThanOrEqual(14)
})

test('an early start that builds everything first misses no scene and gets each grant once', () => {
  const game = withRoom({}, 'doom departed')
  // Called twice on purpose: the first call starts the quest, and the second must refuse.
  expect([roomStartEarly(game), roomStartEarly(game)]).toEqual([true, false])
  expect(chatThread(game, 'room_invite')).not.toBeNull()
  // Marks the first grant as already given before anything is built. The fund check further down
  // then shows that the `clean` step doesn't pay it again.
  game.state.flags.room_grant_1 = true
  // All thirty stars are there, yet the quest still stands at `clean`: building alone doesn't
  // carry it past a step that has to be visited.
  expect(buildUpTo(game, 30)).toBe('clean')
  const { fund } = roomOf(game.state)
  // With the room full, one visit goes from `clean` straight to `inspect`, and the next from
  // `inspect` to `party`. The steps `build`, `duty`, `renovate` and `finish`, which wait for work,
  // are passed over.
  expect([follow(game), follow(game), follow(game), follow(game)]).toEqual(['clean', 'inspect', 'party', 'done'])
  // Exactly the second grant. Had the first been paid again, the difference would be 50000.
  expect(roomOf(game.state).fund - fund).toBe(30000)
  // The filter keeps the order in which the recaps were recorded, so this checks the order of the
  // scenes as well as that none is missing or doubled.
  expect(game.state.recaps.filter((id) => id.startsWith('room_'))).toEqual([
    'room_talk',
    'room_talk:2',
    'room_inspect',
    'room_party',
  ])
})

test('before the invitation the stairs lead nowhere', () => {
  const game = withRoom({}, 'departed')
  // The same kind of visit that `follow` makes, but to a fixed mark, since here the quest isn't
  // yet there to point at one. The map must be unchanged after the scene has played on.
  visit(game, { map: 'express_party', mark: 't' })
  playOn(game)
  expect(game.map.id).toBe('express_party')
})
