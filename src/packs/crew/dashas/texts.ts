// What Dashas's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('dashas', {
  skill: told(({ share, flat }) => [
    t(
      '«Не моргать!»: Дашас берёт союзника в рамку из льда, и кадр держится лучше любой брони.',
      '"Don\'t blink!" Dashas frames an ally in ice, and the shot holds better than any armour.',
    ),
    t(
      `Даёт выбранному союзнику щит в ${share('shield')} защиты Дашас + ${flat('shield')} на 3 хода. Пока у него не меньше 30% HP, враги целятся в него чаще.`,
      `Gives a single ally a Shield of ${share('shield')} of Dashas's DEF + ${flat('shield')} for 3 turns. While the ally has at least 30% HP, enemies aim at them more often.`,
    ),
    t(
      'Со следом A2 снимает 1 ослабление, со следом A4 щит держится на 1 ход дольше.',
      'With trace A2 it removes 1 debuff, and with trace A4 the Shield lasts 1 turn longer.',
    ),
  ]),
})
