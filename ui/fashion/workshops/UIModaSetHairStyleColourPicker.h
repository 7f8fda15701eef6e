// The hair colours.
#pragma once
#include <cstdint>
#include <string>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_color;
}  // namespace DAO
class UIModaHairStyleWorkSpace;
class UIModaWorkSpaceItemHairColour;

class UIModaSetHairStyleColourPicker : public platform::Component {
public:
    void Init(UIModaHairStyleWorkSpace& manager);
    void SetDefaultValues();
    bool IsColorsOpened() const;
    void CreateColor(const DAO::Cloth_color& colour, bool isAvailable, std::string requirement);
    void AddColor(UIModaWorkSpaceItemHairColour& item);
    void RemoveColor(std::int64_t id);
    void ResetColors();
    void SetChosenColor(const DAO::Cloth_color& colour);
    void Hide();
    void DisableBoxInAnimator();
};
