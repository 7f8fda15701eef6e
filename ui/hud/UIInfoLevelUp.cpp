#include "ui/hud/UIInfoLevelUp.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIUserInfo.h"

using namespace platform;

COMPONENT(UIInfoLevelUp)

void UIInfoLevelUp::Awake() {
    Listen(GetObject().NeedComponent<Control>().clicked, [this] { NotificationClicked(); });
}

void UIInfoLevelUp::OnEnable() {
    Widget& button = GetObject().NeedComponent<Widget>();
    button.scale = .3f;
    button.ScaleTo(1, Style::barMoves, Ease::OutElastic);
}

void UIInfoLevelUp::NotificationClicked() {
    UIController::instance->uiGame->userInfo->ShowNewLevel();
}
