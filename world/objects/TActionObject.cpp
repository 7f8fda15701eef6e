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

std::vector<MenuData> TActionObject::OptionsNow() {
    return canDoClick ? Offer() : std::vector<MenuData>();
}

void TActionObject::ClickedObject(platform::vec3 point) {
    Ui::CloseMenus();
    const std::vector<MenuData> options = OptionsNow();
    if (options.empty()) return;
    Ui::HideArrow();
    const platform::Ref<TActionObject> self = this;
    Ui::CreateMenu(
        point, options,
        [self](int action) {
            if (self) self->OnActionClicked(action);
        },
        platform::Ref<TObject>(this), [self] { return self ? self->OptionsNow() : std::vector<MenuData>(); });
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
MenuData TActionObject::LongOption(std::string_view key, int action, float days) {
    constexpr float halfAnHour = .5f / 24;  // added because the text leaves out what isn't a whole hour
    MenuData option = Option(key, action);
    option.note =
        LocaleManager::getLiteral("option_takes", "time", LocaleManager::formatTimeLeft(days + halfAnHour));
    return option;
}
std::vector<MenuData> TActionObject::AllUnless(const Refusal& refusal, std::vector<MenuData> options) {
    if (refusal)
        for (MenuData& option : options) option = option.Unless(refusal);
    return options;
}
