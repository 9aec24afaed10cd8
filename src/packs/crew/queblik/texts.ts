// What Queblik's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('queblik', {
  ult: told(({ share, stat }) => [
    t(
      'Квеблик вручает каждому врагу подарок, а условия напечатаны на дне мелким шрифтом.',
      'Queblik hands every enemy a gift, with the terms in small print on the bottom.',
    ),
    t(
      `Наносит всем врагам ветряной урон в ${share('dmg')} атаки. С базовым шансом 100% периодический урон по ним растёт на ${stat('dotVuln')} на 2 хода.`,
      `Deals Wind DMG of ${share('dmg')} of ATK to all enemies. With a 100% base chance they take ${stat('dotVuln')} more DoT for 2 turns.`,
    ),
    t(
      'Со следом A4 продавец удерживает комиссию: ещё 10 энергии.',
      'With trace A4 the seller keeps a commission: 10 more Energy.',
    ),
  ]),
})
