// The English of Bloklovar's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз — поймал. Два — прокомпостировал. В вагоне-ресторане овощи не предлагать.':
    'One: caught your ticket. Two: punched it. And no greens in the dining car.',
})
