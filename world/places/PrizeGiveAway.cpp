#include "world/places/PrizeGiveAway.h"

#include <algorithm>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Event.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/SubscriberTrophies.h"
#include "world/places/Extras.h"

using namespace platform;

COMPONENT_FROM(PrizeGiveAway, PlaceEvent, spriteChicaMona, animChicaMona, player, prizes, stage, audience)

static constexpr float secondsASpeech = 10;

void PrizeGiveAway::OnEnable() {
    ListenWhileEnabled(Game::eventLoadingCompleted, [this] { StartRoutine(cControl()); });
}

Routine PrizeGiveAway::cSetup() {
    Engine& engine = *Engine::Get();
    Ui::ShowHud(false);
    LogInfo("Premis setup");
    engine.isTimePaused = true;
    SubscriberTrophies::SetCompletePendingPrized();
    // Don't mark the evening as attended yet, because it isn't over; `cEnd` does that.
    evento = engine.eventController->GetEvent();
    const std::int64_t gull = evento ? evento->Param1 - int(DecorationDAO::TYPE::PREMIO_PLATA) : 0;
    prize = std::size_t(std::clamp<std::int64_t>(gull, 0, std::ssize(prizes) - 1));
    PlayersBody()->GetObject().SetActive(false);
    co_await player->cCustomize(std::make_shared<AvatarData>(engine.vidstar->avatar->GetCopy()), {}, true,
                                false);
}

Routine PrizeGiveAway::cControl() {
    static constexpr std::string_view milestones[] = {"100k", "1M", "10M"};
    const Ref<Animator> winner = player->CurrentAnimatorRoot();
    for (const Node& one : prizes) one->SetActive(false);
    winner->Play("anim_stand_idle");
    animChicaMona->Play("speech.anim_publicspeech");
    GetObject().NeedComponent<PlayerSoundManager>().playSound("presentador_chica");
    co_await cSay("presentación_premios_1", 3);

    stage->SetTrigger("nominee");
    co_await cSay(Join("presentación_premios_2_", milestones[prize]), 6);

    stage->SetTrigger("winner");
    animChicaMona->FadeTo("anim_hand_over", .3f);
    winner->FadeTo("prizereward", .3f);
    audience->Do("sit_clap");
    SoundManager::playSound("applause");
    SoundManager::playSound("fanfare");
    co_await cSay("presentación_premio_100k_3", secondsASpeech / 2);  // when the star holds up the award
    co_await cEnd();
}

Routine PrizeGiveAway::cSay(std::string key, float after) {
    co_await cWaitForSeconds(after);
    Ui::Say({.title = LocaleManager::getLiteral("_presentador_premio_title"),
             .text = LocaleManager::getLiteral(key, "name", Engine::Get()->vidstar->name()),
             .picture = spriteChicaMona});
    co_await cWaitForSeconds(secondsASpeech - after);
}
