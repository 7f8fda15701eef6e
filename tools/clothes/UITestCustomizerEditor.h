// The catalogue of clothes: filter it, and change what a garment costs, is called and looks like.
#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "tools/clothes/IUITestCustomizer.h"

namespace DAO {
struct Cloth_color;
struct Cloth_item;
struct Moda_brand;
}  // namespace DAO

class UITestCustomizerEditor : public platform::Component, public IUITestCustomizer {
public:
    void OnBoxClick(UITestCustomizerConverterClothBox& box) override;
    void LoadDataExcel();

    // ---- Filters: the position in each list; 0 is all.
    void OnFilterChanged_Sex(int index);
    void OnFilterChanged_ClothType(int index);
    void OnFilterChanged_Style(int index);
    void OnFilterChanged_Brand(int index);
    void OnFilterChanged_FamilyColor(int index);
    void OnUpdateListButton();
    platform::Routine ShowBoxes();
    void UpdateListFilters();

    // ---- The selected garment
    void OnDataChange_Title(std::string_view value);
    void OnDataChange_Price(std::string_view value);
    void OnDataChange_Order(std::string_view value);
    void OnDataChange_InEditor(std::string_view value);
    void OnDataChange_NumEditable_Colors(std::string_view value);
    void OnDataChange_Season(int index);
    void OnDataChange_Style1(int index);
    void OnDataChange_Brand(int index);
    void OnDataChange_Color1(int index);
    void OnDataChange_Color2(int index);
    void ChangeField(std::string_view field, std::string_view newvalue);
    void OnDeleteClothButton();
    void OnSaveAllButton();

    void ShowConfirmation(std::string_view text, std::function<void(bool)> callback);
    void OnConfirmationBoxYes();
    void OnConfirmationBoxNo();

    std::vector<DAO::Cloth_item*> AllCloths, selectedCloths;
    std::vector<const DAO::Cloth_color*> AllColors;
    std::vector<std::string> FamilyColors, fieldNamesCloth;
    std::vector<const DAO::Moda_brand*> AllBrands;
    int filterSex = 1, filterClothType = 1, filterStyle = 0, filterBrand = 0, filterFamilyColor = 0;

    void Start() override;
};
