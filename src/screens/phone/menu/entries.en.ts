// The English of entries.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Персонажи: 'Characters',
  Команда: 'Team',
  'вне Зебрер': 'outside Zebrer',
  Инвентарь: 'Inventory',
  'после знакомства с Zadavorero': 'after you meet Zadavorero',
  Миссии: 'Missions',
  Погружение: 'Run',
  Навигация: 'Navigation',
  Синтез: 'Synthesis',
  'и разборка': 'and salvage',
  События: 'Events',
  'после станции «Кайскин»': 'after Kaiskyn Station',
  Сообщения: 'Messages',
  Почта: 'Mail',
  'новых писем 1': 'new letters: 1',
  'новых писем нет': 'no new letters',
  'вне Зебрер: каждая зона сохраняется сама': 'outside Zebrer: each zone saves itself',
  'у якоря пространства или в городе': 'at a space anchor or in town',
  'Сохранить: карта памяти, слоты 1-3': 'Save: memory card, slots 1-3',
  'Загрузить: слоты и автосохранение': 'Load: slots and autosave',
  'Управление: клавиши поля, боя и карты': 'Controls: keys of the field, battle and map',
  'В титры': 'To the title',
  'В титры: выйти в главное меню': 'To the title: return to the main menu',
  Сохранить: 'Save',
})
