// The battle screen.
import './pack-hooks.ts'
