#include "services/seasons/SeasonCustomizer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(SeasonCustomizer)

SeasonCustomizer::SeasonName SeasonCustomizer::GetCurrentSeason() {
    return UNBUILT;
}
void SeasonCustomizer::LoadSeasonDates(std::string_view downloadedHandlerText) {
    UNBUILT;
}
void SeasonCustomizer::applyCustomization(const SeasonData& data) {
    UNBUILT;
}
void SeasonCustomizer::Start() {
    UNBUILT;
}
