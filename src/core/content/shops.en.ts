// The English of shops.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Буфет Хидрескан': "Hidreskan's Buffet",
  'Магазин в Административном районе': 'Administrative District Shop',
  'Магазин Бригевро': 'Brigevro Shop',
  'Внутренние закупки станции': 'Station Procurement',
  'Киоск с закусками Глубрим': 'Glubrim Snack Stand',
  'Исследовательница заснеженных районов Байфам': 'Baifam, Explorer of the Snowfields',
})
