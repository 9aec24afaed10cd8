// Which opponents play a piece of music.
import { heardIn, usesLine } from '../../../audio/uses.ts'
import { OPPONENTS } from '../tables/rivals.ts'

heardIn('yurm', (plays) => {
  const rivals = Object.values(OPPONENTS).filter(({ music }) => plays(music))
  return usesLine(
    'Сискайм',
    rivals.map(({ name, short = name }) => short),
  )
})
