// The lift that joins four parts of the station.
import type { LiftEntry } from '../../map-def.ts'

export const LIFT: readonly LiftEntry[] = [
  ['vo_base', 'e', 'intro', 'Базовый сектор оцеплен.'],
  ['vo_storage', 'e', 'lift', 'Лифт обесточен.'],
  ['vo_control', 'e', 'storm', 'Перетрайн просит подождать: в шахте ещё шумно.'],
  ['vo_supply', 'e', 'moment', 'Зону снабжения закрывает щит. Спросите Фогор.'],
]
