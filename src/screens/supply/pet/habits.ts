// What the pet does while the party stands, and how it takes being touched.
import { wrap } from '../../../core/extend.ts'
import type { Random } from '../../../core/random.ts'
import { tileAhead } from '../../../world/field/obstacles.ts'
import { distance } from '../../../world/field/steps.ts'
import { Game } from '../../../world/game.ts'
import { DIRS, type Dir, type Tile } from '../../../world/map-def.ts'
import { petStats } from './owning.ts'
import { petBlocked, petFace, petLeader, petStep } from './steps.ts'
import { ACT_TIME, PET_TUNE, PETS, type PetAct, type PetDef, type PetFollower } from './table.ts'

/** Tiles from the hero within which the pet strolls, and minds who leads. */
const NEAR = 2
const CHANCE = { hiss: 0.5, love: 0.3 }
/** Seconds after the party has stopped in which the pet turns to the hero. */
const TURNING = { from: 0.4, to: 0.6 }
const USUAL_ACT_TIME = 1.5
/** The leader remarks on the first petting, and again after so many. */
const REMARK_EVERY = 3

const LOOKS: readonly Dir[] = ['left', 'right', 'down', 'up']
const STROLLS: readonly Dir[] = ['up', 'down', 'left', 'right']
const OPPOSITE: Readonly<Record<Dir, Dir>> = { up: 'down', down: 'up', left: 'right', right: 'left' }

function chooseAct({ acts, fire }: PetDef, rng: Random): PetAct | 'wander' {
  const pool = acts.filter(([act]) => fire || act !== 'sneeze')
  let rest = rng() * pool.reduce((sum, [, weight]) => sum + weight, 0)
  for (const [act, weight] of pool) {
    rest -= weight
    if (rest < 0) return act
  }
  return pool[0][0]
}

const restsOn = (pet: PetFollower, tile: Tile): boolean => pet.prog === 1 && !distance(pet, tile)

function petSay(pet: PetFollower, text: string): void {
  pet.say = text
  pet.sayT = PET_TUNE.sayFor
}

function petWander(game: Game, pet: PetFollower): void {
  const free = STROLLS.map((side) => ({ x: pet.x + DIRS[side][0], y: pet.y + DIRS[side][1] })).filter((tile) => {
    const away = distance(tile, game.player)
    return away > 0 && away <= NEAR && !petBlocked(game, tile.x, tile.y)
  })
  if (!free.length) return
  const { x, y } = game.rng.pick(free)
  petStep(pet, x, y, false)
}

export function petAct(game: Game, pet: PetFollower, act: PetAct): void {
  const def = PETS[pet.id]
  pet.act = act
  pet.actT = ACT_TIME[act] ?? USUAL_ACT_TIME
  if (act === 'hiss' || act === 'love') {
    petFace(game, pet)
    petSay(pet, game.rng.pick(act === 'hiss' ? def.hiss : def.purr))
  } else if (act === 'sneeze' || act === 'yawn' || act === 'groom') pet.dir = 'down'
  if (act === 'hiss' || act === 'sneeze') game.sfx(act)
}

/** The pet, when the hero could touch it now. */
export function petFront(game: Game): PetFollower | null {
  const { pet } = game
  return pet && !game.busy() && !game.player.moving && restsOn(pet, tileAhead(game)) ? pet : null
}

/** False when the pet doesn't rest on that tile. */
export function petTouch(game: Game, x: number, y: number): boolean {
  const { pet, rng } = game
  if (!pet || !restsOn(pet, { x, y })) return false
  const def = PETS[pet.id]
  const answer = (act: PetAct, lines: readonly string[], sound: 'meow' | 'purr'): void => {
    petAct(game, pet, act)
    petSay(pet, rng.pick(lines))
    game.sfx(sound)
  }
  pet.dir = OPPOSITE[game.player.dir]
  pet.still = 0
  if (pet.act === 'sleep') {
    answer('wake', def.sleepy, 'meow')
    return true
  }
  const leader = petLeader(game)
  const times = ++petStats(game, pet.id).pets
  if (def.fears.includes(leader)) petAct(game, pet, 'hiss')
  else answer('pet', def.purr, 'purr')
  const remarks = def.leader[leader]
  if (remarks && times % REMARK_EVERY === 1) game.toast(rng.pick(remarks))
  return true
}

export function petIdle(game: Game, pet: PetFollower, def: PetDef, dt: number): void {
  if (pet.act === 'sleep') return
  if (pet.act) {
    pet.actT -= dt
    if (pet.actT > 0) return
    pet.act = null
  }
  const { rng } = game
  const leader = petLeader(game)
  if (pet.still >= (def.lazy.includes(leader) ? PET_TUNE.lazySleep : PET_TUNE.sleepAfter)) {
    pet.act = 'sleep'
    pet.dir = 'down'
    return
  }
  if (pet.still > TURNING.from && pet.still < TURNING.to) petFace(game, pet)
  pet.next -= dt
  if (pet.next > 0) return
  pet.next = PET_TUNE.actMin + rng() * PET_TUNE.actRand
  if (game.busy()) return

  const near = distance(pet, game.player) <= NEAR
  if (near && def.fears.includes(leader) && rng.chance(CHANCE.hiss)) return petAct(game, pet, 'hiss')
  if (near && def.likes.includes(leader) && rng.chance(CHANCE.love)) return petAct(game, pet, 'love')
  const act = chooseAct(def, rng)
  if (act === 'wander') return petWander(game, pet)
  if (act === 'look') pet.dir = rng.pick(LOOKS)
  petAct(game, pet, act)
}

wrap(
  Game,
  'interact',
  (previous) =>
    function (options) {
      if (!petFront(this) || this.actable()) return previous.call(this, options)
      const { x, y } = tileAhead(this)
      return petTouch(this, x, y)
    },
)
