// What Veklaith's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('veklaith', {
  skill: told(({ share }) => [
    t('Одно копьё, один сквозняк, одна строка в архиве.', 'One spear, one draught, one line in the archive.'),
    t(
      `Наносит выбранному врагу ветряной урон в ${share('dmg')} атаки. Критический удар с базовым шансом 100% снижает его скорость на 12% на 2 хода.`,
      `Deals Wind DMG of ${share('dmg')} of ATK to a single enemy. A critical hit lowers its SPD by 12% for 2 turns with a 100% base chance.`,
    ),
    t(
      'Со следом A6 Веклайт после навыка ускоряется сам, с эйдолоном VI замедление сильнее.',
      'With trace A6 Veklaith himself speeds up after the Skill, and with Eidolon VI the slow is stronger.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('Чужую помощь Веклайт не комментирует, он её отрабатывает.', 'Veklaith makes no comment on being helped: he works it off.'),
    t(
      `Когда союзник применяет к Веклайт способность, его следующая атака игнорирует ${talent(0.36)} сопротивления цели ветру.`,
      `After an ally uses an ability on Veklaith, his next attack ignores ${talent(0.36)} of the target's Wind RES.`,
    ),
    t(
      'Повторно срабатывает через 2 хода, с эйдолоном II через 1.',
      'It can trigger again after 2 turns, or after 1 with Eidolon II.',
    ),
  ]),
})
