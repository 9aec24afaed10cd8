// The English of grevrar.ts.
import { addEnDict } from '../../../core/english/record.ts'

// {name} opens one line and must stay in the value exactly as in the key. Rudazara is in Latin
// letters inside the Russian key, so retyping it in Cyrillic would make a different string; the
// pause before «Хидрескан» is likewise three separate dots. Some lines lean on their neighbours:
// "four minutes" is followed by a bare "Five", which counts on from it, and "Don't tell it"
// follows the line about the sofa, hence "it" and not "him". «Чисто случайно» occurs twice and is
// "by pure accident" both times, so the echo holds. Пшик is translated as Fizzle, while the other
// names are only transliterated.
addEnDict({
  'Не беспокоить. Заслуженный отдых.': 'Do not disturb. Well-earned rest.',
  '{name}! Rudazara поймал сигнал. Это не реклама, Хидрескан проверил дважды: там плачут.':
    "{name}! Rudazara has picked up a signal. It isn't an advert, Hidreskan checked twice: somebody's crying in it.",
  'Просят заменить их на работе. Хидрескан не знал, что так можно.':
    "They want somebody to stand in for them at work. Hidreskan didn't know that one could ask.",
  'Что за работа?': 'What kind of work?',
  'Там сказано: «жабы». Потом долго шумит вода.': 'It says: "toads". Then there\'s the sound of water for a long time.',
  'А тебя кто заменяет?': 'Who stands in for you?',
  'Никто! ...Хидрескан теперь будет об этом думать.': 'Nobody! ...Now Hidreskan will be thinking about that.',
  'Хидрескан ждёт в салоне и уже режет бутерброды. Жабы едят с сыром?':
    'Hidreskan is waiting in the parlour car and cutting sandwiches. Do toads like cheese?',
  'Докладываю с дивана. Мягко. Тихо. Лежу уже четыре минуты.':
    "Reporting from the sofa. Soft. Quiet. I've been lying here for four minutes.",
  'Пять. Никто не взорвался. У вас всегда так?': "Five. Nobody's exploded. Is it always like this?",
  'Наслаждайся.': 'Enjoy it.',
  'Наслаждаюсь! Чисто случайно сижу у двери. Обутый.': "I am! By pure accident I'm sitting by the door. With my boots on.",
  'У нас взорвалось.': 'Something exploded here.',
  'Сколько?! То есть, мне всё равно. Но сколько из ста?': "How much?! I mean, I don't care. But how much out of a hundred?",
  'Квайник зовёт носить мешки. Говорит, это и есть отдых, только стоя.':
    "Quainyk wants me to carry sacks. She says that it's the same as resting, only upright.",
  'Отчёт. Пугригре. Сон: девять часов. Вздохи в сторону Байтре: тридцать один.':
    'Report. Pugrigre. Sleep: nine hours. Sighs in the direction of Baitre: thirty-one.',
  'Вчера украл мою линейку. Сегодня вернул. Ровнее.': 'Yesterday he stole my ruler. Today he returned it. Straighter.',
  'Он скучает.': 'He misses them.',
  'Графы «скучает» нет. Добавлена. Заполнена.': 'There was no column for that. Added. Filled in.',
  'А у меня плачут.': 'Mine are crying.',
  'Сочувствие. Одно. Приложен платок.': 'Sympathy. One. Handkerchief attached.',
  'Мы дома! Гроракс уже лежит, Зибек уже должна, Рагепло уже благодарит. Всё на местах.':
    "We're home! Grorax is lying down, Zibek is in debt, Rageplo is grateful. Everything's in its place.",
  'Как головастик?': "How's the tadpole?",
  'Пшик съел мыло и список долгов. Зибек плачет от счастья.':
    'Fizzle ate the soap and the list of debts. Zibek is crying with joy.',
  'Диван ждёт.': "The sofa's waiting.",
  'Не говори ему, что я уже выехал. Пусть будет сюрприз.': "Don't tell it that I'm on my way. Let it be a surprise.",
  'Кстати, у тебя в кармане моя расписка. Чисто случайно. Там написано «спасибо».':
    'By the way, there\'s a note of mine in your pocket. By pure accident. It says "thank you".',
})
