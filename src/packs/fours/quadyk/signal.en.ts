import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ДОБРОЕ ДЕЛО ДНЯ': 'GOOD DEED OF THE DAY',
  'БЛОКИЛОС ПАТРУЛИРУЮТ БОЛЬШУЮ ЯРМАРКУ · НОВОБРАНЕЦ КВАДИК ·': 'BLOKILOS ON PATROL AT THE GREAT FAIR · RECRUIT: QUADYK ·',
  ДРОГВЕЛ: 'DROGVEL',
  'Мамочка, папа!': 'Mummy, Daddy!',
  Караулила: 'I kept watch',
  Проспала: 'I dozed off',
})
