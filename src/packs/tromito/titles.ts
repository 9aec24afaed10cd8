// The titles by which the pack's rules and its overlay know their marks and hits.
export const SHINY = 'Блестяшки'
export const HEIST = 'Налёт'

export const DEFENDER = 'Розовая Защитница'
export const BURST = 'Разрыв кокона'
export const ALL_EYES = 'Все смотрят'

export const SIG = 'Сигнатура'
export const SHACKLE = 'Оковы'
export const GYNOIDS = 'Гиноиды'
