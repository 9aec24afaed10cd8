// The English of vagrant.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Лопатой плашмя': 'Flat of the Shovel',
  'Пыль в глаза': 'Dust in the Eyes',
  'Пыль в глазах': 'Dust in the Eyes',
  'Копает там, где уже копали. Говорит, так честнее.': 'Digs where others have dug before. Calls it more honest.',
})
