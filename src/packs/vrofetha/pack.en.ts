// The English of pack.ts and of the chain.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Работаем, счёт потом': 'Work Now, Bill Later',
  'Поле на 2 хода, молния и залп по всем врагам. Кейс заряжен, Серия и звёзды полны.':
    'A field for 2 turns, lightning and a volley on all enemies. The case is loaded, Series and stars are full.',
  'Главная тема': 'The Main Theme',
  'Залп и молния под музыку по всем врагам. Серия и звёзды полны.':
    'A volley and lightning, set to music, on all enemies. Series and stars are full.',
  'Катана напрокат': 'Katana for Rent',
  'Поле на 2 хода и ледяной разрез по всем врагам, Изморозь Зизет +4.':
    'A field for 2 turns and an icy cut through all enemies, Frost of Zyzeth +4.',
  'Цепочка атак': 'Chain Attack',
})
