// The English of those files of this folder that have none of their own.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  Терминал: 'Terminal',
  Байфам: 'Baifam',
  Блокловар: 'Bloklovar',
  Хидрескан: 'Hidreskan',
  Посланник: 'Messenger',
  Учёный: 'Scientist',
  Дежурный: 'Duty Officer',
  'Камбуз-7': 'Galley-7',
  Пёс: 'Dog',
  Лайдут: 'Laiduth',
  Орсел: 'Orsel',
  Медва: 'Medva',
  Лютви: 'Lutvi',
  Гракс: 'Grax',
  Панфа: 'Panfa',
  Рило: 'Rilo',
  Тумма: 'Tumma',
  'Стажёр Икт': 'Trainee Ikt',
  Голос: 'Voice',
  'Кулинарный гений № 123': 'Culinary Genius No. 123',
  Квегус: 'Quegus',
})
