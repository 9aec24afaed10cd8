// The heroes of the pack "vrofetha": their rows and their rules in battle.
