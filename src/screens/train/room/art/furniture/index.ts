// The room's furniture joins the decor of the train.
import { KIT } from '../../../../../map/train/kit.ts'
import { BATHROOM } from './bathroom.ts'
import { BEDROOM } from './bedroom.ts'
import { GALLERY } from './gallery.ts'
import { GAMEROOM } from './gameroom.ts'
import { HALLWAY } from './hallway.ts'
import { LIVING } from './living.ts'

Object.assign(KIT.DECOR, BEDROOM, BATHROOM, HALLWAY, LIVING, GAMEROOM, GALLERY)
