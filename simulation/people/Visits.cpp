#include "simulation/people/Visits.h"

#include <cmath>

#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

bool Visits::IsRightHour() {
    constexpr float first = 8, last = 21;
    const float hour = std::fmod(Engine::Get()->current_day, 1.f) * 24;
    return hour >= first && hour < last;
}

void Visits::TellGone(const VidstarController& visitor, std::string_view key) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"), "name", visitor.name());
    news.des = LocaleManager::getLiteral(platform::Join(key, "_des"));
    news.icon = "door";
    news.vidstar = visitor.GetID();
    Ui::Tell(std::move(news));
}
