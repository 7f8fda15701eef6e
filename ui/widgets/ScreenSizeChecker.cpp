/*
 * Judges the screen by its physical width; without a window or a usable density it answers false.
 */
#include "ui/widgets/ScreenSizeChecker.h"

#include <SDL_video.h>

#include "platform/render/Screen.h"

bool ScreenSizeChecker::isSmallScreen() {
    float dotsPerInch = 0;
    if (!platform::Screen::Window() ||
        SDL_GetDisplayDPI(SDL_GetWindowDisplayIndex(platform::Screen::Window()), &dotsPerInch, nullptr,
                          nullptr) != 0 ||
        dotsPerInch <= 0)
        return false;
    // 2400 pixels at 400 dots per inch are 6 inches, or 15.24 cm: small.
    constexpr float centimetres = 2.54f, small = 20;
    return float(platform::Screen::Size().x) / dotsPerInch * centimetres < small;
}
