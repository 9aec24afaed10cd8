// The English of Dashas's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дубль раз, два, три! Кто моргнул?': 'Take one, two, three! Who blinked?',
  'Версия сорок шесть: он кот!': 'Version forty-six: he is a cat!',
  'Стой! Последний дубль!': 'Hold it! Last take!',
  'В версии сорок семь этот приз мой. Вот фото, оно не врёт.':
    'In version forty-seven this prize is mine. Here is the photo, and photos never lie.',
})
