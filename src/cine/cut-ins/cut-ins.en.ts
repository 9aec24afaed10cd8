// The English of the cut-ins' players.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'АБСОЛЮТНАЯ ТЕХНИКА': 'ULTIMATE',
  СЛИЯНИЕ: 'FUSION',
  'УСИЛЕННАЯ АТАКА': 'ENHANCED ATTACK',
  НАВЫК: 'SKILL',
  'БОНУС-АТАКА': 'FOLLOW-UP',
  КОНТРАТАКА: 'COUNTER',
  'БОНУС-ДЕЙСТВИЕ': 'EXTRA ACTION',
})
