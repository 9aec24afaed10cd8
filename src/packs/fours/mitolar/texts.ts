// What Mitolar's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit } from '../../../screens/roster/skills/model/entries.ts'

describeKit('mitolar', {
  effects: {
    karmaFull: () => t('Карма Митолар становится полной.', "Mitolar's Karma is filled."),
  },
})
