// The English of apply-event.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'РЕЗОНАНС ПУТИ': 'PATH RESONANCE',
  Повержен: 'Down',
  Подкрепление: 'Reinforcement',
  'ВОЛНА 1': 'WAVE 1',
  'Стойкость восстановлена': 'Toughness restored',
  'Промах!': 'Miss!',
  'Напев 1': 'Chant 1',
  СЛИЯНИЕ: 'FUSION',
  ХАОС: 'CHAOS',
  'Старые аномалии взорвались': 'Old anomalies have burst',
  'Доп. ход!': 'Extra turn!',
  'Ход продолжается': 'The turn goes on',
  Возрождение: 'Rebirth',
  'Щит 1': 'Shield 1',
})
