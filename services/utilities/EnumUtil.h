// The values of an enumeration, negative ones last.
#pragma once
#include <algorithm>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Random.h"

namespace EnumUtil {

template <class E>
const std::vector<E>& GetValueList() {
    static const std::vector<E> values = [] {
        std::vector<E> all;
        for (const platform::EnumMember& member : platform::AllOf<E>()) all.push_back(E(member.value));
        std::sort(all.begin(), all.end(),
                  [](E a, E b) { return (unsigned long long)a < (unsigned long long)b; });
        all.erase(std::unique(all.begin(), all.end()), all.end());
        return all;
    }();
    return values;
}
template <class E>
const std::vector<E>& GetValues() {
    return GetValueList<E>();
}
template <class E>
int GetLength() {
    return int(GetValueList<E>().size());
}
template <class E>
E GetOneRandom() {
    return GetValueList<E>()[platform::Random::Shared().Index(GetValueList<E>().size())];
}

}  // namespace EnumUtil
