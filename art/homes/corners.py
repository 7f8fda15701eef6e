"""The corner of each kind of channel, in each home after the first: from a table to a studio.

A corner's origin is the middle of its wall, and it reaches into the room along +z.
"""
from kit import *
from xml_text import Tag, document, fades, obj, thing, use

SIZES = None, (3.2, 2.4), (3.8, 2.8), (4.6, 3.0), (5.4, 3.7), (5.4, 3.7)
# As in simulation/market/HouseData.h.
COVERS_HELD, TEAMMATES = (15, 30, 50, 75, 120, 200), (0, 0, 1, 2, 3, 4)
SMALL, MEDIUM, BIG = (3, 4, 5, 7, 9, 9), (1, 2, 2, 3, 3, 3), (0, 0, 1, 1, 2, 2)
COLUMNS, COVER, ROW, FIRST_ROW = (None, 15, 25, 25, 30, 34), .135, .185, 1.44
RACKS = None, (1.0, 2), (1.1, 3), (1.4, 4), (1.8, 5), (2.1, 6)   # for consoles: width, boards
BOARD = .22
THEMES = dict(   # the word in neon; colours of the wall, the neon and the carpet, from home to home
    gaming=('PLAY', ('5d6fb8', '3f8f9c', '34407a', '4b3f8f', '4f6fc4'), '6fe8ff', ('6b8fd0', '5fb3a4', '46589c', '6b57c2', '5fb8d9')),
    music=('LOUD', ('8e5fa8', 'b8574f', '5a3f6e', '2f6f6a', '7a3f9c'), 'ff8fb8', ('8e76cf', 'b8483f', '9c3f55', 'c9744f', 'd96fae')),
    cooking=('YUM', ('bfe3d6', 'f6f1e8', 'b7cdf0', 'f7d9a8', 'cfeee8'), 'ff7a5c', ('f0c98a', 'a9d3cb', 'd9e2f0', 'f6f1e8', 'b9c6e8')),
    fashion=('STYLE', ('f5c4cf', 'd6c6f0', 'f7d9c4', 'f2a9b4', 'c98acb'), 'fff0c0', ('e88fa8', 'b9a3e6', 'e9b7a0', 'f7e1e4', 'e07fb0')))


def rows_of(home):
    return -(-COVERS_HELD[home] // COLUMNS[home])


# ---- Models.

def wall_panel(p, kind, home):
    word, walls, neon, _ = THEMES[kind]
    wide, tone, top = SIZES[home][0] - .1, plain(walls[home - 1]), 2.53
    p.box(tone, (wide, top - .28, .02), (0, (top + .28) / 2, .012), 0)
    cells = [(x, y, i + j) for i, x in enumerate(np.linspace(.2 - wide / 2, wide / 2 - .2, int(wide / .3))) for j, y in enumerate((.5, .82, 1.14))]
    for x, y, n in cells:
        if kind == 'gaming' and n % 3 == 0:
            p.sheet(light((neon, PINK, SUN)[n // 3 % 3], .55), disc(.12, x, y, 6), (0, 0, .025))
        if kind == 'music':
            p.lathe(tone.dark(.72 + .2 * (n % 2)), [(.19, 0), (0, .05)], (x, y, .022), (90, 0, 0), 4)
        if kind == 'cooking':
            p.sheet(plain(SNOW if n % 2 else BRIGHTS[home % 3 * 2], .3), rectangle(.28, .29, x, y), (0, 0, .025))
        if kind == 'fashion':
            p.sheet(tone.dark(.9), disc(.11, x, y, 4, 1.35), (0, 0, .025))
    above = FIRST_ROW + rows_of(home) * ROW
    if top - above > .25:
        sign(p, light(neon), word, min(.3, (top - above) * .55), (0, (top + above) / 2, .026))
    if home >= 3:
        p.strokes(light(neon), [[(.04 - wide / 2, .3), (.04 - wide / 2, top - .02), (wide / 2 - .04, top - .02), (wide / 2 - .04, .3)]], (0, 0, .027), .03)


def cover_wall(p, home):
    wide = COLUMNS[home] * COVER + .04
    for row in range(rows_of(home)):
        p.box(PALE, (wide, .018, .1), (0, row * ROW - .009, .07), 0)
    for x in (-wide / 2, wide / 2):
        block(p, WHITE, (.022, rows_of(home) * ROW, .1), (x, -.02, .07))


def carpet(p, kind, home):
    (wide, deep), tone = SIZES[home], cloth(THEMES[kind][3][home - 1])
    for i, (look, inset) in enumerate(((tone.dark(.8), .06), (cloth(CREAM.colour), .16), (tone, .2))):
        lying(p, look, rectangle(wide - 2 * inset, deep - 2 * inset, 0, deep / 2), .005 + .0015 * i)
    motif = dict(gaming=lambda x, z: rectangle(.1, .1, x, z), music=lambda x, z: disc(.16, x, z, 4), cooking=lambda x, z: rectangle(.38, .38, x, z), fashion=lambda x, z: disc(.07, x, z, 8))[kind]
    for i, x in enumerate(np.linspace(.45 - wide / 2, wide / 2 - .45, int(wide / .42))):
        for z in np.linspace(.45, deep - .45, int(deep / .42))[i % 2::2]:
            lying(p, tone.dark(.86), motif(x, z), .0095)


def console_rack(p, home):
    wide, boards = RACKS[home]
    top = .1 + BOARD * boards
    block(p, light('39346a', .3), (wide, top, .015), (0, 0, .05))
    for i in range(boards + 1):
        block(p, WHITE, (wide, .018, .28), (0, .082 + BOARD * i, .19))
    for x in (-wide / 2, wide / 2):
        block(p, WHITE, (.03, top, .29), (x, 0, .19))


def island(p, home):
    wide = 1.3 + .35 * (home - 2)
    block(p, Look((CORAL, NAVY, GREENS[3], PLUM)[home - 2], .5), (wide, COUNTER - .04, .5), (0, 0, 0), edge=.012)
    block(p, PALE if home < 4 else Look(SNOW, .25), (wide + .1, .04, .62), (0, COUNTER - .04, .02), edge=.012)
    for x in np.linspace(.25 - wide / 2, wide / 2 - .25, home + 1):
        p.sheet(light(CREAM.colour, .3), disc(.1, around=12), (x, .36, .252))
    p.lathe(CHINA, [(.05, 0), (.13, .06), (0, .04)], (wide / 2 - .18, COUNTER, .05), around=10)
    for i, (x, z, _) in enumerate(around(3, .05)):
        blob(p, gloss((RED, LIME, SUN)[i]), .04, (wide / 2 - .18 + x, COUNTER + .075, .05 + z))


for home in range(1, 6):
    MODELS[f'homes/corners/cover_wall_{home}'] = lambda home=home: made(cover_wall, home)
    MODELS[f'homes/corners/console_rack_{home}'] = lambda home=home: made(console_rack, home)
    if home > 1:
        MODELS[f'homes/corners/island_{home}'] = lambda home=home: made(island, home)
    for kind in THEMES:
        MODELS[f'homes/corners/{kind}_wall_{home}'] = lambda kind=kind, home=home: made(wall_panel, kind, home)
        MODELS[f'homes/corners/{kind}_carpet_{home}'] = lambda kind=kind, home=home: made(carpet, kind, home)


@model
def gamer_seat(p):
    """As large as a pouf."""
    fabric = cloth(CORAL, 1)
    p.lathe(INK, [(.2, 0), (.22, .14)], (0, 0, 0), around=12)
    p.box(fabric, (.5, .2, .5), (0, SEAT - .1, 0), .08)
    p.box(fabric.dark(.9), (.5, .42, .1), (0, .5, -.27), .045, (-12, 0, 0))
    p.box(SNOW, (.08, .38, .104), (0, .5, -.27), 0, (-12, 0, 0))


@model
def speaker(p):
    block(p, INK, (.3, .95, .3), (0, 0, 0), edge=.015)
    for y, r in ((.24, .11), (.54, .11), (.8, .055)):
        p.lathe(Look(SUN, .4, tint=1), [(r, .012), (r * .3, 0), (0, .02)], (0, y, .152), (90, 0, 0), 10)


@model
def softbox(p):
    for x, z, _ in around(3, .2):
        p.rod(IRON, (0, .35, 0), (x, 0, z), .012, around=4, caps='')
    p.rod(IRON, (0, .3, 0), (0, 1.4, 0), .014, around=5)
    lamp = Piece('')
    lamp.lathe(INK, [(0, -.12), (.06, -.12), (.3, .1)], (0, 0, 0), (90, 0, 0), 8)
    lamp.sheet(light('fff4dc'), disc(.3, around=8), (0, 0, .1))
    stamp(p, lamp, (0, 1.45, 0), (15, 0, 0))


@model
def clothes_rail(p):
    pipe(p, BRASS, [(-.45, 0, 0), (-.45, 1.15, 0), (.45, 1.15, 0), (.45, 0, 0)], .015)
    for x in (-.45, .45):
        p.rod(BRASS, (x, .015, -.18), (x, .015, .18), .015, caps='ab')
    for i in range(6):
        long = .55 + .12 * (i * 2 % 3)
        p.plate(cloth(BRIGHTS[i]), [(-.04, 0), (.04, 0), (.15, -.07), (.19, -long), (-.19, -long), (-.15, -.07)], .05, (-.33 + .13 * i, 1.12, 0), (0, 75, 0), smooth=False)


# ---- Templates.

def webcam(name, view, nearest=.1, **place):
    return obj(name, Tag('Camera', fieldOfView=view, nearest=nearest), Tag('CameraWebCamRealtimeRT'), **place, active=False)


def shelf(home, filler, *components, **fields):
    columns, high = COLUMNS[home], rows_of(home) * ROW
    covers = [use('props/cover', f'Box{i}', ((i % columns - (columns - 1) / 2) * COVER, i // columns * ROW, .07), scale=.8) for i in range(COVERS_HELD[home])]
    return thing(f'homes/corners/cover_wall_{home}', (0, FIRST_ROW, 0), 0,
                 Tag('Collider', centre=(0, high / 2, .07), size=(columns * COVER, high + .06, .16), blocksWay=False),
                 Tag(filler, boxesShelfParent='Boxes', colliderFirstShelves='Shelf', movingCamera='ShelfCamera', endFirstCameraTransform='NearShelf', endSecondCameraTransform='NearConsoles', **fields),
                 *components, obj('Boxes', *covers), obj('ShelfCamera', Tag('Camera', fieldOfView=40), active=False),
                 obj('NearShelf', at=(0, high / 2, columns * COVER * .8), turn=(4, 180, 0)), name='Shelf')


def corner(name, kind, home, loader, the_shelf, spot, standing, *places):
    """`spot`: where one stands before the shelf."""
    wide, deep = SIZES[home]
    gear = [thing('homes/softbox', (wide / 2 - .3, 0, deep - .3), -140)] if home >= 3 and kind != 'music' else []
    gear += [thing('house/camera_tripod', (.35 - wide / 2, 0, deep - .3), 130)] if home >= 2 and kind in ('gaming', 'cooking') else []
    on_wall = obj('OnTheWall', *fades('BehindTheWall'), thing(f'homes/corners/{kind}_wall_{home}', (0, 0, 0), name='WallPanel', castsShadow=False), the_shelf)
    high = max(1.2, .1 + BOARD * RACKS[home][1])  # the eye is so far away that it sees the whole rack
    near_consoles = obj('NearConsoles', at=(RACKS[home][0] / 2 + .1 - wide / 2, .75 * high, 2 * high), turn=(8, 180, 0))
    return obj(name, loader, on_wall, thing(f'homes/corners/{kind}_carpet_{home}', (0, 0, 0), name='Carpet', castsShadow=False),
               obj('Standing', Tag('ModelColliders'), *standing, *gear), obj('ShelfSpot', at=(spot[0], 0, spot[1]), turn=180), near_consoles, *places)


def gaming(home):
    wide, (rack, boards), scale = SIZES[home][0], RACKS[home], .9 + .09 * home
    left, x, z = .1 - wide / 2, rack / 2, 1.35 + .1 * home
    kinds = 'Console', 'Old_Mobile', 'Portable', 'Tablet'
    television = thing('house/television', (x, 0, .32), 0, Tag('Animator', controller='house/television'), Tag('AnimationSounds'), Tag('TTelevision', trStart='PlaySpot'), scale=scale)
    consoles = thing(f'homes/corners/console_rack_{home}', (left + rack / 2, 0, 0), 0, Tag('Collider', shape='Mesh'), Tag('TCollectionConsoles', trStart='ConsolesSpot'),
                     obj('OnShelf', *(obj(kind) for kind in kinds), at=(.02 - rack / 2, .1 + BOARD * (boards - 1), .2)), name='ConsoleBoard')
    seats = [thing('house/pouf' if home == 1 else 'homes/gamer_seat', (x + side * .33, 0, z + .45), 180, name=name, tint1=tone.upper())
             for name, side, tone in (('PoufLeft', -1, BRIGHTS[home]), ('PoufRight', 1, BRIGHTS[home - 1]))]
    speakers = [thing('homes/speaker', (x + side * (.6 * scale + .22), 0, .25), tint1='6FE8FF') for side in (-1, 1) if home >= 3]
    # The console with which one plays stands in the television's bench, small ones on top of it.
    in_use = [obj(kind, at=(x + dx * scale, y * scale, .32 + dz * scale))
              for kind in kinds for dx, y, dz in [(-.29, .15, .03) if kind == 'Console' else (-.45, .378, .14)]]
    starts = {f'{kind}StartAction{second}': spot for kind in ('console', 'portable', 'tablet') for second, spot in (('', 'PlaySpot'), ('Pasive', 'SecondSpot'))}
    # The corners of the second to the fourth home are at the left wall; the shelf itself knows how the last two stand.
    games = shelf(home, 'GameShelfGaming', Tag('TCollectionGames', trStart='ShelfSpot', trDestiny='Boxes'), colliderSecondShelves='ConsoleBoard', consolesRefs='OnShelf',
                  orientation='zDown', shelveWidth=rack - .04, shelveHeight=BOARD, shelveSpace=.02, shelveLevels=boards)
    return corner('GamingCorner', 'gaming', home, Tag('ObjectsLoaderConsoles', shelfConsoles='OnShelf', webCameraConsolesAndMobile='PoufLens', webCameraPortablesAndTablets='HandLens', **starts), games, (x - .3, 1), [television, consoles, *seats, *speakers], *in_use,
                  obj('PlaySpot', at=(x - .33, 0, z), turn=180), obj('SecondSpot', at=(x + .33, 0, z), turn=180), obj('ConsolesSpot', at=(left + rack / 2, 0, .9), turn=180),
                  webcam('PoufLens', 40, at=(x - .18, 1, z - .85), turn=(8, -2, 0)), webcam('HandLens', 44, at=(x - .13, 1.25, z - 1.05), turn=(8, -4, 0)))


def music(home):
    wide, deep = SIZES[home]
    left, right, middle = -wide / 2, wide / 2, (0, -.1, -.35, -.4, -.7, -.7)[home]
    small = [((left + .25 + .3 * i, 0, .3 + .34 * (i % 2)), 0) for i in range(SMALL[home])]
    at_the_side = [((left + .22, 0, 1.3 + .97 * i), 90) for i in range(int((deep - .75) / .95))]
    medium = (at_the_side + [((right - .6, 0, .3), 0) if home == 1 else ((right - .25, 0, deep - .6), -90)])[:MEDIUM[home]]
    big = [((right - .98, 0, 1.2), 0), ((right - 1.2, 0, 2.85), 0)][:BIG[home]]
    places = {size: [obj(f'{size}{i + 1}', at=at, turn=turn) for i, (at, turn) in enumerate(those)] for size, those in (('Small', small), ('Medium', medium), ('Big', big))}
    spots = [(middle, 1.45), (middle + .85, 1.45 if home == 1 else 2), (middle - .6, 2.45), (middle + .3, 2.9), (middle - .6, 3.3)][:max(2, TEAMMATES[home] + 1)]
    seats = [use('Musica/Seat', f'Seat{i + 1}', (x, 0, z)) for i, (x, z) in enumerate(spots)]
    duet = use('Musica/DuetSeat', 'Duet', (middle - .85, 0, 1.45))
    names = lambda tags: ', '.join(tag.fields['name'] for tag in tags) or None
    loader = Tag('ObjectsLoaderMusic', instrumentStartActions=names(seats), anchorsSmall=names(places['Small']), anchorsMedium=names(places['Medium']), anchorsBig=names(places['Big']),
                 anchorMicro='Microphone', anchorCroma='GreenScreen', duetoSpot='Duet', webCameraInstrument='Webcam', cameraInstrument='Webcam')
    standing = [thing('house/record_crate', (right - .3, 0, deep - .3), -25)] if home < 3 else [thing('homes/speaker', (left + .5 + .3 * SMALL[home], 0, .22), tint1='FF8FB8')]
    return corner('MusicCorner', 'music', home, loader, shelf(home, 'GameShelfMusic', Tag('TMusicShelf', trStart='ShelfSpot')), (middle, 1.4), standing,
                  *(place for those in places.values() for place in those), obj('Microphone', at=(middle + .4, 0, 1)), obj('GreenScreen', at=(middle, 0, .85)), *seats, duet, webcam('Webcam', 44))


def cooking(home):
    wide = SIZES[home][0]
    count = int(wide - .7)
    stove = .3 - (count + .6) / 2
    first, on = stove + .3, lambda x, z=.3, y=COUNTER: (x, y, z)
    standing = [thing('house/stove', (stove, 0, .33), tint1=BRIGHTS[home].upper())]
    standing += [thing('house/kitchen_worktop', (first + .5 + i, 0, .33), name='Counter', tint1=('9FD3C0', 'F2A58F', '7F9CCB', '8CC49A', 'B9A8EC')[home - 1]) for i in range(count)]
    # From the third home on one cooks at an island, and looks into the room.
    cook, turn, board = ((first + .4, 0, .80), 180, on(first + .4, .47)) if home == 1 else ((0, 0, 1.34), 0, on(0, 1.67))
    side = 1 if home == 1 else -1  # of the board, where the cook stands
    standing += [thing(f'homes/corners/island_{home}', (0, 0, 1.8), name='Island')] if home > 1 else []
    standing = [obj('Worktop', Tag('TWorktop'), *standing)]
    machines = np.linspace(first + (.95 if home == 1 else .3), first + count - .25, 3 if home == 1 else 5)
    tools = dict(Oven=(stove, 0, .33), Pan=on(stove - .14, .45, .705), CookingPot=on(stove + .14, .45, .705), ChefDesk=board, Knife=np.add(board, (-.08 * side, 0, -.24 * side)),
                 Microwave=on(machines[-1], .24), Fryer=on(machines[-2], .22), Grill=on(machines[-3], .22))
    tools.update(dict(Bowl=on(first + .85, .5), Mixer=on(first + 1.3, .52), Molecular=on(first + 1.7, .52)) if home == 1 else dict(Bowl=on(-.48, 1.78), Mixer=on(machines[1], .35), Molecular=on(machines[0], .35)))
    helpers = [obj(f'Helper{i + 1}', Tag('ObjectsLoaderCocina_CollaboratorAction'), at=(x, 0, .80), turn=180) for i, x in enumerate((1.3, -1.4, 2, -2.05)[:TEAMMATES[home]])]
    # All eyes are beyond the worktop; what is nearer than it isn't seen. From behind a wall they look straight.
    aside = .5 if home == 1 else 1
    eyes = dict(base=(.25, 1.70, 9) if home == 1 else (.18, 1.70, 7), oven=(.05, 1.58, 2) if home == 1 else (-.50, 1.62, -18), microwave=(.52 * aside, 1.62, 18 * aside), grill=(.40 * aside, 1.45, 14 * aside))
    start = Tag('ObjectsLoaderCocina_StartAction', positionActive='CookSpot', positionPasive='SecondCook', **{f'{name}CameraPosition': f'{name.title()}Eye' for name in eyes})
    lenses = [obj(f'{name.title()}Eye', at=(x, y, 1.55), turn=(22 if y > 1.5 else 14, 180 + yaw, 0)) for name, (x, y, yaw) in eyes.items()]
    loader = Tag('ObjectsLoaderCocina', webCameraPlace='Webcam', utilsParent='Tools', utils_hiden_Parent='Away', stove='Stove', startActionObject='CookSpot', collaboratorActionsParent='Helpers')
    return corner('CookingCorner', 'cooking', home, loader, shelf(home, 'GameShelfCocina', Tag('TReceiptShelf', trStart='ShelfSpot', trDestiny='Boxes')), (0, 1.05), standing,
                  obj('Tools', *(obj(name, at=at, turn=180 * (home > 1 and at[2] > 1)) for name, at in tools.items())), obj('Away'),
                  obj('CookSpot', start, *lenses, at=cook, turn=turn), webcam('Webcam', 42, nearest=1.16 if home == 1 else 1.02), obj('SecondCook', at=np.add(cook, (-.66, 0, 0)), turn=turn), obj('Helpers', *helpers))


def fashion(home):
    wide, deep = SIZES[home]
    # The backdrop stands at the end that is farther from the camera, and so near the wall that it hides nobody.
    side, in_a_row = 1 if home < 4 else -1, min(4, int((wide - 1.05) / 1.05))
    near, far = side * (.3 - wide / 2), side * (wide / 2 - .3)
    spots = [((side * (.55 + 1.06 * i - wide / 2), 0, .4), 0) for i in range(in_a_row)]
    spots += [((far, 0, 1.85), -90 * side), ((near, 0, deep - .6), 90 * side), ((near, 0, deep - 1.45), 90 * side)]
    workshops = [obj(f'Spot{i}', obj('Stand', *([webcam('Lens', 40, at=(-.8, 1.1, .25), turn=180)] if i else []), at=(0, 0, .52 if i else .68), turn=180), at=at, turn=turn) for i, (at, turn) in enumerate(spots[:5])]
    helpers = [obj(f'Helper{i + 1}', Tag('ObjectsLoaderModa_CollaboratorAction', workshopAnchor='Bench'), obj('Bench', at=(0, 0, .62), turn=180), at=(x, 0, z))
               for i, (x, z) in enumerate(((-.1, 1.9), (.95, 1.9), (-.1, 2.95), (.95, 2.95))[:TEAMMATES[home]])]
    standing = [thing('house/tailors_dummy', (near, 0, 1.25) if home > 3 else (side * (wide / 2 - (1.3, .35)[home > 1]), 0, deep - .25), -30 * side, name='Dummy')]
    standing += [thing('homes/clothes_rail', (wide / 2 - .25, 0, 2.1), -90)] if home >= 4 else []
    loader = Tag('ObjectsLoaderModa', videoRoomAnchor='VideoRoom', talleresParent='Workshops', startActionObject='WorkSpot', collaboratorActionsParent='Helpers')
    return corner('FashionCorner', 'fashion', home, loader, shelf(home, 'GameShelfModa', Tag('TModaSetShelf', trStart='ShelfSpot', trDestiny='Boxes')), (0, 1.3), standing,
                  obj('Workshops', *workshops), obj('VideoRoom', at=(side * (wide / 2 - .15), 0, .75), turn=-90 * side),
                  obj('WorkSpot', Tag('ObjectsLoaderModa_StartAction'), at=np.add(spots[0][0], (0, 0, .68)), turn=180), obj('Helpers', *helpers))


def templates():
    kinds = ((gaming, 'games', 'Gaming/CONSOLES_POSITIONER_HOUSE_'), (music, 'music', 'Musica/MusicStudioRoom_'),
             (cooking, 'cooking', 'Cocina/Cocina_setsRooms/COOKING_SET_HOUSE'), (fashion, 'fashion', 'Moda/Moda_setsRooms/MODA_SET_HOUSE'))
    for build, about, path in kinds:
        for home in range(1, 6):
            yield f'{path}{home}.xml', document(f'The corner of a channel about {about}.', 'corners.py', build(home))
