// What Tiboth's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('tiboth', {
  basic: told(({ share, count }) => [
    t(
      'Серия третья: рыцарь встаёт на колено, но вовсе не сдаётся.',
      'Episode three: the knight goes down on one knee, and not to surrender.',
    ),
    t(
      `Делает ${count('dmg', 'hits')} выстрела по ${share('dmg')} атаки: в цель и в случайных врагов. Стойка «С колена» растёт на 1 уровень.`,
      `Fires ${count('dmg', 'hits')} shots of ${share('dmg')} of ATK each: at the target and at random enemies. His stance On One Knee rises by 1 level.`,
    ),
    t(
      'С эйдолоном II выстрелы сильнее, а стойку не сбить.',
      "With Eidolon II the shots are stronger, and the stance can't be broken.",
    ),
  ]),
  skill: told(({ share }) => [
    t('Серия двенадцатая: окружить рыцаря было их ошибкой.', 'Episode twelve: surrounding the knight was their mistake.'),
    t(
      `Наносит всем врагам физический урон в ${share('dmg')} атаки с прибавкой стойки. После этого стойка сбрасывается.`,
      `Deals Physical DMG of ${share('dmg')} of ATK to all enemies, with the bonus of his stance. The stance is then reset.`,
    ),
    t('С эйдолоном IV у залпа выше шанс крита.', 'With Eidolon IV the volley has a higher CRIT Rate.'),
  ]),
  ult: told(({ share }) => [
    t('Финал сезона, и заставку Тибот напевает сам.', 'The season finale, with Tiboth humming the theme himself.'),
    t(
      `Наносит всем врагам физический урон в ${share('dmg')} атаки. Каждая звезда, не больше 2, усиливает его на 50%.`,
      `Deals Physical DMG of ${share('dmg')} of ATK to all enemies. Each star, 2 at most, raises it by 50%.`,
    ),
    t('Звёзды даёт след A2, и техника тратит их все.', 'The stars come from trace A2, and the Ultimate spends them all.'),
  ]),
})
