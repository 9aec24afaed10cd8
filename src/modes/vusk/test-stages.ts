// The stages as players meet them, on auto-battle. `npm run balance -- memory` tells them.
import { playerWith } from '../../battle/test-story-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY } from '../../world/levels.ts'
import { vuskAbort, vuskBegin, vuskFight } from './run.ts'
import { ALL } from './stages.ts'
import { vusk, vuskSetTeam, vuskWeak } from './teams.ts'
import type { VuskClearSummary, VuskStage } from './types.ts'

/** Fights a stage to its end. Null when a battle of it is lost. */
export function fightStage(game: Game, n: number): VuskClearSummary | null {
  vuskBegin(game, n)
  for (;;) {
    const battle = vuskFight(game)!
    battle.start()
    while (!battle.over) autoStep(battle)
    const { next, clear } = game.endBattle()!.vusk!
    if (next === 'clear') return clear!
    if (!next) {
      vuskAbort(game)
      return null
    }
  }
}

/** Whom the story leaves, and whom its draws bring along. */
const STORY = ['grobrax', 'vaiho', 'dashas', 'veklaith', 'plagyl', 'bloklovar', 'zhiragan', 'hook']

const heals = (id: string): boolean => CHARS[id].path === 'gadrates'

/** For each node a healer and those who fit its foes, the rarest first. */
function chosen(stage: VuskStage): string[][] {
  const free = Object.keys(CHARS)
    .filter((id) => !id.startsWith('grobrax_'))
    .sort((a, b) => CHARS[b].rarity - CHARS[a].rarity)
  const take = (n: number, fits: (id: string) => boolean): string[] => {
    const taken = free.filter(fits).slice(0, n)
    for (const id of taken) free.splice(free.indexOf(id), 1)
    return taken
  }
  return stage.nodes.map((_, node) => {
    const weak = vuskWeak(stage, node)
    return [...take(1, heals), ...take(PARTY - 1, (id) => !heals(id) && weak.includes(CHARS[id].elem))]
  })
}

/** How a player comes to a stage: the share of the equipment of their level that they have, and how far they are above the foes. */
export const BUILDS = {
  /** As the story leaves them. */
  story: { gear: 0.3, above: 0 },
  /** With teams that were picked for the foes. */
  picked: { gear: 0.6, above: 0 },
  /** With such teams, and everything that can be had. */
  built: { gear: 1, above: 5 },
}

export function playerBefore(n: number, build: keyof typeof BUILDS, seed: number): Game {
  const stage = ALL[n - 1]
  const { gear, above } = BUILDS[build]
  const teams = build === 'story' ? [STORY.slice(0, PARTY), STORY.slice(PARTY)] : chosen(stage)
  const game = playerWith(teams.flat(), Math.min(MAX_LVL, stage.lvl + above), gear, seed)
  for (const flag of ['vusk_met', 'lf_thequenes_done']) game.state.flags[flag] = true
  if (stage.i > 1) vusk(game).st[n - 1] = { clear: true, stars: [true, true, true], best: 0 }
  for (const node of stage.nodes.keys()) vuskSetTeam(game, n, node, teams[node])
  return game
}
