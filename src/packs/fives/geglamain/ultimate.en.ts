// The English of Geglamain's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Всё станет явным... в лунном пламени!': 'All shall be laid bare... in the fire of the moon!',
})
