// The English of cars.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Идёт старая серия «Хитайхай». Герой падает с неба. Надпись: «Продолжение следует».':
    'An old episode of "Khitaikhai" is on. The hero falls out of the sky. A caption: "To be continued".',
  'Герой всё ещё падает. Судя по лицу, привык.': 'The hero is still falling. By the look of him, he has got used to it.',
  'Герой приземлился. В соседнюю серию.': 'The hero has landed. In a different episode.',
  'Футон Веклайт. Сложен по линейке. Линейка тоже сложена.': "Veklaith's futon. Folded with a ruler. The ruler is folded, too.",
  'Под подушкой папка: «Сны». Последняя запись: «Не помню. Записано».':
    'Under the pillow lies a folder: "Dreams". The last entry: "Can\'t remember. Noted".',
  'Дверь Квайник. Табличка: «Не будить. Карты спят».': 'Quainyk\'s door. A sign: "Do not wake. Maps asleep".',
  'Из-под двери пахнет кофе. Краска вокруг щели потемнела.':
    'A smell of coffee comes from under the door. The paint around the gap has darkened.',
  'Дверь Лаблун. За ней стрекочет проектор.': "Lablun's door. Behind it a projector whirrs.",
  'На двери два рисунка. Кадр первый: дверь закрыта. Кадр второй: коллега всё понял и ушёл.':
    'Two drawings on the door. Frame one: the door is closed. Frame two: a colleague has understood and left.',
  'Билеты исчезнувших линий. Ни один не пробит: никто не успел поехать.':
    'Tickets of lines that are gone. None of them punched: nobody had the time to go.',
  'Карты дорог. Половина нарисована чернилами, половина разлита кофе. Кофейная точнее.':
    'Road maps. One half drawn in ink, one half spilt in coffee. The coffee half is more exact.',
  'В углу самой старой карты стоит крестик: «Конец линии. Доеду завтра». Почерк детский.':
    'In the corner of the oldest map there is a cross: "End of the line. I\'ll get there tomorrow". In a child\'s hand.',
  'Кровать заправлена много лет назад. Квайник спит у штурвала.': 'The bed was made many years ago. Quainyk sleeps at the helm.',
  'Плёнки «Хитайхай», серии с первой по сорок седьмую. Место для сорок восьмой протёрто от пыли.':
    'Reels of "Khitaikhai", episodes one to forty-seven. The place for the forty-eighth has been dusted.',
  'Чистый лист. Сверху написано: «Последняя серия».': 'A blank sheet. At the top it says: "The Last Episode".',
  '{name} прячет руки за спину и отходит на шаг. Лист остаётся чистым.':
    '{name} puts both hands behind the back and takes a step away. The sheet stays blank.',
  'На листе стоит одна точка. Под ней: «Кадр первый».': 'There is a single dot on the sheet. Below it: "Frame one".',
  'Подставка для трости. Рядом маленькая подушка. Тоже для трости.':
    'A stand for the cane. Beside it a small pillow. That is for the cane, too.',
  'Проектор показывает поезд. В окне поезда кто-то смотрит кино. Там тоже поезд.':
    'The projector shows a train. In its window somebody is watching a film. That one has a train in it, too.',
  'Сорок две папки с версиями. Сорок третья открыта. В ней пока только ты, чуть не в фокусе.':
    'Forty-two folders of versions. The forty-third lies open. So far there is only you in it, slightly out of focus.',
  'Сорок третья папка уже не закрывается. Ты в ней в фокусе.':
    "The forty-third folder won't close any more. You are in focus in it.",
  'Полная кровать плюшевых зверей. К одному приколота записка: «Веклайт. Не похож. Этот улыбается».':
    'A bed full of plush animals. To one of them a note is pinned: "Veklaith. Not a good likeness. This one smiles".',
  'Мягко. Встать можно с третьей попытки.': 'Soft. Getting up takes three attempts.',
  '{name} сидит. Никуда не надо. Странное чувство, но терпимое.':
    '{name} sits. There is nowhere to go. A strange feeling, but bearable.',
  '«Метель»': '"Blizzard"',
  '«Два рельса»': '"Two Rails"',
  '«Не спрашивайте»': '"Don\'t Ask"',
  'Сначала холодно, потом тепло, потом не видно, откуда {ты пришёл|ты пришла}.':
    "First it's cold, then it's warm, then you can't see where you came from.",
  'Два вкуса идут рядом и нигде не сходятся. До самого дна.':
    'Two flavours run side by side and never meet. All the way to the bottom.',
  '{name} не спрашивает. А зря.': "{name} doesn't ask. That was a mistake.",
  'За стойкой никого. Звонок и табличка: «Звоните дважды. Первый раз не считается».':
    'Nobody behind the bar. A bell and a sign: "Ring twice. The first time doesn\'t count".',
  'Дзынь. Дзынь. Стойка выдвигает салфетку. На салфетке: «Сейчас».':
    'Ding. Ding. The bar pushes out a napkin. It says: "Coming".',
  'Салфетка та же. «Сейчас» подчёркнуто.': 'The same napkin. "Coming" has been underlined.',
  '«Звёздный вагон». Рекорд: 999 999, СКФ. Второе место: 12, ХДР.':
    '"Star Car". High score: 999,999, SKF. Second place: 12, HDR.',
  '{name} нажимает «Старт». Игра сразу заканчивается победой. Так неинтересно.':
    '{name} presses "Start". The game ends at once, in victory. That\'s no fun.',
  'На экране: «Позовите, пожалуйста, кого-нибудь похуже. Исправные автоматы стоят вагоном дальше».':
    'The screen says: "Please send somebody worse. The machines that work are one car further on".',
  'Пальто тех, кто вышел не на своей остановке. Хидрескан чистит их по средам.':
    'The coats of people who got off at the wrong stop. Hidreskan brushes them on Wednesdays.',
  'Лестница упирается в потолок. Хидрескан говорит, что наверху ничего нет, но каждый вечер что-то туда носит.':
    'The stairs end at the ceiling. Hidreskan says that there is nothing up there, but every evening he carries something up.',
  'Ноль инструкций': 'No Manual',
  'В тестовом вагоне пять терминалов и хозяйка на экране. Инструкций нет.':
    'The test car has five terminals and a hostess on a screen. It has no manual.',
  'Игрок. Пять терминалов, ноль инструкций. Не благодари.': "Player. Five terminals, no manual. Don't mention it.",
  'Что ты делаешь в нашем поезде?': 'What are you doing on our train?',
  'Меня здесь нет. Здесь есть экран, у которого слабый пароль.': "I'm not here. What's here is a screen with a weak password.",
  'Обновление один точка два: добавлена я. Исправлено: меня не было.': "Version one point two. New: me. Fixed: I wasn't there.",
  'Хидрескан протёр экран. Теперь у меня чистое лицо. Неприятно.':
    'Hidreskan has wiped the screen. Now my face is clean. Unpleasant.',
  'Видела твой праздник по камерам. Финал без читов. Странно, но засчитано.':
    'Saw your feast on the cameras. An ending without cheats. Weird, but it counts.',
  'Флихуси спрашивает, ешь ли ты. Я этого не говорила.': "Flyhusi asks if you're eating. You didn't hear it from me.",
  'Билет настоящий. Я проверила подделкой: подделка покраснела.':
    'The ticket is genuine. I compared it with a fake. The fake blushed.',
  'Терминал: «Введите, сколько вам не хватает». {name} вводит. Терминал сочувствует и выдаёт десять.':
    'The terminal: "Enter how much you are short of". {name} enters it. The terminal feels for you and pays out ten.',
  'Терминал: «Сочувствие на сегодня закончилось».': 'The terminal: "Out of sympathy for today".',
  'Сискайм. Настольная игра. Фигуры живые, правила тоже.': 'Siskaim. A board game. The pieces are alive, and so are the rules.',
  'Рубеж. Они идут, ты стоишь. Потом наоборот.': 'The Express Line. They come, you stand. Then the other way round.',
  'Полигон. Бей, я посчитаю. Промахи посчитаю вслух.': "The range. You hit, I count. The misses I'll count aloud.",
  'Этого терминала нет в списке. Список писала я.': 'This terminal is on no list. I wrote the list.',
  'Мишень падает, встаёт и кланяется.': 'The target falls, gets up and bows.',
  'На мишени появилась надпись: «Слева ещё не пробовали».':
    'A note has appeared on the target: "You haven\'t tried the left side".',
  'По экранам бежит код. Каждая десятая строка: «доделаю позже». {name} прячет руки в карманы.':
    'Code runs down the screens. Every tenth line says: "will finish later". {name} puts both hands in the pockets.',
  'Код бежит дальше. В нём новая строка: «спасибо, что не трогаешь. СКФ».':
    'The code runs on. There is a new line in it: "thx for not touching. SKF".',
})
