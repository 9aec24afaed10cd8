/*
 * Adds the English for the battle texts of the memory challenge. The Russian text itself is the
 * key, so a wording changed there must change here too.
 */
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Турбулентность памяти': 'Memory turbulence',
  'Турбулентность памяти: {0} очка навыка': 'Memory turbulence: {0} skill points',
  'Турбулентность: урон': 'Turbulence: DMG',
  'Турбулентность: пробитие': 'Turbulence: Break',
  'Турбулентность: крит': 'Turbulence: CRIT',
  'Турбулентность: крит. урон': 'Turbulence: CRIT DMG',
  'Турбулентность: уязвимость': 'Turbulence: vulnerability',
  'Циклы закончились. Воспоминание рассыпается.': 'The cycles have run out. The memory crumbles.',
})
