// Which stages play a piece of music.
import { heardIn } from '../../../audio/uses.ts'
import { t } from '../../../core/language.ts'
import { ALL } from '../stages.ts'

heardIn('vusk', (plays) => {
  const stages = ALL.filter(({ nodes }) => nodes.flat().some(({ music = 'order' }) => plays(music))).map(({ n }) => n)
  if (!stages.length) return ''
  const one = stages.length === 1
  return t(`Делот: ${one ? 'этап' : 'этапы'} `, `Delot: ${one ? 'stage' : 'stages'} `) + `${stages.join(', ')}.`
})
