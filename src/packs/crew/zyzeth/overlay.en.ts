// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys repeat the Russian of overlay.ts letter for letter. The first two match texts built there
// from a template, when the number is 1.
addEnDict({
  'Изморозь +1': 'Frost +1',
  'Ледяное пламя 1': 'Icefire 1',
  Изморозь: 'Frost',
  'Каждые 2 заряжают обычную атаку на уровень.': 'Every 2 charge the basic attack by a level.',
  'Урон заряженных атак': 'DMG of charged attacks',
  'Аномалия холода. Хаос взорвёт её ледяным уроном.': 'An anomaly of cold. Chaos bursts it for Ice DMG.',
  'Для Зизет нужно 2 Изморози.': 'Zyzeth needs 2 Frost.',
})
