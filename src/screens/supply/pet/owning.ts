// Buying a pet, taking it along, and what is counted of it.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { COLLECTIONS, count } from '../../../world/profile/sums.ts'
import { PETS, type PetLogEntry } from './table.ts'

COLLECTIONS.push({
  id: 'pets',
  at: 5,
  label: 'Питомцы',
  count: (game) => count(Object.keys(PETS), (id) => game.ownsPet(id)),
})

const owning = extend(Game, {
  ownsPet(id: string): boolean {
    return Object.hasOwn(PETS, id) && this.state.pets.includes(id)
  },

  /** The pet that walks with the party. */
  petOut(): string | null {
    const { pet } = this.state
    return pet && this.ownsPet(pet) ? pet : null
  },

  /** False, and nothing changes, when the jade is short or the pet is owned already. A new pet waits on the train. */
  buyPet(id: string): boolean {
    const { state } = this
    if (!Object.hasOwn(PETS, id) || this.ownsPet(id) || state.jade < PETS[id].price) return false
    state.jade -= PETS[id].price
    state.pets.push(id)
    return true
  },

  /** Null leaves every pet on the train. */
  setPet(id: string | null): boolean {
    if (id !== null && !this.ownsPet(id)) return false
    this.state.pet = id
    this.pet = null
    return true
  },

  petStats(id: string): PetLogEntry {
    const { petLog } = this.state
    petLog[id] ??= { steps: 0, pets: 0 }
    return petLog[id]
  },
})

type Owning = typeof owning
declare module '../../../world/game.ts' {
  interface Game extends Owning {}
}
