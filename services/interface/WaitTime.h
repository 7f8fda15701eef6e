// How long a message popup stays, besides a number of seconds.
#pragma once

namespace WaitTime {
constexpr float holdsTheClock = -1;  // until it is answered, and the game waits as well
}
