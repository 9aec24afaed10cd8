// What the guide knows of the score attack.
import { inGuide } from '../../world/guide/entries.ts'
import { drelmAlert } from './rewards.ts'

inGuide({ kind: 'drelm', object: 'drelmcage', section: 'treasure', alert: (game) => drelmAlert(game) })

declare module '../../world/guide/entries.ts' {
  interface GuideKinds {
    drelm: true
  }
}
