#include "ui/fashion/closet/PlaceTabs.h"

#include <algorithm>

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT(PlaceTabs, height)

void PlaceTabs::Awake() {
    tabs_ = &GetObject().NeedComponent<Tabs>();
    Listen(tabs_->picked, [this](int) { picked.Raise(GetChosen()); });
}

void PlaceTabs::Fill(std::vector<ClothType> places, int sex, const WhyLocked& whyLocked) {
    places_ = std::move(places);
    std::erase_if(places_, [sex](ClothType place) { return ClothDAO::GetCloth(place, sex).empty(); });
    tabs_->chosen = -1;
    for (std::size_t i = 0; i < places_.size(); ++i) {
        Tab& tab = Need(i);
        const std::string name(NameOf(places_[i]));
        tab.text = LocaleManager::getLiteral("name_" + name);
        tab.icon = "wear_" + name;
        tab.tooltip = whyLocked(places_[i]);
        tab.isLocked = !tab.tooltip->empty();
        if (!tab.isLocked && tabs_->chosen < 0) tabs_->chosen = int(i);
        Tick(places_[i], false);
    }
}

Tab& PlaceTabs::Need(std::size_t place) {
    const auto& there = GetObject().GetChildren();
    SceneObject& object = place < there.size()
                              ? *there[place]
                              : World::Get().Instantiate("New_GUI/UICloset/PlaceTab", &GetObject());
    Tab& tab = object.NeedComponent<Tab>();
    tab.height = Length(height);
    return tab;
}

ClothType PlaceTabs::GetChosen() const {
    return places_.at(std::size_t(std::max(0, tabs_->chosen.Get())));
}

void PlaceTabs::Choose(ClothType place) {
    tabs_->Pick(int(std::ranges::find(places_, place) - places_.begin()));
}

void PlaceTabs::Tick(ClothType place, bool shown) {
    if (const auto found = std::ranges::find(places_, place); found != places_.end())
        Need(std::size_t(found - places_.begin())).GetObject().Need("Worn").SetActive(shown);
}

void PlaceTabs::Step(int by) {
    StepTab(*tabs_, by);
}
