// What happens is written here: to the terminal, and to whoever listens (the on-screen log, reports).
#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "platform/core/Text.h"

namespace platform {

enum class LogLevel { Info, Warning, Error };

void Log(LogLevel level, std::string_view text);

// Log("Saved ", count, " rows"): the parts are joined without blanks.
template <class... Parts>
void LogInfo(const Parts&... parts) {
    Log(LogLevel::Info, Join(parts...));
}
template <class... Parts>
void LogWarning(const Parts&... parts) {
    Log(LogLevel::Warning, Join(parts...));
}
template <class... Parts>
void LogError(const Parts&... parts) {
    Log(LogLevel::Error, Join(parts...));
}

// Listeners stay for the whole run; they must not log.
void AddLogListener(std::function<void(LogLevel, const std::string&)> listener);

// A headless run fails if this is not 0 at its end.
int ErrorCount();
void ForgetErrors();  // for tests that expect one

// Runs code from elsewhere (a callback, a listener) so that what it throws is logged, with the
// place it happened, and the rest of the frame goes on.
template <class Call, class Where>
bool Guarded(Call&& call, Where&& where) {
    try {
        call();
        return true;
    } catch (const std::exception& error) {
        LogError(where(), ": ", error.what());
    } catch (...) {
        LogError(where(), ": unknown exception");
    }
    return false;
}

}  // namespace platform
