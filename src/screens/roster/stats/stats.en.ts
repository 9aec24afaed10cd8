// The English of the sheet of stats.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Основные характеристики': 'Base stats',
  'Боевые характеристики': 'Combat stats',
  'Бонус лечения': 'Outgoing Healing',
  'Запас энергии': 'Max Energy',
  'Бонусы урона': 'DMG bonuses',
  'Весь урон': 'All DMG',
  'Урон абсолютной техники': 'Ultimate DMG',
  'Бонусы стихий': 'Element bonuses',
  Живучесть: 'Survival',
  'Справка (?)': 'Help (?)',
  'Чем выше скорость, тем чаще персонаж ходит: при скорости 150 он успевает трижды, пока персонаж со скоростью 100 ходит дважды.':
    'The higher the SPD, the more often a character acts: at 150 they take three turns while someone at 100 takes two.',
  'Усиливает урон, который враг получает при пробитии уязвимости, и урон эффектов, оставленных пробитием.':
    'Raises the DMG that an enemy takes from a Weakness Break, and that of the effects the Break leaves.',
  'Увеличивает лечение, которое даёт этот персонаж. На лечение от других не влияет.':
    'Raises the healing that this character gives. Healing from others is not affected.',
  'Столько энергии нужно для абсолютной техники. Энергия копится от действий, полученных ударов и побед над врагами.':
    'The Energy that the Ultimate needs. It comes from acting, taking hits and defeating enemies.',
  'Во сколько раз быстрее обычного копится энергия. Без бонусов это 100%.':
    'How fast Energy builds up. Without bonuses it is 100%.',
  'Повышает шанс наложить на врага ослабление: базовый шанс способности растёт на эту долю.':
    'Makes debuffs likelier to land: the base chance of an ability grows by this share.',
  'Снижает шанс получить ослабление: шанс врага уменьшается на эту долю.':
    "Makes debuffs less likely to stick: the enemy's chance shrinks by this share.",
  'Усиливает особый урон Пути Глайклор. На обычный урон не влияет.':
    'Raises the special DMG of the Glaiklor Path. Ordinary DMG is not affected.',
})
