// The English of night.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Й-йа! С подливой!': 'Hi-yah! With gravy!',
  'Вся сила в мясе!': 'Meat is might!',
  'Мне нужна слабая Трегегли.': 'I need Tregegli weak.',
  'Неправда!': 'Not true!',
  'Это тоже я. Проглочу.': "That's me too. Gulp.",
  'Зоумен! Лёд с горкой!': 'Zoumen! Extra ice!',
})
