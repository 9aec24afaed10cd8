// What Flyhusi's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// The figures come from share, called with 'dmg' and 'dot' in both languages, so the Russian and
// the English text can't quote different numbers. The chance, the two turns and the Eidolon notes
// are plain text and have to be edited by hand, in both languages.
describeKit('flyhusi', {
  ult: told(({ share }) => [
    t(
      'Флихуси сводит пальцы, и все недопетые арии обрываются на полуслове.',
      'Flyhusi closes her fingers, and every unfinished aria ends on the same breath.',
    ),
    t(
      `Наносит всем врагам электрический урон в ${share('dmg')} атаки. С базовым шансом 100% накладывает Шок на 2 хода: ${share('dot')} атаки за ход. Периодический урон на них сразу срабатывает на 100%.`,
      `Deals Electric DMG of ${share('dmg')} of ATK to all enemies. With a 100% base chance inflicts Shock for 2 turns: ${share('dot')} of ATK a turn. Their DoTs deal 100% of their DMG at once.`,
    ),
    t(
      'С эйдолоном II периодический урон всего отряда выше, с эйдолоном IV её Шок возвращает энергию.',
      "With Eidolon II the whole party's DoTs are stronger, and with Eidolon IV her Shock returns Energy.",
    ),
  ]),
})
