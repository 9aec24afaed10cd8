// What Gamagyn's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('gamagyn', {
  enhanced: told(({ share }) => [
    t('Кейс стреляет, чек выползает из ручки.', 'The case fires, and the receipt slides out of the handle.'),
    t(
      `Тратит 1 патрон: квантовый урон цели в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. Даёт 1 очко навыка, а поле держится на 1 ход дольше.`,
      `Spends 1 shot: Quantum DMG of ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. Gives 1 Skill Point, and the field lasts 1 turn longer.`,
    ),
    t('Со следом A6 выстрел приносит больше энергии.', 'With trace A6 the shot brings more Energy.'),
  ]),
  skill: told(({ share, talent }) => [
    t('Конфета бесплатно, за начинку придёт счёт.', 'The sweet is free; the filling will be invoiced.'),
    t(
      `Наносит цели квантовый урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. Ставит на 2 хода поле, которое стягивает врагов и снижает их защиту на ${talent(TUNING.fieldDef)}. Заряжает 2 патрона.`,
      `Deals Quantum DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. Raises a field for 2 turns that pulls the enemies together and lowers their DEF by ${talent(TUNING.fieldDef)}. Loads 2 shots.`,
    ),
    t(
      'Со следом A4 в кейс входит ещё 1 патрон, с эйдолоном I поле стоит дольше.',
      'With trace A4 the case holds 1 more shot, and with Eidolon I the field stands longer.',
    ),
  ]),
})
