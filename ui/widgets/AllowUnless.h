// A button that can't be pressed says why: to whoever rests on it, and at once to whoever presses it.
//     AllowUnless(*publishButton, RefuseIf(clips.empty(), "refused_no_clip"));
#pragma once
#include <string_view>

#include "services/interface/Refusal.h"

namespace platform {
class Widget;
}

void AllowUnless(platform::Widget& button, const Refusal& refusal, std::string_view usualTooltip = {});
