// What the station asks of the hero beside the way to the train.
import type { QuestDef } from '../../../core/content/quests.ts'

export const quests = {
  quov_beta: {
    name: 'Дойти до титров',
    giver: 'Кайскин',
    type: 'grobrax',
    ch: 'prologue',
    face: 'kaiskyn',
    area: 'vo_office',
    desc: 'Из симуляции Зебрер ушли на середине двести четырнадцать испытателей. Кайскин хочет знать, что там в конце.',
    reward: { jade: 50, credits: 3000, items: { exp1: 2 }, cone: 'databank' },
    joins: 'kaiskyn',
    steps: {
      talk: {
        text: 'Зайти в офис Кайскин на станции',
        at: 'vo_office:h',
        desc: 'Из симуляции Зебрер ушли на середине двести четырнадцать испытателей. Кайскин ждёт на станции: туда ведёт «Вуплимский путь» в «Навигации», а дверь офиса справа от Главного пульта.',
      },
      enter: { text: 'Включить Зебрер', at: 'vo_office:u' },
      run: { text: 'Дойти в Зебрер до конца' },
      report: { text: 'Рассказать Кайскин о титрах', at: 'vo_office:h' },
    },
  },
} satisfies Record<string, QuestDef>
