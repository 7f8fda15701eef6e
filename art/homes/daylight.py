"""The light of a home through the day."""
from dataclasses import dataclass

from xml_text import Tag, obj, words

HOUSE = dict(day='F4F2EE', dusk='DCBCC0', night='B4B4D8')   # a roof that is shown unlit
HOURS = (0, 'day'), (1.5, 'day'), (3, 'dusk'), (5.2, 'night'), (13, 'night'), (14.4, 'dusk'), (16, 'day'), (24, 'day')   # after 16:00


@dataclass
class Hour:
    sun: str
    sun_power: float
    sky: str         # the soft light from the open side
    sky_power: float
    ambient: str
    top: str         # of the background
    bottom: str
    outdoors: str
    windows: str     # of the neighbours

    def __post_init__(self):
        for colour in vars(self).values():
            if isinstance(colour, str) and colour.replace('E', '', 1).isdigit():
                raise ValueError(f'a controller would read the colour {colour} as a number: change it a little')


@dataclass
class Daylight:
    day: Hour = None
    dusk: Hour = None
    night: Hour = None
    sun_from: tuple = (50, 190, 0)

    def __post_init__(self):
        self.day = self.day or Hour('FFF0DA', .72, 'EAEEFC', 1, 'B0ACA8', '9FD0F2', 'E8EEEA', 'F4F2EE', '7F9CCB')
        self.dusk = self.dusk or Hour('FFAA78', .38, 'F0C8C8', .5, '90869A', 'A890C4', 'F0B0A4', 'E2BCC6', 'FFC878')
        self.night = self.night or Hour('FF9468', 0, '8FA4E8', .33, '74749A', '232A55', '3A3662', '626CB0', 'FFD878')

    def tag(self, controller, surroundings, reach):
        self.power = 1.3 * reach ** 2
        return obj('Daytime', Tag('DayToNight', colorAmbient=self.day.ambient, ambientIntensity=1), Tag('Ambience', colour=self.day.ambient), Tag('Animator', controller=controller),
                   obj('Sun', Tag('Light', kind='Sun', colour=self.day.sun, power=self.day.sun_power), turn=self.sun_from),
                   obj('Daylight', Tag('Light', colour=self.day.sky, power=self.power, range=5 * reach, wrap=0), at=(.45 * reach, reach, 1.25 * reach)), surroundings)

    def controller(self, source):
        tracks = dict(sun='Sun  Light.colour', sun_power='Sun  Light.power', sky='Daylight  Light.colour', sky_power='Daylight  Light.power', ambient='.  DayToNight.colorAmbient',
                      top='.  Ambience.top', bottom='.  Ambience.bottom', outdoors='Surroundings  LiveTints.tint3', windows='Surroundings  LiveTints.tint4')
        value = lambda time, field: getattr(getattr(self, time), field) * (self.power if field == 'sky_power' else 1)
        lines = [f'    {track}  ' + ',  '.join(f'{words(hour)} {words(value(time, field))}' for hour, time in HOURS) for field, track in tracks.items()]
        lines.append('    Surroundings  LiveTints.tint1  ' + ',  '.join(f'{words(hour)} {HOUSE[time]}' for hour, time in HOURS))
        return '\n'.join([f'# DayToNight shows the hour: a second each, from 16:00 on. Written by art/homes/{source}.', 'clip day 24', *lines,
                          '    night  active  0 false,  3.4 true,  14.4 false', 'state Afternoon   plays nothing', 'state DayToNight  plays day  loop\n'])
