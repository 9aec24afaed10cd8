// The English of the character screen.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Детали: 'Details',
  Следы: 'Traces',
  Реликвии: 'Relics',
  Способности: 'Abilities',
  Эйдолоны: 'Eidolons',
  Досье: 'Dossier',
  Наряды: 'Outfits',
})
