#include "platform/core/Unbuilt.h"

#include <set>

#include "platform/core/Log.h"

namespace platform {

Nothing LogUnbuilt(std::source_location where) {
    static std::set<std::pair<std::string_view, unsigned>> logged;
    if (logged.insert({where.file_name(), where.line()}).second)
        LogWarning("not built yet: ", where.function_name(), " (", where.file_name(), ":", where.line(), ")");
    return {};
}

}  // namespace platform
