// The English of Rebozhyx's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вам посылка! Это я. Простите, что так долго шла!': "Parcel for you! It's me. Sorry I was so long in the post!",
})
