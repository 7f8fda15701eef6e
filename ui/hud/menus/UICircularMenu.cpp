#include "ui/hud/menus/UICircularMenu.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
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

// The picture in the middle, by the class of what was clicked; the first that fits.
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

// Where an option begins, as seen from the middle: along a circle.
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
    for (const MenuData& item : items) {
        if (int(pills_.size()) == mostItems) break;
        MenuPill& pill = options->GetObject().AddChild(Join(item.id)).AddComponent<MenuPill>();
        pill.text = item.title;
        pill.icon = item.icon;
        pill.whyNot = item.whyNot;
        pill.interactable = item.interactable;
        clicks_.push_back(pill.clicked.Subscribe([this, id = item.id] { ItemClicked(id); }));
        pills_.emplace_back(pill);
    }
    Arrange(place, room);
    const auto first =
        std::find_if(pills_.begin(), pills_.end(), [](const auto& pill) { return pill->interactable.Get(); });
    if (const auto& navigator = GamepadGUIController::instance; navigator && first != pills_.end())
        navigator->SetFirstItem(first->Get());
    SoundManager::playSound("show_popup");
}

// The first half stands at the right, from top to bottom, the others at the left. Close to a side of the
// room, all turn away from it: the menu would open far from the click.
int UICircularMenu::CountAtRight(vec2 place, const Rect& room) const {
    constexpr float closest = 46, far = 200;
    const int all = int(pills_.size());
    float widest = 0;
    for (const Ref<MenuPill>& pill : pills_) widest = std::max(widest, pill->GetSize().x);
    if (float(all) * closest > room.height) return (all + 1) / 2;
    if (place.x - inner - widest < room.x - far) return all;
    return place.x + inner + widest > room.Right() + far ? 0 : (all + 1) / 2;
}

void UICircularMenu::Arrange(vec2 place, const Rect& room) {
    const int right = CountAtRight(place, room);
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
    const vec2 first = vec2(room.x, room.y) - least, last = vec2(room.Right(), room.Bottom()) - most;
    GetObject().NeedComponent<Widget>().offset = glm::clamp(place, first, glm::max(first, last));

    for (int i = 0; i < int(pills_.size()); ++i) {
        const Ref<MenuPill> pill = pills_[std::size_t(i)];
        const vec2 to = places[std::size_t(i)], from(-pill->GetSize().x / 2, -MenuPill::height / 2);
        pill->offset = from;
        pill->alpha = 0;
        pill->GetTweens().Start(Style::menuFlies, Ease::OutBack,
                                [pill, from, to](float t) {
                                    pill->offset = from + (to - from) * t;
                                    pill->alpha = std::clamp(t * 1.5f, 0.f, 1.f);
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
}

// Only the first choice counts.
void UICircularMenu::ItemClicked(int id) {
    const OnItemClicked call = std::exchange(callback_, {});
    if (!call) return;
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
    if (Tutorial::IsRunning() && HasOption()) return;  // the player must choose
    StartRoutine(_RemoveCircularMenu());
}
