// What the blessing run says in a battle.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Боевой дух': 'Grit',
  'Крит. усиление': 'CRIT Boost',
  Дрожь: 'Tremor',
  Распад: 'Decay',
  Послевкусие: 'Aftertaste',
  Резонанс: 'Resonance',
  Резервирование: 'Put Aside',
  'Капля росы': 'Dewdrop',
  'Нетленная победа': 'Undying Victory',
  'Отражение!': 'Held Off!',
})

addEnPhrases({
  'Резонанс Пути: {a}': 'Path Resonance: {a}',
})
