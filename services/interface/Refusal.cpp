#include "services/interface/Refusal.h"

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

std::string Refusal::Title() const {
    return key.empty() ? "" : LocaleManager::getLiteral(platform::Join(key, "_title"), "about", about);
}
std::string Refusal::Text() const {
    const std::string text = platform::Join(key, "_des");
    return LocaleManager::existsLiteral(text) ? LocaleManager::getLiteral(text, "about", about) : "";
}
Refusal RefuseIf(bool isRefused, std::string_view key, std::string about) {
    return isRefused ? Refusal{key, std::move(about)} : Refusal{};
}
