// How popular something is over time: it rises day by day until it jumps the shark, then it falls.
#pragma once
#include <string>
#include <string_view>

class JumpingSharkGrafData {
public:
    JumpingSharkGrafData() = default;
    JumpingSharkGrafData(float starting_value, float growing_ramp, float decrease_ramp,
                         float jumping_shark_time);

    float Update(float days);      // the new value, 0 to 100
    std::string ToString() const;  // as the rows of videos keep it
    static JumpingSharkGrafData Parse(std::string_view text);
    static JumpingSharkGrafData getRandomShark();

    float starting_value = 0, growing_ramp = 0, decrease_ramp = 0, jumping_shark_time = 0;
    float current_value = 0, lifetime = 0;
};
