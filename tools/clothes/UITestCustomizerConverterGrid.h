// Every garment of a list, side by side.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "tools/clothes/IUITestCustomizer.h"

namespace DAO {
struct Cloth_item;
}

class UITestCustomizerConverterGrid : public platform::Component, public IUITestCustomizer {
public:
    void OnBoxClick(UITestCustomizerConverterClothBox& box) override {}
    void LoadDataExcel() {}

    std::vector<DAO::Cloth_item*> allCloths;

    void Start() override;
};
