// The English of apply-event.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'РЕЗОНАНС ПУТИ': 'PATH RESONANCE',
  Повержен: 'Down',
  Подкрепление: 'Reinforcement',
  'ВОЛНА 1': 'WAVE 1',
  'Стойкость восстановлена': 'Toughness restored',
  'Промах!': 'Miss!',
  'Провал!': 'Failed!',
  'Напев 1': 'Chant 1',
  'Снова в строю': 'Back in the fight',
  'Дар Пидразем!': 'Gift of Pidrazem!',
  СЛИЯНИЕ: 'FUSION',
  'Изморозь +1': 'Frost +1',
  'Ледяное пламя 1': 'Icefire 1',
  ХАОС: 'CHAOS',
  'Старые аномалии взорвались': 'Old anomalies have burst',
  'Доп. ход!': 'Extra turn!',
  'Ход продолжается': 'The turn goes on',
  ВАЛЬС: 'WALTZ',
  'Вебре выходит на сцену': 'Vebre takes the stage',
  'Печать сломана': 'Seal broken',
  'Элизиум трещит!': 'Elysium is cracking!',
  'Разрыв Элизиума!': 'Elysium bursts!',
  'Элизиум рассеялся': 'Elysium has faded',
  'АБЕРРАНТНЫЙ КОШМАР': 'ABERRANT NIGHTMARE',
  'Облик сброшен': 'Form dropped',
  Возрождение: 'Rebirth',
  'Щит 1': 'Shield 1',
  'Восторг!': 'Ecstasy!',
})

addEnPhrases({
  '{a} меняет облик': '{a} changes shape',
})
