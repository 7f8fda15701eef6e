"""Makes the flat pictures around the channel:   python3 art/channel/make.py   (needs librsvg2-bin)"""
import sys
from pathlib import Path

sys.path.append(str(Path(__file__).resolve().parents[1] / 'common'))
import logos
from cooking_skills import COOKING_SKILLS
from pen import save
from promotion import PROMOTIONS

ASSETS = Path(__file__).resolve().parents[2] / 'assets'

for folder, companies in (('Moda', logos.FASHION), ('Cocina', logos.COOKING), ('.', logos.OTHERS)):
    for name, logo in companies.items():
        save(logos.tile(*logo), ASSETS / 'GUI/CompanyLogos' / folder / f'icon_company_{name}.png')
for name, sign in logos.COMPANY_TYPES.items():
    save(logos.tile(*sign), ASSETS / f'GUI/CompanyTypes/company_{name}.png', pixels=64)
for name, sign in logos.CHANNEL_TYPES.items():
    save(logos.tile(*sign), ASSETS / f'GUI2.0/channelTypes/icon_128_{name}.png')
for name, sign in COOKING_SKILLS.items():
    save(logos.tile(*sign), ASSETS / f'GUI2.0/Cocina/CookingIcons/icon_{name}_128.png')
for number, sign in enumerate(logos.NETWORKS):
    save(logos.tile(*sign), ASSETS / f'Networks/icons_networks/icons_networks_{number}.png', pixels=192)
for number, picture in enumerate(PROMOTIONS, 1):
    save(picture, ASSETS / f'New_GUI/UIPromocionar/promo{number}.png', 240, 130, 480)
