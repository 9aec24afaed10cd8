import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  '«РУВРАЛОР»': 'RUVRALOR',
  'Свободна в любое время!': 'Available at any hour!',
  'НЕ ТРОГАТЬ!': 'HANDS OFF!',
  '— Драхубрем': '— Drahubrem',
  '«ГРУМВЕЛЬ»': 'GRUMVEL',
  'репетиция · 02:10': 'rehearsal · 02:10',
  'для Трикешал': 'for Trikeshal',
})
