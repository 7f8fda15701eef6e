"""Heights that people and furniture share, in metres."""
SEAT = .34       # top of every seat, cushions pressed down
DESK = .585      # top of every desk and dining table
COUNTER = .70    # top of kitchen counters
BED = .36        # top of every mattress
HEAD = 1.60      # top of the head of someone standing
DOOR = 2.05      # inner height of door openings
WALL = 2.6       # height of the walls
