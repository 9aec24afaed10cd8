// What Rageplo's abilities do, as the skill card tells it.
import { buffName, inLang, t } from '../../../core/language.ts'
import { percent } from '../../../core/trace-texts.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { damage, lasting, ofDefence } from '../../../world/growth/describe.ts'

describeKit('rageplo', {
  basic: told(({ share }) => [
    t(
      'Замах безупречен, осталось уговорить противника постоять.',
      'The swing is flawless; it only remains to persuade the enemy to stand still.',
    ),
    t(
      `По движущейся цели промахивается, но даёт 1 очко навыка и 20 энергии. Замороженному, связанному или пробитому врагу наносит физический урон в ${share('swing')} атаки + ${share('swing', 'def')} защиты.`,
      `Misses a moving target, but still gives 1 Skill Point and 20 Energy. Deals Physical DMG of ${share('swing')} of ATK + ${share('swing', 'def')} of DEF to a frozen, bound or broken enemy.`,
    ),
    t('При полном Восторге её место занимает усиленная атака.', 'At full Ecstasy the enhanced attack takes its place.'),
  ]),
  enhanced: told(({ share }) => [
    t('Больше всех удивлена сама Рагепло.', 'Nobody is more surprised than Rageplo.'),
    t(
      `При 6 единицах Восторга не промахивается, и каждая усиливает удар на 12%. Физический урон цели: ${share('dmg')} атаки + ${share('dmg', 'plusDef')} защиты, её соседям: ${share('dmg', 'adj')} атаки + ${share('dmg', 'adjDef')} защиты.`,
      `At 6 Ecstasy she never misses, and each adds 12% to the blow. Physical DMG to the target: ${share('dmg')} of ATK + ${share('dmg', 'plusDef')} of DEF; to its neighbours: ${share('dmg', 'adj')} of ATK + ${share('dmg', 'adjDef')} of DEF.`,
    ),
    t('Со следом A6 попадание ещё весомее.', 'With trace A6 the hit is weightier still.'),
  ]),
  skill: told(
    ({ share, stat, flat }) => [
      t(
        'Рагепло открывает приёмные испытания нагрудника и приглашает всех желающих.',
        "Rageplo opens the breastplate's acceptance trials and invites all comers.",
      ),
      t(
        `Провоцирует всех врагов на 2 хода. На это время получает на ${stat('dr')} меньше урона и щит в ${share('shield')} своей защиты + ${flat('shield')}.`,
        `Taunts all enemies for 2 turns. Meanwhile she takes ${stat('dr')} less DMG and has a Shield of ${share('shield')} of her DEF + ${flat('shield')}.`,
      ),
      t('С эйдолоном I навык сам даёт 1 единицу Восторга.', 'With Eidolon I the Skill itself gives 1 Ecstasy.'),
    ],
    ({ share, stat, flat, costs }) => [
      ...costs,
      [t('Стойка', 'Stance'), t(`провокация всех, урон −${stat('dr')}`, `taunts all, DMG taken −${stat('dr')}`)],
      [
        t('Свой щит', 'Own Shield'),
        t(`${share('shield')} защиты + ${flat('shield')}`, `${share('shield')} of DEF + ${flat('shield')}`),
      ],
    ],
  ),
  ult: told(
    ({ share }) => [
      t(
        'Семь поколений оружейников ковали этот доспех, чтобы в него наконец попали как следует.',
        'Seven generations of armourers forged this plate so that it might at last be properly hit.',
      ),
      t(
        `Прикрытие на 2 хода: Рагепло берёт на себя ${share('cover', 'share')} урона союзников. Восстанавливает ${share('heal')} макс. HP, получает 3 единицы Восторга и провоцирует врагов.`,
        `Cover for 2 turns: Rageplo takes ${share('cover', 'share')} of the DMG meant for allies. She restores ${share('heal')} of Max HP, gains 3 Ecstasy and taunts the enemies.`,
      ),
      t(
        'С эйдолоном II она берёт 70% урона, с эйдолоном IV Прикрытие держится на 1 ход дольше.',
        'With Eidolon II she takes 70% of the DMG, and with Eidolon IV Cover lasts 1 turn longer.',
      ),
    ],
    ({ share, costs }) => [
      ...costs,
      [
        inLang('Прикрытие'),
        t(`${share('cover', 'share')} урона союзников`, `${share('cover', 'share')} of the DMG meant for allies`),
      ],
      [
        t('Себе', 'For herself'),
        t(`${share('heal')} HP, Восторг +3, провокация на 2 хода`, `${share('heal')} HP, Ecstasy +3, Taunt for 2 turns`),
      ],
    ],
  ),
  phrases: {
    swing: ({ m, def }) =>
      `${damage(m)} +${ofDefence(def)}, ${t('только по неподвижной цели', 'only against an immobile target')}`,
    cover: ({ turns }) =>
      t(
        `Прикрытие ${lasting(turns)}: берёт ${percent(TUNING.coverShare)} урона союзников`,
        `Cover for ${lasting(turns)}: takes ${percent(TUNING.coverShare)} of the DMG meant for allies`,
      ),
    ecstasy: ({ v }) => `${buffName('Восторг')} +${v}`,
  },
})
