// What Trikeshal's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('trikeshal', {
  ult: told(({ share, flat }) => [
    t(
      'Трикешал проверяет, все ли в шапках, и ставит между отрядом и непогодой стену.',
      'Trikeshal checks that everyone has a hat on, and puts a wall between the party and the weather.',
    ),
    t(
      `Даёт всем союзникам щит в ${share('shield')} защиты Трикешал + ${flat('shield')} на 3 хода.`,
      `Gives all allies a Shield of ${share('shield')} of Trikeshal's DEF + ${flat('shield')} for 3 turns.`,
    ),
    t(
      'Со следом A4 капитан, устояв благодаря таланту, сразу готов поставить стену снова.',
      'With trace A4 the captain is ready to raise the wall again as soon as his Talent has saved him.',
    ),
  ]),
})
