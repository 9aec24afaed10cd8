// The English of menu.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Профиль Гробракс': 'Grobrax Profile',
  'Украшения для смартфона': 'Phone Decor',
  Промокод: 'Promo Code',
  'Просмотр профиля': 'View profile',
})
