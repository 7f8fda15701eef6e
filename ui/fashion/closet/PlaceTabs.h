// Tabs for the places on the body: locked where there is nothing to choose, ticked where something is worn.
//     <Tabs name="Places" layout="Column"><PlaceTabs height="42"/></Tabs>
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Tab;
class Tabs;
}  // namespace platform
enum class ClothType : int;

class PlaceTabs : public platform::Component {
public:
    using WhyLocked = std::function<std::string(ClothType place)>;  // empty: it is open

    platform::Event<ClothType> picked;  // by the player
    // Chooses the first open one. Places for which nobody makes anything are left out.
    void Fill(std::vector<ClothType> places, int sex, const WhyLocked& whyLocked);
    ClothType GetChosen() const;
    void Choose(ClothType place);  // as the player does
    void Tick(ClothType place, bool shown);
    void Step(int by);  // as Q, E and the gamepad's shoulder buttons do

    float height = 54;  // of each
    void Awake() override;

private:
    platform::Tab& Need(std::size_t place);
    std::vector<ClothType> places_;
    platform::Ref<platform::Tabs> tabs_;
};
