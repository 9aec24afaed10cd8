// The English of the profile.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Each key is the Russian text exactly as the profile code writes it, such as 'Не открыто' in
// summaries.ts, so rewording one there means rewording its key here.
addEnDict({
  'Имя не может быть пустым.': "The name can't be empty.",
  'Имя длиннее 12 знаков.': 'The name is longer than 12 characters.',
  'Имя изменено.': 'Name changed.',
  'Подпись длиннее 40 знаков.': 'The signature is longer than 40 characters.',
  'Подпись сохранена.': 'Signature saved.',
  'Не открыто': 'Locked',
  'Световые конусы': 'Light Cones',
  'Боссов побеждено': 'Bosses defeated',
  Прыжков: 'Warps',
  'В пути': 'On the road',
  'Персонажи 5★': '5★ characters',
  'Персонажи 4★': '4★ characters',
  'Враги в Архиве': 'Enemies in the Archive',
  Сундуки: 'Chests',
  'получен персонаж': 'obtained character',
  'сильный противник': 'a mighty foe',
})

// The marks {a} and {b} take the parts that vary, and both sides must carry the same ones.
addEnPhrases({
  'получен персонаж {a}★ {b}': 'obtained character {a}★ {b}',
  'первая победа: {a}': 'first victory: {a}',
})
