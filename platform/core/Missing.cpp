/*
 * A static set remembers the texts already logged; a raised level counts only for texts reported
 * after it.
 */
#include "platform/core/Missing.h"

#include "platform/core/Log.h"

namespace platform {

static LogLevel level = LogLevel::Warning;

void ReportMissing(std::string_view what) {
    static std::set<std::string, std::less<>> reported;
    if (reported.emplace(what).second) Log(level, what);
}

void TreatMissingAsError() {
    level = LogLevel::Error;
}

}  // namespace platform
