// The English of Mitolar in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// The short entries are words painted on the adventurer's card and in the shots. The last three
// are whole spoken lines, and each key must match its Russian text exactly.
addEnDict({
  ловчая: 'bounty huntress',
  Хватка: 'Grip',
  'КУКЛА БЕЗ НИТОК': 'PUPPET, NO STRINGS',
  РАЗЫСКИВАЕТСЯ: 'WANTED',
  ПУГРИГРЕ: 'PUGRIGRE',
  'Это не я!': "That's not me!",
  ИММУНИТЕТ: 'IMMUNE',
  'Правая рука за арест. Левая уже держит.': 'Right hand votes arrest. Left already has him.',
  'Две шестерёнки воздержались и ушли.': 'Two cogs abstained and left the room.',
  'Решено: вступаю. Один палец против.': 'Motion carried: I join. One finger objects.',
})
