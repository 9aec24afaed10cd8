// The English of heads.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лифт свободен.': "Lift's free.",
  'Гав. (Провожает до дверей.)': 'Woof. (Sees you to the door.)',
  'Врач? Нет. Занят.': 'Doctor? No. Busy.',
  'Десять тревог. Вернулся.': 'Ten alarms. Came back.',
  'Пёс здоров.': "Dog's well.",
  'Телескоп, знакомьтесь, это гости. Гости, он стесняется.': "Telescope, these are guests. Guests, he's shy.",
  'Семья прислала ответ. Шестнадцать страниц о манерах. Не дочитала, и как же хорошо!':
    'My family has answered. Sixteen pages on manners. I never finished them, and it feels wonderful!',
  'Даю два слова. Ещё здесь.': 'Two words. Still here.',
  'Носильщик. Дверь закрывается сама.': 'Porter. The door closes by itself.',
  'Второй сосуд стоит за стеклом, лицом к стене. Обижен.': 'The second vessel stands behind the glass, facing the wall. Sulking.',
  'Простите, пульт, что я при вас о личном. Он говорит, ему интересно.':
    'Forgive me, console, for talking of private matters. It says that it finds them interesting.',
  'Ваш поезд видно в телескоп! Простите, что подглядываю. Зато я машу.':
    'I can see your train through the telescope! Forgive my peeping. I do wave.',
  'Снег у вас не по сезону. Я могу оплатить весну. Честно, мне не трудно.':
    'Your snow is out of season. I could pay for a spring. Honestly, it is no trouble.',
  'Праздник в Мабреске было видно отсюда! Я заказала им свечей. На всю планету. На мой счёт.':
    'We could see the feast in Mabreska from here! I have ordered them candles. For the whole planet. On my bill.',
  'Свечи вернули с запиской: «Спасибо, уже светло». Какая вежливая планета.':
    'The candles came back with a note: "Thank you, it is light already". What a polite planet.',
  'Тревога, вы свободны. Простите, что задержали.': 'Alarm, you are free to go. Forgive us for keeping you.',
  'Весь ущерб подсчитан и оплачен. Осталась одна вилка. Пластиковая. Не могу понять, чья.':
    "All the damage has been counted and paid for. There is one fork left over. Plastic. I can't find out whose.",
  'Идите. Я держу.': 'Go. I hold.',
  'Снег? Пёс хочет.': "Snow? Dog's jealous.",
  'Целы? Хорошо.': 'Unhurt? Good.',
  'Ночью шаги. Свои.': 'Night footsteps. Friendly.',
  'Вайхо пишет. Боюсь.': 'Vaiho writes. Afraid.',
  'Тихо. Непривычно.': 'Quiet. Odd.',
  'Сажаю грядку. Псу.': "Digging. Dog's garden.",
  'Даю четыре слова. Снег. Скучно. Привези другой.': 'Four words. Snow. Dull. Bring another.',
  'Даю одно слово. Сквозняк.': 'One word. Draught.',
  'Даю пять слов. Говорят, ты доделал{|а} праздник. Праздную.': 'Five words. You finished their feast. Celebrating.',
  'Ноль слов.': 'No words.',
  'Даю три слова. Наконец-то. Тишина. Верните.': 'Four words. Quiet at last. Undo.',
  'Даю два слова. Принесли торт.': 'Two words. Cake came.',
  '{name} стоит рядом и молчит. Второй сосуд поворачивается на полпальца.':
    '{name} stands by and says nothing. The second vessel turns round by half a finger.',
  'Второй сосуд стоит боком. Это почти «здравствуйте».': 'The second vessel stands sideways. That is almost a "hello".',
  'Второй сосуд стоит лицом к стеклу. На руках у него свежие мозоли.':
    'The second vessel stands facing the glass. There are fresh blisters on its hands.',
  'За стеклом всё ещё никого. Ключ торчит изнутри.': 'Still nobody behind the glass. The key is in the lock, on the inside.',
  'За стеклом пусто. На табличке ровным почерком: «На работе».':
    'There is nobody behind the glass. The plate says, in an even hand: "At work".',
})
