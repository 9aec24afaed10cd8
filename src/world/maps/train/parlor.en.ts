// The English of parlor.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Хидрескан моет пол. Хидрескан просит подождать.': 'Hidreskan is washing the floor. Hidreskan asks you to wait.',
  'Сначала отправление, потом подушки. Так в расписании.': 'First departure, then pillows. So says the timetable.',
  Штурвал: 'Helm',
  Касса: 'Ticket machine',
  Фонограф: 'Phonograph',
  Фотостена: 'Photo wall',
  'Гостевая книга': 'Guest book',
  Тележка: 'Trolley',
  Зеркало: 'Mirror',
  Наружу: 'Way out',
  'Раз билет, два билет...': 'One ticket, two tickets...',
  'Три. Багаж!': 'Three. Luggage!',
  'Три. Пассажир!': 'Three. Passenger!',
  'Это я тебя тогда спасла.': 'It was me who rescued you.',
  'Я вас, коллега.': 'I rescued you, colleague.',
  'Я тебя за трость тянула!': 'I pulled you up by that cane!',
  'А кто её держал?': 'And who was holding it?',
  'Веклайт, улыбнись!': 'Veklaith, smile!',
  'Не убегай!': "Don't run!",
  'Снято. Спина.': 'Got it. His back.',
})
