// What Rotodram's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { percent } from '../../../core/trace-texts.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('rotodram', {
  skill: told(({ stat }) => [
    t('Одна струна, щепотка тишины, настаивать три хода.', 'One string, a pinch of silence; leave to steep for three turns.'),
    t(
      `Обертон на 3 хода: урон всех союзников выше на ${stat('dmgP')}, а стойкость они снимают на 50% быстрее.`,
      `Overtone for 3 turns: all allies deal ${stat('dmgP')} more DMG and wear down Toughness 50% faster.`,
    ),
    t(
      'Со следом A6 Обертон тем сильнее, чем выше эффект пробития Ротодрам.',
      "With trace A6 Overtone grows with Rotodram's Break Effect.",
    ),
  ]),
  ult: told(({ share, stat }) => [
    t(
      'Ротодрам откупоривает пробирку, и слива зацветает прямо в трещинах брони.',
      'Rotodram uncorks a test tube, and plum trees flower right in the cracks of the armour.',
    ),
    t(
      `На 2 хода даёт всем союзникам ${stat('resPen')} пробивания всех сопротивлений. Цветение снова задерживает пробитых врагов и наносит им ${share('bloom')} ледяного урона пробития.`,
      `For 2 turns allies gain ${stat('resPen')} RES PEN of all types. Bloom delays broken enemies once more and deals ${share('bloom')} of Ice Break DMG to them.`,
    ),
    t(
      'С эйдолоном I союзники игнорируют часть защиты, с эйдолоном VI сад стоит на 1 ход дольше.',
      'With Eidolon I allies ignore a part of DEF, and with Eidolon VI the garden stands 1 turn longer.',
    ),
  ]),
  talent: told(({ talent }) => [
    t(
      'В хорошем рецепте всё поспевает вовремя, а корочка ломается со звоном.',
      'In a good recipe everything is ready on time, and the crust breaks with a ring.',
    ),
    t(
      `Скорость остальных союзников выше на 10%. Каждое пробитие уязвимости наносит врагу ещё ${talent(1.2)} ледяного урона пробития.`,
      `The other allies have 10% more SPD. Each Weakness Break deals another ${talent(1.2)} of Ice Break DMG to the enemy.`,
    ),
    t('Эйдолон II прибавляет скорости, эйдолон IV урона.', 'Eidolon II adds to the SPD, Eidolon IV to the DMG.'),
  ]),
  phrases: {
    bloom: ({ m = 0.5 }) => t(`Цветение (${percent(m)} пробития)`, `Bloom (${percent(m)} of Break DMG)`),
  },
})
