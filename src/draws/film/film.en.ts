// The English of the draw films.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'К итогам': 'To results',
  'Пропустить ролик': 'Skip the film',
  Показать: 'Show',
  'Новый персонаж!': 'New character!',
  'присоединился к экипажу': 'has joined the crew',
  'Результаты прыжка': 'Warp results',
  НОВЫЙ: 'NEW',
  'Эйдолоны VI': 'Eidolons VI',
  '+3000 кр.': '+3000 cr.',
})
