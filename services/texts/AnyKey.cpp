#include "services/texts/AnyKey.h"

#include <algorithm>
#include <iterator>

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

std::string AnyKey(std::string_view begin, int first, int last, const std::vector<std::string>& used) {
    std::vector<std::string> all = {platform::Join(begin, first)}, fresh;
    for (int number = first + 1;; ++number) {
        std::string key = platform::Join(begin, number);
        if (number > last && !LocaleManager::existsLiteral(key)) break;
        all.push_back(std::move(key));
    }
    const auto lastUse = [&](const std::string& key) { return std::ranges::find(used, key) - used.begin(); };
    std::ranges::copy_if(all, std::back_inserter(fresh),
                         [&](const std::string& key) { return lastUse(key) == std::ssize(used); });
    if (fresh.empty()) return *std::ranges::max_element(all, {}, lastUse);
    return fresh[std::size_t(platform::Random::Shared().Range(0, int(fresh.size())))];
}

std::string KeyInTurn(std::string_view key, std::int64_t turn) {
    const auto numbered = [key](std::int64_t number) { return platform::Join(key, "_", number); };
    std::int64_t count = 1;
    while (LocaleManager::existsLiteral(numbered(count + 1))) ++count;
    return turn % count == 0 ? std::string(key) : numbered(turn % count + 1);
}
