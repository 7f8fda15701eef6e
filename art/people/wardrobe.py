"""Everything people wear and look like, as numbers and colours. **Add pieces here**: a line makes a file.

The folders are the slots of a look: head, eyes, mouth, hair, torso, legs, shoes, glasses."""
from body import Body

BODIES = dict(woman=Body(bust=.8), man=Body(shoulders=1.10, hips=.94, waist=1.06, limbs=1.04, jaw=1.04))

CREAM, WHITE, INK = 'fff4dc', 'f7f1e8', '3b3350'

PIECES = {
    'woman/head/round': dict(make='head'),
    'woman/eyes/round': dict(make='eyes', iris='4fc79b', brows='8a3a22'),
    'woman/mouth/soft': dict(make='mouth'),
    'woman/hair/bob': dict(make='hair', style='bob', colour='b5482a'),
    'woman/hair/tails': dict(make='hair', style='tails', colour='f0bf62'),
    'woman/hair/long': dict(make='hair', style='long', colour='4a3340'),
    'woman/hair/bun': dict(make='hair', style='bun', colour='9b8f98'),
    'woman/torso/tshirt': dict(make='top', colour='f2ab27', trim=CREAM, cut=dict(flare=.006), badge='star'),
    'woman/torso/striped': dict(make='top', colour='fff1dc', trim='e8697f', cut=dict(sleeve=.325, loose=.012, hem=.73), stripes='e8697f'),
    'woman/torso/hoodie': dict(make='top', colour='b79be8', trim='8f6fd0', cut=dict(sleeve=.325, loose=.018, hood=True, neck=.074, hem=.70), pocket=True),
    'woman/legs/jeans': dict(make='trousers', colour='4b7ba6', trim='6f9cc2'),
    'woman/legs/skirt': dict(make='skirt', colour='3c7fa8', trim='a9d8ec'),
    'woman/legs/shorts': dict(make='trousers', colour='f0839c', trim='fbb3c2', cut=dict(hem=.40, wide=.012)),
    'woman/shoes/sneakers': dict(make='shoes', colour='d9483f', trim=WHITE),
    'woman/shoes/boots': dict(make='shoes', colour='8b5a44', trim='e9cfa8', cut=dict(high=.20, shaft=.011)),
    'woman/glasses/round': dict(make='glasses', colour='c42e70'),

    'man/head/round': dict(make='head'),
    'man/eyes/round': dict(make='eyes', iris='b97a3c', brows='47291c', look=dict(lashes=False, bushy=.0064, size=(.0345, .0425))),
    'man/mouth/soft': dict(make='mouth'),
    'man/hair/short': dict(make='hair', style='short', colour='5b3524'),
    'man/hair/curls': dict(make='hair', style='curls', colour='3a2430'),
    'man/hair/tousled': dict(make='hair', style='tousled', colour='d9a24e'),
    'man/torso/hoodie': dict(make='top', colour='1f8a7d', trim='17695f', cut=dict(sleeve=.325, loose=.018, hood=True, neck=.074, hem=.70), pocket=True),
    'man/torso/tshirt': dict(make='top', colour='e8735f', trim=CREAM, cut=dict(sleeve=.14, loose=.016), badge='play'),
    'man/torso/striped': dict(make='top', colour='fff1dc', trim='3a6ea5', cut=dict(sleeve=.325, loose=.014), stripes='3a6ea5'),
    'man/legs/jeans': dict(make='trousers', colour='3a4470', trim='55619a', cut=dict(wide=.004)),
    'man/legs/shorts': dict(make='trousers', colour='c9a26b', trim='e3c492', cut=dict(hem=.36, wide=.014)),
    'man/shoes/sneakers': dict(make='shoes', colour='f6efe4', trim='ffc53d'),
    'man/shoes/boots': dict(make='shoes', colour='6b4632', trim='d8b98c', cut=dict(high=.17, shaft=.011)),
    'man/glasses/square': dict(make='glasses', colour=INK, square=True),
}
