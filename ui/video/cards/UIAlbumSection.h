// A titled group of things in the album.
#pragma once
#include <cstdint>
#include <string_view>

#include "platform/scene/Component.h"

enum class ClothType : int;

class UIAlbumSection : public platform::Component {
public:
    void FillCloth(ClothType type);
    void FillHouse(int house);
    void FillTechLevel(int level);
    void FillUtensilioFamily(int use);
    void FillConsoleType(std::string_view prefix);
    void FillInstrumentFamily(int family);
};
