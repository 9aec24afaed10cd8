// For tests: plays the story without a page, by going where the objective leads and winning every fight.
import { expect } from 'vitest'
import { useProp } from '../field/interaction.ts'
import { Game } from '../game.ts'
import { advanceScript } from '../scenes/begin.ts'

const WON = {
  win: true,
  fled: false,
  allies: [],
  fusions: [],
  reward: { exp: 0, credits: 0, jade: 0, drops: [], gifts: [], contacts: [], foes: [] },
}

/** Wins the fight, solves the puzzle, or gives the answer of this number. */
export function answer(game: Game, pick = 0): void {
  if (game.battle) {
    Object.assign(game.battle, { over: true, result: WON })
    game.endBattle()
  } else if (game.pending) game.resume(game.pending.type === 'choice' ? pick : true)
  advanceScript(game)
}

/** Plays what has begun to its end, with the first answer to every question, and gives up the puzzles that `solves` refuses. */
export function playOn(game: Game, solves = (_puzzle: string) => true): void {
  for (let i = 0; game.busy() && i < 200; i++) {
    const { pending } = game
    if (pending?.type === 'ui' && ['magflow', 'carts'].includes(pending.ui)) game.resume(solves(pending.id!))
    else answer(game)
  }
}

/** Goes to a mark and plays what it has to offer. */
export function visit(
  game: Game,
  { map, mark }: { map: string; mark?: string | null },
  solves?: (puzzle: string) => boolean,
): void {
  game.loadMap(map)
  playOn(game)
  const ent = game.map.ents.find((ent) => 'ch' in ent && ent.ch === mark && game.visible(ent))
  expect(ent, `${map}:${mark}`).toBeDefined()
  if (ent?.kind === 'npc') game.talkTo(ent)
  else if (ent?.kind === 'prop') useProp(game, ent, false)
  playOn(game, solves)
}

/** Goes where the objective leads and uses what is there. */
export function follow(game: Game): void {
  const { map, mark } = game.objTarget()!
  if (game.map.id !== map) game.loadMap(map)
  if (game.busy()) return
  const ent = game.map.ents.find((ent) => 'ch' in ent && ent.ch === mark && game.visible(ent))
  if (ent?.kind === 'npc') game.talkTo(ent)
  else if (ent?.kind === 'prop') useProp(game, ent, false)
  else if (ent?.kind === 'trigger') game.runScript(ent.def.script, { again: true })
  else if (ent?.kind === 'exit' && ent.def.to && game.cond(ent.def.need)) game.loadMap(ent.def.to, ent.def.at)
  expect(game.busy(), game.state.obj).toBe(true)
}

/** Plays on until the flag is set, with `go` to begin what comes next. With `closing`, the page is closed once at every line, question and fight. */
export function playTo(flag: string, start: Game, { pick = 0, closing = false, go = follow } = {}): Game {
  let game = start
  const closed = new Set<string>()
  for (let turn = 0; turn < 50_000 && (game.busy() || !game.state.flags[flag]); turn++) {
    const place = `${game.script?.name} ${game.script?.pc}`
    if (!game.busy()) go(game)
    else if (closing && !closed.has(place)) {
      closed.add(place)
      game = new Game({ seed: 1, state: JSON.parse(JSON.stringify(game.serialize())) })
      advanceScript(game)
    } else answer(game, pick)
  }
  return game
}
