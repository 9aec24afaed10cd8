// What Greplek's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { STEEP } from '../curves.ts'

describeKit('greplek', {
  skill: told(
    ({ curve }) => [
      t(
        'Греплек выкупает чужие неприятности и сразу высылает взыскателя.',
        "Greplek buys up somebody's troubles and sends the collector at once.",
      ),
      t(
        `Вешает на выбранного врага Долг: урон бонус-атак по нему +${curve(STEEP, TUNING.gkDebt)}. Затем Детайн наносит ему огненный урон в ${curve(STEEP, TUNING.gkDethain)} атаки Греплек, и это бонус-атака.`,
        `Puts a single enemy in Debt: follow-up DMG to it +${curve(STEEP, TUNING.gkDebt)}. Dethain then deals Fire DMG of ${curve(STEEP, TUNING.gkDethain)} of Greplek's ATK to it, which counts as a follow-up.`,
      ),
      t(
        'Должник только один, последний выбранный. Если он пал, Долг переходит к случайному врагу.',
        'Only the last one chosen is the debtor. If it falls, the Debt passes to a random enemy.',
      ),
    ],
    ({ curve, costs }) => [
      ...costs,
      ['Урон стойкости', t('20 (бонус-атака Детайн)', "20 (Dethain's follow-up)")],
      [
        t('По должнику', 'On the debtor'),
        t(`урон бонус-атак +${curve(STEEP, TUNING.gkDebt)}`, `follow-up DMG +${curve(STEEP, TUNING.gkDebt)}`),
      ],
    ],
  ),
  ult: told(
    ({ curve }) => [
      t(
        'Котировки Детайн пробивают потолок, и Детайн следует за ними.',
        "Dethain's shares go through the roof, and Dethain follows them.",
      ),
      t(
        `Следующие 2 атаки Детайн усилены: множитель урона +${curve(STEEP, TUNING.gkWind)}, крит. урон +${curve(STEEP, TUNING.gkWindCritD)}. Атаки союзников по должнику продвигают его на 50%.`,
        `Dethain's next 2 attacks are enhanced: DMG multiplier +${curve(STEEP, TUNING.gkWind)}, CRIT DMG +${curve(STEEP, TUNING.gkWindCritD)}. Allies' attacks on the debtor advance him by 50%.`,
      ),
      t(
        'Со следом A6 усиленные удары возвращают энергию, с эйдолоном VI их на один больше.',
        'With trace A6 the enhanced hits return Energy, and with Eidolon VI there is one more.',
      ),
    ],
    ({ curve, costs }) => [
      ...costs,
      [
        t('Удары Детайн', "Dethain's hits"),
        t(
          `+${curve(STEEP, TUNING.gkWind)} атаки, крит. урон +${curve(STEEP, TUNING.gkWindCritD)}`,
          `+${curve(STEEP, TUNING.gkWind)} of ATK, CRIT DMG +${curve(STEEP, TUNING.gkWindCritD)}`,
        ),
      ],
    ],
  ),
  talent: told(
    ({ curve }) => [
      t('Хороший актив работает, пока владелец пьёт чай.', 'A good asset works while its owner has tea.'),
      t(
        `Детайн ходит сам со скоростью 80 и наносит должнику огненный урон в ${curve(STEEP, TUNING.gkDethain)} атаки Греплек. Бонус-атаки союзников по должнику продвигают его на 50%.`,
        `Dethain takes turns of his own at SPD 80 and deals Fire DMG of ${curve(STEEP, TUNING.gkDethain)} of Greplek's ATK to the debtor. Allies' follow-ups on the debtor advance him by 50%.`,
      ),
      t(
        'Со следом A2 бонус-атакой считается и обычная атака Греплек.',
        "With trace A2 Greplek's Basic Attack counts as a follow-up too.",
      ),
    ],
    ({ curve }) => [
      [t('Скорость Детайн', "Dethain's SPD"), t('80, +50% хода за бонус-атаку', '80, advanced 50% by a follow-up')],
      [
        t('Его удар', 'His hit'),
        t(`${curve(STEEP, TUNING.gkDethain)} атаки, стойкость 20`, `${curve(STEEP, TUNING.gkDethain)} of ATK, 20 Toughness`),
      ],
    ],
  ),
})
