// The English of Rotodram's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лунное окно': 'The Moon Window',
  Пирожные: 'Little Cakes',
  'Пирожных всегда три. Одно ей, одно гостю, третье она ставит к окну.':
    "There are always three cakes: hers, the guest's, and one for the window.",
  Пяльцы: 'Embroidery Hoop',
  'Каждый стежок — чьё-то имя. Этот, золотой, она никак не закрепит.':
    "Every stitch is somebody's name. The golden one she has never tied off.",
  'Ветка сливы': 'Plum Branch',
  'Он был с напёрсток, жил на этой ветке и умел только светиться.':
    'He was thimble-sized, lived on this branch, and all he could do was glow.',
  Луна: 'The Moon',
  'Однажды принял луну за маму и улетел. Ротодрам не успела возразить.':
    'One night he took the moon for his mother and flew. She had no time to object.',
  Пробирки: 'Test Tubes',
  'Рецепт цел, повторить — полчаса. Это единственное, чего она не повторяла.':
    'She has the recipe. It is the one thing that she has never made twice.',
  'Лепестки на воде': 'Petals on the Water',
  'По утрам в чаше лепестки, а пирожное надкушено. Опыта она не ставит.':
    'By morning there are petals in the bowl and a bite in the cake. She runs no test.',
})
