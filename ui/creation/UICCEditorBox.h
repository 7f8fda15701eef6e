// Shows one garment, or one choice, in a grid. The closet uses it too.
//     <Button width="100" height="100"><UICCEditorBox clothImage="Picture" selected="Mark"/> ... </Button>
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Control;
class Image;
class Panel;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}

class UICCEditorBox : public platform::Component {
public:
    using Action = std::function<void()>;

    void Fill(const DAO::Cloth_item* data, Action callback);  // none: a choice that is no garment
                                                              // Empty colours: its own.
    void ShowPicture(const DAO::Cloth_item& item, const std::string& color1, const std::string& color2 = {});
    void FillClothImages(const DAO::Cloth_item& item);  // its season, style and colours
    void SetLock(bool value);
    void SetSelected(bool value);  // it can't be chosen again then
    bool IsSelected() const { return isSelected_; }
    void OnButtonClicked();
    void SetPointerEnter(Action action) { pointerEnter = std::move(action); }
    void SetPointerExit(Action action) { pointerExit = std::move(action); }

    platform::Ref<platform::Control> button;  // none: its own
    platform::Ref<platform::Image> clothImage, SeasonIcon, StyleIcon;
    platform::Ref<platform::SceneObject> selected, goLock;
    platform::Ref<platform::SceneObject> nothing;  // shown for the garment that stands for none
    std::vector<platform::Ref<platform::Panel>> coloursImage;
    std::string colourNames;  // of those that FillClothImages shows: "Red, Blue"
    Action pointerEnter, pointerExit;

    void Awake() override;
    void Update() override;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
    void OnDisable() override;

private:
    void SetTried(bool value);
    Action callback;
    const DAO::Cloth_item* callback_data = nullptr;
    bool isSelected_ = false, isTried_ = false, hadFocus_ = false;
};
