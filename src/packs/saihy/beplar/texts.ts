// What Beplar's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('beplar', {
  skill: told(({ share, stat }) => [
    t(
      'Объявление по громкой связи сдувает очередь вместе с покупками.',
      'An announcement over the speakers blows the queue away, shopping and all.',
    ),
    t(
      `Наносит цели ветряной урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. С базовым шансом 100% снижает скорость на ${stat('spdP')} на 2 хода, с базовым шансом ${share('dot', 'chance')} накладывает Порыв ветра: ${share('dot')} атаки за ход.`,
      `Deals Wind DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. With a 100% base chance lowers SPD by ${stat('spdP')} for 2 turns, and with a ${share('dot', 'chance')} base chance inflicts Wind Shear: ${share('dot')} of ATK a turn.`,
    ),
    t('Со следом A2 продавец после этого бегает быстрее.', 'With trace A2 the clerk runs faster afterwards.'),
  ]),
  ult: told(({ share }) => [
    t('Только сегодня: улетает всё!', 'Today only: everything must blow!'),
    t(
      `Наносит всем врагам ветряной урон в ${share('dmg')} атаки и задерживает их ходы на ${share('delay', 'v')}. С базовым шансом 100% накладывает Порыв ветра на 2 хода: ${share('dot')} атаки за ход.`,
      `Deals Wind DMG of ${share('dmg')} of ATK to all enemies and delays their turns by ${share('delay', 'v')}. With a 100% base chance inflicts Wind Shear for 2 turns: ${share('dot')} of ATK a turn.`,
    ),
    t('С эйдолоном II очередь стоит ещё дольше.', 'With Eidolon II the queue waits even longer.'),
  ]),
})
