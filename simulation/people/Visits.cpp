#include "simulation/people/Visits.h"

#include <cmath>

#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

static constexpr float morning = 8, evening = 21, night = 23;  // hours

static float Hour() {
    return std::fmod(Engine::Get()->current_day, 1.f) * 24;
}

static bool IsRightTimeFrom(float firstHour) {
    return Hour() >= firstHour && Hour() < evening && !Tutorial::IsRunning();
}

bool Visits::IsRightTime() {
    return IsRightTimeFrom(morning);
}
bool Visits::IsRightTimeToGoOut() {
    return IsRightTimeFrom(18);
}
bool Visits::IsNight() {
    return (Hour() >= night || Hour() < morning) && !Tutorial::IsRunning();  // a lesson may need who is here
}

void Visits::TellGone(const VidstarController& visitor, std::string_view key) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"), "name", visitor.name());
    news.des = LocaleManager::getLiteral(platform::Join(key, "_des"));
    news.icon = "door";
    news.color = News::eventcolor::blue;
    news.vidstar = visitor.GetID();
    Ui::Tell(std::move(news));
}
