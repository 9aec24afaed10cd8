// What heals outside does nothing in a run, which keeps its own health and energy: such an item is not wasted there.
import { effectOf, ITEMS } from '../../../core/content/items.ts'
import { wrap } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'

wrap(
  UI,
  'useItemFlow',
  (previous) =>
    function (id) {
      const use = ITEMS[id]?.use
      if (!this.game?.state.quov || !use || !effectOf(use).carried) return previous.call(this, id)
      refuse(this, 'В Зебрер это не подействует: там своё здоровье и своя энергия.')
    },
)
