// The sections of the guide, its page of rules, and the categories of its index.
import { addEnTables } from '../../../core/english/tables.ts'
import type { Game } from '../../../world/game.ts'
import { KIND_NAME } from '../../relics/domains/kinds.ts'
import type { IndexCategory } from './rules/sources.ts'

export type SectionId = 'daily' | 'index' | 'grobrax' | 'cosmic' | 'treasure'

export interface GuideSection {
  id: SectionId
  label: string
  icon: string
  /** Nothing when the section is open; else the end of the sentence "Раздел откроется …". */
  open(game: Game): string | undefined
}

const MET = 'после знакомства с Zadavorero'

export const GUIDE_SECTIONS: GuideSection[] = [
  { id: 'daily', label: 'Ежедневная тренировка', icon: 'gdaily', open: (game) => (game.dailyOpen() ? undefined : MET) },
  { id: 'index', label: 'Указатель', icon: 'gindex', open: ({ state }) => (state.flags.express_intro ? undefined : MET) },
  { id: 'grobrax', label: 'Летопись Rarorezo', icon: 'ggrobrax', open: () => undefined },
  {
    id: 'cosmic',
    label: 'Миры Зебрер',
    icon: 'gcosmic',
    open(game) {
      return game.state.flags.quov_open ? undefined : 'после визита в офис Кайскин'
    },
  },
  {
    id: 'treasure',
    label: 'Сокровища и испытания',
    icon: 'gtreasure',
    open(game) {
      return game.vuskOpen() || game.drelmUnlocked() ? undefined : 'после встречи с Посланником'
    },
  },
]

export const GUIDE_RULES: { intro: string[]; sign: string } & Partial<Record<SectionId, string>> = {
  intro: [
    'Дорогой читатель! Раз вы открыли правила, вы уже заблудились. Ничего страшного: эта книга целиком написана из такого положения.',
    'Здесь сказано, куда идти, что оттуда нести и кому отдать. Нажмите «Войти», и книга сама доставит вас к ближайшему якорю. Условия два: тот якорь вы уже нашли, а сами стоите у другого или в безопасной зоне. Из середины драки я никого не вывожу.',
    'Все сведения проверены лично. Больше не буду.',
  ],
  sign: 'Ваш Тавренц, проездом',
  daily:
    'Тренировка зовётся ежедневной, потому что я начинал книгу на планете, где сутки длятся час. Каждый час задачи новые. За выполненные берите активность, за каждую сотню активности берите награду, и так до пятисот. Чем выше уровень равновесия, тем награды щедрее; сам он растёт с двадцатого уровня Rarorezo. Всё, что не забрано к концу часа, пропадает: на той планете с этим было строго.',
  index:
    'Слева написано, что вам нужно, справа, где оно лежит и кто его сторожит. Нажмите на добычу, чтобы посмотреть на сторожей издали. Круглый купон даёт материалы без боя и без дороги. Назначьте героя целью развития: я сосчитаю, чего ему не хватает до 80 уровня, и отмечу нужные места его портретом. Число вас огорчит. Оно верное.',
  grobrax:
    'Ваша собственная история, по главам и с фотографиями. Я заполняю страницу, только когда вы до неё дошли: однажды я написал главу заранее, и герою пришлось ей соответствовать. Откройте карточку, чтобы перечитать, с чего начиналась каждая миссия.',
  cosmic:
    'Миры Зебрер ненастоящие, а украшения из них настоящие. Кайскин объясняла почему, я кивал. Миры открываются по очереди. Первое прохождение бесплатно и приносит втрое больше, повторное стоит энергии освоения. Облигации тратьте в Магазине Кайскин: больше их нигде не берут, я пробовал.',
  treasure:
    'Делот и Гриплут: места для тех, кому дорога показалась лёгкой. За этапы дают звёзды, за звёзды дают награды, и забрать их можно прямо с этой страницы. Готовьте два отряда. Я ходил один, с зонтиком, и своих звёзд здесь не привожу.',
}

export interface GuideCategory {
  id: IndexCategory
  label: string
  sub: string
  icon: string
  /** Has to show on paper and on ink. */
  col: string
}

export const GUIDE_INDEX: GuideCategory[] = [
  { id: 'target', label: 'Цель развития', sub: 'Кому и чего не хватает', icon: 'chars', col: '#c8743c' },
  { id: 'golden', label: KIND_NAME.golden, sub: 'Опыт, эфир и кредиты', icon: 'calyx', col: '#c49a2c' },
  { id: 'crimson', label: KIND_NAME.crimson, sub: 'Материалы Следов', icon: 'calyx', col: '#d04848' },
  { id: 'shadow', label: KIND_NAME.shadow, sub: 'Материалы возвышения', icon: 'smat', col: '#9468dc' },
  { id: 'cavern', label: KIND_NAME.cavern, sub: 'Наборы реликвий', icon: 'relic', col: '#2ea092' },
  { id: 'echo', label: KIND_NAME.echo, sub: 'Редкие материалы Следов', icon: 'foes', col: '#e06c3a' },
  { id: 'orn', label: 'Зебрер', sub: 'Планарные украшения', icon: 'gcosmic', col: '#4c8cd8' },
]

addEnTables({ GUIDE_SECTIONS, GUIDE_RULES, GUIDE_INDEX })
