// The English of boarding.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пассажир или багаж': 'Passenger or Luggage',
  'Хидрескан просит билет. Билета нет, зато есть бирка, и {name} едет как багаж.':
    'Hidreskan asks for a ticket. There is no ticket, but there is a tag, and {name} travels as luggage.',
  'Хидрескан рад видеть пассажира! Хидрескан просит билет.':
    'Hidreskan is glad to see a passenger! Hidreskan asks for the ticket.',
  'Билета нет': "There's no ticket",
  'Вот бирка': "Here's my tag",
  'Не отвечать': 'Give no answer',
  'Без билета Хидрескан волнуется. Ой, а что у пассажира на руке?':
    "Without a ticket Hidreskan worries. Oh, and what is that on the passenger's wrist?",
  '«Верх. Не кантовать». Хидрескан всё понял: это багаж! Багаж едет бесплатно.':
    '"This side up. Do not tip." Now Hidreskan understands: this is luggage! Luggage travels free.',
  'Я не багаж.': "I'm not luggage.",
  'Весь багаж так говорит.': "That's what all luggage says.",
  'Касса у стены просыпается. На табличке имя: Zadavorero. Печатает: «КУДА?»':
    'The ticket machine by the wall wakes up. Its name plate says Zadavorero. It prints: "WHERE TO?"',
  'До конца': 'To the end',
  'Касса печатает: «ЗНАЧИТ, ДО КОНЦА».': 'The ticket machine prints: "TO THE END, THEN".',
  'Касса печатает: «ТУДА ДАВНО НЕ БЕРУТ. ОФОРМЛЯЮ».': 'The ticket machine prints: "NOBODY GOES THERE NOW. ISSUING".',
  'Следом падают десять пропусков и квитанция: «БАГАЖ, 1 МЕСТО, ТЁПЛОЕ». Телефон в кармане вздрагивает.':
    'Then ten passes drop out, and a receipt: "LUGGAGE, 1 PIECE, WARM". In a pocket, the phone gives a start.',
  'На пропуске напечатано: «ЗОВЁТ ПОПУТЧИКА ИЛИ КОНУС, КАРТУ, С КОТОРОЙ ПОПУТЧИК СИЛЬНЕЕ. ПРИНИМАЕТ ТЕЛЕФОН: ПРЫЖОК, ВКЛАДКА „СТАНДАРТНЫЙ“».':
    'A pass reads: "CALLS A COMPANION, OR A CONE, A CARD THAT MAKES ONE STRONGER. VALID ON YOUR PHONE, UNDER WARP, ON THE TAB STANDARD".',
  'Познакомиться с командой и найти Квайник': 'Meet the crew and find Quainyk',
  Отправление: 'Departure',
  'Поезд отходит от станции. Впереди Квеклим-VI, где рельс кончается.':
    'The train leaves the station. Ahead lies Queklim-VI, where the rail ends.',
  'До Квеклима-VI две чашки. Там рельс обрывается, так что третью не наливаю.':
    "Two cups to Queklim-VI. The rail breaks off there, so I'm not pouring a third.",
  'Почему обрывается?': 'Why does it break off?',
  'Рельс держится, пока по нему ездят. А туда давно никто не ездит.':
    'A rail lasts as long as trains use it. And nobody goes there any more.',
  Поехали: "Let's go",
  'Ещё минуту': 'One more minute',
  'Правильно. Кофе как раз остывает до съедобного.': 'Quite right. The coffee is just cooling down to edible.',
  'Станция за окном становится точкой, а потом воспоминанием. Первым.':
    'In the window the station turns into a dot, and then into a memory. The first one.',
  'Хидрескан поёт багажу колыбельную. Багаж может спать стоя.':
    'Hidreskan is singing the luggage a lullaby. Luggage may sleep standing up.',
  'Отдохнуть на диване, пока поезд идёт': 'Rest on the sofa while the train runs',
  'Диван принимает всех. Отряд отдохнул.': 'The sofa has room for everyone. The party has rested.',
  'Диван принимает всех. Одна чашка пути, вторая. {name} закрывает глаза.':
    'The sofa has room for everyone. One cup of road, then another. {name} falls asleep.',
  'Хидрескан просит не спать до отправления. Багаж тогда теряют.':
    'Hidreskan asks you not to sleep before departure. That is how luggage gets lost.',
  'Хидрескан не открывает дверь на ходу. Хидрескан однажды открыл.':
    "Hidreskan doesn't open the door while the train moves. Hidreskan once did.",
  'Едем.': 'On our way.',
  'Голос Хидрескан': "Hidreskan's voice",
  'Багаж говорит во сне: «Едем». Хидрескан сверил с расписанием. Едем.':
    'The luggage said "On our way" in its sleep. Hidreskan has checked the timetable. It was right.',
})
