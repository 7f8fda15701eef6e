// Which picture stands for which thing, the same on every screen: assets/ui/emoji.txt. Glyphs (assets/ui/
// glyphs.txt) are for what one can do and for states.
//     <Icon name="money"/>   <Button icon="back"/>   <Icon name="🐐"/>
#pragma once
#include <string_view>
#include <vector>

namespace platform::Icons {

struct Sign {
    std::string_view text;  // the name of a glyph, an emoji, or the path of a picture
    bool isGlyph = false;
};
Sign Find(std::string_view name);      // an unknown name is logged once and gives a question mark
bool HasThing(std::string_view name);  // in emoji.txt
std::vector<std::string_view> Things();

}  // namespace platform::Icons
