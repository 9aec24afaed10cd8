// What Drahubrem's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('drahubrem', {
  ult: told(({ share, stat }) => [
    t(
      'Драхубрем зачитывает слабые места противника по пунктам, с приложениями.',
      "Drahubrem reads out the enemy's weak points by paragraph, appendices included.",
    ),
    t(
      `С базовым шансом 100% снижает защиту всех врагов на ${stat('defDown')} на 2 хода, затем наносит им ледяной урон в ${share('dmg')} атаки.`,
      `With a 100% base chance lowers the DEF of all enemies by ${stat('defDown')} for 2 turns, then deals Ice DMG of ${share('dmg')} of ATK to them.`,
    ),
    t(
      'Со следом A2 ослабленные враги получают от неё больше урона, с эйдолоном VI ещё и лишний удар.',
      'With trace A2 debuffed enemies take more DMG from her, and with Eidolon VI an extra hit as well.',
    ),
  ]),
})
