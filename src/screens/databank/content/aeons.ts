// The powers that stand at the ends of the Paths.
import { page } from '../../../core/content/documents.ts'
import type { DbEntry } from './records.ts'

export const DB_AEONS: DbEntry[] = [
  {
    id: 'aeons_intro',
    title: 'Об эонах',
    body: page(
      'Эон — тот, кто взялся за одно дело и не бросил. Совсем. Со временем от него остаётся только это дело, а позади ложится Путь.',
      'Идти по Пути может кто угодно. Разрешения не спрашивают: эон всё равно не обернётся.',
    ),
  },
]
