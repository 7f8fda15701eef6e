// Every garment of the catalogue, side by side.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "tools/clothes/IUITestCustomizer.h"

namespace DAO {
struct Cloth_item;
}

class UITestCustomizerConverterGrid : public platform::Component, public IUITestCustomizer {
public:
    // Init needs a parent to report clicks to; here a click changes nothing.
    void OnBoxClick(UITestCustomizerConverterClothBox&) override {}

    // ShowAll walks this vector across many frames, so it must not be changed while that routine
    // runs.
    std::vector<DAO::Cloth_item*> allCloths;
    std::string clothBoxBase;  // a template

    void Start() override;

private:
    platform::Routine ShowAll();
};
