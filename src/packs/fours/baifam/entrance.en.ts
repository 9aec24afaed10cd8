// The English of Baifam's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Приём. Билет найден, отогрет, накормлен. Поеду, если в вагоне нелюдно. Конец связи.':
    "Come in. Ticket found, thawed and fed. I'll ride if the car isn't crowded. Over and out.",
})
