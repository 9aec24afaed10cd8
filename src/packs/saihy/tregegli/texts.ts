// What Tregegli's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Writes the skill card's text for the ultimate and the talent. Each entry opens with a line of
// flavour, then gives the numbers, then says what traces and eidolons change. The helpers that
// told passes in fill in the percentages, and the talent's share comes from the same TUNING value
// that the heal in rules.ts uses, so the two cannot drift apart. Turn counts and the 100% chance
// are typed by hand. Both languages stand side by side in t, so no dictionary entry is needed.
describeKit('tregegli', {
  ult: told(({ share, flat }) => [
    t('Гостям подают горячие полотенца, чудовищам просто горячее.', 'Guests are given hot towels; monsters just get the hot.'),
    t(
      `Лечит всех союзников на ${share('heal')} макс. HP Трегегли + ${flat('heal')}. Наносит всем врагам огненный урон в ${share('dmg')} атаки и с базовым шансом 100% накладывает Горение на 2 хода: ${share('dot')} атаки за ход.`,
      `Heals all allies by ${share('heal')} of Tregegli's Max HP + ${flat('heal')}. Deals Fire DMG of ${share('dmg')} of ATK to all enemies and with a 100% base chance inflicts Burn for 2 turns: ${share('dot')} of ATK a turn.`,
    ),
    t(
      'Со следом A6 Горение жарче, с эйдолоном I жарче сам приём.',
      'With trace A6 the Burn is hotter, and with Eidolon I so is the welcome.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('В хорошей гостинице тепло не пропадает зря.', 'A good inn lets no heat go to waste.'),
    t(
      `Когда враг в свой ход получает урон от Горения, самый раненый союзник лечится на ${talent(TUNING.tregegliBurnHeal)} макс. HP Трегегли.`,
      `When an enemy takes Burn DMG on its turn, the most wounded ally heals by ${talent(TUNING.tregegliBurnHeal)} of Tregegli's Max HP.`,
    ),
    t(
      'С эйдолоном VI лечатся все раненые. Пробив врага обычной атакой, она ходит ещё раз.',
      'With Eidolon VI all the wounded are healed. After breaking an enemy with her Basic Attack she acts again.',
    ),
  ]),
})
