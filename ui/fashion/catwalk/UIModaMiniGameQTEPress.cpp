#include "ui/fashion/catwalk/UIModaMiniGameQTEPress.h"

#include "minigames/catwalk/EModaMinigameState.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/KeyHint.h"
#include "services/sound/SoundManager.h"
#include "ui/fashion/catwalk/ShrinkingRing.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIModaMiniGameQTEPress, circle, button, goodGo, badGo, mouse)

void UIModaMiniGameQTEPress::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnPressMinigame, [this] { okPress = true; });
    ListenWhileEnabled(InputEventManager::OnOKAll, [this] { okPress = true; });  // the Enter key counts, too
    ListenWhileEnabled(InputEventManager::OnPressMinigameRight, [this] { cancelPress = true; });
}

void UIModaMiniGameQTEPress::StartQTE(float circleSize, float safeInnerSize, float safeOuterSize, int button_,
                                      float time, GetQTEResultCallback callback) {
    b = circleSize, radio_pequeno = safeInnerSize, radio_grande = safeOuterSize, totalTime = time;
    numButton = button_;
    qte_callback = std::move(callback);
    circle->from = radio_grande, circle->to = radio_pequeno, circle->ring = b;
    ShowButton();
    StartRoutine(Run());
}

void UIModaMiniGameQTEPress::ShowButton() {
    const bool isPad = InputEventManager::IsGamePadControlled;
    Show(button, isPad);
    Show(mouse, !isPad);
    button->key = numButton == 0 ? "A" : "B";
}

// The ring shrinks in real time, even in slow motion. During a pause, it stands still, and the
// player's presses don't count.
Routine UIModaMiniGameQTEPress::Run() {
    auto result = EQTEResult::Countdown;
    bool isPaused = false;
    for (float passed = 0; result == EQTEResult::Countdown;) {
        co_await NextFrame();
        if (std::exchange(isPaused, Time::Scale() == 0) || isPaused) {
            okPress = cancelPress = false;
            continue;
        }
        okPress = okPress || Input::WasPressed(Key::Space);
        passed += Time::RealDelta();
        result = passed >= totalTime ? EQTEResult::Failure : UpdateTime(passed / totalTime);
    }
    Finish(result);
    co_await RealSeconds(.5);
    GetObject().Destroy();
}

EQTEResult UIModaMiniGameQTEPress::UpdateTime(float percentTime) {
    const bool isInZone = radio_pequeno < last_tam && last_tam < radio_grande;
    if (okPress || cancelPress) {
        const int pressed = okPress ? 0 : 1;
        return isInZone && pressed == numButton ? EQTEResult::Success : EQTEResult::Failure;
    }
    circle->ring = last_tam = (1 - percentTime) * b;
    return EQTEResult::Countdown;
}

void UIModaMiniGameQTEPress::Finish(EQTEResult result) {
    const bool isGood = result == EQTEResult::Success;
    Show(circle, false);
    Show(button, false);
    Show(mouse, false);
    Show(isGood ? goodGo : badGo, true);
    SoundManager::playSound(isGood ? "carta_ok" : "carta_ko");
    if (qte_callback) qte_callback(result);
}
