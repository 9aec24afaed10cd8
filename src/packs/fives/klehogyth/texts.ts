// What Klehogyth's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import { describeKit } from '../../../screens/roster/skills/model/entries.ts'

describeKit('klehogyth', {
  effects: {
    syncTo: () => t('Бигар входит в Единение.', 'Bigar enters Unity.'),
    lordHits: ({ v }) =>
      t(`Зантрувел получает ещё ${v} ${plural(Number(v), 'удар', 'удара', 'ударов')}.`, `Zantruvel gains ${v} more strikes.`),
  },
})
