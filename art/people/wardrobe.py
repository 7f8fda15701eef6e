"""Everything people wear and look like, as numbers and colours. **Add pieces here**: a line makes a file.

The folders are the places on the body: head, makeup, eyes, brows, mouth, hair, beard, torso, jacket, legs, dress, shoes,
hat, glasses, neck, jewel. BOTH are made for women and men, by their own measures."""
from body import Body

BODIES = dict(woman=Body(bust=.8), man=Body(shoulders=1.10, hips=.94, waist=1.06, limbs=1.04, jaw=1.04))

CREAM, WHITE, INK, GOLD = 'fff4dc', 'f7f1e8', '3b3350', 'e9b93c'
LONG = dict(sleeve=.325, loose=.014)
HOODIE = dict(sleeve=.325, loose=.018, hood=True, neck=.074, hem=.70)

BOTH = {
    'head/round': dict(make='head'),
    'makeup/face': dict(make='makeup'),

    'mouth/soft': dict(make='mouth'),
    'mouth/wide': dict(make='mouth', size=1.30, curl=.004),
    'mouth/small': dict(make='mouth', size=.66, thick=1.15),
    'mouth/crooked': dict(make='mouth', skew=.0065, curl=.003),
    'mouth/cat': dict(make='mouth', size=.92, cat=.0085, curl=.005),
    'mouth/serious': dict(make='mouth', curl=-.015, size=.95),
    'mouth/freckles': dict(make='mouth', freckles=True, gap_tooth=True, size=1.12),
    'mouth/full': dict(make='mouth', thick=1.95, size=.82, lips_colour='b9424f'),

    'torso/tshirt': dict(make='top', colour='f2ab27', trim=CREAM, cut=dict(flare=.006), on='star'),
    'torso/striped': dict(make='top', colour='fff1dc', trim='e8697f', cut=LONG, pattern='stripes'),
    'torso/hoodie': dict(make='top', colour='b79be8', trim='8f6fd0', cut=HOODIE, on='pocket strings'),
    'torso/vest': dict(make='top', colour='4fb3a5', trim=WHITE, cut=dict(sleeve=0, neck=.072, deep=.094), on='heart'),
    'torso/raglan': dict(make='top', colour=WHITE, trim='d9483f', cut=LONG, pattern='sleeves', on='bolt'),
    'torso/star_jumper': dict(make='top', colour='2b3f78', trim='ffc53d', cut=dict(sleeve=.325, loose=.020, hem=.70, neck=.070), on='stars'),
    'torso/turtleneck': dict(make='top', colour='8e1f33', trim='b5485a', cut=dict(sleeve=.330, loose=.013, neck=.052, deep=.058)),
    'torso/shirt': dict(make='top', colour=WHITE, trim='c9d6e8', cut=dict(sleeve=.325, loose=.012, neck=.064), on='buttons chest_pocket'),
    'torso/tie': dict(make='top', colour='dfe8f2', trim='3a4470', cut=dict(sleeve=.325, loose=.012, neck=.062), on='buttons tie'),
    'torso/dots': dict(make='top', colour='f0839c', trim=CREAM, cut=dict(sleeve=.12, flare=.010), on='dots'),
    'torso/rugby': dict(make='top', colour='1f6b52', trim='ffc53d', cut=dict(sleeve=.325, loose=.016), pattern='wide'),
    'torso/western': dict(make='top', colour='c9503f', trim='5a2f28', cut=LONG, pattern='yoke', on='buttons'),
    'torso/jersey': dict(make='top', colour='3a6ea5', trim=WHITE, cut=dict(sleeve=.15, loose=.017, flare=.006), pattern='chest'),
    'torso/harlequin': dict(make='top', colour='7a4fc0', trim='f2c233', cut=dict(sleeve=.325, loose=.018), pattern='halves', on='buttons'),
    'torso/chef': dict(make='top', colour=WHITE, trim='3b3350', cut=dict(sleeve=.325, loose=.016, neck=.062, hem=.69), on='double'),
    'torso/flowers': dict(make='top', colour='2f8f9c', trim='ffd9a0', cut=dict(sleeve=.13, loose=.018, flare=.008), on='flowers'),

    'torso/corded_hood': dict(make='top', colour='c69c6d', trim='2b3f78', cut=HOODIE, on='pocket gold_front gold_cuffs'),
    'torso/bear_hood': dict(make='top', triangles=380, colour='6b3b78', trim='a3243a', cut=HOODIE, on='pocket strings fur_cuffs fur_hem'),
    'torso/silk_shirt': dict(make='top', colour='b5482a', trim='b79be8', rough=.35, cut=dict(sleeve=.325, loose=.012, neck=.064), on='gold_buttons gold_cuffs'),
    'torso/silk_tie': dict(make='top', colour='ece6ee', trim='6b3b78', rough=.35, cut=dict(sleeve=.325, loose=.012, neck=.062), on='tie tie_pin gold_cuffs'),
    'torso/nine_pockets': dict(make='top', colour='f3d9c0', trim=WHITE, cut=dict(sleeve=.325, loose=.012, neck=.064), on='nine_pockets gold_cuffs'),
    'torso/encore': dict(make='top', colour='a3243a', trim='1f6b52', rough=.3, cut=dict(sleeve=0, neck=.072, deep=.094), on='gold_neck sequins'),
    'torso/pirate': dict(make='top', colour=GOLD, trim='1c5fb8', rough=.4, cut=dict(sleeve=.325, loose=.014, neck=.072, deep=.100, puff=.024), on='sash gold_cuffs'),
    'torso/humming': dict(make='top', colour='7a4fc0', trim='0fc0b6', rough=.35, cut=dict(sleeve=.325, loose=.018), pattern='halves', on='gold_buttons gold_cuffs'),
    'torso/gilt_stripes': dict(make='top', colour='a3243a', trim=GOLD, rough=.4, cut=LONG, pattern='stripes', on='gold_buttons gold_cuffs'),
    'torso/leader': dict(make='top', colour='ff5d9e', trim=WHITE, cut=dict(sleeve=.325, loose=.016), pattern='wide', on='medal gold_cuffs'),
    'torso/long_pocket': dict(make='top', colour='5c86b4', trim='3f4248', cut=dict(sleeve=.330, loose=.013, neck=.052, deep=.058), on='long_pocket gold_cuffs'),

    'torso/soft_hood': dict(make='top', triangles=380, colour='c69c6d', trim=CREAM, cut=HOODIE, on='fur_collar double'),
    'torso/fur_hood': dict(make='top', triangles=380, colour='5a3f9c', trim=WHITE, rough=.45, cut=HOODIE, on='pocket fur_collar fur_cuffs fur_hem gold_front'),
    'torso/cowl': dict(make='top', triangles=380, colour='fff1dc', trim='5b37a6', cut=dict(sleeve=.325, loose=.016, neck=.060, deep=.066, puff=.014), pattern='stripes', on='cowl gold_cuffs'),
    'torso/podium': dict(make='top', colour='3f4248', trim='3a6ea5', cut=dict(sleeve=.15, loose=.017, flare=.006), pattern='chest', on='medal'),
    'torso/polite_sweater': dict(make='top', colour='6d8a45', trim='d5bd94', cut=dict(sleeve=.330, loose=.016, neck=.060, deep=.066, puff=.014), on='cowl gold_cuffs'),
    'torso/garden': dict(make='top', colour='2f8f9c', trim='ffd9a0', rough=.4, cut=dict(sleeve=.325, loose=.015, neck=.062, puff=.024), on='flowers gold_cuffs'),
    'torso/bandleader': dict(make='top', colour='c42443', trim='b5482a', rough=.5, cut=dict(sleeve=.325, loose=.015, neck=.062), on='cords epaulettes gold_cuffs'),
    'torso/jabot': dict(make='top', colour='2f8f9c', trim=GOLD, rough=.35, cut=dict(sleeve=.325, loose=.013, neck=.064, puff=.022), on='jabot gold_cuffs'),
    'torso/sequins': dict(make='top', triangles=380, colour='2a2836', trim=GOLD, rough=.22, cut=dict(sleeve=.325, loose=.013), on='sequins gold_cuffs'),

    'jacket/bomber': dict(make='jacket', colour='3f5a3a', trim='e38b2c', cut=dict(hem=.72, loose=.032, gap=.030, low_gap=.042), triangles=520),
    'jacket/denim': dict(make='jacket', colour='5c86b4', trim='e3cba4', cut=dict(hem=.73, gap=.030, low_gap=.042), triangles=520),
    'jacket/blazer': dict(make='jacket', colour='3a4470', trim='2b2f50', cut=dict(hem=.665, gap=.050, low_gap=-.020, flare=.006), triangles=520),
    'jacket/cardigan': dict(make='jacket', colour='d99a6c', trim='a8623f', cut=dict(hem=.66, gap=.040, low_gap=.050, flare=.006), triangles=520),
    'jacket/raincoat': dict(make='jacket', colour='ffc53d', trim='e8a51f', rough=.28, cut=dict(hem=.682, flare=.006, hood=True), on='buttons', triangles=560),
    'jacket/varsity': dict(make='jacket', colour='b5323f', trim=WHITE, cut=dict(hem=.71, loose=.030), pattern='sleeves', on='buttons star', triangles=560),
    'jacket/biker': dict(make='jacket', colour='2a2836', trim='9b8f98', rough=.30, cut=dict(hem=.735, gap=.034, low_gap=.030, loose=.025), triangles=520),

    'jacket/tomorrow': dict(make='jacket', colour='3fb8b0', trim='ff6f3c', rough=.25, cut=dict(hem=.682, flare=.016, hood=True), on='light_seams epaulettes', triangles=560),
    'jacket/fur_coat': dict(make='fur_coat', colour='a3243a', trim=WHITE),
    'jacket/mantle': dict(make='mantle', colour='8e1f33', trim=WHITE),
    'jacket/tailcoat': dict(make='tailcoat', colour='2a2836', trim='2b3f78'),

    'legs/jeans': dict(make='trousers', colour='4b7ba6', trim='6f9cc2', cut=dict(wide=-.004)),
    'legs/shorts': dict(make='trousers', colour='f0839c', trim='fbb3c2', cut=dict(hem=.40, wide=.012)),
    'legs/flared': dict(make='trousers', colour='b5482a', trim='f2c233', cut=dict(wide=-.010, bell=.062, hem=.078)),
    'legs/joggers': dict(make='trousers', colour='4a4f63', trim=WHITE, cut=dict(wide=.016, knee=.006, gather=.024, hem=.085), on='side_stripes'),
    'legs/cargo': dict(make='trousers', colour='7d8452', trim='5f663c', cut=dict(wide=.024, knee=.008, hem=.078), on='cargo'),
    'legs/rolled': dict(make='trousers', colour='c9a26b', trim='f1dcb4', cut=dict(hem=.175, wide=.010), on='turnups'),
    'legs/patched': dict(make='trousers', colour='5c86b4', trim='e8697f', cut=dict(wide=.010), on='knees'),
    'legs/leggings': dict(make='trousers', colour='2a2836', trim='b79be8', cut=dict(loose=.007, wide=-.010, hem=.110)),

    'legs/racing': dict(make='trousers', colour='6fc9bd', trim='ff5d9e', cut=dict(loose=.007, wide=-.010, hem=.110), on='racing_stripes'),
    'legs/gilt_flares': dict(make='trousers', colour='c08a55', trim='e3cba4', cut=dict(wide=-.010, bell=.062, hem=.078), on='gold_hems'),
    'legs/creased': dict(make='trousers', colour='1c5fb8', trim='2a2836', cut=dict(wide=.002), on='creases'),
    'legs/hedge': dict(make='trousers', colour='a3243a', trim='b5482a', cut=dict(wide=.010), on='hedge'),
    'legs/cellar': dict(make='trousers', colour='3a6ea5', trim=WHITE, cut=dict(wide=.024, knee=.008, hem=.078), on='cargo leg_knobs gold_hems'),
    'legs/robot': dict(make='trousers', colour='a3243a', trim='f08a2c', cut=dict(wide=.010, hem=.078), on='gold_hoops'),
    'legs/warm': dict(make='trousers', colour='f8dc86', trim='f0b27a', cut=dict(hem=.175, wide=.010), on='fur_tops'),
    'legs/buttoned_shorts': dict(make='trousers', colour='f7f1e8', trim='8b5a44', cut=dict(hem=.40, wide=.014), stockings=.455, on='short_knobs'),
    'legs/edged_shorts': dict(make='trousers', colour='1c5fb8', trim='6b3b78', cut=dict(hem=.40, wide=.014), stockings=.455, on='short_gold_hems short_knobs'),

    'legs/galloon': dict(make='trousers', colour='2b3f78', trim=GOLD, cut=dict(wide=.006, bell=.016, hem=.078), on='galloon'),
    'legs/seven_paths': dict(make='trousers', colour='6d8a45', trim='b79be8', cut=dict(wide=.004, bell=.034, hem=.078), on='knees galloon'),
    'legs/tomorrow': dict(make='trousers', colour='fbb3c2', trim='ffc53d', cut=dict(wide=-.004, bell=.070, hem=.078), on='light_stripes'),
    'legs/gilt_shorts': dict(make='trousers', colour='2a2836', trim='c69c6d', cut=dict(hem=.42, wide=.020), stockings=.468, on='short_galloon short_gold_hems'),
    'legs/breeches': dict(make='trousers', colour='8e1f33', trim=WHITE, cut=dict(wide=-.010, puff=.030), stockings=.405, on='gold_knees'),

    'dress/dungarees': dict(make='dress', colour='4b7ba6', trim='f2ab27', shirt=True, top=dict(sleeve=.12), trousers=dict(cut=dict(wide=.006, hem=.09)), on='bib'),
    'dress/boiler_suit': dict(make='dress', colour='e0762f', trim='3a4470', top=dict(sleeve=.325, loose=.018), trousers=dict(cut=dict(wide=.012)), on='zip belt chest_pocket'),
    'dress/dinosaur': dict(make='dress', colour='5fae5a', trim='ffc53d', top=dict(sleeve=.325, loose=.024, hood=True, neck=.072), pattern='front', trousers=dict(cut=dict(wide=.016, loose=.018), on='claws'), on='spines ribs'),
    'dress/space_suit': dict(make='dress', colour='eceaf2', trim='f08a2c', rough=.4, top=dict(sleeve=.330, loose=.026, neck=.064), pattern='yoke', trousers=dict(cut=dict(wide=.014, loose=.018)), on='belt star'),
    'dress/karate': dict(make='dress', colour=WHITE, trim='3b3350', top=dict(sleeve=.27, loose=.020, neck=.070, deep=.110), trousers=dict(cut=dict(wide=.016, hem=.13)), on='sash'),
    'dress/uniform': dict(make='dress', colour=WHITE, trim='2b3f78', rough=.5, top=dict(sleeve=.325, loose=.018, neck=.060, deep=.066), trousers=dict(cut=dict(wide=-.002), on='galloon'), on='cords epaulettes gold_cuffs gold_belt'),
    'dress/hero': dict(make='dress', colour='c42443', trim='ffc53d', top=dict(sleeve=.330, loose=.014), on='belt bolt cape'),

    'shoes/sneakers': dict(make='shoes', colour='d9483f', trim=WHITE),
    'shoes/boots': dict(make='shoes', colour='8b5a44', trim='e9cfa8', cut=dict(high=.20, shaft=.011)),
    'shoes/high_tops': dict(make='shoes', colour='3b3350', trim=WHITE, cut=dict(high=.135, shaft=.006), toe=True),
    'shoes/rain_boots': dict(make='shoes', colour='ffc53d', trim='f7f1e8', cut=dict(high=.255, shaft=.018), rough=.15),
    'shoes/loafers': dict(make='shoes', colour='6b3a2a', trim='3b2620', cut=dict(high=.066), rough=.25),
    'shoes/rabbits': dict(make='shoes', colour='f6c3d0', trim='fff4f6', cut=dict(high=.072, ears=True), rough=.9),
    'shoes/sandals': dict(make='sandals', colour='a8623f', trim='d8b98c'),
    'shoes/western': dict(make='shoes', colour='b5482a', trim='4a2c22', cut=dict(high=.235, shaft=.015), toe=True, rough=.35),

    'shoes/runners': dict(make='shoes', colour='f08a2c', trim='d9483f', cut=dict(high=.100, thick=.011), sole=.036, on='racing'),
    'shoes/buckled_boots': dict(make='shoes', colour='2a2836', trim='c69c6d', cut=dict(high=.20, shaft=.011), rough=.3, on='gold_ankles'),
    'shoes/lined_boots': dict(make='shoes', colour='dfe3ea', trim='d9483f', cut=dict(high=.20, shaft=.013), rough=.3, on='fur_tops'),
    'shoes/saturn': dict(make='shoes', colour='3fb8b0', trim='0f9b6c', cut=dict(high=.255, shaft=.018), rough=.15, on='saturn'),
    'shoes/bassist': dict(make='shoes', colour='b5482a', trim='2f2028', cut=dict(high=.235, shaft=.015), toe=True, rough=.3, on='gold_ankles'),
    'shoes/barred_loafers': dict(make='shoes', colour='3b3350', trim='a3243a', cut=dict(high=.066), rough=.15, on='gold_bars'),
    'shoes/frogs': dict(make='shoes', colour='a3243a', trim='f08a2c', cut=dict(high=.072), rough=.5, on='frog_eyes'),

    'shoes/swift': dict(make='shoes', colour='d9483f', trim=WHITE, cut=dict(high=.100, thick=.013), sole=.036, rough=.3, on='swift gold_soles'),
    'shoes/fur_boots': dict(make='shoes', colour='8e1f33', trim=WHITE, cut=dict(high=.20, shaft=.013), rough=.25, on='fur_tops gold_ankles'),
    'shoes/gilt_loafers': dict(make='shoes', colour='ece6ee', trim='6b3b78', cut=dict(high=.066, thick=.007), rough=.15, on='gold_bars gold_soles'),
    'shoes/blossoms': dict(make='sandals', colour='3fb8b0', trim='8fd3b0', on='blossoms'),
    'shoes/gilt_tops': dict(make='shoes', colour='8e1f33', trim='1f6b52', cut=dict(high=.135, shaft=.006, thick=.009), toe=True, rough=.25, on='gold_ankles gold_soles'),
    'shoes/risen': dict(make='shoes', colour='9d4edd', trim='ffc53d', cut=dict(high=.135, shaft=.006, thick=.015), sole=.038, rough=.3, on='light_soles light_ankles'),
    'shoes/moon': dict(make='shoes', colour='b8591f', trim='171528', cut=dict(high=.20, shaft=.024, thick=.012), sole=.040, rough=.35, on='fur_tops light_soles light_ankles'),
    'shoes/paws': dict(make='shoes', colour='6d8a45', trim='b8591f', cut=dict(high=.072, ears=True), rough=.9, on='gold_bars gold_soles'),
    'shoes/wings': dict(make='shoes', colour=GOLD, trim=WHITE, cut=dict(high=.135, shaft=.006, thick=.006), rough=.25, on='wings gold_ankles'),

    'glasses/round': dict(make='glasses', colour='c42e70'),
    'glasses/square': dict(make='glasses', colour=INK, frame='square'),
    'glasses/cat': dict(make='glasses', colour='d9483f', frame='cat', wire=.0052),
    'glasses/aviator': dict(make='glasses', colour=GOLD, frame='aviator', glass='3f4a5a'),
    'glasses/heart': dict(make='glasses', colour='e8407a', frame='heart', glass='7a2348'),
    'glasses/star': dict(make='glasses', colour='ffc53d', frame='star', glass='4a3a80'),

    **{f'glasses/gilt_{frame}': dict(make='glasses', colour=colour, frame=frame, glass=glass, wire=.0050, gilt=True) for frame, colour, glass in (
        ('round', '8b5a44', None), ('square', 'c3cad4', None), ('cat', 'ffc53d', None), ('aviator', '2f2028', '3f4248'), ('star', 'ff6f3c', 'ff5d9e'), ('small', WHITE, 'f8dc86'))},
    'glasses/gemmed_heart': dict(make='glasses', colour=GOLD, frame='heart', glass='7a2348', wire=.0056, gems='a9d8ec'),
    'glasses/gemmed_star': dict(make='glasses', colour=GOLD, frame='star', glass='4a3a80', wire=.0056, gems='a9d8ec'),
    'glasses/gemmed_square': dict(make='glasses', colour=GOLD, frame='square', wire=.0056, gems='1c5fb8'),
    'glasses/small': dict(make='glasses', colour='8b8f98', frame='small', wire=.0032),
    'glasses/mask': dict(make='mask', colour='2a2836', trim='e9b93c'),
    'glasses/ball_mask': dict(make='mask', colour='8e1f33', trim=GOLD, shape='winged'),
    'glasses/feather_mask': dict(make='mask', colour='1c5fb8', trim='0f9b6c', shape='winged', feathers=4, gems=4),

    'hat/astronaut': dict(make='helmet', kind='astronaut', colour='eceaf2', trim='f08a2c'),
    'hat/knight': dict(make='helmet', kind='knight', colour='c3cad4', trim='c42443'),
    'hat/robot': dict(make='helmet', kind='robot', colour='3fb8b0', trim='2b3f78'),

    'jewel/studs': dict(make='jewel', kind='studs', colour=GOLD),
    'jewel/hoops': dict(make='jewel', kind='hoops', colour=GOLD),
    'jewel/stars': dict(make='jewel', kind='stars', colour='ffc53d'),
    'jewel/nose': dict(make='jewel', kind='nose', colour='d8d4e0'),
    'jewel/brow': dict(make='jewel', kind='brow', colour='d8d4e0'),

    'neck/scarf': dict(make='neck', kind='scarf', colour='d9483f', trim=CREAM),
    'neck/striped_scarf': dict(make='neck', kind='scarf', colour='6b3b78', trim='c99a2a', ends=(.850, .890), half=.032, stripes=4),
    'neck/long_scarf': dict(make='neck', kind='scarf', colour='3a6ea5', trim='ffc53d', thick=.030, ends=(.865, .800), half=.030, stripes=4, pompoms=True),
    'neck/bow': dict(make='neck', kind='bow', colour='c42443', trim='8e1f33', rough=.5),
    'neck/velvet_bow': dict(make='neck', kind='bow', colour='5b37a6', trim=GOLD, rough=.6, size=1.15, tails=.13, gem=True),
    'neck/beads': dict(make='neck', kind='beads', colour='b5482a', trim='3fb8b0', rough=.45, strands=((1.035, 19, .0135),)),
    'neck/pearls': dict(make='neck', kind='beads', colour='ece6ee', trim='c42443', rough=.2, strands=((1.078, 13, .0100), (1.050, 15, .0105), (1.020, 17, .0110)), pendant='flower', sides=4),
    'neck/boa': dict(make='neck', kind='boa', colour='ff5d9e', trim='fbb3c2'),
    'neck/stole': dict(make='neck', kind='stole', colour='fbfdff', trim='8e1f33'),
    'neck/bandana': dict(make='neck', kind='bandana', colour='b5323f', trim=WHITE),
}

HERS = {
    'eyes/round': dict(make='eyes', colour='4fc79b'),
    'eyes/cat': dict(make='eyes', colour='7fae3f', slant=.16, size=(.037, .040), iris=.94),
    'eyes/sleepy': dict(make='eyes', colour='7a6fb8', lid=.27),
    'eyes/doll': dict(make='eyes', colour='4f9fd8', size=(.038, .050), iris=1.14),
    'eyes/button': dict(make='eyes', colour='5a3a2a', size=(.029, .037), iris=.86),
    'eyes/gentle': dict(make='eyes', colour='b97a3c', slant=-.13, size=(.036, .043)),
    'eyes/sharp': dict(make='eyes', colour='c2843a', slant=.09, size=(.038, .033), iris=.80, lid=.10),
    'eyes/starry': dict(make='eyes', colour='8f6fd0', size=(.037, .047), iris=1.08, gem=True),

    'brows/plain': dict(make='brows', colour='8a3a22'),
    'brows/thin': dict(make='brows', colour='8a3a22', bushy=.0032, arch=.012),
    'brows/bold': dict(make='brows', colour='8a3a22', bushy=.0082, taper=.5),
    'brows/curious': dict(make='brows', colour='8a3a22', rise=.006, arch=.014, bushy=.0046),
    'brows/soft': dict(make='brows', colour='8a3a22', rise=-.006, arch=.009),
    'brows/short': dict(make='brows', colour='8a3a22', long=.017, bushy=.0070, arch=.002, taper=.2, gap=-.006),
    'brows/straight': dict(make='brows', colour='8a3a22', arch=.001, bushy=.0056, taper=.3),
    'brows/sly': dict(make='brows', colour='8a3a22', rise=.011, arch=.003),

    **{f'hair/{style}': dict(make='hair', style=style, colour=colour) for style, colour in dict(
        bob='b5482a', tails='f0bf62', long='4a3340', bun='9b8f98', pixie='d9a24e', ponytail='7a4a2e', braids='c8622c', afro='2f2028', waves='a5532f',
        spacebuns='e88aa8', locs='3a2824', straight='2b2430', curls='6b3a2a', curtains='8a5a3c').items()},

    'legs/skirt': dict(make='skirt', colour='3c7fa8', trim='a9d8ec'),
    'legs/pleated': dict(make='skirt', colour='8e1f33', trim='f2c233', pleats=13, around=52, flare=.050, hem=.50),
    'legs/long_skirt': dict(make='skirt', colour='6d8a45', trim='f1dcb4', hem=.22, flare=.060),
    'legs/tutu': dict(make='skirt', colour='f6a8c0', trim='fff0f4', pleats=9, around=45, flare=.095, hem=.56),
    'legs/tiers': dict(make='skirt', colour='f08a2c', trim='8f6fd0', tiers=True, hem=.40, flare=.060),

    'legs/flounces': dict(make='skirt', colour='5b37a6', trim=GOLD, hem=.33, flare=.070, tiers=3),
    'legs/ball_skirt': dict(make='skirt', colour='a9d8ec', trim=WHITE, hem=.13, flare=.100, tiers=4),
    'legs/court': dict(make='skirt', colour=WHITE, trim='3f4248', hem=.385, flare=.075, tiers=2),

    'dress/summer': dict(make='dress', colour='ffc53d', trim=WHITE, top=dict(sleeve=0, neck=.074, deep=.094), skirt=dict(hem=.43, flare=.060), on='dots'),
    'dress/evening': dict(make='dress', colour='8e1f33', trim=GOLD, rough=.35, top=dict(sleeve=0, neck=.078, deep=.105), skirt=dict(hem=.12, flare=.075)),
    'dress/princess': dict(make='dress', colour='f0a0c0', trim='fff0d8', top=dict(sleeve=.07, loose=.018, neck=.086, deep=.10), skirt=dict(hem=.14, flare=.120, pleats=9, around=45, tiers=True), on='bow'),
    'dress/gala': dict(make='dress', colour='5b37a6', trim=GOLD, rough=.35, top=dict(sleeve=0, neck=.086, deep=.105), skirt=dict(hem=.11, flare=.11, tiers=4), on='sequins gold_belt'),
    'dress/pinafore': dict(make='dress', colour='3a6ea5', trim=WHITE, shirt=True, top=dict(sleeve=.325), skirt=dict(hem=.45, flare=.050), on='bib'),

    'hat/beanie': dict(make='hat', kind='beanie', colour='3fb8b0', trim=CREAM),
    'hat/beret': dict(make='hat', kind='beret', colour='b5323f', trim='7a1f2c'),
    'hat/cap': dict(make='hat', kind='cap', colour='3a6ea5', trim='f2ab27'),
    'hat/sun': dict(make='hat', kind='sunhat', colour='f1dcb4', trim='e8697f'),
    'hat/cowboy': dict(make='hat', kind='cowboy', colour='a8704a', trim='4a2c22'),
    'hat/top': dict(make='hat', kind='tophat', colour='2a2836', trim='b5323f'),
    'hat/crown': dict(make='hat', kind='crown', colour=GOLD, trim='d93a6a', rough=.25),
    'hat/wizard': dict(make='hat', kind='wizard', colour='5a3f9c', trim='ffc53d'),
    'hat/chef': dict(make='hat', kind='chef', colour=WHITE, trim='e8e4ec'),
    'hat/tall_chef': dict(make='hat', kind='tall_chef', colour='3f4248', trim='d9483f'),
    'hat/cat_ears': dict(make='hat', kind='cat', colour='3b3350', trim='f6a8c0'),
    'hat/helmet': dict(make='hat', kind='helmet', colour='e35b43', trim=WHITE, rough=.2),

    'glasses/gemmed_round': dict(make='glasses', colour=GOLD, wire=.0056, gems='8e1f33'),
    'jewel/drops': dict(make='jewel', kind='drops', colour='3fb8b0'),
}

HIS = {
    **{f'eyes/{name}': {**how, 'lashes': False, 'size': size} for name, how, size in (
        ('round', dict(make='eyes', colour='b97a3c'), (.0345, .0425)),
        ('cat', dict(make='eyes', colour='6f9a3f', slant=.13, iris=.90), (.0355, .0375)),
        ('sleepy', dict(make='eyes', colour='5f7fa8', lid=.28), (.0345, .0425)),
        ('wide', dict(make='eyes', colour='3f8fc8', iris=1.06), (.0365, .0465)),
        ('button', dict(make='eyes', colour='4a3024', iris=.82), (.0275, .0350)),
        ('gentle', dict(make='eyes', colour='8a6a3c', slant=-.13), (.0345, .0405)),
        ('sharp', dict(make='eyes', colour='4f8a7a', slant=.08, iris=.76, lid=.10), (.0365, .0315)),
        ('starry', dict(make='eyes', colour='8f6fd0', iris=1.02, gem=True), (.0355, .0440)))},

    'brows/plain': dict(make='brows', colour='47291c', bushy=.0064),
    'brows/thin': dict(make='brows', colour='47291c', bushy=.0042),
    'brows/bold': dict(make='brows', colour='47291c', bushy=.0098, taper=.4, long=.034),
    'brows/curious': dict(make='brows', colour='47291c', rise=.006, arch=.013, bushy=.0060),
    'brows/soft': dict(make='brows', colour='47291c', rise=-.007, arch=.008, bushy=.0064),
    'brows/short': dict(make='brows', colour='47291c', long=.018, bushy=.0082, arch=.002, taper=.2, gap=-.006),
    'brows/straight': dict(make='brows', colour='47291c', arch=.001, bushy=.0070, taper=.2),
    'brows/sly': dict(make='brows', colour='47291c', rise=.011, arch=.003, bushy=.0070),

    **{f'hair/{style}': dict(make='hair', style=style, colour=colour) for style, colour in dict(
        short='5b3524', curls='3a2430', tousled='d9a24e', quiff='4a2e22', slick='2a2228', buzz='6b4632', spikes='f0bf62', mohawk='c42443', bowl='8a4a2a',
        mullet='a5653a', curtains='6b3f2a', shoulder='3f2a24', afro='2a1e22', locs='2f2220', bun='7a4a34').items()},

    'beard/stubble': dict(make='beard', kind='stubble', colour='5b3524'),
    'beard/full': dict(make='beard', kind='full', colour='5b3524'),
    'beard/goatee': dict(make='beard', kind='goatee', colour='5b3524'),
    'beard/moustache': dict(make='beard', kind='moustache', colour='5b3524'),
    'beard/handlebar': dict(make='beard', kind='handlebar', colour='5b3524'),
    'beard/wizard': dict(make='beard', kind='wizard', colour='5b3524'),
    'beard/chops': dict(make='beard', kind='chops', colour='5b3524'),

    'torso/spoon': dict(make='top', colour='f8dc86', trim='a5673f', rough=.3, cut=dict(sleeve=.325, loose=.015, neck=.062, puff=.018), on='spoon gold_cuffs'),

    'legs/swim': dict(make='trousers', colour='3fb8b0', trim='ffd9a0', cut=dict(hem=.46, wide=.014)),
    'legs/baggy': dict(make='trousers', colour='3b3350', trim='8f6fd0', cut=dict(wide=.052, knee=.014, hem=.078)),

    'dress/suit': dict(make='dress', colour='2b2f50', trim='1f2238', top=dict(sleeve=.325, loose=.018, neck=.070, hem=.70), on='lapels bow'),
    'dress/robe': dict(make='dress', colour='8f6fd0', trim=CREAM, top=dict(sleeve=.30, loose=.024, neck=.072, deep=.105), skirt=dict(hem=.30, flare=.050), on='sash'),

    'hat/beanie': dict(make='hat', kind='beanie', colour='d9483f', trim=CREAM),
    'hat/beret': dict(make='hat', kind='beret', colour='2b3f78', trim='1f2a50'),
    'hat/cap': dict(make='hat', kind='cap', colour='1f8a7d', trim='ffc53d'),
    'hat/sun': dict(make='hat', kind='sunhat', colour='e3cba4', trim='3a6ea5'),
    'hat/cowboy': dict(make='hat', kind='cowboy', colour='8b5a44', trim='3b2620'),
    'hat/top': dict(make='hat', kind='tophat', colour='2a2836', trim='3fb8b0'),
    'hat/crown': dict(make='hat', kind='crown', colour=GOLD, trim='3a8fd0', rough=.25),
    'hat/wizard': dict(make='hat', kind='wizard', colour='2b3f78', trim='ffc53d'),
    'hat/chef': dict(make='hat', kind='chef', colour=WHITE, trim='e8e4ec'),
    'hat/tall_chef': dict(make='hat', kind='tall_chef', colour='3f4248', trim='d9483f'),
    'hat/helmet': dict(make='hat', kind='helmet', colour='3a6ea5', trim=WHITE, rough=.2),
}

PIECES = {f'{sex}/{path}': how for sex, own in (('woman', HERS), ('man', HIS)) for path, how in {**BOTH, **own}.items()}
