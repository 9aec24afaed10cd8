// The English of dialog.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the labels that dialog.ts passes on, such as 'Активировать', and must match them
// letter for letter.
addEnDict({
  Активировать: 'Redeem',
  'Код набирается латиницей, раскладка не важна.': "Codes are in Latin letters; the keyboard layout doesn't matter.",
  Ввод: 'Type',
  Стереть: 'Erase',
  Сетка: 'Grid',
  Нажать: 'Press',
  'Введённые коды': 'Redeemed Codes',
  'Пока ни одного кода.': 'No codes yet.',
})
