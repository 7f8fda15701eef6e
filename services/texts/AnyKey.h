// Several texts may say the same, and chance picks one.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// The key of a text that ends in a number from `first` to `last`, or a higher one as far as there are texts:
// a list grows by new lines alone. It is none of the `used` keys; if all are used, it is the one whose turn
// was longest ago (`used` begins with the latest).
std::string AnyKey(std::string_view begin, int first, int last, const std::vector<std::string>& used = {});

// For a text whose first variant has no number: `key` itself, then `key_2`, `key_3` … as far as there are
// texts, then `key` again. Each turn is the next of them.
std::string KeyInTurn(std::string_view key, std::int64_t turn);
