"""The onlookers of a crowd: whole people in one light piece, put together from what everybody wears.

    blender -b --factory-startup --python art/people/extras.py

Each comes twice: NAME for nearby, NAME_far with half the triangles. The tints are skin, hair, top and trousers.
"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common')]
PEOPLE = HERE.parents[1] / 'assets/people'

import face
import glb
import numpy as np
import skeleton
from colours import srgb
from meshes import lighten
from wardrobe import BODIES

FACE = 'head/round brows/plain'
LOOKS = [
    ('woman', 'hair/bob torso/tshirt legs/jeans shoes/sneakers'), ('man', 'hair/short torso/hoodie legs/jeans shoes/sneakers'),
    ('woman', 'hair/ponytail torso/turtleneck legs/skirt shoes/loafers'), ('man', 'hair/afro torso/shirt legs/cargo shoes/loafers'),
    ('woman', 'hair/bun torso/shirt legs/flared shoes/sneakers'), ('man', 'hair/quiff torso/tshirt legs/joggers shoes/sneakers'),
    ('woman', 'hair/afro torso/hoodie legs/leggings shoes/sneakers'), ('man', 'hair/bowl torso/turtleneck legs/jeans shoes/loafers'),
    ('woman', 'hair/spacebuns torso/turtleneck legs/shorts shoes/boots'), ('man', 'hair/buzz beard/full torso/tie legs/rolled shoes/boots'),
    ('woman', 'hair/curls torso/hoodie legs/long_skirt shoes/sandals'), ('man', 'hair/shoulder torso/tshirt legs/shorts shoes/high_tops')]
TRIANGLES = dict(head=230, brows=24, hair=300, beard=60, torso=420, legs=190, shoes=70)
FAR = dict(head=.55, brows=0, hair=.6, beard=.6, torso=.5, legs=.55, shoes=.5)
LAYERS = dict(sewn=.12, lining=.25)  # their share of these
TINTS = {1: 'f0b892', 2: '6b4630', 3: 'ea7762', 4: '4f6a9c'}
IRISES = '8a5634', '6f4428', 'b07838', '5f9f64'  # browns and a green
LIPS = 'a8483f'  # seen on every skin


def tint_of(slot, material):
    if material['name'].startswith('skin'):
        return 1
    if material['name'].startswith('hair') or slot in ('hair', 'beard', 'brows'):
        return 2
    return dict(torso=3, legs=4).get(slot, 0) if material['name'] in ('cloth', 'trim') else 0


def read_layers(path, slot):
    """What lies on one another and is thinned out apart: the piece itself, linings, and what is sewn on."""
    j, read = glb.load(path)
    layers = dict(piece=[], lining=[], sewn=[])
    for primitive in j['meshes'][0]['primitives']:
        colours = read(primitive['attributes']['COLOR_0'])[:, :3]
        is_small = j['accessors'][primitive['indices']]['count'] < 100
        layers['sewn' if is_small and slot == 'torso' else 'lining' if slot == 'legs' and colours.mean() < .6 else 'piece'].append(primitive)
    return [(name, joined(j, read, primitives, slot, name == 'sewn')) for name, primitives in layers.items() if primitives]


def joined(j, read, primitives, slot, is_sewn):
    """All points with what they carry, and the triangles with their tints."""
    columns, faces, tints, count, names = [], [], [], 0, j['meshes'][0].get('extras', {}).get('targetNames', [])
    for primitive in primitives:
        a, material = primitive['attributes'], j['materials'][primitive['material']]
        tint, colour = 0 if is_sewn else tint_of(slot, material), read(a['COLOR_0'])[:, :3]
        if not tint and material['extras'].get('colour'):
            colour = colour * srgb(material['extras']['colour'])
        if tint > 2 and material['name'] == 'trim':
            colour = np.maximum(colour * .85, .65)  # too thin to be cut out of so few triangles
        points = read(a['POSITION'])
        if slot == 'legs' and names[:1] == ['sentada'] and primitive.get('targets'):  # most of them sit
            points = points + read(primitive['targets'][0]['POSITION'])
        columns.append((glb.back(points), glb.back(read(a['NORMAL'])), colour, read(a['JOINTS_0']), read(a['WEIGHTS_0'])))
        faces.append(read(primitive['indices']).reshape(-1, 3).astype(int) + count)
        tints += [tint] * len(faces[-1])
        count += len(colour)
    return [np.concatenate(c) for c in zip(*columns)], np.concatenate(faces), np.array(tints)


def nearest(points, among):
    return np.linalg.norm(points[:, None] - among[None], axis=2).argmin(1)


def light_parts(path, slot, triangles):
    layers = read_layers(path, slot)
    for name, layer in layers:
        share = LAYERS[name] if name in LAYERS else 1 - sum(LAYERS.get(other, 0) for other, _ in layers)
        yield from light_layer(*layer, triangles * share)


def light_layer(carried, faces, tints, triangles):
    points, normals, colours, joints, weights = carried
    welded, index = np.unique(np.round(points, 4), axis=0, return_inverse=True)
    joined = index.ravel()[faces]
    few, cut = lighten(welded, joined[(joined != np.roll(joined, 1, 1)).all(1)], triangles)
    cut_tints, source = tints[nearest(few[cut].mean(1), points[faces].mean(1))], nearest(few, points)
    for tint in np.unique(cut_tints):
        own = np.unique(faces[tints == tint])
        paint = glb.Paint(.8, tint=int(tint), colour=TINTS.get(tint, ''))
        yield glb.Part(few, cut[cut_tints == tint], colours[own[nearest(few, points[own])]], paint, glb.smooth(few, cut), joints[source], weights[source])


def drawn(skull, layers):
    """Flat shapes on the face, (points, triangles, colours), each a little above the last."""
    points, faces, colours, lifts = [], [], [], []
    for p, f, c in layers:
        faces.append(f + sum(map(len, points)))
        points.append(p)
        colours.append(np.broadcast_to(np.clip(c, 0, 1), (len(p), 3)))
        lifts.append(np.full(len(p), .0012 * len(points)))
    placed, normals = face.drop(skull, np.concatenate(points), np.concatenate(lifts))
    joints = np.zeros((len(placed), 4), int)
    joints[:, 0] = skeleton.NAMES.index('head')
    return glb.Part(placed, np.concatenate(faces), np.concatenate(colours), glb.Paint(.5, name='face'), normals, joints, np.tile([1., 0, 0, 0], (len(placed), 1)))


def light_face(sex, iris, far):
    """Eyes that look at somebody, and from nearby lashes and a mouth."""
    around, wide, tall = (6, .036, .044) if far else (10, .036, .044)
    dark, light = srgb(face.INK), srgb(iris)
    layers = []
    for side in (-1, 1):
        at = np.array((side * face.EYE[0], face.EYE[1]))
        white, rim, pupil = (face.ring(around, size, at + (-side * .002, 0)) for size in ((wide, tall), (wide * .84, tall * .91), (wide * .40, tall * .44)))
        low = (at[1] - rim[:, 1:]) / tall * .5 + .5  # light gathers below
        layers.append((np.concatenate([white, rim]), face.grid(2, around, True), srgb('fffdf8')))
        layers.append((np.concatenate([rim, pupil]), face.grid(2, around, True), np.concatenate([light * (.5 + .8 * low), np.tile(light * .45, (around, 1))])))
        layers.append((np.concatenate([[at], pupil]), face.fan(around), dark))
        if not far:
            layers.append((face.ring(4, (.010, .012), at + (-.010, .017)), np.array([(0, 1, 2), (0, 2, 3)]), (1, 1, 1)))
            s = np.linspace(-1, 1, 6)
            lid = np.stack([at[0] + s * wide * 1.04, at[1] + tall * np.maximum(1 - np.abs(s) ** 2.5, 0) ** .42], 1)
            layers.append((np.concatenate([lid - (0, .004), lid + (0, .005)]), face.grid(2, 6, False), srgb(face.LASH)))
    if not far:
        s = np.linspace(-1, 1, 6)
        smile = np.stack([s * .036, face.MOUTH + .017 * (s * s - .45)], 1)
        thick = np.stack([0 * s, .0036 * (1 - s ** 4)], 1)
        layers.append((np.concatenate([smile - thick, smile + thick]), face.grid(2, 6, False), srgb(LIPS)))
    return drawn(BODIES[sex].skull, layers)


for number, (sex, clothes) in enumerate(LOOKS):
    for ending, share in (('', dict.fromkeys(FAR, 1)), ('_far', FAR)):
        g = glb.Glb()
        skin = skeleton.skin(g)
        slots = {name.split('/')[0]: name for name in f'{FACE} {clothes}'.split()}
        g.mesh(g.node('extra'), [part for slot, name in slots.items() if share[slot]
                                 for part in light_parts(PEOPLE / sex / f'{name}.glb', slot, TRIANGLES[slot] * share[slot])]
               + [light_face(sex, IRISES[(number + number // 4) % 4], bool(ending))], skin)
        g.save(PEOPLE / f'extras/extra{number}{ending}.glb')
        print(f'extra{number}{ending}', g.triangles(), 'triangles')
