// Is this a small screen, held in the hand?
#pragma once

struct ScreenSizeChecker {
    static bool isSmallScreen();
};
