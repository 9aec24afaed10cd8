// The English of grethax.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys hold only the spoken text, without the speaker prefix used in grethax.ts: the step
// 'greglair|хорошо. оставлю место под ухом' is listed here from «хорошо» on. Contact signs and the
// photo caption «Уже пора» sit in the same table as the dialogue, and that caption has no full
// stop in either language. {name} must survive unchanged inside the quoted file title, since it is
// a slot and not a word. The archive's lines stay in lower case in English as well, which sets
// that voice apart. "Call that the middle" picks up the middle from the sign in the first entry,
// so reword the two together.
addEnDict({
  'Середина сегодня подешевела.': 'The middle is cheaper today.',
  'Сплю. Печатаю тоже.': 'Asleep. Typing, too.',
  'Уже пора': "It's time",
  'Поезд стоит. Занавеска закрыта. Сквозняк приносит запах. Водоросли, кунжут, корица.':
    'Train stationary. Curtain closed. A smell in the draught. Seaweed, sesame, cinnamon.',
  'Вопрос служебный. Булочная на углу ещё с зелёной дверью?':
    'Official question. Does the bakery on the corner still have a green door?',
  'С зелёной.': 'Green, yes.',
  'Хорошо. Записано. Дважды.': 'Good. Noted. Twice.',
  'Приди и посмотри.': 'Come and see.',
  'Возражение. Слабое.': 'Objection. A weak one.',
  'Дашас не пересылать.': 'Not to be forwarded to Dashas.',
  'м-м. это я. архив. пишу лёжа': "mm. it's me. the archive. writing this lying down",
  'нашла ваше дело. «{name}. Багаж». тонкое, подушка из него плохая':
    'found your file. "{name}. Luggage." it\'s thin, makes a bad pillow',
  'Я скоро стану толще.': "It'll get thicker.",
  'хорошо. оставлю место под ухом': "good. i'll keep a place for it under my ear",
  'Вычеркни «багаж».': 'Cross out "luggage".',
  'это не мне. это тому, кто вписал. я только сплю': 'not my job. ask whoever wrote it in. i just sleep here',
  'мне снимок сделали. говорят, уже пора. куда?': "somebody took a picture. they say it's time. time for what?",
  'Дорогой клиент! Ящик проветрен, прилавок мой. Пересчитала всё, что она раздала с первой цены.':
    "Dear customer! The crate has been aired, the counter is mine. I've added up everything she let go at the first price.",
  'Два раза пересчитала. Второй раз сидя.': 'I added it up twice. The second time sitting down.',
  'Много вышло?': 'Was it a lot?',
  'Триста довольных людей. Довольный человек не возвращается торговаться! Это убытки на поколения.':
    "Three hundred happy people. A happy person never comes back to haggle! That's losses for generations.",
  'Я верну свою скидку.': "I'll return my discount.",
  'Не смей. Сойдёмся на том, что мне приятно.': "Don't you dare. Let's say I'm touched, and call that the middle.",
  'Загляни на ярмарку. Двойная цена, для тебя половина. Подумай, прежде чем радоваться.':
    'Drop by at the fair. Double the price, and half of that for you. Think before you rejoice.',
  'Смотри, что я НЕ сняла! Пустой кадр. Это он рога показал, а я стояла и держала камеру в руках.':
    "Look what I did NOT shoot! A blank frame. That's him showing his horns, and me standing there holding the camera.",
  'Сто лет буду помнить. Это же лучше снимка?': "I'll remember it for a hundred years. That's better than a picture, isn't it?",
  'Лучше.': 'Better.',
  'Тогда вешаю пустую рамку! Подпишу: «Дубль один».': 'Then I\'m hanging an empty frame! Caption: "Take one".',
  'Попроси его повторить.': 'Ask him to do it again.',
  'Он сказал: «Приём с девяти». Это же да?!': 'He said: "Office hours from nine." That\'s a yes, right?!',
  'Пассажир! Хидрескан пишет просто так. Хидрескан хотел написать слово «пассажир».':
    'Passenger! Hidreskan is writing for no reason. Hidreskan wanted to write the word "passenger".',
  'Красивое слово.': "It's a beautiful word.",
  'Хидрескан напишет его ещё раз вечером.': 'Hidreskan will write it again this evening.',
  'Проводник!': 'Conductor!',
  'Ой. Хидрескан теперь весь день красный, под цвет формы.': 'Oh. Now Hidreskan will be red all day, to match the uniform.',
})
