// What Zibek's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('zibek', {
  skill: told(
    ({ share, flat }) => [
      t(
        'Зибек плещет водой из фляги и требует засчитать это как явление.',
        'Zibek splashes some water from a flask and demands that it count as an apparition.',
      ),
      t(
        `Лечит союзника на ${share('heal')} макс. HP Зибек + ${flat('heal')} и снимает 1 ослабление. Павшего возвращает в бой с 25% HP.`,
        `Heals an ally by ${share('heal')} of Zibek's Max HP + ${flat('heal')} and removes 1 debuff. A fallen ally is brought back with 25% HP.`,
      ),
      t('Со следом A4 павшие встают с 50% HP.', 'With trace A4 the fallen rise with 50% HP.'),
    ],
    ({ share, flat, costs }) => [
      ['Затраты очков навыков', t('1 (2 за павшего)', '1 (2 to revive)')],
      costs[1],
      [
        inLang('Лечение'),
        t(
          `${share('heal')} HP + ${flat('heal')}, снимает 1 ослабление`,
          `${share('heal')} HP + ${flat('heal')}, removes 1 debuff`,
        ),
      ],
    ],
  ),
  ult: told(
    ({ share, flat }) => [
      t(
        'Источник бьёт в полную силу, и впервые никто не успевает разлить его по бутылкам.',
        'The spring bursts out in full, and for once nobody is quick enough to bottle it.',
      ),
      t(
        `Лечит всех союзников на ${share('heal')} макс. HP Зибек + ${flat('heal')}. Наносит всем врагам ледяной урон в ${share('dmg')} атаки, нечисти ещё ${share('dmg', 'holy')}. Враги мокнут: лёд наверняка их заморозит, а боссов и элиту с базовым шансом 50%.`,
        `Heals all allies by ${share('heal')} of Zibek's Max HP + ${flat('heal')}. Deals Ice DMG of ${share('dmg')} of ATK to all enemies, and ${share('dmg', 'holy')} more to the unholy. Enemies get wet: Ice is certain to freeze them, but bosses and elites only with a 50% base chance.`,
      ),
      t(
        'Со следом A6 вода смывает по 1 ослаблению, с эйдолоном VI поднимает всех павших.',
        'With trace A6 the water washes off 1 debuff each, and with Eidolon VI it raises all the fallen.',
      ),
    ],
    ({ share, flat, costs, toughness }) => [
      ...costs,
      toughness,
      [t('Лечение отряда', 'Heals the party'), `${share('heal')} HP + ${flat('heal')}`],
      [
        t('Враги мокнут', 'Enemies get wet'),
        t(`нечисти +${share('dmg', 'holy')} атаки`, `+${share('dmg', 'holy')} of ATK to the unholy`),
      ],
    ],
  ),
  phrases: {
    wet: () => t('враги мокнут: лёд их заморозит', 'enemies get wet: ice will freeze them'),
    purge: () => t('по нечисти снимает усиление', 'removes a buff from the unholy'),
  },
})
