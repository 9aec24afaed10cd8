import { expect, test } from 'vitest'
import '../../load.ts'
import { useAbility } from '../../battle/abilities/abilities.ts'
import { foeTags, seeAll } from '../../battle/screen/hud/conditions.ts'
import { fight } from '../../battle/screen/test-scenes.ts'
import { healthiest } from '../../battle/stats.ts'
import { useUi } from '../../shell/test-ui.ts'
import { blipeforReturn } from './blipefor/rules.ts'
import { setSig } from './klidryfax/gynoids.ts'
import { shackle } from './klidryfax/rules.ts'

const page = useUi()

function begin() {
  const { ui } = page
  fight(['blipefor', 'shozhim', 'klidryfax'], { enemies: ['reaver', 'trampler'], foeHp: 100, foeAtk: 0.01 }, 30)(ui)
  const [bt, battle] = [ui.bt!, ui.game!.battle!]
  /** Plays what the rules have done, until the screen shows `seen`. */
  function watch(seen: () => unknown): void {
    bt.queue.push(...battle.drain())
    for (let n = 0; n < 2000 && !seen(); n++) ui.updateBattle(0.02)
    expect(seen()).toBeTruthy()
  }
  return { ui, bt, battle, watch }
}

test('the screen shows the portal until the heist is played, though the rules are past it', () => {
  const { bt, battle, watch } = begin()
  const [thief] = battle.allies
  const richest = healthiest(battle)
  useAbility(battle, thief, thief.kit.ult, null, 'ult')
  blipeforReturn(battle, thief)
  watch(() => thief.dAway === 'portal')
  watch(() => bt.tromito?.cut)
  expect([thief.dAway, bt.tromito?.cut?.at === richest]).toEqual([undefined, true])
  watch(() => !bt.tromito?.cut)
})

test('one foe has the reticle, and the tags tell the count of the shackles', () => {
  const { ui, battle, watch } = begin()
  const [first, second] = battle.enemies
  setSig(battle, first)
  setSig(battle, second)
  shackle(battle, battle.allies[2], second, 2)
  watch(() => second.dShackle)
  second.dots.push({ ...second.dots[0], type: 'burn', stacks: 1 })
  seeAll(ui.game!.battle!, ui.bt!)
  expect([first.dSig, second.dSig, foeTags(ui, second)]).toEqual([false, true, ['Оковы 2', 'Горение']])
})

test('the gynoids stay while their owner is in the capsule, and fade when she falls', () => {
  const { bt, battle, watch } = begin()
  const ranger = battle.allies[2]
  const strike = () => battle.hit(battle.enemies[0], ranger, 0, { raw: 1e6 })
  strike()
  watch(() => ranger.dAway === 'capsule')
  expect([ranger.dHp, bt.tromito?.gyn?.leaving]).toEqual([1, false])
  battle.ask('held', ranger)
  strike()
  watch(() => !bt.tromito?.gyn)
})
