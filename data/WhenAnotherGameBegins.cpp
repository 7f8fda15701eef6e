/*
 * Keeps a list of functions given by static objects elsewhere and, on Now, calls them in the order
 * they were registered.
 */
#include "data/WhenAnotherGameBegins.h"

#include <vector>

namespace DAO {

// A static inside a function is built on first use, so the list exists whichever file's statics
// are built first.
static std::vector<void (*)()>& All() {
    static std::vector<void (*)()> all;
    return all;
}

WhenAnotherGameBegins::WhenAnotherGameBegins(void (*forget)()) {
    All().push_back(forget);
}

void WhenAnotherGameBegins::Now() {
    for (const auto forget : All()) forget();
}

}  // namespace DAO
