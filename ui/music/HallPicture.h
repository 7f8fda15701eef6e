// A photo of a concert hall: 0 small to 2 large.
#pragma once
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "simulation/engine/Engine.h"

inline std::shared_ptr<platform::Picture> HallPicture(std::size_t hall) {
    const bool isOnMoon = hall == 2 && Engine::Get()->current_house == 5;
    return platform::Picture::Load(
        platform::Join("New_GUI/Music/MusicConcert/hall_", hall, isOnMoon ? "_moon" : ""));
}
