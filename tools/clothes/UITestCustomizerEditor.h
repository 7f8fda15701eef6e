// The catalogue of clothes: filter it, and change what a garment costs, is called and looks like.
#pragma once
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "tools/clothes/IUITestCustomizer.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Cloth_item;
}
namespace platform {
class Button;
class DropDown;
class Label;
}  // namespace platform
class ClothRowPanel;
class UIConfirmation;

class UITestCustomizerEditor : public platform::Component, public IUITestCustomizer {
public:
    using List = platform::Ref<platform::DropDown>;
    using Push = platform::Ref<platform::Button>;

    void OnBoxClick(UITestCustomizerConverterClothBox& box) override;
    void OnUpdateListButton();
    platform::Routine ShowBoxes();
    void UpdateListFilters();
    void OnDeleteClothButton();
    void OnSaveAllButton();

    std::vector<DAO::Cloth_item*> selectedCloths;  // that passed the filters

    // ---- Set by its template.
    Node gridContainer;
    List dropdownSex, dropdownClothType, dropdownStyle, dropdownBrand, dropdownFamilyColor;
    Push buttonUpdateListFilters, buttonDeleteAll, buttonSaveAll;
    platform::Ref<platform::Label> textClothId;
    platform::Ref<ClothRowPanel> panel;
    platform::Ref<UIConfirmation> uiconfirmPanel;
    std::string clothBoxBase;  // a template

    void Start() override;

private:
    UITestCustomizerConverterClothBox& GetBox();
    void Select(UITestCustomizerConverterClothBox* box);

    std::vector<platform::Ref<UITestCustomizerConverterClothBox>> boxes_;  // some are hidden
    platform::Ref<UITestCustomizerConverterClothBox> selectedClothBox;
    std::vector<std::string> FamilyColors;
    platform::Routines::Id listing_ = 0;
};
