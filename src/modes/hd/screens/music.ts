// Which threats bring a piece of music.
import { heardIn, usesLine } from '../../../audio/uses.ts'
import { THREATS } from '../tables/threats.ts'

heardIn('hd', (plays) => {
  const threats = Object.values(THREATS).filter(({ music }) => plays(music))
  return usesLine(
    'Рубеж Экспресса',
    threats.map(({ name }) => name),
  )
})
