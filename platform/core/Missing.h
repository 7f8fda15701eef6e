// The code asks for a trigger or a sound that the content doesn't have. A player's game warns and goes on;
// scripted runs and tests fail.
#pragma once
#include <string_view>

namespace platform {

void ReportMissing(std::string_view what);  // each text once
void TreatMissingAsError();

}  // namespace platform
