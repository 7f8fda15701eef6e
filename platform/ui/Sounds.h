// The sounds that widgets make by themselves.
#pragma once
#include <functional>
#include <string_view>

namespace platform::Sounds {

// "click" plays assets/sounds/click. A game with a sound manager of its own takes over here.
void Play(std::string_view name);
void SetPlayer(std::function<void(std::string_view name)> player);

}  // namespace platform::Sounds
