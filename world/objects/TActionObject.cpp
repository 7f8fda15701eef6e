#include "world/objects/TActionObject.h"

#include "characters/camera/OutlineObject.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Icons.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TActionObject, TObject, trStart, goCameraWhenUsed, canDoClick)

void TActionObject::Start() {
    if (HasOutline() && !GetObject().GetComponent<OutlineObject>()) GetObject().AddComponent<OutlineObject>();
}

// While a thing is only asked for its options, they go here instead of into a new menu.
static std::vector<MenuData>* asked = nullptr;

std::vector<MenuData> TActionObject::OptionsNow() {
    struct Asking {
        std::vector<MenuData> options;
        Asking() { asked = &options; }
        ~Asking() { asked = nullptr; }
    } asking;
    ClickedObject(GetObject().GetPosition());
    return std::move(asking.options);
}

void TActionObject::ClickedObject(platform::vec3) {
    if (!asked) Ui::CloseMenus();
}
void TActionObject::NotClickedObject() {
    Ui::CloseMenus();
}
void TActionObject::OnActionClicked(int) {
    NotClickedObject();
}

bool TActionObject::CheckOutline() const {
    return canDoClick && IsPlayerFree();
}
bool TActionObject::IsPlayerFree() {
    const auto engine = Engine::Get();
    return engine && engine->IsSelectedVidstarInteractable();
}

void TActionObject::SetName(std::string_view key) {
    literalName = LocaleManager::getLiteral(key);
}

bool TActionObject::BeginMenu() {
    if (!IsPlayerFree()) return false;
    if (!asked) Ui::CloseMenus();
    return canDoClick;
}
void TActionObject::HideArrow() {
    if (!asked) Ui::HideArrow();
}
MenuData TActionObject::Option(std::string_view key, int action, bool enabled) {
    MenuData option(LocaleManager::getLiteral(key), action, enabled);
    if (platform::Icons::HasThing(key)) option.icon = key;
    return option;
}
MenuData TActionObject::PaidOption(std::string_view key, int action, float price) {
    const float money = Engine::Get()->Money();
    MenuData option =
        Option(key, action)
            .Unless(RefuseIf(money < price, "refused_money", LocaleManager::formatMoney(money, 0)));
    option.title = HouseRules::WithPrice(key, price);
    return option;
}
void TActionObject::OpenMenu(platform::vec3 point, std::vector<MenuData> options, const Refusal& ofAll) {
    if (options.empty() || !canDoClick) return;
    if (ofAll)
        for (MenuData& option : options) option = option.Unless(ofAll);
    if (asked) return void(*asked = std::move(options));
    Ui::CreateMenu(
        point, options,
        [self = platform::Ref<TActionObject>(this)](int action) {
            if (self) self->OnActionClicked(action);
        },
        platform::Ref<TObject>(this),
        [self = platform::Ref<TActionObject>(this)] {
            return self ? self->OptionsNow() : std::vector<MenuData>();
        });
}
