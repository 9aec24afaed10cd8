/*
 * Prepares one fight with both test heroes and exports it as three looks, which share the setup
 * and differ in the keys that are pressed. The callback changes the battle directly, so the zone
 * and the buff are there without anybody having played for them.
 */
import { fight } from '../../battle/screen/test-scenes.ts'
import type { Looks } from '../../look.ts'
import { rebozhyxNumOn, rebozhyxZoneOpen } from './rebozhyx/rules.ts'

const PARTY = ['loplas', 'rebozhyx', 'tiboth', 'dashas']
const FOES = { enemies: ['reaver', 'trampler', 'derizo'], bg: 'sim', foeHp: 9 }

/** Loplas acts first and is inspired, under Consecration, with the zone open. */
const show = fight(PARTY, FOES, 30, (ui) => {
  const battle = ui.game!.battle!
  // The order is that of PARTY, so moving a name there would hand these settings to another hero.
  const [loplas, rebozhyx] = battle.allies
  loplas.base.spd = 300
  loplas.eid = 2
  loplas.flags.lpAnswer = 28
  rebozhyxNumOn(battle, rebozhyx, 0.24)
  // The zone is opened with the first effect of her own ultimate, so its numbers come from the
  // kit; that effect has to stay first in the list.
  rebozhyxZoneOpen(battle, rebozhyx, rebozhyx.kit.ult.fx[0])
})

export default {
  'lab-zone': { show, play: '3.5 KeyE 0.3' },
  'lab-details': { show, play: '3.5 KeyC Tab ArrowRight 0.2' },
  'lab-details-foe': { show, play: '3.5 KeyC 0.2' },
} satisfies Looks
