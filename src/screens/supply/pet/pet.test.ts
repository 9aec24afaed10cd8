import { expect, test } from 'vitest'
import '../../../rules.ts'
import { placePlayer } from '../../../world/field/loading.ts'
import { Game } from '../../../world/game.ts'
import type { Dir } from '../../../world/map-def.ts'
import { newRosterEntry, newState } from '../../../world/state.ts'
import { useTestWorld, yardGame } from '../../../world/test-world.ts'
import { updatePet } from './follower.ts'
import { petFront, petTouch } from './habits.ts'
import { buyPet, petOut, petStats, setPet } from './owning.ts'
import { petStep } from './steps.ts'
import { PETS } from './table.ts'

useTestWorld()

const FRAME = 1 / 60

function wait(game: Game, seconds: number): void {
  for (let frame = 0; frame < seconds * 60; frame++) game.update(FRAME)
}

function walk(game: Game, dir: Dir, steps: number): void {
  const end = game.player.step + steps
  for (let frame = 0; frame < steps * 15 && game.player.step < end; frame++) game.update(FRAME, { dir })
  wait(game, 0.7)
}

/** The hero stands in the yard at (3, 3) and faces the pet, which is on the left. */
function withPet(leader = 'rageplo'): Game {
  const game = yardGame()
  Object.assign(game.state, { pets: ['tolim'], pet: 'tolim', party: [leader], roster: { [leader]: newRosterEntry() } })
  placePlayer(game, 3, 3)
  game.player.dir = 'down'
  game.update(FRAME)
  game.player.dir = 'left'
  return game
}

const place = ({ pet }: Game) => pet && [pet.x, pet.y]
const heard = (game: Game) => game.events.splice(0).map((event) => (event.t === 'sfx' ? event.id : event.t))

test('a pet is bought whole or not at all, once, and only an owned one comes along', () => {
  const game = yardGame()
  const { state } = game
  state.jade = 1199
  expect([buyPet(game, 'tolim'), setPet(game, 'tolim'), state.jade, state.pets, state.pet]).toEqual([
    false,
    false,
    1199,
    [],
    null,
  ])
  state.jade = 2500
  expect(['constructor', 'tolim', 'tolim'].map((id) => buyPet(game, id))).toEqual([false, true, false])
  expect([state.jade, state.pets, petOut(game)]).toEqual([1300, ['tolim'], null])
})

test('a save with a pet that this version lacks, or with damaged counters, plays on', () => {
  const petLog = { tolim: { steps: 'many', pets: 4 }, other: 7 }
  const game = new Game({ state: { ...newState(), map: 't_yard', pets: ['tolim', 'dragon'], pet: 'dragon', petLog } })
  wait(game, 0.1)
  expect([game.pet, game.state.pets, petStats(game, 'tolim')]).toEqual([null, ['tolim', 'dragon'], { steps: 0, pets: 4 }])
})

test.each([
  ['rageplo', 1],
  ['zibek', 2],
])('behind %s it keeps a gap of %i, and counts its steps', (leader, gap) => {
  const game = withPet(leader)
  walk(game, 'right', 10)
  expect([place(game), petStats(game, 'tolim').steps]).toEqual([[13 - gap, 3], 11 - gap])
})

test('the hero walks through the pet, and talks to whoever stands on its tile', () => {
  const game = withPet()
  walk(game, 'left', 2)
  expect([game.player.x, place(game)]).toEqual([1, [2, 3]])
  placePlayer(game, 4, 1)
  game.player.dir = 'right'
  petStep(game.pet!, 5, 1, false)
  expect(place(game)).toEqual([5, 1])
  game.interact()
  expect([game.busy(), petStats(game, 'tolim').pets]).toEqual([true, 0])
})

test('left behind it flies, lost it turns up beside the hero', () => {
  const game = withPet()
  for (let x = 4; x < 10; x++) {
    placePlayer(game, x, 3)
    game.update(FRAME)
  }
  wait(game, 0.1)
  expect(game.pet!.fly).toBe(true)
  wait(game, 1)
  expect([place(game), game.pet!.fly]).toEqual([[8, 3], false])
  placePlayer(game, 14, 8)
  game.update(FRAME)
  expect(place(game)).toEqual([14, 9])
})

test('it changes maps with the hero, keeps off exits, and stays away at home', () => {
  const game = withPet()
  game.player.dir = 'down'
  game.loadMap('t_cellar', null, { x: 2, y: 1 })
  game.update(FRAME)
  expect(place(game)).toEqual([2, 2])
  game.loadMap(PETS.tolim.home, null, { x: 1, y: 1 })
  game.update(FRAME)
  expect(game.pet).toBeNull()
})

test.each([
  ['pugrigre', 9],
  ['grorax', 24],
])('with %s it sleeps after %i seconds, and a touch wakes it without counting', (leader, seconds) => {
  const game = withPet(leader)
  wait(game, seconds - 0.1)
  const pet = game.pet!
  expect(pet.act).not.toBe('sleep')
  wait(game, 2.6)
  expect(pet.act).toBe('sleep')
  game.events = []
  petTouch(game, pet.x, pet.y)
  expect([pet.act, pet.say, heard(game), petStats(game, 'tolim').pets]).toEqual(['wake', 'Мя-а...', ['meow'], 0])
})

test('in a scene it is quiet and stays awake', () => {
  const game = withPet('zibek')
  game.runScript('t_trigger')
  wait(game, 60)
  expect([heard(game), game.pet!.act, place(game), petFront(game)]).toEqual([[], null, [2, 3], null])
})

test.each([
  ['rageplo', ['groom', 'look', 'sneeze', 'yawn']],
  ['grorax', ['groom', 'look', 'love', 'sneeze', 'yawn']],
  ['zibek', ['groom', 'hiss', 'look', 'sneeze', 'yawn']],
])('idle beside %s it does its own things, and strolls only on free tiles nearby', (leader, acts) => {
  const game = withPet(leader)
  const pet = game.pet!
  const seen = new Set<string>()
  const tiles = new Set<string>()
  for (let i = 0; i < 20_000; i++) {
    pet.still = 1
    updatePet(game, 0.1)
    if (pet.act) seen.add(pet.act)
    tiles.add(`${pet.x},${pet.y}`)
  }
  expect([...seen].sort()).toEqual(acts)
  const free = ['1,3', '2,3', '2,2', '3,2', '3,1', '4,2', '4,3', '5,3', '3,4']
  expect([tiles.size > 3, [...tiles].filter((tile) => !free.includes(tile))]).toEqual([true, []])
})

test.each([
  ['grorax', 'pet', 'purr', [2, 1, 1, 2]],
  ['zibek', 'hiss', 'hiss', [2, 1, 1, 2]],
  ['grobrax', 'pet', 'purr', [1, 1, 1, 1]],
])('petted by %s it answers with %s; a leader who has words remarks on every third time', (leader, act, sound, counts) => {
  const game = withPet(leader)
  const answers = counts.map(() => game.interact() && heard(game)) as string[][]
  expect(answers).toEqual(counts.map((count) => [sound, 'toast'].slice(0, count)))
  expect([game.pet!.act, game.pet!.dir, petStats(game, 'tolim').pets]).toEqual([act, 'right', 4])
})
