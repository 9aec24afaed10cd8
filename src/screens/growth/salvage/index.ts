// Turning spare cones into aether, and locking them in bulk.
import './screen.ts'
import './salvage.en.ts'
