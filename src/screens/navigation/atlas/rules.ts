// The story atlas and the rules of its replays.
import './atlas.en.ts'
import './table/station.ts'
import './table/train.ts'
import './table/room.ts'
import './table/queklim.ts'
import './table/grethax.ts'
import './model.ts'
import './replay/engine.ts'
