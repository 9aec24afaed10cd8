// The kinds of missions (the account's own, those of companions, adventures) and the chapters that they stand in.

export interface MissionTypeDef {
  /** Heading of the group in the mission log. */
  name: string
  /** One of them, in toasts and on the card. */
  one: string
  col: string
  /** The colour's dark companion. */
  dim: string
  /** Menu icon. */
  icon: string
  /** Map marker. */
  map: string
}

export const MISSION_TYPES: Record<string, MissionTypeDef> = {
  grobrax: {
    name: 'Миссии Rarorezo',
    one: 'Миссия Rarorezo',
    col: '#f2c040',
    dim: '#7a5a18',
    icon: 'mgrobrax',
    map: 'questGrobrax',
  },
  comp: { name: 'Миссии компаньона', one: 'Миссия компаньона', col: '#c890ff', dim: '#5a2e8a', icon: 'mcomp', map: 'quest' },
  adv: { name: 'Миссии приключения', one: 'Миссия приключения', col: '#60c8f0', dim: '#1e5a78', icon: 'madv', map: 'questAdv' },
}

/** The order of the groups in the log. */
export const MISSION_TYPE_ORDER = ['grobrax', 'comp', 'adv'] as const

export interface MissionChapter {
  type: (typeof MISSION_TYPE_ORDER)[number]
  /** The small line above the title. */
  label: string
  name: string
}

/** In the order of the log. A story that comes later adds its own as it loads. */
export const MISSION_CHAPTERS: Record<string, MissionChapter> = {
  prologue: { type: 'grobrax', label: 'Пролог: Космическая станция «Кайскин»', name: 'Багаж без адреса' },
  winter: { type: 'grobrax', label: 'Акт I: Квеклим-VI', name: 'Город накануне' },
  dawn: { type: 'grobrax', label: 'Акт I: Квеклим-VI', name: 'Сегодня' },
  awake: { type: 'grobrax', label: 'Продолжение Rarorezo: Квеклим-VI', name: 'Завтра с наценкой' },
  furnace: { type: 'comp', label: 'Компаньон: Тодрем', name: 'Великий Мрак и компания' },
  ks: { type: 'comp', label: 'Компаньон: Пугригре', name: 'Обмен отрядами' },
}
