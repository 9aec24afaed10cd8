// The pet on the field: where it turns up, and how it walks the hero's trail. It stands in nobody's way.
import { wrap } from '../../../core/extend.ts'
import { carryOn, distance } from '../../../world/field/steps.ts'
import { Game } from '../../../world/game.ts'
import { DIRS, type Dir, type Tile } from '../../../world/map-def.ts'
import { speedMul } from '../../../world/other-worlds/baitre/swap.ts'
import { petIdle } from './habits.ts'
import { petOut, petStats } from './owning.ts'
import { petBlocked, petLeader, petStep, restingOn } from './steps.ts'
import { PET_TUNE, PETS, type PetFollower } from './table.ts'

const FIRST_ACT_AFTER = 2

/** Where a pet looks for a place, by the hero's facing: at the sides, then behind, then ahead. */
const PLACES: Readonly<Record<Dir, readonly Dir[]>> = {
  down: ['left', 'right', 'up', 'down'],
  up: ['right', 'left', 'down', 'up'],
  left: ['down', 'up', 'right', 'left'],
  right: ['up', 'down', 'left', 'right'],
}

/** The hero has moved on: the tile left behind joins the trail. */
function noteStep(pet: PetFollower, hero: Tile): void {
  const left = { x: pet.px, y: pet.py }
  if (pet.prog < 1 || distance(pet, left)) pet.trail.push(left)
  pet.px = hero.x
  pet.py = hero.y
  pet.still = 0
  if (pet.act === 'sleep' || pet.act === 'pet' || pet.act === 'love') pet.act = null
}

function walkOn(game: Game, pet: PetFollower, gap: number, dt: number): void {
  const lag = Math.max(0, pet.trail.length - gap + 1)
  if (!carryOn(pet, dt * PET_TUNE.speed * (1 + lag * PET_TUNE.rush) * speedMul(game))) return
  if (pet.walked) petStats(game, pet.id).steps++
  pet.walked = false
}

function follow(game: Game, pet: PetFollower, tile: Tile): void {
  if (!distance(tile, game.player)) return
  petStep(pet, tile.x, tile.y, true)
  pet.fly = PETS[pet.id].fly && pet.trail.length >= PET_TUNE.flyFrom
  pet.act = null
}

function petHidden(game: Game, id: string): boolean {
  return !!game.state.quov || game.map.id === PETS[id].home
}

/** How many tiles it stays behind the hero. */
function petGap(game: Game, id: string): number {
  return PETS[id].fears.includes(petLeader(game)) ? 2 : 1
}

/** Beside the hero; with no tile free, at the hero's feet. */
function petSpawn(game: Game, id: string): PetFollower {
  const { player } = game
  const around = PLACES[player.dir].map((side) => ({ x: player.x + DIRS[side][0], y: player.y + DIRS[side][1] }))
  return {
    ...restingOn(around.find(({ x, y }) => !petBlocked(game, x, y)) ?? player),
    id,
    map: game.map.id,
    dir: player.dir,
    px: player.x,
    py: player.y,
    trail: [],
    still: 0,
    act: null,
    actT: 0,
    next: FIRST_ACT_AFTER,
    fly: false,
    say: null,
    sayT: 0,
    walked: false,
  }
}

export function updatePet(game: Game, dt: number): void {
  const { player, map } = game
  const id = petOut(game)
  if (!id || !map || petHidden(game, id)) {
    game.pet = null
    return
  }
  if (game.pet?.id !== id || game.pet.map !== map.id || distance(game.pet, player) > PET_TUNE.lost) game.pet = petSpawn(game, id)
  const { pet } = game
  const { trail } = pet
  if (pet.sayT > 0) pet.sayT -= dt
  if (pet.sayT <= 0) pet.say = null
  if (player.x !== pet.px || player.y !== pet.py) noteStep(pet, player)
  else if (!player.moving && !game.busy()) pet.still += dt

  const gap = petGap(game, id)
  if (pet.prog < 1) return walkOn(game, pet, gap, dt)
  while (trail.length && !distance(trail[0], pet)) trail.shift()
  if (trail.length >= gap) return follow(game, pet, trail.shift()!)
  pet.fly = false
  petIdle(game, pet, PETS[id], dt)
}

wrap(
  Game,
  'update',
  (previous) =>
    function (seconds, input) {
      if (!this.battle) updatePet(this, seconds)
      previous.call(this, seconds, input)
    },
)

declare module '../../../world/game.ts' {
  interface Game {
    pet?: PetFollower | null
  }
}
