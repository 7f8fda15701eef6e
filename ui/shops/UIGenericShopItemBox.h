// One thing that a shop sells. Its price is its button.
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class Panel;
class Picture;
class Stars;
class Tag;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}  // namespace DAO
enum class PuchaseState : int;

class UIGenericShopItemBox : public platform::Component {
public:
    ENUM_IN_CLASS(itemState, int, normal, selected, owned)
    using OnPurchaseCallback = std::function<void(UIGenericShopItemBox&)>;

    float price = 0;
    OnPurchaseCallback callbackPurchase;

    void Show(std::string name, std::shared_ptr<platform::Picture> picture);
    void ShowGarment(const DAO::Cloth_item& cloth, int percentOff);
    void SetPrice(float price);
    void UpdatePrice();
    virtual void ChangeState(itemState state);
    void ShowOnItsWay(bool isOnItsWay);
    void ShowPurchase(PuchaseState state, bool isLent = false);  // what is lent isn't the player's
    // With a tool or an instrument: does a better one have its place? Which one leaves for it?
    void ShowPurchaseOfTool(PuchaseState state, bool hasBetter, const std::string& leaves);
    void ShowQuality(int stars, int most, int renderPoints);
    void UpdateAlreadyOwned(int owned, int max);  // no more can be bought at `max`
    void setPowerArrows(int pos, float value);    // 0: against hunger; else: energy
    void Require(std::string what);               // it can't be bought before that; empty: nothing is lacking
    void ButtonPressed();

    // ---- Set by its template. Stars and tags show once they are given something.
    platform::Ref<platform::Panel> imageBackground;
    platform::Ref<platform::Image> imageItem;
    platform::Ref<platform::Label> title;
    platform::Ref<platform::Button> button;
    platform::Ref<platform::Stars> starsQuality;
    platform::Ref<platform::Tag> note, renderPoints, ownedNumber, hungryText, energyText, style, discount,
        requirement;
    platform::Ref<platform::Panel> ClothColour1;  // a garment's

    void OnEnable() override;

private:
    itemState state_ = itemState::normal;
    bool isReplaced_ = false, isLent_ = false;
    std::string lacks_;  // why it can't be bought now
    double shownAt_ = 0;
};
