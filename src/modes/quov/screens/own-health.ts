// What heals outside does nothing in a run, which keeps its own health and energy: such an item is not wasted there.
import { ITEMS, type ItemUse } from '../../../core/content/items.ts'
import { wrap } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'

const OUTSIDE: readonly (keyof ItemUse)[] = ['heal', 'healAll', 'revive', 'energy', 'energyAll']

wrap(
  UI,
  'useItemFlow',
  (previous) =>
    function (id) {
      const use = ITEMS[id]?.use
      if (!this.game?.state.quov || !use || !OUTSIDE.some((effect) => effect in use)) return previous.call(this, id)
      refuse(this, 'В Зебрер это не подействует: там своё здоровье и своя энергия.')
    },
)
