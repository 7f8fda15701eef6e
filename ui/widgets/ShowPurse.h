// The player's money at the top of a screen: green, and red in debt.
#pragma once

namespace platform {
class Counter;
}

void ShowPurse(platform::Counter& purse);
