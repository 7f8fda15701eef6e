"""The colours and surfaces of the house. Warm, saturated where one sits, calm on walls and floor."""
from forms import Look

WOOD = Look('d39a62', .55, grain=.8)
PALE = Look('e9bd88', .5, grain=.7)
DARK_WOOD = Look('9a6442', .5, grain=.6)
WHITE = Look('f3ebdf', .6)
CREAM = Look('fbeed4', .8)
INK = Look('40375a', .45)
METAL = Look('a9a3b8', .35)
CHROME = Look('d5d6e0', .2)
CHINA = Look('f4f1ec', .2)      # of bathrooms and plates

TEAL, CORAL, SUN, SKY, VIOLET, PINK, LEAF, MINT = '2f9c8d', 'ea7762', 'f6bf45', '74b1e6', '9a83e2', 'f5a5bc', '55a56d', '93d2bf'
CLOTH = .95                     # roughness of everything woven
COVERS = TEAL, CORAL, SUN, VIOLET, SKY, PINK, 'fbeed4', '2d7468', 'c5543f'


def cloth(colour, tint=0):
    return Look(colour, CLOTH, tint=tint)


def gloss(colour, rough=.3):
    return Look(colour, rough)


def light(colour, glow=.9):
    return Look(colour, .6, glow=glow)


GOLD = gloss('f0b83f', .2)      # of what is dear
