// What the people of the ship-city ask for besides the great things.
import type { QuestDef } from '../../../../core/content/quests.ts'
import type { GiveRecord } from '../../../../core/content/rewards.ts'

export const PAY = {
  viewer: { jade: 30, credits: 3000, items: { aether2: 2 } },
  card: { jade: 30, credits: 3000, items: { exp3: 1 } },
} satisfies Record<string, GiveRecord>

export const quests = {
  lg_viewer: {
    name: 'Восьмой зритель',
    giver: 'Плагил',
    type: 'adv',
    ch: 'adv_grethax',
    face: 'plagyl',
    area: 'lf_cloud',
    desc: 'У Плагил семь зрителей, и все семеро её знают. Ей нужен хотя бы один незнакомый.',
    reward: PAY.viewer,
    steps: {
      watch: { text: 'Посмотреть выступление Плагил', at: 'lf_cloud:g' },
      bucket: {
        text: 'Найти ведро на ярмарке',
        at: 'lf_haven:y',
        desc: 'Ведро воды принесло двух новых зрителей и ушло на ярмарку в руках Квадик.',
      },
      show: {
        text: 'Прийти на представление',
        at: 'lf_haven:g',
        desc: 'Огонь и ведро впервые выступают вместе. Площадь уже полная.',
      },
    },
  },
  lg_card: {
    name: 'Последняя карточка',
    giver: 'Греглайр',
    type: 'adv',
    ch: 'adv_grethax',
    face: 'greglair',
    area: 'lf_sanctum',
    desc: 'Каталогу архива не хватает одной карточки. Архивариусу не хватает, чтобы её не было.',
    reward: PAY.card,
    steps: {
      game: { text: 'Сыграть с Греглайр в Куварн', at: 'lf_sanctum:r' },
      card: {
        text: 'Осмотреть последний ящик каталога',
        at: 'lf_sanctum:k',
        desc: 'Карточку нельзя писать и нельзя не написать. Веклайт уже точит карандаш.',
      },
    },
  },
} satisfies Record<string, QuestDef>
