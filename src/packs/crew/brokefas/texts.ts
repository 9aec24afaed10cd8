// What Brokefas's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('brokefas', {
  skill: told(({ share }) => [
    t(
      'Брокефас даёт отсчёт и втыкает гитару туда, где розетки отродясь не было.',
      'Brokefas counts in and plugs her guitar into something that never had a socket.',
    ),
    t(
      `Наносит цели электрический урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. С базовым шансом 80% накладывает Шок на 2 хода: ${share('dot')} атаки за ход.`,
      `Deals Electric DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. With an 80% base chance inflicts Shock for 2 turns: ${share('dot')} of ATK a turn.`,
    ),
    t(
      'Со следом A2 Шок ложится надёжнее, с эйдолоном VI враги под ним получают от неё больше урона.',
      'With trace A2 the Shock lands more surely, and with Eidolon VI shocked enemies take more DMG from her.',
    ),
  ]),
})
