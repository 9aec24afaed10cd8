// The standard draw, and the one that only a closed test opens.
import type { BannerDef } from '../banners.ts'

export const std: BannerDef = {
  name: 'Путь Гробракс',
  kind: 'Стандартный прыжок',
  pass: 'pass',
  featured: ['quainyk', 'lablun', 'gabesku', 'trikeshal', 'bigroth', 'bigar', 'zhiragan'],
  fresh: ['bigroth', 'bigar', 'zhiragan'],
}

export const lab: BannerDef = {
  name: 'Закрытый тест',
  kind: 'Секретный прыжок',
  pass: 'lpass',
  secret: true,
  stars: {
    loplas: { name: 'Вопрос сорок второй', title: 'Вопрос\nсорок второй', four: [], cone: 'davezovade' },
    rebozhyx: { name: 'Опоздавшая почта', title: 'Опоздавшая\nпочта', four: [], cone: 'zader' },
  },
}
