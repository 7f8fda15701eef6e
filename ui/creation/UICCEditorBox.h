// Shows one garment, or one choice, in a grid. The closet uses it too.
#pragma once
#include <functional>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Control;
struct PointerEvent;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UIClothHover;
class UIClothImage;

class UICCEditorBox : public platform::Component {
public:
    using Action = std::function<void()>;
    using OnClick = Action;

    // `equipped` are the clothes that the hover card compares with.
    void Fill(const DAO::Cloth_item* data, OnClick callback,
              const std::vector<const DAO::Cloth_item*>& equipped = {});
    void FillClothImages(const DAO::Cloth_item& item);  // season, style, colours
    void SetLock(bool value);
    void OnButtonClicked();
    void SetPointerEnter(Action action);
    void SetPointerExit(Action action);

    platform::Ref<UIClothImage> clothImage;
    platform::Ref<UIClothHover> hover;
    platform::Ref<platform::Control> button;
    platform::Ref<platform::SceneObject> selected, goLock;
    Action pointerEnter, pointerExit;

    void Start() override;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
    void OnDisable() override;

private:
    OnClick callback;
    const DAO::Cloth_item* callback_data = nullptr;
};
