// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Войти в ширму': 'Step Through',
  Зажечь: 'Light',
  'Пустить луч': 'Fire the Beam',
  'Товрик чует запах: 1 с': 'Tovrik has the scent: 1 s',
  'Товрик: запах далеко, вернитесь к следу': 'Tovrik: the scent is far away, go back to the trail',
  'Подложка работает': 'The substrate works',
  'Образец на стеле': 'The pattern on the stele',
  ось: 'axis',
  повернуть: 'turn',
  ручка: 'handle',
  вращать: 'rotate',
  'Огоньки пульта кончились: дальше контейнер не сдвинуть.': "The console is out of lights: the container won't go any further.",
  'Путь занят другим контейнером.': 'Another container is in the way.',
  'На пути стоит отряд.': 'Your party is in the way.',
  'На пути стоит враг.': 'An enemy is in the way.',
  'Стрелки двигают контейнер. Enter или Esc: выйти.': 'Arrows move the container. Enter or Esc: leave.',
})
