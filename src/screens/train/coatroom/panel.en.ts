// The English of panel.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian text is the key, so a phrase reworded in panel.ts must be changed here too. Phrases
// that the panel hands to t() carry their English beside them and need no entry.
addEnDict({
  Надет: 'Worn',
  'В коллекции': 'Owned',
  'Не получен': 'Not owned',
  'Хидрескан носит этот костюм.': 'Hidreskan is wearing this outfit.',
  'Костюм в коллекции.': 'This outfit is in the collection.',
  'Костюма пока нет в гардеробной.': 'This outfit is not in the coatroom yet.',
  'Наряд в сюжетных сценах': 'Outfit in story scenes',
  'Ролики и передачи. В Прыжке всегда униформа.': 'Films and shows. In a Warp, the uniform.',
  'Помогите Хидрескан выбрать': 'Help Hidreskan choose',
})
