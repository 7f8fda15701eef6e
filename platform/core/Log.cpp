/*
 * Writes each line under one lock, first to stdout or stderr and then to the listeners in the
 * order they were added, so that lines from several threads don't mix.
 */
#include "platform/core/Log.h"

#include <atomic>
#include <cstdio>
#include <mutex>

namespace platform {
namespace {

std::atomic<int> errors = 0;
std::recursive_mutex mutex;  // resources load on other threads
std::vector<std::function<void(LogLevel, const std::string&)>>& Listeners() {
    static std::vector<std::function<void(LogLevel, const std::string&)>> all;
    return all;
}

}  // namespace

void Log(LogLevel level, std::string_view text) {
    static constexpr const char* marks[] = {"", "warning: ", "ERROR: "};
    const std::lock_guard lock(mutex);
    if (level == LogLevel::Error) ++errors;
    std::FILE* out = level == LogLevel::Info ? stdout : stderr;
    std::fprintf(out, "%s%.*s\n", marks[int(level)], int(text.size()), text.data());
    // When stdout goes to a pipe or a file, it would otherwise hold lines back; stderr isn't
    // buffered that way.
    if (out == stdout) std::fflush(out);
    const std::string line(text);
    for (const auto& listener : Listeners()) listener(level, line);
}

void AddLogListener(std::function<void(LogLevel, const std::string&)> listener) {
    const std::lock_guard lock(mutex);
    Listeners().push_back(std::move(listener));
}

int ErrorCount() {
    return errors;
}
void ForgetErrors() {
    errors = 0;
}

}  // namespace platform
