// One thing in the album: owned, to be had, or locked, and why.
#pragma once
#include <cstdint>
#include <string>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
struct Cocina_utensilio_data;
struct Decoration_item;
struct Gaming_platform;
struct Instrument_data;
struct Technology_item;
}  // namespace DAO

class UIAlbumItem : public platform::Component {
public:
    ENUM_IN_CLASS(ItemType, int, Card, Cloth, Decoration, Tech, Console, Instruments, Utensils)

    void FillWithCloth(const DAO::Cloth_item& cloth);
    void FillWithDecoration(const DAO::Decoration_item& item);
    void FillWithTech(const DAO::Technology_item& item);
    void FillWithConsole(const DAO::Gaming_platform& platform);
    void FillWithInstrument(const DAO::Instrument_data& instrument);
    void FillWithUtensil(const DAO::Cocina_utensilio_data& utensil);
    void FillData();

    std::int64_t id = 0;
    std::string title;
    bool isAvailable = false, isOwned = false;
};
