// Ends the battle on the screen at once, for tests and look scenes.

import { finishBattle } from '../../../battle/screen/outcome.ts'
import type { UI } from '../../../shell/ui.ts'
import { placePlayer } from '../../../world/field/loading.ts'
import type { Game } from '../../../world/game.ts'

export function settle(ui: UI, how: 'win' | 'lose' | 'flee', wave = 0): void {
  const reward = { exp: 640, credits: 310, jade: 0, drops: [], gifts: [], contacts: [], foes: [] }
  const result = { win: how === 'win', fled: how === 'flee', reward, allies: [], fusions: [] }
  Object.assign(ui.game!.battle!, { over: true, wave, result })
  Object.assign(ui.bt!, { intro: 0, queue: [] })
  ui.bt!.chores.now.length = 0
  finishBattle(ui)
}

/** Puts the player before the golden flower in the snow fields, and says where that is. */
export function atFlower(game: Game): { x: number; y: number } {
  game.loadMap('j_plains', null, { silent: true })
  const flower = game.map!.ents.find((ent) => ent.kind === 'prop' && ent.def.calyx)!
  const [x, y] = [flower.x, flower.y + 1]
  placePlayer(game, x, y)
  game.player.dir = 'up'
  return { x, y }
}
