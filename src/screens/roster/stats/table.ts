// The stats of the stat sheet in their groups, and what its help says of them.
import type { Stat } from '../../../core/content/stats.ts'

export interface StatItem {
  key: Stat | 'energy'
  label: string
  /** `base`: the kit's own value and what is added; `energy`: the size of the bar; `err`: a rate that starts at 100%. */
  format: 'base' | 'energy' | 'err' | 'share'
}

const item = (key: StatItem['key'], label: string, format: StatItem['format'] = 'share'): StatItem => ({ key, label, format })

export const CHAR_STAT_SECTIONS: readonly { title: string; items: readonly StatItem[] }[] = [
  {
    title: 'Основные характеристики',
    items: [
      item('hp', 'HP', 'base'),
      item('atk', 'Атака', 'base'),
      item('def', 'Защита', 'base'),
      item('spd', 'Скорость', 'base'),
    ],
  },
  {
    title: 'Боевые характеристики',
    items: [
      item('critR', 'Шанс крита'),
      item('critD', 'Крит. урон'),
      item('breakE', 'Эффект пробития'),
      item('healP', 'Бонус лечения'),
      item('energy', 'Запас энергии', 'energy'),
      item('err', 'Восстановление энергии', 'err'),
      item('ehr', 'Шанс эффекта'),
      item('res', 'Сопротивление эффектам'),
      item('glaiklor', 'Глайклор'),
    ],
  },
  {
    title: 'Бонусы урона',
    items: [
      item('dmgP', 'Весь урон'),
      item('skillP', 'Урон навыка'),
      item('ultP', 'Урон абсолютной техники'),
      item('followP', 'Урон бонус-атак'),
      item('dotP', 'Периодический урон'),
      item('breakDmgP', 'Урон пробития'),
    ],
  },
  {
    title: 'Бонусы стихий',
    items: [
      item('physP', 'Физический урон'),
      item('fireP', 'Огненный урон'),
      item('iceP', 'Ледяной урон'),
      item('elecP', 'Электрический урон'),
      item('windP', 'Ветряной урон'),
      item('quantP', 'Квантовый урон'),
      item('imagP', 'Мнимый урон'),
    ],
  },
  {
    title: 'Живучесть',
    items: [
      item('dr', 'Снижение урона'),
      item('allRes', 'Сопротивление урону'),
      item('shieldOut', 'Прочность накладываемых щитов'),
    ],
  },
]

/** In the order of the sheet. */
export const CHAR_STAT_HELP: Readonly<Record<string, string | undefined>> = {
  spd: 'Чем выше скорость, тем чаще персонаж ходит: при скорости 150 он успевает трижды, пока персонаж со скоростью 100 ходит дважды.',
  breakE: 'Усиливает урон, который враг получает при пробитии уязвимости, и урон эффектов, оставленных пробитием.',
  healP: 'Увеличивает лечение, которое даёт этот персонаж. На лечение от других не влияет.',
  energy: 'Столько энергии нужно для абсолютной техники. Энергия копится от действий, полученных ударов и побед над врагами.',
  err: 'Во сколько раз быстрее обычного копится энергия. Без бонусов это 100%.',
  ehr: 'Повышает шанс наложить на врага ослабление: базовый шанс способности растёт на эту долю.',
  res: 'Снижает шанс получить ослабление: шанс врага уменьшается на эту долю.',
  glaiklor: 'Усиливает особый урон Пути Глайклор. На обычный урон не влияет.',
}

export const CHAR_HELP_KEYS = Object.keys(CHAR_STAT_HELP)
