// The English of station.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Проверка связи, дубль один! Это Дашас. Которая с камерой.': "Testing, take one! It's Dashas. The one with the camera.",
  'Я вписала себя тебе в телефон, пока ты лежал{|а}. Веклайт впишет себя сам, сначала заполнит анкету.':
    'I put myself in your phone while you were out cold. Veklaith will add himself. He has a form to fill in first.',
  'У меня есть телефон?': 'I have a phone?',
  'Ты в него сейчас пишешь. Ничего, у меня первый день прошёл так же.':
    "You're typing on it right now. It's fine, my first day went just like that.",
  'Мы же стоим рядом.': "We're standing side by side.",
  'Знаю! Но вслух нельзя послать вот это:': "I know! But out loud you can't send this:",
  'Если потеряешься, пиши. Меня саму нашли во льду, я в этом разбираюсь.':
    'If you get lost, text me. I was found in a block of ice myself, so I know the subject.',

  'Тревога кончилась.': 'Alarm is over.',
  'Лайдут цел.': 'Laiduth is fine.',
  'А ты?': 'And you?',
  'Тоже. Местами.': 'Also. In places.',
  'Погладь его за меня.': 'Pet him for me.',
  'Погладил.': 'Petted.',
  'Он просит ещё.': 'He wants more.',
  'Ты молодец.': 'Did well.',
  'Фогор велела длиннее.': 'Fogor wants longer.',
  'Ты большой молодец.': 'Did very well.',

  'Хидрескан пишет новому пассажиру! Хидрескан печатает ушами, лапы заняты.':
    'Hidreskan is writing to the new passenger! Hidreskan is typing with his ears, his paws are full.',
  'Правила поезда. Ужин в семь. Отбой в десять. Стоп-кран не вешалка.':
    'Rules of the train. Supper at seven. Lights out at ten. The emergency brake is not a coat hook.',
  'Буду соблюдать.': "I'll keep to them.",
  'Хидрескан перечитал это три раза. Такого ему ещё никто не писал.':
    'Hidreskan has read that three times. Nobody has ever written him anything like it.',
  'А куда тогда куртку?': 'Where does my jacket go, then?',
  'Так вот чья она. Хидрескан полчаса не мог понять, почему тормоза держат.':
    "So that's whose it is. For half an hour Hidreskan couldn't work out why the brakes were on.",
  'Раз в день кто-нибудь будет писать просто так. Хидрескан просит отвечать: людям приятно.':
    'Once a day somebody will write for no reason. Hidreskan asks the passenger to answer: people like it.',

  'Анкета для архива. Три графы.': 'A form for the archive. Three boxes.',
  'Первая: место рождения.': 'First: place of birth.',
  'Склад.': 'A storeroom.',
  'Сухо, тепло, охрана. Хорошее место.': 'Dry, warm, guarded. A good place.',
  'Не помню.': "I don't remember.",
  'Прочерк. У Дашас такой же.': 'A dash. The same as for Dashas.',
  'Вторая: цель поездки.': 'Second: purpose of journey.',
  'Доехать.': 'To arrive.',
  'Редкая. Обычно наоборот: откуда-нибудь подальше.': 'A rare one. Usually the reverse: away from somewhere.',
  'А у тебя какая?': "What's yours?",
  'Анкета не моя.': 'Not my form.',
  'Третья: кому сообщить в случае беды. Там уже четыре имени. Почерк у всех свой.':
    'Third: whom to tell in case of trouble. Four names there already. Each in its own hand.',
  'Моё второе. Записано.': 'Mine second. Noted.',

  'Говорит кабина. Станция позади, впереди Квеклим-VI, между ними две чашки.':
    'This is the cab. Station behind us, Queklim-VI ahead, two cups in between.',
  'Первую я оставила у твоего дивана. Ложка стоит сама, так и задумано.':
    "I left the first one by your sofa. The spoon stands up by itself. It's meant to.",
  'Спасибо. Очень... крепко.': "Thanks. It's very... strong.",
  'Наконец-то человек со вкусом. Вторая уже в пути.': 'At last, a person of taste. The second is on its way.',
  'Ложки больше нет.': 'The spoon is gone.',
  'Значит, настоялся. Пей.': "Then it's brewed. Drink up.",
  'И вот что, {name}. Место за тобой, даже если передумаешь и сойдёшь. Конец сводки.':
    'One more thing, {name}. The seat stays yours, even if you change your mind and get off. End of bulletin.',

  'Не оборачивайся. Всё, можно.': "Don't turn round. Okay, now you can.",
  'Твой первый снимок! До него у тебя ничего не было, а теперь есть прошлое. Целых две минуты.':
    "Your first picture! Before it you had nothing, and now you've got a past. Two whole minutes of it.",
  'Сохраню.': "I'm keeping it.",
  'Правильно. Я свой первый храню в морозилке, для настроения.': 'Good. I keep my first one in the freezer, for the mood.',
  'Я тут второй план.': "I'm only the background here.",
  'Так и есть, я снимала окно. Но оно с тобой лучше!': "True, I was shooting the window. But it's better with you in it!",

  'Простите, что пишу. Простите, антенна, это ненадолго.': "Sorry to be writing. Sorry, antenna, this won't take long.",
  'Мы посчитали ущерб: мост, две переборки, одиннадцать ящиков. Я всё оплатила, это не счёт!':
    "We've added up the damage: a bridge, two bulkheads, eleven crates. I've paid for it all, this isn't a bill!",
  'Просто ящики почему-то разбиты битой. Вома ведь не носят биты?':
    "Only, for some reason the crates were smashed with a bat. The Voma don't carry bats, do they?",
  'Это я. Извини.': 'That was me. Sorry.',
  'Ой. Передо мной ещё никто не извинялся первым. Я закажу вам ещё ящиков.':
    "Oh. Nobody has ever got their sorry in before mine. I'll order you more crates.",
  'Некоторые носят.': 'Some of them do.',
  'Так и запишу. Простите, отчёт.': "That's what I'll put. Sorry, report.",
  'Я вижу ваш поезд в телескоп. Он с запятую. Я ему машу.':
    "I can see your train in the telescope. It's the size of a comma. I'm waving at it.",

  'Даю три слова. Носильщик, доложи состояние.': 'Three words. Porter, report condition.',
  'Холодно, но интересно.': 'Cold, but interesting.',
  'А где у меня инструкция?': 'Do I come with a manual?',
  'Ты же сама спросила.': "You're the one who asked.",
  'Даю пять слов. Проверяла автоответ. Работает. Ты тоже.': 'Five words. Testing auto-reply. Works. You too.',
  'Даю ещё четыре. Гарантия год. Не намокай.': "Four more. Year's warranty. Stay dry.",
})
