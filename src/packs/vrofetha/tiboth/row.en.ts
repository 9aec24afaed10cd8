// The English of this hero's row and rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Огонь с колена': 'Fire on One Knee',
  '3 выстрела по 45%: в цель и в случайных врагов. С колена +1.':
    '3 shots of 45%: at the target and at random enemies. On One Knee +1.',
  'Рыцарь окружён': 'The Knight Is Surrounded',
  'Урон 120% всем врагам. После этого Тибот встаёт с колена.': '120% DMG to all enemies. Then Tiboth gets up from his knee.',
  'Сияй, звёздный свет': 'Shine, Starlight',
  'Урон 240% всем врагам. Тратит звёзды: каждая усиливает урон на 50%.':
    '240% DMG to all enemies. Spends his stars: each raises the DMG by 50%.',
  'Каждый уровень стойки «С колена», не больше 2, повышает урон на 25%. Пропуск хода или удар в четверть HP сбивает стойку. Пробитие открывает цепочку атак.':
    'Each level of the stance On One Knee, 2 at most, raises DMG by 25%. A skipped turn or a hit for a quarter of his HP ends the stance. A Break opens a chain attack.',
  'Все враги получают физический урон в 50% атаки Тибот, а он начинает бой с колена.':
    "All enemies take Physical DMG of 50% of Tiboth's ATK, and he starts the battle on one knee.",
  'Пересказать серию': 'Retell an Episode',
  'Встать в позу героя': 'Strike a Heroic Pose',
  'Звёздный рыцарь': 'Star Knight',
  'Рядом с героем «Врофета» или своей стихии бонус-атаки союзников и удары в цепочке дают ему звезду, до 2.':
    'Beside a hero of Vrofetha or of his element, follow-up attacks of allies and chain strikes give him a star, up to 2.',
  'Аплодисменты за кадром': 'Canned Applause',
  'Каждая такая звезда восстанавливает 5 энергии.': 'Each such star restores 5 Energy.',
  Наколенник: 'Knee Pad',
  'Обычная атака на 2 уровне стойки восстанавливает ещё 3 энергии.':
    'A Basic Attack at level 2 of the stance restores 3 more Energy.',
  'Пилотная серия': 'The Pilot',
  'Раз за ход обычная атака восстанавливает ещё 3 энергии.': 'Once a turn the Basic Attack restores 3 more Energy.',
  'Без дублёра': 'No Stunt Double',
  'Урон обычной атаки +25%. Стойку больше не сбить.': 'Basic Attack DMG +25%. Nothing knocks him out of his stance.',
  'Антенна из вилки': 'A Fork for an Aerial',
  'Серия двенадцатая': 'Episode Twelve',
  'Шанс крита навыка +32%.': 'CRIT Rate of the Skill +32%.',
  'Ремонт оплачен': 'Repairs Paid For',
  'Это не костюм': 'It Is Not a Suit',
  'Каждые 10 попаданий: урон +6%, до 5 раз. Удар в четверть HP отнимает всё.':
    'Every 10 hits: DMG +6%, up to 5 times. A hit for a quarter of his HP takes it all away.',
  'С колена': 'On One Knee',
  'С колена: сброс': 'On One Knee: lost',
  'С колена 1': 'On One Knee 1',
  'Звёздный рыцарь 1': 'Star Knight 1',
})
