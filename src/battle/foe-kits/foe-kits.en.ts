// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Голем сел. Ядро открыто, его можно украсть!': 'The golem sits down. Its core is open and can be stolen!',
  'Ядро голема раскаляется! Его ещё можно украсть.': "The golem's core is heating up! It can still be stolen.",
  'Панцирь треснул: рой оглушён.': 'The shell has cracked: the swarm is stunned.',
  'Распад лотоса': 'Lotus Decay',
  Барьер: 'Barrier',
  'Барьер разрушен!': 'Barrier broken!',
  'Ноги сломаны!': 'Legs broken!',
  'Кража ядра!': 'Core stolen!',
  'Клетка сломана!': 'The cage is broken!',
  'Очищение: осталось 1': 'Purifying: 1 left',
  'Вода чистая!': 'The water is clean!',
})

addEnPhrases({
  '{a}: заклинание лопнуло вместе с барьером!': '{a}: the spell has burst, and the barrier with it!',
  '{a} уносит ядро голема!': "{a} carries the golem's core away!",
  '{a} размножается: урон по нему ниже, каждый удар выпускает жука. Пробейте его!':
    '{a} multiplies: it takes less DMG, and every hit lets a bug out. Break it!',
  '{a} грызёт клетку!': '{a} gnaws at the cage!',
  '{a} забирает у отряда очко навыка.': '{a} takes a Skill Point from the party.',
  'Лотос возвращает очки навыка: {a}.': 'The lotus gives Skill Points back: {a}.',
})
