// Everything about the garment that the character in the test scene wears, and new ones like it.
#pragma once
#include <string_view>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}
class CharacterCustomizerTest;

class UIClothPropertiesEditor : public platform::Component {
public:
    platform::Routine InitEditor();
    void ClothItemChanged(DAO::Cloth_item* current_temp);
    void ChangeField(std::string_view field, std::string_view newvalue);
    void ChangeField(DAO::Cloth_item& item, std::string_view field, std::string_view newvalue);
    void UpdateCurrentClothAndStoreColors();
    void UpdateAvatarDescriptor();
    void SaveAll();
    void DeleteEntry();

    // ---- Something in the panel was changed.
    void availableChanged();
    void orderChanged();
    void titleChanged();
    void priceChanged();
    void sexChanged();
    void buyLocationChanged();
    void levelChanged();
    void style1Changed();
    void style2Changed();
    void seasonChanged();
    void brandChanged();
    void dresscodeChanged();
    void storeIconchanged();
    void prefabchanged();
    void texturechanged();
    void numcolorsChanged();
    void color1changed();
    void color2changed();
    void isbootChanged();

    // ---- Another garment on the character, or a new one in the catalogue
    void ButtonSexChange();
    void ButtonModelPrev();
    void ButtonModelNext();
    void ButtonVarPrev();
    void ButtonVarNext();
    void ButtonColorPrev();
    void ButtonColorNext();
    void ButtonModelPlus();
    void ButtonVarPlus();
    void ButtonColorPlus();

    DAO::Link<DAO::Cloth_item> current;

    // ---- Set by its template.
    platform::Ref<CharacterCustomizerTest> cctest;

    void Update() override;
};
