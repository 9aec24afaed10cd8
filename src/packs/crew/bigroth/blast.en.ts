// The English of Bigroth in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'укротительница?': 'tamer?',
  Семья: 'Family',
  'РОБОТ В КОМПЛЕКТЕ': 'ROBOT INCLUDED',
  'ИНДЕКС УГРОЗЫ: ПОВЫШЕН': 'THREAT INDEX: RAISED',
  'ИНДЕКС УГРОЗЫ: ПОНИЖЕН': 'THREAT INDEX: LOWERED',
  'Тресодрун говорит, что нам не страшно.': 'Tresodrun says we are not scared.',
  'Болт? Он сам отвинтился. Чисто случайно.': 'This bolt? Fell off. Pure accident.',
  'Тресодрун говорит, ты теперь дядюшка.': 'Tresodrun says you are an uncle now.',
  'Тресодрун спросил, можно ли нам остаться. Я сказала, что узнаю.':
    'Tresodrun asked if we may stay. I told him I would find out.',
})
