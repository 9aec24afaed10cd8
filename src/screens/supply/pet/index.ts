// The pet on the field, and its section of the supply hub.
import './field.ts'
import './page.ts'
import './dialog.ts'
