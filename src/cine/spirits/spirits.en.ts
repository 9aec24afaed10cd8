// The English of the spirits' names.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Тессмар: 'Tessmar',
  Сайплир: 'Saiplyr',
  Савокс: 'Savox',
  Зоумен: 'Zoumen',
  Ховрайхир: 'Hovraihyr',
  Рефамай: 'Refamai',
  Тадегла: 'Thadegla',
  Байбли: 'Baibli',
  Квоби: 'Quobi',
  Ланукс: 'Lanux',
  Пугрокви: 'Pugroquy',
})
