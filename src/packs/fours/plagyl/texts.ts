// What Plagyl's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { SET_OFF, STACK } from './row.ts'

describeKit('plagyl', {
  skill: told(({ share }) => [
    t(
      'Плагил выдыхает в первый ряд и косится на счётчик зрителей.',
      'Plagyl breathes on the front row and glances at the viewer count.',
    ),
    t(
      `Наносит цели огненный урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. С базовым шансом 100% накладывает Горение на 2 хода: ${share('dot')} атаки за ход.`,
      `Deals Fire DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. With a 100% base chance inflicts Burn for 2 turns: ${share('dot')} of ATK a turn.`,
    ),
    t(
      'С эйдолоном I цели хуже сопротивляются эффектам, с эйдолоном II её Горение можно раздуть.',
      'With Eidolon I the targets resist effects less, and with Eidolon II her Burn can be fanned.',
    ),
  ]),
  ult: told(({ share, curve }) => [
    t(
      'Гвоздь программы посвящается зрителю, который ещё не пришёл.',
      "The grand finale is dedicated to the viewer who hasn't come yet.",
    ),
    t(
      `Наносит всем врагам огненный урон в ${share('dmg')} атаки. Горение на них сразу наносит ${curve(SET_OFF)} своего урона и запускает талант.`,
      `Deals Fire DMG of ${share('dmg')} of ATK to all enemies. Burn on them deals ${curve(SET_OFF)} of its DMG at once and sets off the Talent.`,
    ),
    t('Со следом A6 горящие враги получают от неё больше урона.', 'With trace A6 burning enemies take more DMG from her.'),
  ]),
  talent: told(
    ({ curve }) => [
      t('Кто досмотрел номер до ожога, тот уже подписчик.', 'Whoever stays until it stings counts as a subscriber.'),
      t(
        `Враг, получивший урон от Горения, с базовым шансом 100% получает Газофе на 3 хода: получаемый урон +${curve(STACK)}, складывается до 3 раз.`,
        `An enemy that takes Burn DMG gets Gazofe for 3 turns with a 100% base chance: DMG taken +${curve(STACK)}, stacking up to 3 times.`,
      ),
      t(
        `Всего выходит до ${curve(STACK, 3)}. С эйдолоном VI Газофе складывается до 4 раз.`,
        `That makes up to ${curve(STACK, 3)} in all. With Eidolon VI Gazofe stacks up to 4 times.`,
      ),
    ],
    ({ curve }) => [
      [inLang('Получаемый урон'), t(`+${curve(STACK)}, до 3 раз`, `+${curve(STACK)}, up to 3 stacks`)],
      [t('Длительность', 'Duration'), t('3 хода, базовый шанс 100%', '3 turns, 100% base chance')],
    ],
  ),
})
