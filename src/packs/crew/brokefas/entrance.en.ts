// The English of Brokefas's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз, два, раз-два-три! Отличный медиатор! В каком смысле это был билет?':
    'One, two, one-two-three! Great pick! What do you mean, that was the ticket?',
})
