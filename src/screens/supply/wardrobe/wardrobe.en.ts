// The English of the wardrobe.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the Russian labels of screen.ts exactly, so a label changed there has to be
// changed here as well.
addEnDict({
  'Надеть или снять': 'Wear or remove',
  'Все или мои': 'All or mine',
  Катсцены: 'Cutscenes',
  'В Снабжение': 'To Supplies',
  'Героя нет в экипаже': 'Hero not in the crew',
  Мои: 'Mine',
  'Нарядов пока нет. Они продаются в Снабжении.': 'No outfits yet. They are sold in Supplies.',
})

addEnPhrases({})
