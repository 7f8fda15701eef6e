// A place on the drawing desk: a workbench, room for one, or none yet.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class SceneObject;
class Stars;
class Tag;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}
class UIModaWorkshop;

class UIModaWorkShopSlots : public platform::Component {
public:
    void ShowContent(UIModaWorkshop& screen, const DAO::Moda_shop_data& workshop, bool canBeSold);
    void ShowAvailableToBuy(UIModaWorkshop& screen);
    void ShowDisabled(int deskLevel);  // the desk that has this place

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> moduleDisable, moduleToBuy, moduleEnable;
    platform::Ref<platform::Label> slotTitle, necessaryDeskText;
    platform::Ref<platform::Image> slotImage;
    platform::Ref<platform::Stars> starImages;
    platform::Ref<platform::Tag> upgrades;
    platform::Ref<platform::Button> sellButton, improveButton, BuyButton;
    void Awake() override;

private:
    void ShowOnly(const platform::SceneObject* module);
    platform::Ref<UIModaWorkshop> parent;
    const DAO::Moda_shop_data* workshop = nullptr;
};
