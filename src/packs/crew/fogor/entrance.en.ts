// The English of Fogor's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ой. Простите, билет, вы теперь звезда. Созвездие запишите на меня.':
    'Oh. So sorry, ticket, you are a star now. Put the constellation on my bill.',
})
