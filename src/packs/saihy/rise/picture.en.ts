// The English of Thutuvrak's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Второе отделение': 'The Second Set',
  'Бидон за кулисами': 'Churn in the Wings',
  'До развоза два часа. Она остаётся и поёт ещё раз: для тех, кто моет зал.':
    'Two hours until her round. She stays and sings again, for the cleaners.',
  'Выключенный микрофон': 'Dead Microphone',
  'Без микрофона голос у неё низкий, с трещинкой. Совсем как у бабушки.':
    'Without the microphone her voice is low and cracked, just like her gran’s.',
  'Зеркальный шар': 'Mirror Ball',
  'Уборщицы не хлопают: руки заняты. Зато под хорошую песню моют медленнее.':
    'They never clap: their hands are full. But a good song slows the mops.',
  'Дежурный софит': 'The Last Spotlight',
  'Осветитель засекает время. Так она и решает, что войдёт в альбом.':
    'The lighting man times them. That is how she picks songs for an album.',
  'Список песен': 'Set List',
  'Рекорд у колыбельной: третий ряд мыли до утра. Её она не издаёт.':
    'A lullaby holds the record: row three was mopped till dawn. It is unreleased.',
  'Запасная швабра': 'Spare Mop',
  'Должно же у людей быть что-то своё. Потом она берёт швабру и домывает.':
    'People should have something of their own. Then she takes a mop and helps.',
})
