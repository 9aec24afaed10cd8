// The English of Quadyk's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'СКАЗАНИЯ О БЛОКИЛОС': 'TALES OF BLOKILOS',
  'Три добрых дела! Вы посчитали?': 'Three good deeds! Did you count?',
  'Их пятеро. Шестое место занято!': 'Five of them. The sixth place is taken!',
  'Никто не в беде? Я подожду!': 'Is nobody in danger? I can wait!',
  'Доброе дело номер четыре: я пришла! Запишите, пожалуйста!': 'Good deed number four: I came! Do write it down, please!',
})
