// What Fogor's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Each t takes the Russian first and the English second. The percentages pass through `share` and
// `talent`, while the other numbers are typed by hand and have to follow row.ts and rules.ts: 50
// Toughness is 5 hits of 10, the 4 random hits are the 5 less the first, and 5, 3 and 2 are the
// most charges, the usual loss and the loss with Eidolon VI. The 0.14 repeats the factor in
// fogorAura, and five of them make the 0.7 of the full bill.
describeKit('fogor', {
  skill: told(({ share }) => [
    t(
      'Извинившись перед телескопом, Фогор роняет на врагов небольшое созвездие за свой счёт.',
      'With an apology to the telescope, Fogor drops a small constellation on the enemy at her own expense.',
    ),
    t(
      `Наносит 5 ударов огненным уроном по ${share('dmg')} атаки: первый по цели, ещё 4 по случайным врагам. Одинокий враг теряет до 50 стойкости.`,
      `Strikes 5 times for Fire DMG of ${share('dmg')} of ATK: first the target, then 4 random enemies. A lone enemy loses up to 50 Toughness.`,
    ),
    t(
      'Чем больше разных врагов задето, тем больше зарядов даёт талант. С эйдолоном I ударов на один больше.',
      'The more different enemies are hit, the more charges the Talent gives. With Eidolon I there is one more hit.',
    ),
  ]),
  talent: told(({ talent }) => [
    t(
      'Всё, что горит, Фогор вносит в общий счёт, и отряд получает проценты.',
      'Fogor puts all that burns on one bill, and the party draws the interest.',
    ),
    t(
      `Попадания по разным врагам дают заряды, не больше 5. Каждый повышает атаку всех союзников на ${talent(0.14)}, всего до ${talent(5 * 0.14)}.`,
      `Hits on different enemies give charges, 5 at most. Each raises the ATK of all allies by ${talent(0.14)}, up to ${talent(5 * 0.14)} in all.`,
    ),
    t(
      'Враг, уязвимый к огню, даёт лишний заряд. В начале хода Фогор теряется 3 заряда, с эйдолоном VI только 2.',
      "An enemy weak to Fire gives an extra charge. 3 charges are lost as Fogor's turn starts, only 2 with Eidolon VI.",
    ),
  ]),
})
