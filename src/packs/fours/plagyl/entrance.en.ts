// The English of Plagyl's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English for the entrance, where the live sign with its round mark is a different key
// from the one with a small bullet in picture.en.ts.
addEnDict({
  'Зрителей семь... ВОСЕМЬ! Это же вы! Не уходите, билет почти не горит!':
    "Seven viewers... EIGHT! That's you! Don't go, the ticket is hardly on fire!",
  '● ЭФИР': '● LIVE',
  'Малышка Плагил!': 'Little Plagyl!',
  'донат: 50 стрел': 'tip: 50 arrows',
  'ещё фокус!': 'one more trick!',
})
