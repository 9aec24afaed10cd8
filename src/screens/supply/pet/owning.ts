// Buying a pet, taking it along, and what is counted of it.
import type { Game } from '../../../world/game.ts'
import { COLLECTIONS, count } from '../../../world/profile/sums.ts'
import { PETS, type PetLogEntry } from './table.ts'

COLLECTIONS.push({
  id: 'pets',
  at: 5,
  label: 'Питомцы',
  count: (game) => count(Object.keys(PETS), (id) => ownsPet(game, id)),
})

export function ownsPet(game: Game, id: string): boolean {
  return Object.hasOwn(PETS, id) && game.state.pets.includes(id)
}

/** The pet that walks with the party. */
export function petOut(game: Game): string | null {
  const { pet } = game.state
  return pet && ownsPet(game, pet) ? pet : null
}

/** False, and nothing changes, when the jade is short or the pet is owned already. A new pet waits on the train. */
export function buyPet(game: Game, id: string): boolean {
  const { state } = game
  if (!Object.hasOwn(PETS, id) || ownsPet(game, id) || state.jade < PETS[id].price) return false
  state.jade -= PETS[id].price
  state.pets.push(id)
  return true
}

/** Null leaves every pet on the train. */
export function setPet(game: Game, id: string | null): boolean {
  if (id !== null && !ownsPet(game, id)) return false
  game.state.pet = id
  game.pet = null
  return true
}

export function petStats(game: Game, id: string): PetLogEntry {
  const { petLog } = game.state
  petLog[id] ??= { steps: 0, pets: 0 }
  return petLog[id]
}
