/*
 * Registers the bilingual descriptions of one hero's skill, ultimate and talent. Each entry is a
 * callback wrapped in told; it receives formatting helpers and returns paragraphs, each a t call
 * with the Russian text first and the English second. The paragraphs go from a joke to the rules
 * of the move and then to what traces or Eidolons add.
 */
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('skofyblak', {
  skill: told(({ share, stat }) => [
    t(
      'Список изменений: противнику добавлена уязвимость, о которой он не просил.',
      'Changelog: added a weakness that the enemy never asked for.',
    ),
    t(
      `С базовым шансом 100% враг на 2 хода получает уязвимость к стихии одного из союзников: сопротивление ей ниже на 20%, все сопротивления ниже на ${stat('resDown')}. Затем квантовый урон в ${share('dmg')} атаки.`,
      `With a 100% base chance the enemy gains a Weakness to an ally's element for 2 turns: its RES to that falls by 20%, all its RES by ${stat('resDown')}. Then Quantum DMG of ${share('dmg')} of ATK.`,
    ),
    t(
      'Со следом A4 уязвимость держится на 1 ход дольше, со следом A6 сильно ослабленный враг теряет ещё немного сопротивлений.',
      'With trace A4 the Weakness lasts 1 turn longer, and with trace A6 a heavily debuffed enemy loses a little more RES.',
    ),
  ]),
  ult: told(({ share, stat }) => [
    t('Скофиблак выделяет чужую броню и нажимает одну клавишу.', "Skofyblak selects somebody's armour and presses one key."),
    t(
      `С базовым шансом 100% снижает защиту выбранного врага на ${stat('defDown')} на 3 хода, затем наносит ему квантовый урон в ${share('dmg')} атаки.`,
      `With a 100% base chance lowers a single enemy's DEF by ${stat('defDown')} for 3 turns, then deals Quantum DMG of ${share('dmg')} of ATK to it.`,
    ),
    t(
      'За каждое ослабление цели эйдолон I возвращает энергию, а эйдолон IV добавляет удар.',
      'For each debuff on the target Eidolon I returns Energy, and Eidolon IV adds a hit.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('Известные проблемы: у всех, кого она трогала.', 'Known issues: everybody she has touched.'),
    t(
      `Каждая атака с базовым шансом 65% вносит во врага один из трёх багов на 3 хода: атака −${talent(0.1)}, защита −${talent(0.08)} или скорость −${talent(0.06)}.`,
      `Each attack has a 65% base chance to plant one of three bugs for 3 turns: ATK −${talent(0.1)}, DEF −${talent(0.08)} or SPD −${talent(0.06)}.`,
    ),
    t(
      'Со следом A2 баги живут на 1 ход дольше, с эйдолоном II враги с ними получают от неё больше урона.',
      'With trace A2 bugs live 1 turn longer, and with Eidolon II enemies that have them take more DMG from her.',
    ),
  ]),
})
