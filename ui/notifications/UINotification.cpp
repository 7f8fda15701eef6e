#include "ui/notifications/UINotification.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Notification.h"
#include "services/interface/Tutorial.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HoverFold.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"

using namespace platform;

COMPONENT(UINotification, boxTemplate, content, fold, bell, count, key)

std::string_view UINotification::IconOf(EType type) {
    switch (type) {
        case EType::LEVEL_UP:
            return "🏅";
        case EType::TALENT_POINT:
            return "🧠";
        case EType::NEW_CARDS:
            return "🃏";
        case EType::NEW_PRODUCT:
        case EType::NEW_PRODUCT_ARRIVE:
            return "📦";
        case EType::VIDEO_STRIKE:
            return "⚖️";
        case EType::MODERATION_FINISH:
        case EType::COMMENT_ALERT:
            return "💬";
        case EType::PC_HEALTH:
            return "🔌";
        case EType::LOW_MORALE_CONTENT:
            return "🎬";
        case EType::LOW_MORALE_PUBLISH:
            return "📱";
        case EType::LOW_MORALE_EXPOSURE:
            return "🎟️";
        case EType::LOW_NEEDS:
            return "🥱";
        case EType::RELATION_CHANGE:
            return "🤝";
        case EType::SOCIAL_NETWORK_POST:
            return "📣";
        case EType::AGENDA:
            return "⏰";
        case EType::EVENT:
            return "🎉";
        case EType::END_CONTRACT:
            return "📜";
        case EType::NEWS:
            return "📰";
        case EType::MONEY:
            return "💰";
        case EType::SYSTEM_ALERT:
            return "💾";
        case EType::WARNING:
            return "⚠️";
        case EType::COMPANY:
            return "🏷️";
        case EType::BUFF:
            return "🚀";
        case EType::DEBUFF:
            return "🌧️";
        case EType::COLLAB_MODASET:
            return "👗";
    }
    return {};
}

// ---- Finding news that are shown.

bool UINotification::IsNotificationActive(EType type) const {
    const auto isOfType = [type](const Ref<UINotificationBox>& box) { return box && box->data.type == type; };
    return std::any_of(ActiveNotifications.begin(), ActiveNotifications.end(), isOfType) ||
           (manager && manager->IsQueued(type));
}
bool UINotification::IsNotificationActive(EType type, std::int64_t vidstar) const {
    return std::any_of(ActiveNotifications.begin(), ActiveNotifications.end(),
                       [=](const Ref<UINotificationBox>& box) {
                           return box && box->data.type == type && box->data.vidstar == vidstar;
                       });
}
bool UINotification::IsNotificationActive(EType type, std::string_view text) const {
    return std::any_of(ActiveNotifications.begin(), ActiveNotifications.end(),
                       [=](const Ref<UINotificationBox>& box) {
                           return box && box->data.type == type && box->data.des == text;
                       });
}
bool UINotification::IsOver(const Data& data) {
    const Ref<Engine> engine = Engine::Get();
    return data.until > 0 && engine && engine->current_day >= data.until;
}
// Whether there is room for more news: fewer than `mostShown` are unread, and fewer than
// `mostKept` are there in all.
bool UINotification::is_avaible_slot() const {
    int all = 0, unread = 0;
    for (const Ref<UINotificationBox>& box : ActiveNotifications)
        if (box && box->GetObject().IsActiveSelf()) ++all, unread += !box->WasRead();
    return unread < mostShown && all < mostKept;
}

// ---- The bell, behind which all news are folded but one.

void UINotification::Awake() {
    Listen(bell->clicked, [this] {
        // Close the round menu, because the news are out of sight while it is open.
        if (UICircularMenu* const menu = UISpawner::GetActiveMenu()) menu->OnHideMenu();
        if (InputEventManager::IsGamePadControlled) Open();  // the mouse opens it by pointing at it
    });
    ShowBell(0, false);
}

// Shows one piece of news at a time, and all of them while the list under the bell is open.
void UINotification::Update() {
    if (manager && manager->IsAside()) return;
    const bool isOpen = fold->IsOpen();
    // Keep news in place while the pointer is on them.
    if (fold->IsPointedAt() && !isOpen && !wasOpen_) return;
    const bool opensOrCloses = std::exchange(wasOpen_, isOpen) != isOpen;
    const float seconds = opensOrCloses ? 0 : Style::screenFades;
    const bool isOneLeaving = std::ranges::any_of(content->GetChildren(), [](const auto& child) {
        const auto* const box = child->template GetComponent<UINotificationBox>();
        return box && box->waitingfordestruction && !box->IsFolded();
    });
    int whole = isOneLeaving ? mostWhole : 0, folded = 0;  // show the next one when that one has gone
    bool isTrouble = false;
    for (const auto& child : content->GetChildren()) {
        auto* const box = child->GetComponent<UINotificationBox>();
        if (!box || box->waitingfordestruction) continue;
        const bool isWhole = !box->WasRead() && whole < mostWhole;
        whole += isWhole;
        box->Fold(!isWhole && !isOpen, seconds);
        if (isWhole || isOpen) box->StandWhole(Time::RealDelta());
        folded += !isWhole;
        isTrouble |= !isWhole && box->subjectDescription->kind == NewsKind::Trouble;
    }
    ShowBell(folded, isTrouble);
    const auto& navigator = GamepadGUIController::instance;
    if (navigator && navigator->IsPanelActive(&GetObject())) KeepFocusOnNews();
}

void UINotification::KeepFocusOnNews() const {
    const auto isThere = [](const SceneObject& object) {
        const auto* const box = object.GetComponent<UINotificationBox>();
        return box && !box->waitingfordestruction;
    };
    if (Focus::Get() && isThere(Focus::Get()->GetObject())) return;
    for (const auto& child : content->GetChildren())
        if (isThere(*child)) return Focus::Set(child->GetComponent<Notification>());
}

void UINotification::ShowBell(int folded, bool isTrouble) {
    if (!bell || !count || !key) return;  // the HUD is being removed
    bell->interactable = folded > 0;
    // Away from home, where no news are shown, the same key does something else.
    key->SetActive(GetObject().IsActive() && !ActiveNotifications.empty());
    count->count = folded;
    count->fill = isTrouble ? Style::red : Style::accent;
}

void UINotification::Open() {
    const auto& navigator = GamepadGUIController::instance;
    if (!navigator || ActiveNotifications.empty()) return;
    navigator->StartPanel(&GetObject(), [this] { Leave(); });
    Focus::ShowRing(true);
}
void UINotification::Leave() {
    if (const auto& navigator = GamepadGUIController::instance) navigator->EndPanel(&GetObject());
}

// ---- Showing and removing news.

void UINotification::Show(const Data& data) {
    if (Tutorial::IsRunning() || IsOver(data) ||
        (UIController::instance && !UIController::instance->pedoMostrarPopUps()))
        return UINotificationsManager::NoteRead(data);  // don't show it later, when it would be old
    SceneObject& object = World::Get().Instantiate(boxTemplate, content.Get());
    auto& box = object.NeedComponent<UINotificationBox>();
    box.Init(data);
    box.Fold(true, 0);  // hidden until its turn comes
    ActiveNotifications.emplace_back(box);
    if (data.type != EType::LEVEL_UP) SoundManager::playSound("notice");  // a new level has a fanfare
    // Put the new box below the boxes that stay on top, and above all others.
    int place = 0;
    for (const auto& child : content->GetChildren()) {
        const auto* const other = child->GetComponent<UINotificationBox>();
        if (other && other != &box && other->allwaysTop && !other->waitingfordestruction)
            ++place;
        else
            break;
    }
    object.SetIndex(place);
}

void UINotification::removeNotification(UINotificationBox& box) {
    std::erase_if(ActiveNotifications,
                  [&](const Ref<UINotificationBox>& one) { return !one || one == &box; });
    if (ActiveNotifications.empty()) Leave();
}
void UINotification::DisableAllActive(EType type, std::int64_t vidstar) {
    for (const Ref<UINotificationBox>& box : std::vector(ActiveNotifications))
        if (box && IsAbout(box->data, type, vidstar)) box->HideNotification(2);
}
// Makes room if there are too many news in all, but not while the player reads the list under the bell. News
// with an `UpdateCallback` stay, because they are still true, and would be told anew at once.
void UINotification::PutAwayOldest() {
    if (fold->IsOpen() || std::ssize(ActiveNotifications) < mostKept) return;
    const auto oldest = std::ranges::find_if(ActiveNotifications, [](const Ref<UINotificationBox>& box) {
        return box && box->WasRead() && box->data.row && !box->data.UpdateCallback;
    });
    if (oldest != ActiveNotifications.end()) (*oldest)->HideNotification(0);
}
void UINotification::HideAll() {
    for (const Ref<UINotificationBox>& box : std::vector(ActiveNotifications))
        if (box) box->HideNotification(0);
}
