// Everything of a kind that there is in the game, in groups: whether the player owns it, could have it, or
// why not.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Enum.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Cloth_item;
}

ENUM(AlbumItemType, int, Card, Cloth, Decoration, Tech, Console, Instruments, Utensils)

struct AlbumItem {
    std::string title;
    std::function<std::shared_ptr<platform::Picture>()> icon;  // loaded only when it is seen
    bool isAvailable = false, isOwned = false;
    std::string unlock_text;                   // why it can't be had
    const DAO::Cloth_item* garment = nullptr;  // instead of the icon: the game takes its picture
};

struct AlbumGroup {
    std::string title, icon;
    std::vector<AlbumItem> items;
};

std::vector<AlbumGroup> CollectionOf(AlbumItemType type);  // any but the cards
void CheckCollectionAchievement(AlbumItemType type);
