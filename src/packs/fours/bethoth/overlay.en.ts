// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys carry numbers already filled in; overlay.ts builds the same sentences from the rules.
addEnDict({
  'Атакующий получает Санкцию: урон +30%.': 'An attacker gains Sanction: DMG +30%.',
  'Каждые 2 атаки дают очко навыка.': 'Every 2 attacks give a Skill Point.',
  'Осталось очков: 2.': 'Points left: 2.',
})
