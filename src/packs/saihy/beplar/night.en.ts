// The English of night.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Помогите! Недорого!': 'Help! Great rates!',
  'Девять этажей счастья!': 'Nine floors of joy!',
  'Скучно тебе.': "You're bored.",
  'Это подделка!': "It's a knock-off!",
  'Это я. Два в одном!': "That's me. Two in one!",
  'Сайплир, распродажа!': 'Saiplyr, clearance!',
})
