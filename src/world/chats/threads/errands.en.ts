// The English of errands.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Runs as a side effect: the module exports nothing, so these pairs are handed to addEnDict only
// when something imports it. Each key is a whole Russian line, punctuation included, so a
// retouched key no longer equals the old text. «Как это стереть.» ends in a full stop although it
// asks something, and the English keeps that flat tone. Facts must agree on both sides: сорок раз
// is forty times, три часа three hours, двести шесть two hundred and six. Values holding an
// apostrophe use double quotes; the "Tomorrow we'll see" line holds both kinds, so its apostrophe
// is escaped instead.
addEnDict({
  'Приём. Это Байфам, палатка справа от ворот. Номер дал брат. Пожалуйста, не звоните.':
    "Come in. This is Baifam, the tent to the right of the gate. My brother gave me your number. Please don't ring.",
  'Нужен человек, который не боится людей. Дело касается карты.': "I need somebody who isn't afraid of people. It's about a map.",
  'Зайду.': "I'll drop by.",
  'Спасибо. Подходя, хрустите снегом, чтобы я успела.': 'Thank you. Crunch the snow as you come, so that I have time.',
  'Может, напишешь здесь?': 'Could you just write it here?',
  'Очень хочу. Но колышки не отправляются.': "I would love to. But the stakes won't send.",
  'Конец связи. Отвечать на это не надо.': 'Over and out. There is no need to answer that.',
  'Приём. Ходила в избушку. Прошла гарнизон, поздоровалась сорок раз. Лежала потом недолго.':
    'Come in. I went to the hut. Got through the garrison, said hello forty times. Only had to lie down briefly.',
  'Сижу, и тут стучат.': "I'm sitting there, and somebody knocks.",
  'Открыла?': 'Did you open?',
  'Сама же написала «стучите». Пришлось.': 'I did write "please knock". I had to.',
  'Ушла в окно?': 'Did you use the window?',
  'Оно не открывается. Я проверила заранее.': "It doesn't open. I had checked in advance.",
  'Вегикс. Сказала «тихо» и села. Молчали три часа. Кажется, у меня подруга. Конец связи.':
    'It was Vegyx. She said "quiet" and sat down. We said nothing for three hours. I think I have a friend. Over and out.',
  'Музей первого дня имеет честь сообщить, что он открыт. Замок лопнул от мороза, и мы сочли это знаком.':
    'The Museum of Day One has the honour to announce that it is open. The frost burst the lock, and we took it as a sign.',
  'Для вас имеется научная задача. Мы справа от форта. У нас тепло и совершенно никого.':
    'We have a scholarly problem for you. We are to the right of the fort. It is warm here, and perfectly empty.',
  'Приду посмотреть.': "I'll come and look.",
  'Лабрак, они придут! Как это стереть. Лабрак, оно отправилось.':
    "Labrak, they're coming! How does one delete. Labrak, it has sent.",
  'У меня тут конец света.': "I'm busy with the end of the world.",
  'Тем уместнее ознакомиться с началом. Впрочем, экспонаты подождут.':
    'All the more reason to see how it began. But the exhibits can wait.',
  'Докладываю как соавтору открытия: за день двести шесть посетителей. Пол погиб.':
    'A report for the co-author of our discovery: two hundred and six visitors in one day. The floor is done for.',
  'Надпись над входом дополнили. Теперь там «Завтра будет видно». Каменщик спросил, точно ли это всё.':
    'The inscription over the door has been completed. It now reads "Tomorrow we\'ll see". The mason asked if I was sure that was all.',
  'А что с тремя томами?': 'What about your three volumes?',
  'Лабрак на них стоит, чтобы его видели задние ряды. Труд наконец востребован.':
    'Labrak stands on them so that the back rows can see him. My work is in use at last.',
  'А портрет шестого?': 'Is the sixth man up yet?',
  'Портрета нет. Мы вбили гвоздь и оставили под кочергу. Не торопитесь, она вам нужнее.':
    'There is no portrait. We have put up a nail for the poker. No hurry, you need it more.',
})
