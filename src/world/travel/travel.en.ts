// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Якорь ещё не активирован. Подойдите к нему, чтобы открыть телепорт.':
    'This anchor is not active yet. Walk up to it to open the teleport.',
  'Сейчас сюда не переместиться.': "You can't travel there now.",
  'Цель миссии': 'Mission goal',
  'Цель миссии Rarorezo': 'Rarorezo mission goal',
  'Точка высадки': 'Landing point',
})
