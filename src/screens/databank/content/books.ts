// The bookshelf: its worlds, and the series into which the documents are bound.
import type { BookSeries, BookWorld } from './records.ts'

export const BOOK_WORLDS: BookWorld[] = [
  { id: 'express', name: 'Redezudi zezevira', crest: 'express' },
  { id: 'kaiskyn', name: 'Космическая станция «Кайскин»', crest: 'kaiskyn' },
  { id: 'queklim', name: 'Квеклим-VI', crest: 'queklim' },
  { id: 'grethax', name: 'Гретакс Рупагар', crest: 'grethax' },
]

export const BOOK_SERIES: BookSeries[] = [
  {
    id: 'vo_walls',
    world: 'kaiskyn',
    title: 'Со стен станции',
    desc: 'Всё, что повесили на время эвакуации и с тех пор не сняли.',
    icon: 'paper',
    vols: [
      { id: 'vo_news', label: 'Наши пластиковые вилки', where: 'поищите на стенах станции' },
      { id: 'vo_plan', label: 'План эвакуации', where: 'поищите на стенах станции' },
    ],
  },
]
