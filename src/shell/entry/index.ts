// The text entry dialog.
import './entry.en.ts'
import './entry.ts'
