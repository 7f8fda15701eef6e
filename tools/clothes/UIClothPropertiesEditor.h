// Everything about the garment that the character in the test scene wears, and new ones like it.
#pragma once
#include <functional>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Cloth_item;
}
namespace platform {
class Button;
class DropDown;
class Label;
}  // namespace platform
class CharacterCustomizerTest;
class ClothRowPanel;
class UIClothImage;
class UIConfirmation;
enum class ClothType : int;

class UIClothPropertiesEditor : public platform::Component {
public:
    void ClothItemChanged(DAO::Cloth_item* current_temp);  // what is worn now, or none
    void UpdateCurrentClothAndStoreColors();
    void SaveAll();
    void DeleteEntry();
    ClothType GetSelection() const;

    // ---- New garments in the catalogue; the last two are like the worn one.
    void ButtonModelPlus();
    void ButtonVarPlus();
    void ButtonColorPlus();

    // ---- Set by its template.
    platform::Ref<CharacterCustomizerTest> cctest;
    platform::Ref<platform::DropDown> dropdownSelection;
    platform::Ref<ClothRowPanel> panel;
    platform::Ref<UIClothImage> imageStore;
    platform::Ref<platform::Label> IDText;
    platform::Ref<UIConfirmation> uiconfirm;
    platform::Ref<platform::Button> buttonDelete;
    Node steps;  // its buttons are named as what they do
    Node goPlusVar, goPlusColor;

    void Start() override;

private:
    void Step(std::function<void()> change);
    DAO::Cloth_item& AddLike(const DAO::Cloth_item* worn);
    void PutOn(DAO::Cloth_item& added);
};
