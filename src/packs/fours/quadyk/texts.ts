// What Quadyk's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('quadyk', {
  skill: told(({ share }) => [
    t('Квадик спасает с разбега и иногда, для верности, дважды.', 'Quadyk rescues at a run, and sometimes twice, to be sure.'),
    t(
      `Наносит выбранному врагу физический урон в ${share('dmg')} атаки. С шансом 33%, а по пробитому врагу наверняка, следует Добавочный взмах в ${share('dmg', 'm', 0.5)} атаки.`,
      `Deals Physical DMG of ${share('dmg')} of ATK to a single enemy. An Extra Swing of ${share('dmg', 'm', 0.5)} of ATK follows with a 33% chance, and for certain on a broken enemy.`,
    ),
    t(
      'Со следом A4 взмахи крепнут раз от разу. С эйдолоном I удар по пробитому врагу возвращает очко навыка.',
      'With trace A4 each swing strengthens the next. With Eidolon I a blow on a broken enemy returns the Skill Point.',
    ),
  ]),
  ult: told(({ share, stat }) => [
    t('Такое дело не стыдно и в книжку записать, прямо под первым.', 'A deed fit for the book, right under the first one.'),
    t(
      `Наносит цели физический урон в ${share('dmg')} атаки и продвигает ход Квадик на 100%. На 2 хода её атака выше на ${stat('atkP')}, а у навыка ещё 2 попытки Добавочного взмаха.`,
      `Deals Physical DMG of ${share('dmg')} of ATK to the target and advances Quadyk's turn by 100%. For 2 turns her ATK is ${stat('atkP')} higher, and her Skill tries 2 more Extra Swings.`,
    ),
    t(
      'Эти взмахи бьют вполсилы. С эйдолоном II после любого взмаха она получает меньше урона.',
      'These swings are at half strength. With Eidolon II she takes less DMG after any swing.',
    ),
  ]),
  talent: told(
    ({ help }) => [
      t('Где-то что-то треснуло, значит, там нужен рыцарь.', 'Something cracked somewhere, so a knight is needed there.'),
      t(
        `Когда уязвимость любого врага пробита, скорость Квадик растёт на ${help(0.2)} на 2 хода.`,
        `When any enemy's Weakness is broken, Quadyk's SPD rises by ${help(0.2)} for 2 turns.`,
      ),
      t(
        'С эйдолоном VI прибавка складывается до 2 раз, и первая действует с начала боя.',
        'With Eidolon VI it stacks up to 2 times, and the first holds from the start of the battle.',
      ),
    ],
    ({ help }) => [
      [inLang('Скорость'), t(`+${help(0.2)} на 2 хода`, `+${help(0.2)} for 2 turns`)],
      [t('С эйдолоном VI', 'With Eidolon VI'), t('до 2 раз, 1 с начала боя', 'up to 2 stacks, 1 from the start')],
    ],
  ),
})
