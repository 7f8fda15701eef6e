#include "simulation/people/Visits.h"

#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/StaleNews.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

static constexpr float morning = 8, evening = 21, firstFilm = 18;  // hours

static float Hour() {
    return std::fmod(Engine::Get()->current_day, 1.f) * 24;
}

bool Visits::IsRightTime() {
    return !IsQuietTime() && !Tutorial::IsRunning();
}
bool Visits::IsRightTimeToGoOut() {
    return IsRightTime() && Hour() >= firstFilm;
}

bool Visits::IsQuietTime() {
    return Hour() < morning || Hour() >= evening;
}
float Visits::NextMorning() {
    const float today = std::floor(Engine::Get()->current_day);
    return today + (Hour() < morning ? 0 : 1) + morning / 24;
}

bool Visits::IsEveningOut() {
    constexpr float lastFilm = 22;
    return Hour() >= firstFilm && Hour() < lastFilm;
}

bool Visits::IsWithSomebody(std::int64_t vidstar) {
    const Game::Character here = Game::instance->GetPlayerInSceneWithId(vidstar);
    return here && (IsDuo(here->currentAction) || IsInteraction(here->currentAction));
}

static News NewsOfGone(const VidstarController& visitor, std::string_view key) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"), "name", visitor.name());
    news.des = LocaleManager::getLiteral(platform::Join(key, "_des"));
    news.icon = "door";
    news.color = News::eventcolor::blue;
    news.vidstar = visitor.GetID();
    news.joinsEarlier = true;
    return news;
}

void Visits::TellGone(const VidstarController& visitor, std::string_view key) {
    Ui::Tell(NewsOfGone(visitor, key));
}
void Visits::TakeBackGone(const VidstarController& visitor) {
    for (const auto* const key : {"visitor_tomorrow", "visitor_gone", "guest_went_home"})
        Ui::TakeBack(NewsOfGone(visitor, key));
}
