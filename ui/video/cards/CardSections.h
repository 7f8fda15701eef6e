// The four places of a video that cards are for: their colours and names.
#pragma once
#include <array>
#include <cstdint>
#include <string>

#include "platform/core/Text.h"
#include "platform/ui/Style.h"
#include "services/texts/LocaleManager.h"
#include "simulation/video/cards/CardsDAO.h"

inline platform::Tone SectionTone(std::int64_t section) {
    using namespace platform;
    constexpr std::array tones{Style::infoFill, Style::acting, Tone(0xB06AE0), Style::goodFill};
    return section >= 1 && section <= 4 ? tones[std::size_t(section - 1)] : Style::switchOff;
}

inline std::string SectionName(std::int64_t section) {
    return LocaleManager::getLiteral(
        platform::Join("section_", platform::NameOf(CardsDAO::CardSection(section))));
}
