#include "simulation/people/Visits.h"

#include <cmath>

#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

static bool IsRightTimeFrom(float firstHour) {
    constexpr float lastHour = 21;
    const float hour = std::fmod(Engine::Get()->current_day, 1.f) * 24;
    return hour >= firstHour && hour < lastHour && !Tutorial::IsRunning();
}

bool Visits::IsRightTime() {
    return IsRightTimeFrom(8);
}
bool Visits::IsRightTimeToGoOut() {
    return IsRightTimeFrom(18);
}

void Visits::TellGone(const VidstarController& visitor, std::string_view key) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"), "name", visitor.name());
    news.des = LocaleManager::getLiteral(platform::Join(key, "_des"));
    news.icon = "door";
    news.vidstar = visitor.GetID();
    Ui::Tell(std::move(news));
}
