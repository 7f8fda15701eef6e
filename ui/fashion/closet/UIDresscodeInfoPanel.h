// The dress code of an event, and how much of it one wears.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Event;
}  // namespace DAO

class UIDresscodeInfoPanel : public platform::Component {
public:
    using Clothes = std::vector<DAO::Cloth_item*>;
    void Init(DAO::Event* event, const Clothes* cloths);  // hidden without an event that has a dress code
    void InitDisabled();
    bool IsVisible() const;
    void UpdateCloths(const Clothes& cloths);
    void UpdateDisplay();
    void PreviewCloths(const Clothes& items);  // as if they were put on
    void ClearPreviewCloth() { UpdateDisplay(); }
    int GetNumberClothsWithCorrectStyle(int styleRequired, const Clothes& items) const;
    int GetNumberClothsWithCorrectColor(std::int64_t colorRequired, const Clothes& items) const;
    void UpdateNumText(platform::Ref<platform::Label> text, int currentValue);
};
