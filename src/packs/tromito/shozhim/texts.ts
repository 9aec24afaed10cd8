// What Shozhim's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('shozhim', {
  skill: told(({ share, flat }) => [
    t(
      'Шожим вздыхает, крутится положенное число раз и оказывается в розовом.',
      'Shozhim sighs, twirls the required number of times and ends up in pink.',
    ),
    t(
      `До конца боя становится Розовой Защитницей, получает щит в ${share('shield')} своей защиты + ${flat('shield')} на 3 хода и сразу действует снова. Зал аплодирует.`,
      `She becomes the Pink Defender for the rest of the battle, gains a Shield of ${share('shield')} of her DEF + ${flat('shield')} for 3 turns and acts again at once. The hall applauds.`,
    ),
    t(
      'Со следом A2 превращение даёт энергию, с эйдолоном II костюм смягчает удары.',
      'With trace A2 transforming gives Energy, and with Eidolon II the costume softens blows.',
    ),
  ]),
  pskill: told(({ share, count, flat }) => [
    t('Пункт четвёртый: обнять, досчитать до трёх, отпустить.', 'Step four: hug, count to three, let go.'),
    t(
      `Розовая Защитница даёт выбранному союзнику кокон: щит в ${share('shield')} её защиты + ${flat('shield')} на ${count('shield', 'turns')} хода.`,
      `The Pink Defender gives a single ally a cocoon: a Shield of ${share('shield')} of her DEF + ${flat('shield')} for ${count('shield', 'turns')} turns.`,
    ),
    t('Со следом A4 кокон снимает 1 ослабление.', 'With trace A4 the cocoon removes 1 debuff.'),
  ]),
  ult: told(({ share, stat, flat }) => [
    t(
      'Речь она читает по бумажке, но враги почему-то слушают только её.',
      'She reads the speech off a card, yet somehow the enemies have ears for nobody else.',
    ),
    t(
      `Становится Розовой Защитницей и даёт всем союзникам щит в ${share('shield')} своей защиты + ${flat('shield')} на 2 хода. 2 хода провоцирует врагов, и её защита выше на ${stat('defP')}.`,
      `She becomes the Pink Defender and gives all allies a Shield of ${share('shield')} of her DEF + ${flat('shield')} for 2 turns. For 2 turns she taunts the enemies, and her DEF is ${stat('defP')} higher.`,
    ),
    t('С эйдолоном I коконы прочнее.', 'With Eidolon I the cocoons are tougher.'),
  ]),
  talent: told(({ talent }) => [
    t(
      'Костюм слышит чужую беду раньше хозяйки и её мнения не спрашивает.',
      "The costume hears trouble before its wearer does, and doesn't ask her opinion.",
    ),
    t(
      `Когда после удара врага у союзника остаётся меньше 30% HP, ещё не превратившаяся Шожим превращается сама и даёт ему щит в ${talent(TUNING.shozhimCocoon)} своей защиты. Разбитый врагом кокон наносит всем врагам ветряной урон в ${talent(TUNING.shozhimBurst)} её защиты.`,
      `When an enemy's blow leaves an ally with less than 30% HP before Shozhim has transformed, she does so by herself and gives them a Shield of ${talent(TUNING.shozhimCocoon)} of her DEF. A cocoon that an enemy breaks deals Wind DMG of ${talent(TUNING.shozhimBurst)} of her DEF to all enemies.`,
    ),
    t(
      'Со следом A6 и эйдолоном VI разрыв сильнее, с эйдолоном IV он снижает защиту врагов.',
      "With trace A6 and Eidolon VI the burst is stronger, and with Eidolon IV it lowers the enemies' DEF.",
    ),
  ]),
})
