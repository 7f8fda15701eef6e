#include "ui/notifications/UINotificationBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Notification.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HoverFold.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/widgets/Relations.h"

using namespace platform;
using Kind = UINotification::EType;

COMPONENT(UINotificationBox, subjectDescription, subjectImage, badge)

namespace {

NewsKind NewsOf(UINotification::eventcolor colour) {
    return colour == UINotification::eventcolor::red    ? NewsKind::Trouble
           : colour == UINotification::eventcolor::blue ? NewsKind::Fact
                                                        : NewsKind::Good;
}

}  // namespace

void UINotificationBox::Awake() {
    if (!subjectDescription) subjectDescription = GetObject().GetComponent<Notification>();
    Listen(subjectDescription->clicked, [this] { OnButtonClick(); });
    Listen(subjectDescription->closed, [this] { HideNotification(0); });
}

void UINotificationBox::Init(const UINotification::Data& news) {
    data = news;
    allwaysTop = data.on_top;
    Notification& box = *subjectDescription;
    box.kind = NewsOf(data.color);
    box.icon = data.icon.empty() ? std::string(UINotification::IconOf(data.type)) : data.icon;
    if (data.type == Kind::COMMENT_ALERT) box.icon = data.good_comment ? "like" : "dislike";
    box.title = data.title;
    box.text = data.des;
    if (subjectImage) {
        subjectImage->picture = data.sprite;
        subjectImage->GetObject().SetActive(bool(data.sprite));
    }
    badge->GetObject().SetActive(allwaysTop);
    timeToHide = data.waitTime;
    StartRoutines();
}

void UINotificationBox::StartRoutines() {
    if (timeToHide > 0) StartRoutine(WaitAndHide());
    if (data.type == Kind::RELATION_CHANGE) StartRoutine(ShowRelation());
}

// Shows the icon of the old relation first, and then that of the new one.
Routine UINotificationBox::ShowRelation() {
    badge->GetObject().SetActive(true);
    badge->icon = std::string(SignOf(EFriendRelation(data.fromRelation)));
    co_await RealSeconds(timeToHide / 2);
    badge->icon = std::string(SignOf(EFriendRelation(data.toRelation)));
    badge->scale = 1.8f;
    badge->ScaleTo(1);
}

void UINotificationBox::SetDescription(std::string text) {
    subjectDescription->text = data.des = std::move(text);
}

void UINotificationBox::OnEnable() {
    if (!waitingfordestruction) StartRoutines();
}

void UINotificationBox::OnDisable() {
    if (waitingfordestruction) GetObject().Destroy();  // or it would slide out in the next scene
}

// Marks the news as read after two seconds in view, so that they aren't shown again after loading. News that
// the player has to close stay unread.
void UINotificationBox::StandWhole(float seconds) {
    constexpr float seenIn = 2;
    wholeFor_ += seconds;
    if (timeToHide > 0 && wholeFor_ >= seenIn && wholeFor_ - seconds < seenIn)
        UINotificationsManager::NoteRead(data);
}

bool UINotificationBox::WasRead() const {
    constexpr float readIn = 8;
    return wholeFor_ >= (timeToHide > 0 ? timeToHide : readIn);
}

// Folded news take no room, so that the next ones move up at once.
void UINotificationBox::Fold(bool folded, float seconds) {
    if (std::exchange(isFolded_, folded) == folded) return;
    Notification& box = *subjectDescription;
    box.ignoresPointer = box.floating = folded;
    box.FadeTo(folded ? 0 : 1, folded ? 0 : seconds);
}

static bool IsListOpen() {
    return UIController::instance->uiNotificationsManager->notification->fold->IsOpen();
}

// Hides the news after their time, but not while the list under the bell is open or the game's clock stands
// still.
Routine UINotificationBox::WaitAndHide() {
    co_await Seconds(timeToHide);
    co_await Until([this] { return WasRead() && !IsListOpen(); });
    while (Engine::Get() && Engine::Get()->SpeedFactor() <= 0) co_await RealSeconds(timeToHide);
    HideNotification(2);
}

void UINotificationBox::Update() {
    if (data.UpdateCallback && Engine::Get()) data.UpdateCallback(*this);
    // Let the player finish reading, but don't show the news again once they are over.
    if (isFolded_ && UINotification::IsOver(data)) HideNotification(0);
}

void UINotificationBox::OnButtonClick() {
    if (UIController::instance && UIController::instance->IsTherePopupVisible()) return;
    if (!Tutorial::IsRunning()) UINotificationsManager::React(*this, data);
}

void UINotificationBox::HideNotification(float) {
    if (std::exchange(waitingfordestruction, true)) return;
    UINotificationsManager::NoteRead(data);
    const Ref<UIController> screens = UIController::instance;
    if (screens && screens->uiNotificationsManager)
        screens->uiNotificationsManager->notification->removeNotification(*this);
    IsActive() ? subjectDescription->Leave() : GetObject().Destroy();
}
