#include "ui/framework/UISavingWarning.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/sound/SoundManager.h"

using namespace platform;

COMPONENT(UISavingWarning, warningIcon)

void UISavingWarning::Awake() {
    warningIcon->GetObject().SetActive(false);
}

void UISavingWarning::OnEnable() {
    SaveGameDataManager& saves = SaveGameDataManager::Instance();
    ListenWhileEnabled(saves.OnDiskOperationStarted, [this] { OnDiskOperationStarted(); });
    ListenWhileEnabled(saves.OnDiskOperationEnded, [this] { OnDiskOperationEnded(); });
}
void UISavingWarning::OnDisable() {
    isHiding_ = false;
}

void UISavingWarning::OnDiskOperationStarted() {
    if (warningIcon->GetObject().IsActiveSelf()) return;
    warningIcon->GetObject().SetActive(true);
    warningIcon->alpha = 0;
    warningIcon->FadeTo(1);
}

void UISavingWarning::OnDiskOperationEnded() {
    if (!std::exchange(isHiding_, true)) StartRoutine(Hide());
}

Routine UISavingWarning::Hide() {
    if (warningIcon->GetObject().IsActiveSelf()) {
        co_await RealSeconds(1);
        SoundManager::playSound("save_complete", .1f);
        warningIcon->FadeTo(0, .4f);
        co_await RealSeconds(.5);
        warningIcon->GetObject().SetActive(false);
    }
    isHiding_ = false;
}
