// The English of Thutuvrak's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Второе отделение': 'The Second Set',
  'Пустая сцена': 'The Empty Stage',
  'До развоза два часа. Она остаётся и поёт ещё раз: для тех, кто моет зал.':
    'Two hours until her round. She stays and sings again, for the cleaners.',
  'Гостья с зонтом': 'Guest with a Parasol',
  'Без микрофона голос у неё низкий, с трещинкой. Ланукс такой и просила.':
    'With no microphone her voice is low and cracked. Lanux asked for that one.',
  'Недомытый пол': 'The Half-Mopped Floor',
  'Уборщицы не хлопают: руки заняты. Зато под хорошую песню моют медленнее.':
    'Cleaners never clap: their hands are full. But a good song slows the mops.',
  'Первый луч': 'The First Beam',
  'Осветитель засекает время. Так она и решает, что войдёт в альбом.':
    'The lighting man times them. That is how she picks songs for an album.',
  'Второй луч': 'The Second Beam',
  'Второй он включил под колыбельную: мыли до утра. Её она не издаёт.':
    'He lit it for a lullaby, and they mopped till dawn. That one is unreleased.',
  'Розовая рампа': 'The Pink Footlights',
  'Должно же у людей быть что-то своё. А рампу она потом домывает сама.':
    'People should have something of their own. The footlights she mops herself.',
})
