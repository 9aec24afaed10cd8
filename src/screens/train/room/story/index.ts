// The room's quest, scenes and messages.
import { addScripts } from '../../../../world/tables.ts'
import './invitation.ts'
import { props } from './props.ts'
import { scenes } from './scenes.ts'
import './invitation.en.ts'
import './props.en.ts'
import './scenes.en.ts'

addScripts(scenes, props)
