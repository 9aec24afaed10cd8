// The English of Quainyk in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'навигатор?': 'navigator?',
  Кофеин: 'Caffeine',
  ВЫДЕРЖАННАЯ: 'WELL AGED',
  'Лучшая моя обжарка…': 'My finest roast…',
  'Остановка «Жабы». Конечная.': 'Next stop: Toads. End of the line.',
  'Первая чашка бесплатно. Вторую ещё никто не просил.': 'First cup is free. Nobody has ever asked for a second.',
  'Чудо! Теперь это можно пить!': 'A miracle! Now you can drink it!',
  'До вас было три чашки. Доехала за две.': 'You were three cups away. I made it in two.',
})
