// Which season it is in the real world. As a component: what its scene wears in one.
//     <SeasonCustomizer season="Halloween" prefabName="lanterns" changeAmbient="true" ambientColor="C89060"/>
// One with season="None" changes the light outside the seasons, for one quality of graphics.
#pragma once
#include <string>
#include <string_view>

#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "services/seasons/SeasonName.h"

class SeasonCustomizer : public platform::Component {
public:
    using SeasonName = ::SeasonName;
    ENUM_IN_CLASS(QualityLevel, int, Low, Medium, High)

    static SeasonName GetCurrentSeason();
    static void LoadSeasonDates(std::string_view downloadedHandlerText);  // throws if it isn't a list
    static void ForgetSeason();  // works it out anew at the next question
    static platform::Event<> datesChanged;

    SeasonName season = SeasonName::None;
    QualityLevel level = QualityLevel::High;
    std::string prefabName;  // a template under assets/Seasons/
    bool changeAmbient = true;
    platform::Colour ambientColor;
    float ambientIntensity = 1;
    void Start() override;
};
