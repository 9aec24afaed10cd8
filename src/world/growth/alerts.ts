// The phone tells that somebody can ascend.
import { wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { ascReady } from './hero-ascension.ts'

wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      const alerts = previous.call(this)
      alerts.chars ||= Object.keys(this.state.roster).some((key) => ascReady(this, key))
      return alerts
    },
)
