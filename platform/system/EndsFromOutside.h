// What ends a program unless it takes care: its terminal closes, nobody reads its output any more, a file may
// not grow further, the X server goes as at log-out. After Watch() none of them costs the player anything.
#pragma once

namespace platform::EndsFromOutside {

void Watch();        // before the window opens
void WatchScreen();  // once it is open
bool TakeHangUp();   // the terminal has closed since the last call

}  // namespace platform::EndsFromOutside
