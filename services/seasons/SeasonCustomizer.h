// Which season it is in the real world; on a scene's object: what that scene wears in it.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "services/seasons/SeasonName.h"

class SeasonCustomizer : public platform::Component {
public:
    using SeasonName = ::SeasonName;
    ENUM_IN_CLASS(QualityLevel, int, Low, Medium, High)
    struct SeasonData {
        SeasonName season = SeasonName::None;
        std::string prefabName;
        bool changeAmbient = true;
        platform::Colour ambientColor;
        float ambientIntensity = 1;
    };
    struct QualityData {
        std::string name;
        QualityLevel level = QualityLevel::Low;
        bool changeAmbient = true;
        platform::Colour ambientColor;
        float ambientIntensity = 1;
    };
    std::vector<SeasonData> seasons;
    std::vector<QualityData> graphics_quality;

    static SeasonName GetCurrentSeason();
    static void LoadSeasonDates(std::string_view downloadedHandlerText);  // throws if it isn't a list
    void applyCustomization(const SeasonData& data);
    void Start() override;
};
