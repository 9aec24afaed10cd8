// The English of the cabinet.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'РУБЕЖ ЭКСПРЕССА': 'THE EXPRESS LINE',
  'ВСТАВЬТЕ ЖЕТОН': 'INSERT COIN',
  'НАЖМИТЕ ENTER': 'PRESS ENTER',
  'выбор героя': 'hero draft',
  броски: 'rolls',
  '1 ИГРОК: начать оборону': '1 PLAYER: start the defence',
  '1 ИГРОК: СБОРКА': '1 PLAYER: BUILD',
  'Вернуться за стол': 'Back to the table',
  '2–4 ИГРОКА': '2–4 PLAYERS',
  '2–4 ИГРОКА: скоро': '2–4 PLAYERS: soon',
  'Досье героев': 'Hero Dossier',
  Рекорды: 'Records',
  'СЛОЖНОСТЬ ПО УМОЛЧАНИЮ': 'DEFAULT DIFFICULTY',
  'ВЫБЕРИТЕ СЛОЖНОСТЬ': 'CHOOSE A DIFFICULTY',
  'Урон врагов': 'Foe damage',
  'НР Экспресса': 'Express HP',
  'Возрождение героя': 'Hero respawn',
  'Ещё раз Enter: сдаться': 'Enter again: give up',
  '↑↓ выбор · Enter · Esc назад': '↑↓ choose · Enter · Esc back',
  '↑↓ ←→ выбор · Enter · R правила · D досье · Esc выход': '↑↓ ←→ choose · Enter · R rules · D dossier · Esc leave',
})
