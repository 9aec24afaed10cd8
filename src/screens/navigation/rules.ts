// The story atlas with its replays, and the tasks of the guide.
import './disc/change.ts'
import './guide/rules.ts'
import './atlas/rules.ts'
