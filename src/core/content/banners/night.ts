// Draws of the night channel and of the convention.
import type { BannerDef } from '../banners.ts'

export const nightBanners = {
  mid: {
    name: 'Шудре',
    kind: 'Шудре',
    pass: 'vkey',
    midnight: true,
    stars: {
      pazhaglyn: { name: 'Вариант третий', title: 'Вариант\nтретий', four: ['beplar', 'plugris', 'tregegli'], arcana: 0 },
      bredipal: { name: 'Тихо, я шью', title: 'Тихо,\nя шью', four: ['beplar', 'plugris', 'tregegli'], arcana: 4 },
      rise: { name: 'Внимание, зал!', title: 'Внимание,\nзал!', four: ['beplar', 'plugris', 'tregegli'], arcana: 6 },
    },
  },
  comp: {
    name: 'Гразмуль',
    kind: 'Шудре',
    pass: 'vkey',
    midnight: true,
    stars: {
      pazhaglyn: {
        title: 'Туман\nпод соусом',
        cone: 'truth',
        four: ['cone:dradrigum', 'cone:divaim', 'cone:quyhak'],
        arcana: 0,
      },
      bredipal: {
        title: 'Шов\nна совесть',
        cone: 'thread',
        four: ['cone:dradrigum', 'cone:divaim', 'cone:quyhak'],
        arcana: 4,
      },
      rise: {
        title: 'Без грима\nТутуврак',
        cone: 'affection',
        four: ['cone:dradrigum', 'cone:divaim', 'cone:quyhak'],
        arcana: 6,
      },
    },
  },
  con: {
    name: 'Главная сцена',
    kind: 'Тромито',
    pass: 'badge',
    stars: {
      blipefor: {
        name: 'Воровка в красном',
        title: 'Кошка\nс распиской',
        four: ['queblik', 'plagyl', 'taiplo'],
        col: '#e0304a',
      },
      shozhim: {
        name: 'Защитница поневоле',
        title: 'Любовь\nпо договору',
        four: ['dashas', 'peretrain', 'hook'],
        col: '#ff6aa8',
      },
      klidryfax: {
        name: 'Звёздный рейнджер',
        title: 'Арест\nс овациями',
        four: ['fogor', 'kaiskyn', 'drahubrem'],
        col: '#4a90e0',
      },
    },
  },
  alley: {
    name: 'Аллея художников',
    kind: 'Тромито',
    pass: 'badge',
    stars: {
      blipefor: {
        title: 'Расписка\nдля гориллы',
        cone: 'dusaithletter',
        four: ['cone:dusaithgorilla', 'cone:dusaithbadge', 'cone:dusaithstandee'],
        col: '#e0304a',
      },
      shozhim: {
        title: 'Чудо по\nдоговору',
        cone: 'dusaithmagic',
        four: ['cone:dusaithgorilla', 'cone:dusaithbadge', 'cone:dusaithstandee'],
        col: '#ff6aa8',
      },
      klidryfax: {
        title: 'Патруль\nс ладонь',
        cone: 'dusaithperydem',
        four: ['cone:dusaithgorilla', 'cone:dusaithbadge', 'cone:dusaithstandee'],
        col: '#4a90e0',
      },
    },
  },
} satisfies Record<string, BannerDef>
