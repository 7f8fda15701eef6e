/*
 * Fades a sign in when a disk operation starts and out some time after it has ended. The two flags
 * absorb repeated events, so that one fade in and one Hide serve several operations in quick
 * succession.
 */
#include "ui/framework/UISavingWarning.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/sound/SoundManager.h"

using namespace platform;

COMPONENT(UISavingWarning, warningIcon)

// Hides the sign until the game writes or deletes a save.
void UISavingWarning::Awake() {
    warningIcon->alpha = 0;
}

void UISavingWarning::OnEnable() {
    SaveGameDataManager& saves = SaveGameDataManager::Instance();
    ListenWhileEnabled(saves.OnDiskOperationStarted, [this] { OnDiskOperationStarted(); });
    ListenWhileEnabled(saves.OnDiskOperationEnded, [this] { OnDiskOperationEnded(); });
}
void UISavingWarning::OnDisable() {
    // A Hide cut short here would not reach its last line, and isHiding_ would block the next one.
    isHiding_ = false;
}

void UISavingWarning::OnDiskOperationStarted() {
    if (!std::exchange(isShown_, true)) warningIcon->FadeTo(1);
}

void UISavingWarning::OnDiskOperationEnded() {
    if (!std::exchange(isHiding_, true)) StartRoutine(Hide());
}

Routine UISavingWarning::Hide() {
    if (isShown_) {
        co_await RealSeconds(1);
        SoundManager::playSound("save_complete", .1f);
        warningIcon->FadeTo(0, .4f);
        // Outlasts the fade of .4 s, so isShown_ falls only when the sign is gone, 1.5 s after
        // Hide began.
        co_await RealSeconds(.5);
        isShown_ = false;
    }
    isHiding_ = false;
}
