// Things to wish for, of which only some can be chosen. Where it is one, the newest counts.
//     <Widget layout="Row"><UIModaSetCollabCreation_ToggleGroup MaxAllowedSelection="2"/></Widget>
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Picture;
}
class UIModaSetCollabCreation_TogglePair;

class UIModaSetCollabCreation_ToggleGroup : public platform::Component {
public:
    struct Wish {
        int value;
        std::string text, icon;
        std::shared_ptr<platform::Picture> picture = {};
    };
    void Init(const std::vector<Wish>& wishes, std::function<void()> valueChanged);
    std::vector<int> GetSelectedValues() const;

    int MaxAllowedSelection = 1;

private:
    void OnChildChange(UIModaSetCollabCreation_TogglePair& pair);
    std::vector<platform::Ref<UIModaSetCollabCreation_TogglePair>> toggles_;
    std::function<void()> valueChanged_;
};
