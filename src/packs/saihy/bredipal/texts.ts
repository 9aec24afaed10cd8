// What Bredipal's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit } from '../../../screens/roster/skills/model/entries.ts'

describeKit('bredipal', {
  effects: {
    stitchAll: () => t('Стежок сшивает двух первых противников.', 'A Stitch joins the first two enemies.'),
  },
})
