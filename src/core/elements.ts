// The seven elements and the nine Paths.

export type ElementId = 'phys' | 'fire' | 'ice' | 'elec' | 'wind' | 'quant' | 'imag'
export type PathId = 'shyhax' | 'sasil' | 'nyden' | 'bive' | 'zebrath' | 'glaiqua' | 'gadrates' | 'vagren' | 'glaiklor'

export interface ElementDef {
  name: string
  /** Three letters for compact labels. */
  short: string
  col: string
  dark: string
  /** Multiplies the damage of a weakness break. */
  coef: number
}

export interface PathDef {
  name: string
  /** How much foes like to attack heroes of this Path. */
  aggro: number
}

export const ELEMENTS: Record<ElementId, ElementDef> = {
  phys: { name: 'Физический', short: 'ФИЗ', col: '#e0e0e0', dark: '#707070', coef: 2 },
  fire: { name: 'Огненный', short: 'ОГН', col: '#ff6a30', dark: '#8a2a10', coef: 2 },
  ice: { name: 'Ледяной', short: 'ЛЁД', col: '#8adfff', dark: '#2a6a8a', coef: 1 },
  elec: { name: 'Электрический', short: 'ЭЛК', col: '#c07aff', dark: '#5a2a8a', coef: 1 },
  wind: { name: 'Ветряной', short: 'ВТР', col: '#5fe0a8', dark: '#1f6a4a', coef: 1.5 },
  quant: { name: 'Квантовый', short: 'КВН', col: '#8a7aff', dark: '#2a2080', coef: 0.5 },
  imag: { name: 'Мнимый', short: 'МНМ', col: '#ffd850', dark: '#8a6a10', coef: 0.5 },
}

export const ELEMENT_KEYS = Object.keys(ELEMENTS) as ElementId[]

export const PATHS: Record<PathId, PathDef> = {
  shyhax: { name: 'Шихакс', aggro: 125 },
  sasil: { name: 'Сасил', aggro: 75 },
  nyden: { name: 'Ниден', aggro: 75 },
  bive: { name: 'Биве', aggro: 100 },
  zebrath: { name: 'Зебрат', aggro: 100 },
  glaiqua: { name: 'Глайква', aggro: 150 },
  gadrates: { name: 'Гадратес', aggro: 100 },
  vagren: { name: 'Вагрен', aggro: 100 },
  glaiklor: { name: 'Глайклор', aggro: 100 },
}

/** The status that a weakness break of each element inflicts. */
export const BREAK_EFFECT: Record<ElementId, string> = {
  phys: 'Кровотечение',
  fire: 'Горение',
  ice: 'Заморозка',
  elec: 'Шок',
  wind: 'Порыв ветра',
  quant: 'Запутывание',
  imag: 'Заточение',
}
