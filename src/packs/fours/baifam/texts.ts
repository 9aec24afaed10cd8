/*
 * Words the skill, ultimate and talent of Baifam for the skills screen, in Russian and English
 * side by side. Each entry is a function that receives formatters and returns a list of
 * paragraphs. Survival's and the talent's numbers come from TUNING and LENT, which the battle
 * rules read as well, so retuning them changes the text too. Turn counts and the effects of
 * eidolons and traces are plain words, and must be edited by hand in both languages when the rules
 * change.
 */
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { LENT } from './row.ts'

// The skill quotes its share of health from LENT and not from TUNING.survivalHp, because Baifam's
// survivalUp divides that number out again and leaves the LENT value. The flat part does come from
// TUNING.
describeKit('baifam', {
  skill: told(({ share, flat, amount, curve }) => [
    t('Приём: банка вскрыта, ложка выдана, помирать отменяется.', 'Come in: tin opened, spoon issued, dying cancelled.'),
    t(
      `Даёт союзнику Реакцию выживания на 2 хода: его макс. HP растёт на ${curve(LENT)} HP Байфам + ${amount(TUNING.survivalFlat)}, а героев Путей Шихакс и Глайква враги бьют чаще. Лечит его на ${share('heal')} макс. HP Байфам + ${flat('heal')}.`,
      `Grants an ally Survival for 2 turns: their Max HP grows by ${curve(LENT)} of Baifam's HP + ${amount(TUNING.survivalFlat)}, and heroes of the Paths of Shyhax and Glaiqua draw more blows. Heals them by ${share('heal')} of Baifam's Max HP + ${flat('heal')}.`,
    ),
    t(
      'С эйдолоном II Реакция выживания отражает 1 ослабление, с эйдолоном IV повышает атаку.',
      'With Eidolon II Survival turns away 1 debuff, and with Eidolon IV it raises ATK.',
    ),
  ]),
  ult: told(({ share, flat }) => [
    t('Палатка открыта для всех, но только до шести.', 'The tent is open to all, but only until six.'),
    t(
      `Снимает с каждого союзника 1 ослабление и лечит всех на ${share('heal')} макс. HP Байфам + ${flat('heal')}.`,
      `Removes 1 debuff from every ally and heals each by ${share('heal')} of Baifam's Max HP + ${flat('heal')}.`,
    ),
    t('С эйдолоном I тяжелораненые лечатся сильнее.', 'With Eidolon I the badly wounded are healed for more.'),
  ]),
  talent: told(({ amount, talent }) => [
    t('Печка Байфам греет и после конца связи.', "Baifam's stove stays warm after she has signed off."),
    t(
      `После навыка и абсолютной техники союзник 2 хода лечится в начале своего хода на ${talent(TUNING.baifamHot)} макс. HP Байфам + ${amount(TUNING.baifamHotFlat)}, а с Реакцией выживания ещё на ${talent(TUNING.baifamHotSurv)}.`,
      `For 2 turns after her Skill or Ultimate an ally heals as their turn starts by ${talent(TUNING.baifamHot)} of Baifam's Max HP + ${amount(TUNING.baifamHotFlat)}, and by ${talent(TUNING.baifamHotSurv)} more with Survival.`,
    ),
    t('Со следом A6 тепла хватает на 1 ход дольше.', 'With trace A6 the warmth lasts 1 turn longer.'),
  ]),
})
