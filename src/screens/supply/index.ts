// The screens of the supply hub, and the pet on the field.
import './hub/hub.en.ts'
import './hub/hub.ts'
