// What a bug report tells of a replay.
import { inLang } from '../../../../core/language.ts'
import { REPORTED } from '../../../../world/reported.ts'

REPORTED.atlas = {
  state: ({ replay }) => replay && { node: replay.node, beat: replay.cur },
  depth: 1,
  place: ({ replay }) => replay && `${inLang('Атлас')}: ${replay.node} / ${replay.cur ?? '-'}`,
}
