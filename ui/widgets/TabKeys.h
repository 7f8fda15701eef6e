// What Q, E and the gamepad's shoulder buttons do to a row of tabs.
#pragma once

namespace platform {
class Tabs;
}  // namespace platform

// To the nearest tab on that side that can be chosen. At the end it stays.
void StepTab(platform::Tabs& tabs, int by);
