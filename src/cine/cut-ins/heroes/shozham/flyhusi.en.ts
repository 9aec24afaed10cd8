// The English of Flyhusi's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Крещендо… А теперь падайте.': 'Crescendo… And now, do fall.',
  'Аллегро. Дрожите.': 'Allegro. Tremble.',
})
