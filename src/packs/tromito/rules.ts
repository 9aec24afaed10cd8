// The heroes of the pack "tromito": their rows and their rules in battle.
