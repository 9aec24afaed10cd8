// What Todrem's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('hook', {
  skill: told(({ share }) => [
    t(
      'Великий Мрак повелевает гореть, и спорить с ней некому: взрослые на смене.',
      'The Great Gloom commands a fire, and nobody objects: the grown-ups are on shift.',
    ),
    t(
      `Наносит выбранному врагу огненный урон в ${share('dmg')} атаки. С базовым шансом 100% накладывает Горение на 2 хода: ${share('dot')} атаки за ход.`,
      `Deals Fire DMG of ${share('dmg')} of ATK to a single enemy. With a 100% base chance inflicts Burn for 2 turns: ${share('dot')} of ATK a turn.`,
    ),
    t('С эйдолоном II Горение держится на 1 ход дольше.', 'With Eidolon II the Burn lasts 1 turn longer.'),
  ]),
  enhanced: told(({ share }) => [
    t(
      'Теперь Великий Мрак сердится по-настоящему, и достаётся всем, кто стоял рядом без печенья.',
      'Now the Great Gloom is truly cross, and so much the worse for bystanders without biscuits.',
    ),
    t(
      `Усиленный навык после абсолютной техники: огненный урон цели в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. С базовым шансом 100% накладывает Горение на 2 хода: ${share('dot')} атаки за ход.`,
      `The enhanced Skill after the Ultimate: Fire DMG of ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. With a 100% base chance inflicts Burn for 2 turns: ${share('dot')} of ATK a turn.`,
    ),
    t('С эйдолоном I он бьёт сильнее.', 'With Eidolon I it hits harder.'),
  ]),
  ult: told(({ share }) => [
    t(
      'Слово Тодрем выговорить не может, зато умеет его устроить.',
      "Todrem can't pronounce the word, but she knows how to cause one.",
    ),
    t(
      `Наносит выбранному врагу огненный урон в ${share('dmg')} атаки. Следующий навык становится усиленным.`,
      `Deals Fire DMG of ${share('dmg')} of ATK to a single enemy. The next Skill is the enhanced one.`,
    ),
    t('Со следом A6 её следующий ход наступает раньше.', 'With trace A6 her next turn comes sooner.'),
  ]),
})
