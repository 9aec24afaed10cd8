// What Nemok's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { STEEP } from '../curves.ts'
import { LUCK, MEND } from './row.ts'

describeKit('nemok', {
  skill: told(
    ({ curve }) => [
      t(
        'Эти удары Немок уже приняла, осталось их нанести.',
        'Nemok has taken these blows already. Somebody only has to deal them.',
      ),
      t(
        `Матрица предвидения на 3 хода: Немок берёт на себя 65% урона союзников. Все союзники получают Знание: макс. HP растёт на ${curve(STEEP, TUNING.nmHp)} её макс. HP, шанс крита на ${curve(STEEP, TUNING.nmCrit)}.`,
        `Matrix of Foresight for 3 turns: Nemok takes 65% of the DMG meant for allies. All allies gain Knowledge: Max HP grows by ${curve(STEEP, TUNING.nmHp)} of hers, and CRIT Rate by ${curve(STEEP, TUNING.nmCrit)}.`,
      ),
      t(
        'Знание держится на ход дольше Матрицы. Со следом A2 её обновление даёт больше энергии, со следом A6 Матрица один раз спасает от заморозки.',
        'Knowledge outlasts the Matrix by a turn. With trace A2 renewing it gives more Energy, and with trace A6 the Matrix wards off one Freeze.',
      ),
    ],
    ({ curve, costs }) => [
      costs[0],
      [
        t('Восстановление энергии', 'Energy gained'),
        t('+30 (+50 со следом A2 при обновлении)', '+30 (+50 on renewal with trace A2)'),
      ],
      [
        t('Отряду', 'For the party'),
        t(
          `HP +${curve(STEEP, TUNING.nmHp)}, шанс крита +${curve(STEEP, TUNING.nmCrit)}`,
          `HP +${curve(STEEP, TUNING.nmHp)}, CRIT Rate +${curve(STEEP, TUNING.nmCrit)}`,
        ),
      ],
    ],
  ),
  talent: told(
    ({ curve }) => [
      t('Её выздоровление было назначено раньше раны.', 'Her recovery was scheduled before the wound.'),
      t(
        `Пока Немок в строю, отряд получает на ${curve(LUCK)} меньше урона. Когда у неё остаётся 50% HP или меньше, она тратит 1 заряд и восстанавливает ${curve(MEND)} потерянного здоровья.`,
        `While Nemok stands, the party takes ${curve(LUCK)} less DMG. At 50% HP or less she spends 1 charge and restores ${curve(MEND)} of her missing HP.`,
      ),
      t(
        'В начале боя заряд 1, всего не больше 2. Новые даёт абсолютная техника.',
        'She starts with 1 charge and holds 2 at most. Her Ultimate gives new ones.',
      ),
    ],
    ({ curve }) => [
      [t('Урон по отряду', 'DMG to the party'), `−${curve(LUCK)}`],
      [inLang('Самолечение'), t(`${curve(MEND)} потерянного, до 2 зарядов`, `${curve(MEND)} of missing HP, up to 2 charges`)],
    ],
  ),
})
