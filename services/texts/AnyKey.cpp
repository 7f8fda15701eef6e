#include "services/texts/AnyKey.h"

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

std::string AnyKey(std::string_view begin, int first, int last) {
    while (LocaleManager::existsLiteral(platform::Join(begin, last + 1))) ++last;
    return platform::Join(begin, platform::Random::Shared().Range(first, last + 1));
}
