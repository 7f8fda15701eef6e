// Whoever wants to know which garment was clicked.
#pragma once

class UITestCustomizerConverterClothBox;

class IUITestCustomizer {
public:
    virtual ~IUITestCustomizer() = default;
    virtual void OnBoxClick(UITestCustomizerConverterClothBox& box) = 0;
};
