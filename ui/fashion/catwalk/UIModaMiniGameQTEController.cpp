#include "ui/fashion/catwalk/UIModaMiniGameQTEController.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "minigames/catwalk/EModaMinigameState.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

void UIModaMiniGameQTEController::StartQTE(QTESize size, const std::string& button,
                                           GetQTEResultCallback callback) {
    const auto& balance = *DAO::DAOExcel::Moda_minigame_game_balance;
    GetObject().SetActive(true);
    qte_callback = std::move(callback);
    totalTime = float((size == QTESize::small    ? balance.moda_qte_small_time
                       : size == QTESize::medium ? balance.moda_qte_medium_time
                                                 : balance.moda_qte_large_time)
                          ->Value);
    startTime = Time::RealNow() + startDelayTime;
    Setup(size, button);
    started = true;
}

void UIModaMiniGameQTEController::Update() {
    if (!started) return;
    const float t = std::max(float(Time::RealNow() - startTime) / totalTime, 0.f);
    const EQTEResult result = t >= 1 ? EQTEResult::Failure : UpdateTime(t);
    if (result == EQTEResult::Countdown) return;
    started = false;
    if (qte_callback) qte_callback(result);
    GetObject().Destroy();
}
