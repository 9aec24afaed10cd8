// What the two cabinets of the train leave in a save: finished games, one under way in each, and all that came of them.

import { expect, test } from 'vitest'
import '../src/rules.ts'
import { playerWith } from '../src/battle/test-story-fights.ts'
import { playHeroes } from '../src/modes/hd/heroes/test-player.ts'
import { hdFinish } from '../src/modes/hd/run/results.ts'
import { hdArena, hdBreak, hdNew, hdSync, hdTake } from '../src/modes/hd/run/solo.ts'
import { yurmTakeEnv } from '../src/modes/yurm/envs/envs.ts'
import { yurmGo } from '../src/modes/yurm/run/choices.ts'
import { yurmNew } from '../src/modes/yurm/run/lifecycle.ts'
import { yurmBuy } from '../src/modes/yurm/run/shop.ts'
import { playChess } from '../src/modes/yurm/test-player.ts'
import { Game } from '../src/world/game.ts'
import { keepSave } from './keep-save.ts'
import { fightOut } from './voyager.ts'

const STEP = 1 / 30

const plain = (game: Game) => JSON.parse(JSON.stringify(game.serialize()))

/** Plays until so many waves are behind the heroes. */
function defend(game: Game, waves: number) {
  const arena = hdArena(game)!
  arena.onWave = (at) => hdSync(game, at)
  arena.onBreak = (at) => hdBreak(game, at)
  for (let t = 0; t < 3600 && arena.wave <= waves && !arena.over; t += STEP) {
    playHeroes(arena)
    arena.step()
    arena.events.length = 0
  }
  return arena
}

test('games at both cabinets are stored and loaded whole', () => {
  const { state } = playerWith(['grobrax', 'dashas', 'veklaith', 'kaiskyn'], 45, 0.6, 3)
  const { game } = playChess({ seed: 12, state, mode: 'quick', tier: 0, sub: 1, wise: true, past: true })
  yurmNew(game, { seed: 9, tier: 3, sub: 2 })
  yurmTakeEnv(game, 0)
  yurmBuy(game, 0)
  expect(yurmGo(game)).toBeUndefined()
  fightOut(game.battle!)
  game.endBattle()

  hdNew(game, { seed: 5, diff: 'easy' })
  hdTake(game, 1)
  hdFinish(game, defend(game, 1), true)
  hdNew(game, { seed: 77, diff: 'easy' })
  hdTake(game, 0)
  defend(game, 2)

  const { yurm, hd } = game.state
  expect([yurm?.run?.step, yurm?.hist.length, hd?.run?.wave, hd?.hist.length]).toEqual([1, expect.any(Number), 3, 1])
  const before = plain(game)
  expect(plain(new Game({ clock: () => game.now(), state: before }))).toEqual(before)
  keepSave(game)
})
