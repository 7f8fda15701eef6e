#include "services/utilities/UtilsColor.h"

#include "platform/core/Unbuilt.h"
#include "platform/ui/widgets/Label.h"

void UtilsColor::RGBToHSV(platform::Colour rgbColor, float& H, float& S, float& V) {
    UNBUILT;
}
platform::Colour UtilsColor::HSVToRGB(float H, float S, float V) {
    return UNBUILT;
}
void UtilsColor::SetPriceAndColor(platform::Label& textPrice, float price) {
    UNBUILT;
}
