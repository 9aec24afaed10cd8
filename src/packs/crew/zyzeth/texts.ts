// What Zyzeth's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('zyzeth', {
  ult: told(({ share, stat }) => [
    t('Один взмах, короткий поклон, и в каверне наступает зима.', 'One stroke, a brief bow, and winter comes to the cavern.'),
    t(
      `Наносит всем врагам ледяной урон в ${share('dmg')} атаки, даёт 3 Изморози и повышает ледяной урон Зизет на ${stat('iceP')} на 2 хода.`,
      `Deals Ice DMG of ${share('dmg')} of ATK to all enemies, gives 3 Frost and raises Zyzeth's Ice DMG by ${stat('iceP')} for 2 turns.`,
    ),
    t(
      'Изморозь идёт на заряженные атаки, копится не больше 6. С эйдолоном VI они бьют повторно.',
      'Frost goes into charged attacks, and she holds 6 at most. With Eidolon VI they strike again.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('Зизет вежливо предупреждает дважды.', 'Zyzeth politely gives two warnings.'),
    t(
      `Её ледяные удары зажигают на враге Ледяное пламя. При 3 зарядах наступает Обморожение: ледяной взрыв в ${talent(TUNING.frostburnBurst)} атаки, Ледяной ожог на 2 хода и, раз за действие, 1 Изморозь.`,
      `Her Ice hits light Icefire on the enemy. At 3 charges it turns into Frostbite: an Ice burst of ${talent(TUNING.frostburnBurst)} of ATK, Frostburn for 2 turns and, once per action, 1 Frost.`,
    ),
    t(
      'Под Ледяным ожогом враг теряет стойкость на 30% быстрее, а заряженные атаки ранят его на 25% сильнее. Со следом A6 взрыв сильнее, с эйдолоном IV хватает 2 ударов.',
      'Under Frostburn an enemy loses Toughness 30% faster and takes 25% more DMG from charged attacks. With trace A6 the burst is stronger, and with Eidolon IV 2 hits are enough.',
    ),
  ]),
})
