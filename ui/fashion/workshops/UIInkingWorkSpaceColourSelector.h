// Which of a garment's two colours to change.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Cloth_color;
struct Cloth_item;
struct Cloth_owned;
}  // namespace DAO
class UIInkingWorkSpace;

class UIInkingWorkSpaceColourSelector : public platform::Component {
public:
    DAO::Cloth_item* GetClothItem() const { return tempClothItem; }
    DAO::Cloth_owned* GetClothOwned() const { return tempClothOwned; }
    void Init(UIInkingWorkSpace& parent, DAO::Cloth_item& cloth, DAO::Cloth_owned& clothOwned);
    void DefaultScreen();
    void SetClothPointersToNull();
    void SetLockButton(bool locked, platform::Ref<platform::Button> button,
                       platform::Ref<platform::SceneObject> lockingPannel);
    void OpenColourPickerPanel(int i);
    void ChangeColour(const DAO::Cloth_color& colorDB);
    std::string CheckIfTheNewColourWasTheOriginal(const std::string& colourName) const;
    bool AreClothColorsTheOriginals() const;
    int GetInkingPrice() const;
    void ResetCloth();
    void HideColourSelector();
    void ResetCursor();
    void ApplyInkingToCloth();

private:
    DAO::Cloth_item* tempClothItem = nullptr;
    DAO::Cloth_owned* tempClothOwned = nullptr;  // the row itself: the preview writes into it
};
