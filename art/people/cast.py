"""Those whom one knows at a glance. Each is one model with all that it wears, in colours of its own."""
from dataclasses import replace

import numpy as np
from body import LOWER
from glb import Paint, Part
from hats import on_head
from meshes import sculpt
from pieces import MAKERS
from shapes import V, ellipsoid, gradient, join, limb, mirrored, strand
from skeleton import NAMES
from wardrobe import BODIES, CREAM, GOLD, INK, PIECES, WHITE


def solid(field, colour, triangles, low, high, joint='head', rough=.6, glow=''):
    """Something stiff that hangs on one joint. On the head it is drawn as high as hair is."""
    p, f, _ = sculpt(field, low, high, triangles, .005)
    part = on_head(Part(p - LOWER * (joint == 'head'), f, colour, Paint(rough, glow=glow, name='nocol'), gradient(field, p, 5e-3)))
    part.joints[:, 0] = NAMES.index(joint)
    return part


FACE = 'eyes', 'brows', 'mouth'
ON_HEAD = (-.32, -.34, 1.15), (.32, .36, 1.95)
ON_TRUNK = (-.26, -.20, .60), (.26, .26, 1.36)


def pencil():
    """Through Mom's bun."""
    a, b = V(-.125, .06, 1.640), V(.125, .05, 1.705)
    return [solid(lambda p: limb(p, a, b, .010, .010), 'ffc53d', 60, *ON_HEAD), solid(lambda p: limb(p, b, b + (b - a) * .08, .011, .011), 'f0839c', 30, *ON_HEAD)]


def head_lamp():
    return [solid(lambda p: limb(p, (0, -.150, 1.560), (0, -.200, 1.565), .036, .042), INK, 90, *ON_HEAD),
            solid(lambda p: ellipsoid(p, (0, -.228, 1.567), (.033, .020, .033)), 'fff0b8', 60, *ON_HEAD, glow='ffe08a')]


def tool_belt():
    pouches = lambda p: ellipsoid(mirrored(p), (.125, -.055, .755), (.036, .036, .050))
    tools = lambda p: np.minimum(limb(p, (.130, -.060, .78), (.140, -.070, .86), .012, .014), limb(p, (-.125, -.062, .78), (-.140, -.075, .85), .010, .016))
    return [solid(pouches, '8b5a44', 120, *ON_TRUNK, 'hips'), solid(tools, 'ffc53d', 80, *ON_TRUNK, 'hips', .3)]


def feather():
    return [solid(lambda p: strand(p * V(1, .6, 1), [(.190, .02, 1.56), (.235, .06, 1.70), (.215, .12, 1.84)], [.010, .030, .006]), 'd9483f', 120, *ON_HEAD)]


def quiver():
    """Full of arrows with rubber cups."""
    low, top = V(.080, .140, .800), V(-.105, .145, 1.080)
    ends = [top + (top - low) * .42 + V(x, y, z) for x, y, z in ((-.035, 0, -.03), (.02, .015, .02), (-.03, .03, .035))]
    return [solid(lambda p: limb(p, low, top, .036, .046), '8b5a44', 120, *ON_TRUNK, 'chest'),
            solid(lambda p: np.minimum.reduce([limb(p, top, end, .007, .007) for end in ends]), CREAM, 90, *ON_TRUNK, 'chest'),
            solid(lambda p: np.minimum.reduce([ellipsoid(p, end, (.024, .024, .018)) for end in ends]), 'd9483f', 120, *ON_TRUNK, 'chest')]


def earpiece():
    coil = [(-.205 + .008 * np.cos(i * 2.1), .02 + .008 * np.sin(i * 2.1) + .004 * i, 1.35 - .016 * i) for i in range(9)]
    return [solid(lambda p: join(.005, ellipsoid(p, (-.200, .012, 1.368), (.018, .020, .022)), strand(p, coil, [.0055] * 9)), WHITE, 160, *ON_HEAD)]


# A piece is one of the wardrobe, with what is different about it.
CAST = dict(
    mom=dict(sex='woman', skin='f0bd98', hair='8c6a58', extras=(pencil,), wears={
        'eyes/gentle': {}, 'brows/soft': {}, 'mouth/full': {}, 'hair/bun': {}, 'glasses/cat': dict(colour='1f8a7d'), 'jewel/studs': dict(colour=WHITE),
        'dress/pinafore': dict(colour='e35b43', trim=CREAM, skirt=dict(hem=.30, flare=.065)), 'shoes/rabbits': {}}),
    cousin=dict(sex='man', skin='d9a07a', hair='c8622c', extras=(head_lamp, tool_belt), wears={
        'eyes/wide': {}, 'brows/curious': {}, 'mouth/freckles': {}, 'hair/curls': {}, 'hat/beanie': dict(colour='3a4470', trim='ffc53d'), 'glasses/square': {},
        'dress/boiler_suit': dict(on='zip belt bolt'), 'shoes/high_tops': {}}),
    archer=dict(sex='woman', skin='b9805a', hair='3a2824', extras=(feather, quiver), wears={
        'eyes/sharp': {}, 'brows/sly': {}, 'mouth/crooked': {}, 'hair/braids': {}, 'hat/beret': dict(colour='3f8a45', trim='2c5f34'),
        'dress/karate': dict(colour='5fae5a', trim='6b3a2a', top=dict(sleeve=.14, loose=.016, neck=.070), trousers=dict(cut=dict(hem=.22)), on='belt buttons'),
        'shoes/western': dict(colour='8b5a44')}),
    host=dict(sex='woman', skin='c2845a', hair='3a2e38', extras=(), wears={
        'eyes/starry': {}, 'brows/soft': {}, 'mouth/full': {}, 'hair/waves': {}, 'jewel/drops': {}, 'dress/evening': dict(colour='1f8a7d'), 'shoes/loafers': {}}),
    guard=dict(sex='man', skin='8f5d42', hair='2a1e22', extras=(earpiece,), wears={
        'eyes/sleepy': {}, 'brows/bold': {}, 'mouth/serious': {}, 'beard/moustache': {}, 'hair/buzz': {}, 'hat/cap': dict(colour='2a2836', trim=GOLD),
        'glasses/aviator': dict(glass='1d1626'), 'dress/suit': dict(colour='2a2836', trim='b5323f', top=dict(sleeve=.325, loose=.026, neck=.070, hem=.70), on='lapels tie'),
        'shoes/loafers': dict(colour='1d1626')}))


def member(sex, skin, hair, wears, extras):
    parts = []
    for path, changed in {'head/round': {}, **wears}.items():
        how = {**PIECES[f'{sex}/{path}'], **changed}
        made = MAKERS[how.pop('make')](BODIES[sex], **how)
        for part in made:
            if path.startswith('hair/') and any(worn.startswith('hat/') for worn in wears):
                part.points = part.morphs['sombrero']
            own = skin if part.paint.name.startswith('skin') else hair if part.paint.name in ('hair', 'brows') else None
            part.paint = replace(part.paint, colour=own or part.paint.colour)
            if path.split('/')[0] not in FACE:
                part.morphs = None
        parts += made
    return parts + [part for extra in extras for part in extra()]
