#include "characters/people/visitors/ArrowPrefabsEventListener.h"

#include <algorithm>

#include "data/tables/Savegame.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

COMPONENT(ArrowPrefabsEventListener, soundManager)

static constexpr std::int64_t shotsWithWords = 3;  // all later shots break the computer

void ArrowPrefabsEventListener::OnAnimationEvent(std::string_view name, std::string_view value) {
    using Self = ArrowPrefabsEventListener;
    static constexpr std::pair<std::string_view, void (Self::*)()> all[] = {
        {"OnHideUI", &Self::OnHideUI},
        {"OnShowUI", &Self::OnShowUI},
        {"RemoveGlass", &Self::RemoveGlass},
        {"ShowGlass", &Self::ShowGlass},
        {"OnAnimationArrowShoot", &Self::OnAnimationArrowShoot},
        {"OnAnimationFinished", &Self::OnAnimationFinished}};
    if (name == "OnAudioEvent") return OnAudioEvent(value);
    for (const auto& [called, does] : all)
        if (called == name) return (this->*does)();
}

static void ShowInterface(bool shown) {
    Ui::ShowHud(shown);
}
void ArrowPrefabsEventListener::OnHideUI() {
    ShowInterface(false);
}
void ArrowPrefabsEventListener::OnShowUI() {
    ShowInterface(true);
}

static void ShowWindow(bool shown) {
    if (!Game::instance) return;
    for (const Ref<SceneObject>& glass : Game::instance->glassArrow)
        if (glass) glass->SetActive(shown);
}
void ArrowPrefabsEventListener::RemoveGlass() {
    ShowWindow(false);
}
void ArrowPrefabsEventListener::ShowGlass() {
    ShowWindow(true);
}

void ArrowPrefabsEventListener::OnAudioEvent(std::string_view name) {
    if (soundManager) soundManager->playSoundDelay(name, 0, true);
}

// Each shot breaks a computer that is already worn. Otherwise the first two shots wear the computer out, the
// third does no harm, and all later ones break it.
void ArrowPrefabsEventListener::OnAnimationArrowShoot() {
    const auto save = Engine::Get()->savegameData;
    const std::int64_t before = save->Arrow_times;
    Ui::Say({.title = LocaleManager::getLiteral("comment_arrow_title"),
             .text = LocaleManager::getLiteral(Join("comment_arrow_", std::min(before + 1, shotsWithWords))),
             .picture = AssetsLoader::Instance().GetImage("Store/Other/arrow_face").sprite});
    TComputer* const computer = FindThing<TComputer>();
    if (!computer) return;
    const float left = computer->GetRemainingLifetime(), poor = computer->GetLifeTimeRepair();
    if (left < poor || before >= shotsWithWords)
        computer->SetRemainingLifetime(0);
    else if (before < 2)
        computer->SetRemainingLifetime(std::min(left, before == 0 ? poor : poor / 2));
    ++save->Arrow_times;
}

void ArrowPrefabsEventListener::OnAnimationFinished() {
    if (callback) callback();
    GetObject().Destroy();
}
