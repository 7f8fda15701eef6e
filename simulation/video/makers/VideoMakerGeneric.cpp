#include "simulation/video/makers/VideoMakerGeneric.h"

#include "platform/core/Unbuilt.h"

VideoMakerGeneric::VideoMakerGeneric(VideoType type, std::int64_t idChannel, std::int64_t idVidstar) {
    UNBUILT;
}
float VideoMakerGeneric::loadSpecificTrending(float current_date) {
    return UNBUILT;
}
float VideoMakerGeneric::CalculeChannelSubsModifier() {
    return UNBUILT;
}
float VideoMakerGeneric::getInterestSpecific() {
    return UNBUILT;
}
void VideoMakerGeneric::loadTarget() {
    UNBUILT;
}
void VideoMakerGeneric::loadBaseTrending(float current_time) {
    UNBUILT;
}
