// The five things that a video gets points for, as cards, situations and effects number them, and how each
// is shown.
#pragma once
#include <array>
#include <cstdint>
#include <string_view>

#include "platform/ui/Style.h"
#include "simulation/engine/VidstarsEnums.h"

struct CardSkill {
    std::string_view name, icon;  // a text's key, a picture's name
    platform::Tone fill, tint;
    FXType flight;  // of its points

    static const CardSkill* Of(std::int64_t number);  // from 1; none for any other number
};

inline constexpr std::array<CardSkill, 5> cardSkills{{
    {"card_skill_script", "script", platform::Style::script, platform::Style::scriptTint, FXType::green},
    {"card_skill_acting", "acting", platform::Style::acting, platform::Style::actingTint, FXType::orange},
    {"card_skill_video", "camera", platform::Style::video, platform::Style::videoTint, FXType::brown},
    {"card_skill_sound", "sound", platform::Style::sound, platform::Style::soundTint, FXType::violet},
    {"card_skill_edit", "edit", platform::Style::edit, platform::Style::editTint, FXType::blue},
}};

inline const CardSkill* CardSkill::Of(std::int64_t number) {
    return number >= 1 && number <= std::int64_t(cardSkills.size()) ? &cardSkills[std::size_t(number - 1)]
                                                                    : nullptr;
}
