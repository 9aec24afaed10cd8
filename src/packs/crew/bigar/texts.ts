// What Bigar's abilities do, as the skill card tells it.
import { buffName, inLang, t } from '../../../core/language.ts'
import { percent } from '../../../core/trace-texts.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { BIGAR_SWORDS } from './row.ts'

describeKit('bigar', {
  skill: told(({ share, talent }) => [
    t(
      'Бигар достаёт новый меч, и остальные ревниво выстраиваются следом.',
      'Bigar draws a new sword, and the others line up jealously behind it.',
    ),
    t(
      `Наносит выбранному врагу ледяной урон в ${share('dmg')} атаки и входит в Единение: крит. урон +${talent(0.3)}, шанс крита растёт, мечи следуют за атаками.`,
      `Deals Ice DMG of ${share('dmg')} of ATK to a single enemy and enters Unity: CRIT DMG +${talent(0.3)}, CRIT Rate rises, and the swords follow his attacks.`,
    ),
    t(
      'Сила Единения зависит от уровня таланта. Со следом A4 в нём выше сопротивление эффектам.',
      "Unity's strength follows the Talent's level. With trace A4 it also raises Effect RES.",
    ),
  ]),
  ult: told(({ share }) => [
    t(
      'Годовое жалованье лейтенанта обрушивается на врага остриями вперёд.',
      "A year of a lieutenant's pay comes down on the enemy, points first.",
    ),
    t(
      `На 1 ход повышает шанс крита Бигар на 60%, а в Единении и крит. урон на ${share('bigarUlt')}. Затем наносит цели ледяной урон в ${share('dmg')} атаки.`,
      `Raises Bigar's CRIT Rate by 60% for 1 turn, and in Unity his CRIT DMG by ${share('bigarUlt')}. Then deals Ice DMG of ${share('dmg')} of ATK to the target.`,
    ),
    t('Со следом A6 критический удар ускоряет его.', 'With trace A6 a critical hit makes him faster.'),
  ]),
  talent: told(
    ({ talent, help, curve }) => [
      t(
        'Пока хозяина никто не трогает, коллекция летает сама.',
        'As long as nobody touches the owner, the collection flies by itself.',
      ),
      t(
        `В Единении шанс крита +${help(0.2)}, крит. урон +${talent(0.3)}. За атакой с шансом ${curve(BIGAR_SWORDS)} следует бонус-атака: ледяной урон в ${talent(0.5)} атаки, заморозка с базовым шансом 65% и 10 энергии. Потеря HP от удара прерывает Единение.`,
        `In Unity CRIT Rate +${help(0.2)}, CRIT DMG +${talent(0.3)}. An attack has a ${curve(BIGAR_SWORDS)} chance of a follow-up: Ice DMG of ${talent(0.5)} of ATK, Freeze with a 65% base chance, and 10 Energy. Losing HP to a hit ends Unity.`,
      ),
      t('С эйдолоном VI первый удар врага его не прерывает.', "With Eidolon VI the enemies' first hit does not end it."),
    ],
    ({ talent, help, curve }) => [
      [inLang('Единение'), t(`крит +${help(0.2)}, крит. урон +${talent(0.3)}`, `CRIT +${help(0.2)}, CRIT DMG +${talent(0.3)}`)],
      [
        t('Бонус-атака', 'Follow-up'),
        t(
          `шанс ${curve(BIGAR_SWORDS)}, урон ${talent(0.5)}, заморозка 65%`,
          `${curve(BIGAR_SWORDS)} chance, ${talent(0.5)} DMG, 65% Freeze`,
        ),
      ],
    ],
  ),
  phrases: {
    sync: () => buffName('Единение'),
    bigarUlt: ({ m = 0.5 }) => t('крит +60%, крит. урон +', 'CRIT Rate +60%, CRIT DMG +') + percent(m),
  },
})
