// The code asks for a trigger, a sound or a text that the content doesn't have. A player's game warns and
// goes on; scripted runs and tests fail.
#pragma once
#include <string_view>

namespace platform {

void ReportMissing(std::string_view what);  // each text once
void TreatMissingAsError();

}  // namespace platform
