// The English of Skazhegy's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кладбище мечей': 'The Sword Cemetery',
  'Ежегодная ноша': 'The Yearly Burden',
  'Он думает, что приходит раз в год. Тропа вытоптана так, будто каждую ночь.':
    'He thinks that he comes once a year. The path is worn as if it were nightly.',
  'Чужой последний миг': "Another's Last Moment",
  'Тронув рукоять, он проживает смерть хозяина. Чтобы тот был там не один.':
    "Touching a hilt, he lives its owner's death, so that the man is not alone in it.",
  'Старые трещины': 'Old Cracks',
  'Вот куда уходит его память: своё он выбрасывает, чтобы поместились они.':
    'That is where his memory goes: he throws out his own to make room for them.',
  'Ночь красной луны': 'Night of the Red Moon',
  'В такую ночь они кричат все разом. Он привязывает себя шнуром к камню.':
    'On such nights they all cry out at once. He ties himself to the stone.',
  'Слово шёпотом': 'A Whispered Word',
  'И до утра шепчет каждому: «Передам». Двести вдов уже открыли ему дверь.':
    "Till dawn he whispers to each: “I'll tell her.” Two hundred widows have heard.",
  'Пустая лунка': 'The Empty Place',
  'Для его меча у камня оставлено место. Там выросли лилии, он их не трогает.':
    'By the stone a place is kept for his sword. Lilies grow there, and he lets them.',
})
