// Computers by their parts, phones and green screens: what there is, what the player owns, and what is
// plugged in. The parts of one computer share a group.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Technology_item;
struct Technology_owned;
}  // namespace DAO
enum class PuchaseState : int;

struct TechonolgyItem {
    ENUM_IN_CLASS(TYPE, int, CASE, KEYBOARD, MONITOR, MOUSE, WEBCAM, MICRO, HEADPHONES, SOFTWARE_VIDEO_EDITOR,
                  MOBILE, CROMA)
};

class TechnologyDAO {
public:
    using TYPE = TechonolgyItem::TYPE;
    ENUM_IN_CLASS(PCParts, int, PC, Keyboard, Monitor, Mouse, Webcam, Micro, Headset, Software, Mobile, Croma)
    ENUM_IN_CLASS(EMobiles, int, Nokia, Blackberry, Iphone, Samsung)
    using Item = DAO::Link<const DAO::Technology_item>;
    using Items = std::vector<const DAO::Technology_item*>;
    using Owned = DAO::Link<DAO::Technology_owned>;
    using Owneds = std::vector<DAO::Technology_owned*>;
    static constexpr std::string_view chromaIdsString = "72,73,74";  // the green screens serve every computer

    // ---- What there is.
    static const Items& GetAll();
    static Item GetTechById(std::int64_t id);
    static Items GetItemsByModelLevel(int level);
    static Item GetMobile(EMobiles mobile);
    static Items GetActiveMobiles();
    static std::string GetItemName(const DAO::Technology_item& item);
    static std::shared_ptr<platform::Picture> GetItemSprite(const DAO::Technology_item& item);
    static float GetTechPrice(const DAO::Technology_item& item);

    // ---- What the player owns.
    static Owneds GetAllOwneds();
    static Owned GetTechOwned(std::int64_t id);
    static Item GetItemTypeOwned(std::int64_t id_group, TYPE type);
    // Returns the best plugged-in part of each kind, and unplugs the weaker ones.
    static Items GetItemsOwneds(std::int64_t group);
    static Item getMonitorActive(std::int64_t group);
    static std::int64_t GetPCGroupOwned(std::int64_t group);  // the computer's rendering power
    static int GetNumIdGroups();
    static bool HasAnyPcComplete();
    static bool IsMobileOwned(EMobiles mobile);
    static EMobiles GetBestMobile();  // the one that the player carries

    // ---- Buying and plugging in.
    static void AddPurchaseTech(const DAO::Technology_item& item, std::int64_t group, bool alreadyAtHome);
    static void AddPurchaseBasicPC(std::int64_t group);
    static void SetTechOwnedState(std::int64_t id, PuchaseState state, std::int64_t group);
    static void SetActive(const DAO::Technology_item& item, std::int64_t group);
    static void SetHighestModelLevelActive();
    static void CheckMobileStatus();

    // ---- What Mom has taken away.
    static Owned GetTechHasMom();
    static void SetHasMom(bool flag, std::int64_t technologyID, std::int64_t groupID);
};
