// The English of swarm.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Незрелый жальник': 'Unripe Stinger',
  'Проба пера': 'First Draft',
  'Шелест крыльев': 'Rustling Wings',
  'Вылупился вчера. Уже знает, чем он недоволен.': 'Hatched yesterday. Already knows what it is unhappy about.',
  'Едкий жальник': 'Caustic Stinger',
  'Кислая капля': 'Sour Drop',
  'Едкий туман': 'Caustic Mist',
  'Выведен, чтобы чистить стёкла. Вместе со стеклом чистит раму.':
    'Bred to clean windows. Cleans the frame away along with the pane.',
})
