#include "ui/widgets/ScreenSizeChecker.h"

#include "platform/core/Unbuilt.h"

bool ScreenSizeChecker::isSmallScreen() {
    return UNBUILT;
}
