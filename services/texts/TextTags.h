// The tags of a text: [name] stands for what the game puts in, <b> and <icon=energy> say how it is shown.
#pragma once
#include <string_view>

// Says if both texts have the same tags, in any order. [key:…] doesn't count, because it puts in another
// text, which a translation may do wherever it likes.
bool HaveSameTags(std::string_view one, std::string_view other);
