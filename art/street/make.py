"""Shop fronts, jobs and the maker's sign:  python3 art/street/make.py  (needs rsvg-convert)"""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path += [str(ART / folder) for folder in ('common', 'channel', 'fashion')]
from fronts import FRONTS
from houses import HIGH, HOUSES
from jobs import JOBS
from loading import HIGH as LOADING_HIGH, LOADING
from pen import save
from things import MAKER

ASSETS = ART.parent / 'assets'

for name, front in FRONTS.items():
    save(front, ASSETS / f'New_GUI/UIShop/fronts/{name}.jpg', 216, 100, 540)
for number, house in enumerate(HOUSES, 1):
    save(house, ASSETS / f'New_GUI/UIShop/fronts/brand_{number}.jpg', 216, HIGH, 540)
for number, job in enumerate(JOBS):
    save(job, ASSETS / f'New_GUI/UIWork/jobs/{number}.png', 168, 100, 420)
for season, draw in LOADING.items():
    save(draw(), ASSETS / f'ui/loading/{season}.png', 560, LOADING_HIGH, 1680)
save(MAKER, ASSETS / 'ui/maker.png', pixels=320)
