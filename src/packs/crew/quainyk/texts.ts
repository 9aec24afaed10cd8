// What Quainyk's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('quainyk', {
  talent: told(({ talent }) => [
    t(
      'Каждое пробитие Квайник отмечает как станцию, а на третьей объявляет конечную.',
      'Quainyk marks every break as a station, and calls the third one the terminus.',
    ),
    t(
      `Каждое пробитие уязвимости даёт 1 заряд: 1 есть в начале боя, всего не больше 3. При 3 зарядах следует бонус-атака по всем врагам: огненный урон в ${talent(1.4)} атаки и 10 энергии.`,
      `Each Weakness Break gives 1 charge: the battle starts with 1, and she holds 3 at most. At 3 charges a follow-up strikes all enemies for Fire DMG of ${talent(1.4)} of ATK and gives 10 Energy.`,
    ),
    t(
      'С эйдолоном I после неё растёт скорость, с эйдолоном IV пробитие навыком даёт ещё 1 заряд.',
      'With Eidolon I she is faster after it, and with Eidolon IV a break by her Skill gives 1 more charge.',
    ),
  ]),
})
