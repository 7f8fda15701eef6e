#include "ui/hud/menus/UICircularMenu.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Icon.h"
#include "services/interface/Tutorial.h"
#include "services/sound/SoundManager.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "world/objects/TObject.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

COMPONENT(UICircularMenu, options, imageCenter, originalButtonCentre)

namespace {

// The picture in the middle of the menu, by the class of the clicked thing. The first match counts.
constexpr std::pair<std::string_view, std::string_view> pictures[] = {
    {"TBed", "bed"},
    {"TShelvesBooks", "book"},
    {"TComputer", "computer"},
    {"TDoor", "door"},
    {"TEventExiter", "door"},
    {"TClothCloset", "clothes"},
    {"TTelevision", "television"},
    {"TBoxGift", "gift"},
    {"TCollectionGames", "gaming"},
    {"TRecreativa", "arcade"},
    {"TCollectionConsoles", "console"},
    {"TGenericConsole", "console"},
    {"TMovieSeat", "cinema"},
    {"TFreezer", "fridge"},
    {"TPoseFor", "photo"},
    {"TPlayer", "person"},
    {"TStairs", "stairs"},
    {"TBasicPCBuyer", "shop"},
    {"TGenericInstrument", "music"},
    {"TMusicShelf", "songs"},
    {"TChefDesk", "cooking"},
    {"TWorktop", "cooking"},
    {"TReceiptShelf", "recipes"},
    {"TGenericUtensilio", "utensil"},
    {"TWhiteBoard", "goal"},
    {"TChangeDecoration", "goal"},
    {"TModaDesk", "sewing"},
    {"TModaSetShelf", "fashion"},
};

std::string_view PictureOf(const TObject* owner) {
    if (!owner) return {};
    const auto* const person = dynamic_cast<const TPlayer*>(owner);
    if (person && person->targetPlayer && person->targetPlayer->seller) return "shop";
    for (const auto& [className, picture] : pictures)
        if (HudRules::IsA(*owner, className)) return picture;
    return {};
}

constexpr float inner = 110, nearest = 40;

// Returns how far from the menu's middle an option at this height begins, so that the options form a ring.
float InnerEnd(float y) {
    return std::max(nearest, std::sqrt(std::max(inner * inner - y * y, 0.f)));
}

}  // namespace

void UICircularMenu::Awake() {
    Listen(originalButtonCentre->clicked, [this] { OnHideMenu(); });
}

void UICircularMenu::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnCancelContextual, [this] { OnHideMenu(); });
    GamepadGUIController::Open(*this, [this] { OnHideMenu(); });
}
void UICircularMenu::OnDisable() {
    if (const auto& navigator = GamepadGUIController::instance) navigator->EndPanel(&GetObject());
}

void UICircularMenu::Create(vec2 place, const Rect& room, const std::vector<MenuData>& items,
                            OnItemClicked callback, Ref<TObject> owner, std::string_view icon) {
    Release();
    queEs = owner;
    callback_ = std::move(callback);
    const std::string_view picture = icon.empty() ? PictureOf(owner.Get()) : icon;
    imageCenter->alpha = picture.empty() ? 0 : 1;
    if (!picture.empty()) imageCenter->icon = std::string(picture);
    place_ = GetObject().NeedComponent<Widget>().offset = place;
    room_ = room;
    ShowOptions(items);
    FocusFirst();
    Pointer::EndClicks(Pointer::slowDoubleClick);  // so that a double click doesn't also hit the middle
    SoundManager::playSound("show_popup");
}

void UICircularMenu::FocusFirst() {
    const auto first =
        std::ranges::find_if(pills_, [](const auto& pill) { return pill->interactable.Get(); });
    if (const auto& navigator = GamepadGUIController::instance; navigator && first != pills_.end())
        navigator->SetFirstItem(first->Get());
}

// An option that was shown before keeps its widget, so that it doesn't lose the pointer or the focus.
void UICircularMenu::ShowOptions(const std::vector<MenuData>& items) {
    items_ = items;
    clicks_.clear();
    std::vector<Ref<MenuPill>> before = std::exchange(pills_, {});
    for (const MenuData& item : items) {
        if (int(pills_.size()) == mostItems) break;
        const std::string name = Join(item.id);
        const auto known = std::ranges::find_if(
            before, [&](const auto& pill) { return pill && pill->GetObject().name == name; });
        Ref<MenuPill> pill = known != before.end() ? std::exchange(*known, nullptr) : nullptr;
        if (!pill) {
            pill = options->GetObject().AddChild(name).AddComponent<MenuPill>();
            pill->alpha = 0;
        }
        pill->text = item.title;
        pill->icon = item.icon;
        pill->note = item.note;
        pill->interactable = item.interactable;
        clicks_.push_back(pill->clicked.Subscribe([this, id = item.id] { ItemClicked(id); }));
        pills_.push_back(pill);
    }
    for (const auto& pill : before)
        if (pill) pill->GetObject().Destroy();
    Arrange();
}

void UICircularMenu::Follow(std::function<std::vector<MenuData>()> now) {
    now_ = std::move(now);
    StartRoutine(StayTrue());
}

Routine UICircularMenu::StayTrue() {
    constexpr float period = .75f;  // real seconds; by then all options have flown to their places
    while (true) {
        nextLook_ = period;
        co_await Until([this] { return (nextLook_ -= Time::RealDelta()) <= 0; });
        if (!callback_) co_return;  // something was chosen
        const std::vector<MenuData> items = now_();
        if (items.empty()) break;
        if (items == items_) continue;
        ShowOptions(items);
        co_await NextFrame();
        if (!Focus::Get()) FocusFirst();  // the option that had the focus is gone
    }
    co_await _RemoveCircularMenu();
}

// Returns how many options stand at the right of the middle: usually half of them. If the options have room
// in one column, all of them stand at the right near the left edge, and none near the right edge.
int UICircularMenu::CountAtRight() const {
    constexpr float closest = 46;
    // If the menu moved farther into the room than this, an option would come under the pointer.
    const float farthest = imageCenter->GetSize().x / 2;
    const int all = int(pills_.size());
    float widest = 0;
    for (const Ref<MenuPill>& pill : pills_) widest = std::max(widest, pill->GetSize().x);
    if (float(all) * closest > room_.height) return (all + 1) / 2;
    if (place_.x - inner - widest < room_.x - farthest) return all;
    return place_.x + inner + widest > room_.Right() + farthest ? 0 : (all + 1) / 2;
}

void UICircularMenu::Arrange() {
    const int right = CountAtRight();
    const float row = std::max(right, int(pills_.size()) - right) > 5 ? 46 : 56;
    std::vector<vec2> places;
    const vec2 medallion = imageCenter->GetSize() / 2.f;
    vec2 least = -medallion, most = medallion;
    for (int i = 0; i < int(pills_.size()); ++i) {
        MenuPill& pill = *pills_[std::size_t(i)];
        const bool isLeft = i >= right;
        const int at = isLeft ? i - right : i, count = isLeft ? int(pills_.size()) - right : right;
        pill.isLeft = isLeft;
        const float y = (float(at) - float(count - 1) / 2) * row, x = InnerEnd(y), width = pill.GetSize().x;
        places.emplace_back(isLeft ? -x - width : x, y - MenuPill::height / 2);
        least = glm::min(least, places.back());
        most = glm::max(most, places.back() + vec2(width, MenuPill::height));
    }
    const vec2 first = vec2(room_.x, room_.y) - least, last = vec2(room_.Right(), room_.Bottom()) - most;
    auto& offset = GetObject().NeedComponent<Widget>().offset;
    offset = glm::clamp(offset.Get(), first, glm::max(first, last));

    for (int i = 0; i < int(pills_.size()); ++i) {
        const Ref<MenuPill> pill = pills_[std::size_t(i)];
        const vec2 to = places[std::size_t(i)];
        if (pill->alpha == 0) {  // a new option flies out of the middle
            pill->offset = vec2(-pill->GetSize().x, -MenuPill::height) / 2.f;
        } else if (pill->offset->y == to.y) {
            pill->offset = to;
            continue;
        }
        const vec2 from = pill->offset;
        pill->GetTweens().Start(Style::menuFlies, Ease::OutBack,
                                [pill, from, to](float t) {
                                    pill->offset = from + (to - from) * t;
                                    pill->alpha = std::clamp(t * 1.5f, pill->alpha.Get(), 1.f);
                                },
                                {}, {Style::menuStep * float(i), true});
    }
}

void UICircularMenu::Release() {
    clicks_.clear();
    for (const auto& pill : pills_)
        if (pill) pill->GetObject().Destroy();
    pills_.clear();
    queEs = nullptr;
    callback_ = {};
    now_ = {};
}

// Compares the title, too, because the same id may stand for another meal or topic by now.
bool UICircularMenu::IsStillOffered(int id) const {
    if (!now_) return true;
    const std::vector<MenuData> offered = now_();
    const auto option = std::ranges::find(offered, id, &MenuData::id),
               shown = std::ranges::find(items_, id, &MenuData::id);
    return option != offered.end() && option->interactable && shown != items_.end() &&
           option->title == shown->title;
}

// Calls the callback only once, so that only the first choice counts.
void UICircularMenu::ItemClicked(int id) {
    if (!callback_) return;
    Pointer::EndClicks();
    if (!IsStillOffered(id)) {
        nextLook_ = 0;  // show at once what is offered now, because that says why the click did nothing
        return;
    }
    const OnItemClicked call = std::exchange(callback_, {});
    StartRoutine(_RemoveCircularMenu());
    call(id);
}

Routine UICircularMenu::_RemoveCircularMenu() {
    co_await NextFrame();
    Focus::Set(nullptr);
    UISpawner::RemoveMenu(-1);
}

bool UICircularMenu::HasOption() const {
    return std::any_of(pills_.begin(), pills_.end(),
                       [](const auto& pill) { return pill && pill->interactable; });
}

bool UICircularMenu::HasWordsAt(const Rect& place) const {
    return std::ranges::any_of(pills_,
                               [&](const auto& pill) { return pill && pill->GetRect().Overlaps(place); });
}

void UICircularMenu::OnHideMenu() {
    const auto& screens = UIController::instance;
    if (screens &&
        (screens->IsTherePopupVisible() || screens->IsThereScreenVisible() || screens->IsMiniGameVisible()))
        return;
    if (Tutorial::IsRunning() && HasOption()) return;  // in a lesson, the player must choose an option
    StartRoutine(_RemoveCircularMenu());
}
