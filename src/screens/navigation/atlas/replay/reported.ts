// What a bug report tells of a replay.
import { t } from '../../../../core/language.ts'
import { REPORTED } from '../../../../world/reported.ts'

REPORTED.atlas = {
  state: ({ replay }) => replay && { node: replay.node, beat: replay.cur },
  depth: 1,
  place: ({ replay }) => replay && `${t('Атлас', 'Atlas')}: ${replay.node} / ${replay.cur ?? '-'}`,
}
