#include "world/atmosphere/DayToNight.h"

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "platform/animation/Animator.h"
#include "platform/render/Ambience.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT(DayToNight, colorAmbient, ambientIntensity, skipDayTime)

namespace {
constexpr float begins = 16 / 24.f;  // part of the day at which the light's animation begins: 16:00
constexpr float steps = 288;         // changes of light a day
}  // namespace

static float HourOf(float day) {
    return (day - std::floor(day)) * 24;
}

bool DayToNight::isNight(float day) {
    const float hour = HourOf(day);
    return hour <= 7 || hour >= 22;
}
// Gives the game's moment. While a scene opens, the running game waits in `currentEngine`, and a game that is
// being loaded has only its save.
static std::optional<float> Now() {
    if (Game::currentEngine) return Game::currentEngine->current_day;
    if (const Ref<Engine> engine = Engine::Get()) return engine->current_day;
    const auto& saves = DAO::DAOExcel::Savegame;
    const auto save = saves ? saves->getByid(Game::slotToLoad) : nullptr;
    return save ? std::optional(float(save->Current_date)) : std::nullopt;
}
bool DayToNight::AreLampsOn() {
    constexpr float dusk = 18.5f, morning = 7;
    const std::optional<float> now = Now();
    if (!now) return false;  // a new game begins in the morning
    const float hour = HourOf(*now);
    return hour >= dusk || hour < morning;
}

void DayToNight::Start() {
    anim = GetObject().GetComponent<Animator>();
}

void DayToNight::Update() {
    Ambience& ambience = Ambience::Current();
    ambience.colour = colorAmbient;
    ambience.power = ambientIntensity;
}

void DayToNight::LateUpdate() {
    const Ref<Game> game = Game::instance;
    if (skipDayTime || !anim || !game || game->loading || !game->GetEngine()) return;
    const double time = game->GetEngine()->current_day - begins;
    const float shown = float(std::round((time - std::floor(time)) * steps) / steps);
    if (shown == std::exchange(shown_, shown)) return;
    anim->speed = 0;
    anim->Play("DayToNight", 0, shown);
}
