// One game, song, recipe or outfit on a shelf. Beside the options of a video it has no buttons.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "platform/scene/Component.h"
#include "simulation/shops/ThingToSell.h"

namespace platform {
class Button;
class Image;
class Label;
class Stars;
class Tag;
class Widget;
}  // namespace platform
class UICollectionShelf;

class UICollectionItemBox : public platform::Component {
public:
    void Init(UICollectionShelf& shelf, std::int64_t itemId);
    std::int64_t GetItemId() const { return itemId_; }
    bool IsChosen() const;

    virtual void OnOK();  // on to the options
    virtual void OpenSellMenu();
    void CloseScreen();

    // ---- Set by its template.
    platform::Ref<platform::Widget> sleeve;  // the cover in its frame: it lifts when it is chosen
    platform::Ref<platform::Image> caratula;
    platform::Ref<platform::Stars> stars;
    platform::Ref<platform::Tag> trend;
    platform::Ref<platform::Button> botonCrear, sellButton;
    platform::Ref<platform::SceneObject> buttons,
        encargoSignObject;  // the second: somebody asked for a video of it

    void Awake() override;
    void Update() override;
    void OnPointerEnter(platform::PointerEvent&) override { isHovered_ = true; }
    void OnPointerExit(platform::PointerEvent&) override { isHovered_ = false; }
    void OnPointerClick(platform::PointerEvent& event) override;
    void OnDisable() override { isHovered_ = false; }

protected:
    using CoverReceiver = std::function<void(std::shared_ptr<platform::Picture>)>;
    virtual void ShowItem() {}                           // what never changes: once for each item
    virtual void InitializePhoto(CoverReceiver show) {}  // asks for its cover
    virtual void Refresh() {}                            // the rest, each time it is shown
    virtual SellType GetSellType() const { return SellType::None; }
    bool HasButtons() const;

    platform::Ref<UICollectionShelf> parent;

private:
    std::int64_t itemId_ = 0;
    bool isHovered_ = false, isLifted_ = false;
};
