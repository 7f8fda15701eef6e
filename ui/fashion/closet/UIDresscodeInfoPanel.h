// The dress code of an event, and how much of it one wears.
//     <Use template="New_GUI/UICloset/DressCode"/>
#pragma once
#include <cstdint>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class Panel;
class SceneObject;
class Tag;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Event;
}  // namespace DAO

class UIDresscodeInfoPanel : public platform::Component {
public:
    using Clothes = std::vector<const DAO::Cloth_item*>;
    void Init(const DAO::Event* event, Clothes cloths);  // hidden without an event that has a dress code
    void InitDisabled() { Init(nullptr, {}); }
    bool IsVisible() const;
    void UpdateCloths(Clothes cloths);
    void UpdateDisplay() { ShowCounts(currentCloths_); }
    void PreviewCloths(const Clothes& outfit) { ShowCounts(outfit); }  // until UpdateDisplay
    static int GetNumberClothsWithCorrectStyle(int styleRequired, const Clothes& items);
    static int GetNumberClothsWithCorrectColor(std::int64_t colorRequired, const Clothes& items);

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> styleContainer, colorsContainer;
    platform::Ref<platform::Image> requiredStyleIcon;
    platform::Ref<platform::Label> requiredStyleText, requiredColorText;
    platform::Ref<platform::Panel> requiredColorIcon;
    platform::Ref<platform::Tag> numStyleText, numColorText;

private:
    void ShowCounts(const Clothes& outfit);
    void UpdateNumText(platform::Tag& tag, int count) const;

    const DAO::Event* myEvent_ = nullptr;  // none without a dress code
    Clothes currentCloths_;
};
