// A garment's colours, and the dyes for the one that is being changed. Nothing is dyed here: it only knows
// what the player would like.
#pragma once
#include <array>
#include <functional>
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class Panel;
class ScrollView;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}  // namespace DAO

class UIInkingWorkSpaceColourSelector : public platform::Component {
public:
    using Colors = std::array<std::string, 2>;  // names; empty: the garment's own

    void Init(const DAO::Cloth_item& cloth, std::function<void()> onChange);
    void FocusColours();
    void HideColourSelector();
    const DAO::Cloth_item* GetClothItem() const { return cloth_; }  // none while it is hidden
    const Colors& GetColors() const { return colors_; }
    bool AreClothColorsTheOriginals() const { return colors_ == baseColors_; }
    int GetInkingPrice() const;

    void OpenColourPickerPanel(int i);
    bool IsPickerOpen() const;
    void HidePicker();  // the focus goes back to the colour
    void ChangeColour(const std::string& name);

    // ---- Set by its template.
    platform::Ref<platform::Label> clothName;
    std::vector<platform::Ref<platform::Button>> colourButtons;
    std::vector<platform::Ref<platform::Panel>> colourImages;
    platform::Ref<platform::SceneObject> picker;
    platform::Ref<platform::ScrollView> anchorColours;
    std::string colourItem;  // the template of a dye

    void Awake() override;

private:
    const std::string& OwnColour(std::size_t i) const;
    const std::string& NameOfColour(std::size_t i) const;
    std::string CheckIfTheNewColourWasTheOriginal(std::size_t i, const std::string& colourName) const;
    void ShowColours();
    void AddDyes();

    const DAO::Cloth_item* cloth_ = nullptr;
    Colors colors_, baseColors_;
    std::size_t colour_ = 0;  // that is being changed
    std::function<void()> onChange_;
};
