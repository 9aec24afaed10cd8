// A run of the history in one line.
import { t } from '../../../../core/language.ts'
import type { YurmSummary } from '../../types.ts'

export function pastRun({ rank, cleared, hp }: Pick<YurmSummary, 'rank' | 'cleared' | 'hp'>): string {
  return t(
    `Прошлая партия: ${rank}, ${cleared ? 'победа' : 'без победы'}, НР ${hp}`,
    `Last run: ${rank}, ${cleared ? 'won' : 'not won'}, HP ${hp}`,
  )
}
