// A vlog, a tag video or an interview: every channel makes them.
#pragma once
#include <cstdint>

#include "simulation/video/makers/VideoMaker.h"

enum class VideoType : int;

class VideoMakerGeneric : public VideoMaker {
public:
    VideoMakerGeneric() = default;
    VideoMakerGeneric(VideoType type, std::int64_t idChannel, std::int64_t idVidstar);

    float specific_trending = -1;  // drawn when it is first asked for

    float loadSpecificTrending(float current_date) override;
    float CalculeChannelSubsModifier() override;
    float getInterestSpecific() override;
    void loadTarget() override;
    void loadBaseTrending(float current_time) override;
};
