import { expect, test } from 'vitest'
import '../../load.ts'
import { finishBattle } from '../../battle/screen/outcome.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { rangeOf } from '../../modes/range/record.ts'
import { vuskBegin, vuskFight } from '../../modes/vusk/run.ts'
import { yurmFight } from '../../modes/yurm/run/fight.ts'
import { yurmNew } from '../../modes/yurm/run/lifecycle.ts'
import { visitWhy } from '../../online/visits/session.ts'
import { useUi } from '../../shell/test-ui.ts'
import { destinations } from '../../world/travel/travel.ts'
import { startTutorialTrial } from '../databank/tutorial/trials.ts'
import { replayWhy } from '../navigation/atlas/replay/stage.ts'
import { guideEnter } from '../navigation/guide/travel.ts'
import { outmatched } from './test-defeat.ts'

const it = useUi()

test('a party that lost a fight of the story can grow before its next try', () => {
  const { ui, press } = it
  const game = outmatched()
  ui.game = game
  ui.drainGameEvents()
  while (!game.battle!.over) autoStep(game.battle!)
  finishBattle(ui)

  // Nothing else begins before the fight is won, whatever its window leads to.
  Object.assign(game.state.flags, { vusk_met: true, drelm_open: true })
  vuskBegin(game, 1)
  yurmNew(game, { seed: 7 })
  rangeOf(game).waves[0] = [{ id: 'reaver', lvl: 5 }]
  const begun = [
    game.startCalyx('cx_exp', 0, 2),
    vuskFight(game),
    yurmFight(game),
    game.rangeFight(),
    startTutorialTrial(game, 'guard'),
  ]
  expect(begun.filter(Boolean)).toEqual([])
  expect([destinations(game), replayWhy(ui), visitWhy(ui)]).toEqual([[], 'Сначала закончите бой', 'Сначала закончите бой'])
  guideEnter(ui, { kind: 'vusk', id: '', open: true, why: null })
  expect([ui.mode, game.fighting(), it.toasts().at(-1)]).toEqual(['battle', true, 'Сначала закончите бой'])

  press('KeyC')
  ui.render()
  expect(ui.top()?.name).toBe('characters')
  for (const key of game.state.party) game.applyUp(key, 20)
  press('Escape Enter')
  expect(game.battle?.allies.map(({ lvl }) => lvl)).toEqual([20, 20, 20])
  expect(game.battleCtx?.encId).toBe('tresodrun')
})
