// The story atlas with its replays, and the tasks of the guide.
import './guide/record.ts'
import './guide/sources.ts'
import './disc/change.ts'
