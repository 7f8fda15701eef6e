"""The last stop of Line 4: low gravity, high rent, and a view of the old room."""
import outdoors as out
from harbor import stars
from kit import *
from moon_house import crater, earth, flag, rover, solar_panel

RADIUS, HULL = 46, 'eceaf4'


def dome(p):
    """The Moon House, with its door towards +z."""
    bands = [(4.3, -.6), (4.3, .4), (4.1, .4), (4.1, 2.9), (4.3, 2.9), (4.3, 3.2), (4, 3.2), (3.7, 4.1), (2.9, 5), (1.6, 5.7), (0, 5.95)]
    p.lathe(HULL, bands, (0, 0, 0), around=36, stripes=('8f8cb4', '8f8cb4', HULL, ORANGE, ORANGE, ORANGE, HULL, '8fb8f0', HULL, ORANGE))
    for x, z, turn in around(10, 4.05)[1:]:
        drum(p, VIOLET, .75, .14, (x, 1.7, z), around=20, turn=(90, turn, 0))
        drum(p, out.PANE, .6, .17, (x, 1.7, z), around=20, turn=(90, turn, 0))
    p.box(HULL, (2, 2.9, 1.6), (0, 1, 4.2), .25)
    p.box(ORANGE, (1.2, 2.1, .1), (0, .9, 5), .04)
    p.sheet(out.PANE, disc(.28), (0, 1.4, 5.06))
    p.box(RED, (2.3, .66, .2), (0, 2.85, 4.7), .06)
    sign(p, SNOW, 'ON AIR', .36, (0, 2.85, 4.82))
    p.rod(METAL, (0, 5.9, 0), (0, 7.2, 0), .05, around=6)
    p.ball(RED, .18, (0, 7.3, 0), 1, 10, 6)


def telescope(p):
    for x, z, _ in around(3, .55):
        p.rod('8a6244', (x, 0, z), (0, 1.25, 0), .04, around=6)
    p.rod(BRASS, (0, 1.15, .6), (0, 1.6, -.7), .09, .17, 14, 'ab')
    p.rod(NAVY, (0, 1.55, -.56), (0, 1.64, -.82), .2, .21, 14, 'ab')


def moon(p):
    def stand(piece, x, z, turn=0, scale=1., shadow=0):
        up = np.array([x, np.sqrt(RADIUS ** 2 - x * x - z * z), z]) / RADIUS
        upright = Piece('')
        stamp(upright, piece, turn=turn, scale=scale)
        if shadow:
            upright.lathe(out.SHADOW, [(r, .05 - r * r / 2 / RADIUS) for r in np.linspace(shadow, 0, 4)], (0, 0, 0), around=28)
        stamp(p, upright, (up - (0, 1, 0)) * RADIUS, (np.degrees(np.arcsin(up[2])), 0, -np.degrees(np.arctan2(up[0], up[1]))))

    p.lathe('d6d1e0', [(RADIUS * np.sin(a), RADIUS * np.cos(a)) for a in np.radians(range(90, -1, -2))], (0, -RADIUS, 0), around=72)
    rng = np.random.default_rng(5)
    for i in range(190):
        x, z = rng.uniform(-27, 27, 2)
        if np.hypot(x + 3, z + 2) > 7 and not (-1 < x and -1.5 < z < 4.5):
            stand(made(crater) if i % 2 else made(out.rock, 'b4afc8'), x, z, i * 40, rng.uniform(.4, 1.2) if i % 2 else rng.uniform(.12, .4))
    tie = Piece('')
    block(tie, '8f8cb4', (.22, .06, 2), (0, 0, 0))
    for z in (-.8, .8):
        block(tie, '6f6c94', (.76, .1, .09), (0, .02, z))
    for x in np.arange(2, 28, .7):
        stand(tie, x, 1.5)
    stand(made(dome), -3, -2, 12, shadow=5), stand(made(out.tram_stop, 'TUESDAYS'), 1.8, 3.6, 0, 1.1, .35)
    stand(made(flag), -8.4, 2.5, 10, 1.5, .3), stand(made(rover), -6, 6, 25, 1.1, 1.1), stand(made(telescope), 5, -6, -35, 1.2, .8)
    stand(made(solar_panel), -10, -1, 20, 1.2, .7), stand(made(solar_panel), -10, -4, 20, 1.2, .7)


def space(p):
    """The Earth is not to scale, and the house on Teapot Lane even less."""
    stars(p, -.6)
    globe = made(earth)
    stamp(globe, made(out.town_house, 4.4, 2, 'f7e3c4', out.ROOFS[0], 1), (0, .99, .17), scale=.075)
    for x, lean in ((-.36, 21), (.36, -21)):
        stamp(globe, made(out.tree), (x, .92, .1), (0, 0, lean), .1)
    for (paint, even), mesh in list(globe.meshes.items()):
        if paint.glow:   # somebody left the light on
            mesh[2][:] = [colours * (1, .84, .42) for colours in mesh[2]]
    globe.sheet(Glass('8fc8ff', glow=1, clear=.16), disc(1.12, around=48), (0, 0, -.2))
    stamp(p, globe, (36, 13, -80), -20, 9)
