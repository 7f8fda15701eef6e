#include "simulation/market/JumpingSharkGrafData.h"

#include <algorithm>
#include <array>

#include "platform/core/Random.h"
#include "platform/core/Text.h"

JumpingSharkGrafData::JumpingSharkGrafData(float starting, float growing, float decrease, float time)
    : starting_value(starting),
      growing_ramp(growing),
      decrease_ramp(decrease),
      jumping_shark_time(time),
      current_value(starting) {}

float JumpingSharkGrafData::Update(float days) {
    lifetime += days;
    current_value += (jumping_shark_time >= lifetime ? growing_ramp : -decrease_ramp) * days;
    return current_value = std::clamp(current_value, 0.0f, 100.0f);
}

std::string JumpingSharkGrafData::ToString() const {
    return platform::Join(starting_value, ' ', growing_ramp, ' ', decrease_ramp, ' ', jumping_shark_time, ' ',
                          current_value, ' ', lifetime);
}

JumpingSharkGrafData JumpingSharkGrafData::Parse(std::string_view text) {
    JumpingSharkGrafData curve;
    float* const fields[] = {&curve.starting_value,     &curve.growing_ramp,  &curve.decrease_ramp,
                             &curve.jumping_shark_time, &curve.current_value, &curve.lifetime};
    const auto words = platform::Words(text);
    for (std::size_t i = 0; i < std::size(fields) && i < words.size(); ++i)
        *fields[i] = float(platform::ToNumber(words[i]).value_or(0));
    return curve;
}

JumpingSharkGrafData JumpingSharkGrafData::getRandomShark() {
    static const std::array<JumpingSharkGrafData, 7> sharks{{{100, 0, 15, 4},
                                                             {5, 10, 4, 30},
                                                             {25, 5, 3, 15},
                                                             {45, 6, 3, 10},
                                                             {65, 7, 2.5f, 20},
                                                             {90, 8, 4, 10},
                                                             {90, 9, 2, 30}}};
    return sharks[platform::Random::Shared().Index(sharks.size())];
}
