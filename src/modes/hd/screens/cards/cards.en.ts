// The English of the hero card.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Карточка героя': 'Hero Card',
  'Следы и Эйдолоны': 'Traces & Eidolons',
  Вкладки: 'Pages',
  Атрибуты: 'Attributes',
  Таланты: 'Gifts',
})
