#include "ui/info/UITime.h"

#include <cmath>
#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Jobs_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Dial.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/info/home/UIWorkBox.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UITime, UIWindowScreen, clock, picture, title, sound)

static const DAO::Jobs_data* JobOf(const VidstarController& vidstar) {
    return vidstar.action() == VidstarAction::DoingJob ? vidstar.futureWork : nullptr;
}

std::string_view UITime::PriceOfLeaving() {
    const DAO::Jobs_data* const job = JobOf(*Engine::Get()->vidstar);
    return !job ? "" : job->Money > 0 ? "away_unpaid" : "away_skip_school";
}

void UITime::AskToLeaveJob(std::function<void()> goOn) {
    if (PriceOfLeaving().empty()) return goOn();
    Ui::AskBeforeLoss(LocaleManager::getLiteral("away_confirm_leave"),
                      LocaleManager::getLiteral("away_go_home"), LocaleManager::getLiteral("away_stay"),
                      [goOn = std::move(goOn)](bool leaves) {
                          if (leaves) goOn();
                      });
}

void UITime::CallStar(std::function<void()> goOn) {
    AskToLeaveJob([goOn = std::move(goOn)] {
        PlayerStateManager& player = HouseRules::GetPlayer();
        if (!HudRules::IsFixed(player.currentOrder)) player.CancelCurrentAction();
        goOn();
    });
}

void UITime::FillData() {
    const DAO::Jobs_data* job = JobOf(*Engine::Get()->vidstar);
    const bool isSchool = job && job->Money <= 0;
    clock->icon = !job ? "clock" : isSchool ? "school" : "work";
    title->text = LocaleManager::getLiteral(!job       ? "away_time_passes"
                                            : isSchool ? "away_at_school"
                                                       : job->Key);
    if (job) {
        picture->picture = UIWorkBox::PictureOf(*job);
        closeButton->text = LocaleManager::getLiteral(PriceOfLeaving());
    }
    Show(picture, job != nullptr);
    Show(closeButton, job != nullptr);
    ListenWhileEnabled(closeButton->clicked,
                       [] { AskToLeaveJob([] { HouseRules::GetPlayer().CancelCurrentAction(); }); });
}

// During a job, the ring fills up once. At other times, it fills up again every two hours
// of the game's clock.
void UITime::Update() {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !engine->vidstar->LetsTimePass() || Hud::IsMenuOpen()) return Out({});
    const VidstarController& vidstar = *engine->vidstar;
    const bool isRunning = !engine->game_paused;
    if (std::exchange(isTicking_, isRunning) != isRunning)
        isRunning ? sound->playSoundDelay("time", 0, true) : sound->stopSound("time");
    clock->value = JobOf(vidstar) && vidstar.GetJobTime() > 0
                       ? 1 - vidstar.GetRemainingJobTime() / vidstar.GetJobTime()
                       : std::fmod(engine->current_day * 12, 1.f);
}

void UITime::OnCancel() {
    UIController::instance->ShowPause();
}
