// Consoles, tablets, handhelds and the PC.
#pragma once
#include <cstdint>
#include <memory>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Gaming_platform;
struct Gaming_platforms_owned;
}  // namespace DAO
// With the underlying type given, these enums can be passed and returned without their headers.
// The type must stay the same as in their definitions. Code that names a state, such as
// `NotOwned`, needs PuchaseState.h.
enum class Instrument : int;
enum class PuchaseState : int;

// Lists of `Platforms` point to const rows, because the catalogue isn't changed through this
// class. `Owneds` can be changed, and a change reaches the owned row itself. Neither kind of list
// owns its rows.
class GamingPlatformDAO {
public:
    // The names are in Gaming_platform, and those of models and places in the house.
    ENUM_IN_CLASS(GamingPlatform, int, None, Old_Mobile1, Old_Mobile2, TabletB1G1, TabletB2G1, Old_Mobile3,
                  Old_Mobile4, TabletB1G2, TabletB2G2, PortableConsoleB1G1, PortableConsoleB1G2,
                  PortableConsoleB1G3, PortableConsoleB1G4, PortableConsoleB2G1, PortableConsoleB2G2,
                  PortableConsoleB2G3, PortableConsoleB2G4, ConsoleB1G1, ConsoleB1G2, ConsoleB1G3,
                  ConsoleB1G4, ConsoleB1G5, ConsoleB2G1, ConsoleB2G2, ConsoleB2G3, ConsoleB2G4, ConsoleB2G5,
                  ConsoleB3G1, ConsoleB3G2, ConsoleB3G3, ConsoleB3G4, ConsoleB3G5, PC, ConsoleB1G6)
    ENUM_IN_CLASS(PlatformType, int, Console, Old_Mobile, Tablet, PC, Instrument)
    static constexpr auto pc = std::int64_t(GamingPlatform::PC);
    using Platform = DAO::Link<const DAO::Gaming_platform>;
    using Platforms = std::vector<const DAO::Gaming_platform*>;
    using Owned = DAO::Link<DAO::Gaming_platforms_owned>;
    using Owneds = std::vector<DAO::Gaming_platforms_owned*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static void ResetPlatforms();
    static Platforms GetAllPlatforms();
    // The link is empty if no platform has this id, so test it before use.
    static Platform GetPlatformById(std::int64_t id);
    static Platforms GetPlatformsByPrefix(std::string_view prefix);
    static Platform GetNextPlatformPresentation();
    // Casts the id to `GamingPlatform`, so the enumerators must keep the numbers of the table's
    // rows. Inserting one before others would give those the wrong names and logos.
    static std::string_view GetConsoleEnumName(std::int64_t id);
    static Sprite GetPlatformImage(const DAO::Gaming_platform& platform);
    static Sprite GetConsoleLogo(std::int64_t platform);
    static Platforms GetAllRetros();
    static Platforms GetRetroOwned();
    static Platforms GetRetroNotOwned();
    static Platforms GetAllPlatformsNotOwned();

    // Returns a state, not a yes or no: compare it with `NotOwned` to learn whether the player has
    // the platform.
    static PuchaseState isGamingPlatformOwned(std::int64_t platform);
    static Owneds GetPlatformsOwned();
    static Owneds GetPlatformsOwned(PuchaseState state);
    static Owned GetPlatformOwned(std::int64_t platform);
    static Platforms GetPlatformsFromOwned();
    static int FreeConsolesSpace();

    // Leaves the console in the state `Delivering`. `SetConsoleCompleted` makes it `Purchased`
    // when it is there, and only `SetActive` puts it to use.
    static void PurchaseConsole(std::int64_t platform, std::int64_t group);
    static void PurchaseConsoleImmeadiate(std::int64_t platform, std::int64_t group);
    static void setPlatformOwnedState(std::int64_t platform, PuchaseState state);
    static void SetConsoleCompleted(std::int64_t platform, std::int64_t group);
    static void SetActive(std::int64_t platform, std::int64_t group);
    // Frees the console's place at once, since `FreeConsolesSpace` counts the rows that are left.
    static void SellConsole(std::int64_t platform);
};
