// The five skills that a course can train, and how each is shown.
#pragma once
#include <array>
#include <cstdint>
#include <string_view>

#include "data/tables/Course.h"
#include "platform/ui/Style.h"
#include "simulation/vidstar/VidstarController.h"

struct VideoSkill {
    std::string_view name, icon;  // a text's key, a picture's name
    platform::Tone fill, tint;
    decltype(&DAO::Course::Script) gain;
    float (VidstarController::*level)() const;
};

inline constexpr std::array<VideoSkill, 5> videoSkills{{
    {"video_property_scripting", "script", platform::Style::script, platform::Style::scriptTint,
     &DAO::Course::Script, &VidstarController::scripting},
    {"video_property_acting", "acting", platform::Style::acting, platform::Style::actingTint,
     &DAO::Course::Interpret, &VidstarController::acting},
    {"video_property_sound", "sound", platform::Style::sound, platform::Style::soundTint, &DAO::Course::Audio,
     &VidstarController::sound},
    {"video_property_editing", "edit", platform::Style::edit, platform::Style::editTint,
     &DAO::Course::Edition, &VidstarController::editing},
    {"video_property_after_effects", "camera", platform::Style::video, platform::Style::videoTint,
     &DAO::Course::Effects, &VidstarController::effects},
}};
