// What Geglamain's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { SWORD_CRIT } from './row.ts'

describeKit('geglamain', {
  talent: told(
    ({ talent, curve }) => [
      t('Никакого меча здесь нет, и холодно стало само по себе.', 'There is no sword here, and it turned cold all by itself.'),
      t(
        `С 2 Бельтуга становится мечом Ольвенар и продвигает свой ход на 100%. Шанс крита +${curve(SWORD_CRIT)}. Её атаки берут у союзников 4% макс. HP и повышают её атаку, не больше чем на ${talent(TUNING.gmAtkCap)} базовой.`,
        `At 2 Beltuga she becomes the sword Olvenar and advances her turn by 100%. CRIT Rate +${curve(SWORD_CRIT)}. Her attacks take 4% of the allies' Max HP and raise her ATK, by up to ${talent(TUNING.gmAtkCap)} of its base.`,
      ),
      t(
        'Обычной атаки у меча нет. Со следом A2 он лучше сопротивляется эффектам, с эйдолоном I выше его крит. урон.',
        'The sword has no Basic Attack. With trace A2 it resists effects better, and with Eidolon I its CRIT DMG is higher.',
      ),
    ],
    ({ talent, curve }) => [
      [
        t('В облике меча', 'As the sword'),
        t(`шанс крита +${curve(SWORD_CRIT)}, ход сразу`, `CRIT Rate +${curve(SWORD_CRIT)}, acts at once`),
      ],
      [
        t('Плата союзников', 'The allies pay'),
        t(`4% макс. HP, атака до +${talent(TUNING.gmAtkCap)}`, `4% of Max HP, ATK up to +${talent(TUNING.gmAtkCap)}`),
      ],
    ],
  ),
})
