// The English of net.ts.
import { addEnDict } from '../../core/english/record.ts'

// The keys repeat the lines of NET.PHRASES and NET.WISHES letter for letter, with punctuation and
// the {|а} endings. A line reworded in net.ts no longer matches its key here, so both must change
// together. The English sentences need no such endings, as they read the same for every speaker.
addEnDict({
  'Всем привет!': 'Hello, everyone!',
  'Какой у вас поезд!': 'What a train!',
  'Багаж!': 'Luggage!',
  'Кофе Квайник не пить!': "Don't drink Quainyk's coffee!",
  'Пошли на Рубеж?': 'Shall we go to the Line?',
  'Подожди меня!': 'Wait for me!',
  'Спасибо!': 'Thank you!',
  'Мне пора. Пока!': 'I must go. Bye!',
  'Спасибо за чистый поезд. Я вытирал{|а} ноги дважды.': 'Thank you for a clean train. I wiped my feet twice.',
  'Проводник искал билет даже в супе. И всё-таки впустил!': 'The conductor searched my soup for the ticket. Then he let me in!',
  'Хорошая пластинка. Меня уже нет, а она всё играет.': "A good record. I've left, and it's still playing.",
  'Выпил{|а} кофе Квайник. Стою. Горжусь.': "I drank Quainyk's coffee. I'm still standing. I'm proud.",
  'Дашас, удали тот снимок. Пожалуйста. Я моргнул{|а}.': 'Dashas, delete that picture. Please. I blinked.',
  'В следующий раз идём на Рубеж. Я за ворота, ты за суп.': "Next time, the Line. I'll take the gate, you take the soup.",
})
