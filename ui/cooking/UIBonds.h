// The wood on which a recipe's four places lie. Lines on it tell who gets on with whom, and with the cuisine
// in the middle.
#pragma once
#include <array>
#include <optional>

#include "platform/ui/widgets/Panel.h"

class UIBonds : public platform::Panel {
public:
    static constexpr std::size_t places = 4;
    using Bonds = std::array<std::optional<std::int64_t>, places>;  // above 0 is good; none: nothing to say
    // With the cuisine, and of each place with the next one around.
    void Show(const Bonds& cuisine, const Bonds& neighbours);

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    Bonds cuisine_, neighbours_;
};
