// What Vegyx's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('vegyx', {
  skill: told(({ share }) => [
    t(
      'Лампы гаснут одна за другой, и у последней уже стоит Вегикс.',
      'The lamps go out one by one, and Vegyx is already standing by the last.',
    ),
    t(
      `Повышает скорость Вегикс на 25% на 2 хода и наносит выбранному врагу квантовый урон в ${share('dmg')} её атаки.`,
      `Raises Vegyx's SPD by 25% for 2 turns and deals Quantum DMG of ${share('dmg')} of her ATK to a single enemy.`,
    ),
    t(
      'Сразив врага, она получает дополнительный ход. С эйдолоном II прибавка скорости больше.',
      'If the enemy falls, she gains an extra turn. With Eidolon II the gain in SPD is larger.',
    ),
  ]),
  ult: told(({ share, talent }) => [
    t('На свет слетаются бабочки, и у каждой вместо крыла лезвие.', 'Moths gather at the light, each with a blade for a wing.'),
    t(
      `Вегикс получает усиление таланта, урон +${talent(0.8)}, и наносит выбранному врагу квантовый урон в ${share('dmg')} атаки.`,
      `Vegyx gains her Talent's boost, DMG +${talent(0.8)}, and deals Quantum DMG of ${share('dmg')} of ATK to a single enemy.`,
    ),
    t(
      'Со следом A4 усиление даёт и пробивание сопротивлений. С эйдолоном VI за ударами союзников по этой цели следует её удар.',
      "With trace A4 the boost also gives RES PEN. With Eidolon VI she follows her allies' hits on this target with her own.",
    ),
  ]),
})
