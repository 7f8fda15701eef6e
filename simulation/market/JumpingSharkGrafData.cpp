#include "simulation/market/JumpingSharkGrafData.h"

#include <algorithm>

#include "platform/core/Unbuilt.h"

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
    return UNBUILT;
}
JumpingSharkGrafData JumpingSharkGrafData::Parse(std::string_view text) {
    return UNBUILT;
}
JumpingSharkGrafData JumpingSharkGrafData::getRandomShark() {
    return UNBUILT;
}
