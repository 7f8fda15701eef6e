"""The shell of the first house: its two walls, what one sees through the window, and the landing behind the door."""
from dataclasses import dataclass, replace

import numpy as np
from building import DOOR_WIDE, THICK, TOP, WINDOW_HIGH, WINDOW_LOW, WINDOW_WIDE, boards
from catalogue import piece
from colours import srgb
from forms import Look, disc, rectangle
from looks import CORAL, DARK_WOOD, SUN, TEAL, WHITE, cloth
from measures import DOOR, WALL

PANELS = .86   # height of the boards that line the walls
BOARDS = Look('f5e9d6', .7, even=True)


def papered(p, paper, left, right, low=0., high=WALL):
    """A stretch of wall: boards below, paper above."""
    wide, x = right - left, (left + right) / 2
    p.box(paper, (wide, high - low, THICK), (x, (low + high) / 2, -THICK / 2), 0, without='top' if high == WALL else '')
    if high == WALL:
        p.box(TOP, (wide + .01, .07, THICK + .04), (x, WALL - .025, .012 - THICK / 2), 0)
    if low == 0:
        p.box(BOARDS, (wide, PANELS, .006), (x, PANELS / 2, .003), 0, without='bottom back top')
        for groove in np.arange(np.ceil(left * 4 + .1), right * 4 - .1) / 4:
            p.sheet(BOARDS.dark(.93), rectangle(.016, PANELS), (groove, PANELS / 2, .007))
        for y, tall in ((.055, .11), (PANELS, .045)):
            p.box(replace(WHITE, even=True), (wide, tall, .022), (x, y, .011), 0, without='back')


@piece
def old_room_back_wall(p):
    """8 m, with a hole for `door` 1.5 m right of the middle. Mom chose the stripes."""
    paper, door = Look('f6cfa4', .9, even=True), (1.5 - DOOR_WIDE / 2, 1.5 + DOOR_WIDE / 2)
    papered(p, paper, -4 - THICK, door[0])
    papered(p, paper, *door, low=DOOR)
    papered(p, paper, door[1], 4)
    for x in np.arange(-3.9, 4, .4):
        low = DOOR if door[0] < x < door[1] else PANELS
        p.sheet(Look('f8d8b2', .9, even=True), rectangle(.2, WALL - low), (x, (WALL + low) / 2, .001))


@piece
def old_room_window_wall(p):
    """5 m, with a hole for `window` 0.5 m right of the middle."""
    paper, window = Look('a0dac6', .9, even=True), (.5 - WINDOW_WIDE / 2, .5 + WINDOW_WIDE / 2)
    papered(p, paper, -2.5, window[0])
    papered(p, paper, *window, high=WINDOW_LOW)
    papered(p, paper, *window, low=WINDOW_HIGH)
    papered(p, paper, window[1], 2.5)


@piece
def landing_floor(p):
    """Behind the door; the origin is the middle of its threshold."""
    boards(p.part('boards', (.3, 0, -.72)), 2, 1.2)
    p.box(DARK_WOOD, (DOOR_WIDE, .10, THICK + .02), (0, -.049, -THICK / 2), 0, without='bottom')


@piece
def landing_walls(p):
    """Low enough to stay hidden behind the room. Mom's coat from Line 4 hangs there."""
    paper = Look('e9b98f', .9, glow=.35)
    p.box(paper, (2.1, 2.1, .06), (.25, 1.05, -1.35), 0, without='bottom')
    p.box(paper.dark(.92), (.06, 2.1, 1.2), (-.73, 1.05, -.72), 0, without='bottom')
    p.plate(cloth(SUN), [(-.05, 0), (.05, 0), (.16, -.08), (.19, -.7), (-.19, -.7), (-.16, -.08)], .05, (-.67, 1.35, -1.05), (0, 90, 0), smooth=False, back=False)
    p.sheet(cloth(TEAL), rectangle(1.3, .6), (.3, .003, -.72), (-90, 0, 0))


@dataclass(frozen=True)
class Dimmed(Look):
    """Keeps its colour; its tint only darkens it."""
    def rgb(self):
        return srgb(self.colour)

    def paint(self):
        return Look('ffffff', tint=self.tint).paint()


@piece
def harbor_view(p):
    """Port Pudding, painted flat into a `window`; show it unlit. The tints are the sky, the clouds, the light on sea
    and town, and their windows. `stars` and `sunset` are there for their hours."""
    half, sea = WINDOW_WIDE / 2, 1.52
    sky, clouds, lit = Look('8fd0f5', tint=1, even=True), Look('ffffff', tint=2, even=True), Look('6d7fb0', tint=4, even=True)
    town = lambda colour: Dimmed(colour, tint=3, even=True)
    put = lambda look, outline, layer, on=p: on.sheet(look, outline, (0, 0, -.115 + .001 * layer))
    band = lambda low, high: rectangle(2 * half, high - low, 0, (low + high) / 2)
    for low, high, shade in ((sea, 1.66, 1), (1.66, 1.84, .95), (1.84, WINDOW_HIGH, .90)):
        put(sky.dark(shade), band(low, high), 0)
    put(town('4f9fd4'), band(WINDOW_LOW, sea), 3)
    for x, y, r in ((-.50, 1.90, .07), (-.38, 1.93, .10), (-.25, 1.90, .07), (.14, 1.80, .05), (.24, 1.815, .07)):
        put(clouds, disc(r * 1.2, x, y, 10, .62), 2)
    put(Look('ffe9a8', even=True), disc(.17, -.22, sea + .04, 14, .8), 1, p.part('sunset'))
    stars = p.part('stars')
    put(Look('fbeec4', even=True), disc(.10, -.10, 1.99, 12, .75), 3, stars)
    for x, y in ((-.62, 2.05), (-.55, 1.68), (-.28, 1.74), (.10, 1.64), (.22, 2.06), (.38, 1.93), (.62, 2.02)):
        put(Look('fbeec4', even=True), disc(.018, x, y, 4), 3, stars)
    # the lighthouse on its hill, and a boat that sails by
    put(town('6dbb7c'), [(.12, sea - .05), (half, sea - .05), (half, sea + .07), (.5, sea + .09), (.3, sea + .04)], 4)
    put(town('fbf1dd'), [(.40, sea + .05), (.56, sea + .05), (.53, sea + .32), (.43, sea + .32)], 5)
    put(town(CORAL), rectangle(.135, .06, .48, sea + .17), 6)
    put(lit, rectangle(.09, .055, .48, sea + .345), 6)
    put(town(CORAL), [(.40, sea + .37), (.56, sea + .37), (.48, sea + .44)], 6)
    boat = p.part('boat')
    put(town(CORAL), [(-.08, sea - .10), (.08, sea - .10), (.11, sea - .06), (-.11, sea - .06)], 4, boat)
    put(town('fbf1dd'), [(-.02, sea - .05), (.10, sea - .05), (-.02, sea + .09)], 4, boat)
    # Teapot Lane
    for i, (wall, roof, high) in enumerate((('f7d9a8', CORAL, .27), ('f5b5c4', '7a6bb8', .20), ('fbf1dd', TEAL, .29), ('ffd98a', CORAL, .22), ('b9e0d2', 'c5543f', .31))):
        x, top = -.6 + .3 * i, WINDOW_LOW + high
        put(town(wall), rectangle(.3, high, x, top - high / 2), 7)
        put(town(roof), [(x - .15, top), (x + .15, top), (x, top + .13)], 7)
        for dx in (-.065, .065):
            put(lit, rectangle(.07, .07, x + dx, top - .08), 8)
