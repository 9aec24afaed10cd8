// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Криты по врагам без уязвимости ко льду наносят 50% обычного урона стойкости.':
    'Crits on enemies that are not weak to Ice deal 50% of the usual Toughness DMG.',
})
