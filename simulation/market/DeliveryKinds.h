// What sets the kinds of deliveries apart, from the box to where the thing belongs: one row for each.
#pragma once
#include <string>

#include "simulation/market/DeliverySystem.h"
#include "world/SceneRefs.h"

class Engine;

struct DeliveryKind {
    using Item = DeliverySystem::Item;
    struct Contents {
        Node thing;
        Node place;                // none: the shelf of the channel's things
        bool standsThere = false;  // the room has it already, hidden
    };

    Item::TYPE type;
    bool isFlat = false;               // a box with a cover
    std::string (*name)(const Item&);  // as the player reads it
    bool (*isLent)(const Item&) = [](const Item&) { return false; };
    bool (*isSpare)(const Item&) = [](const Item&) { return false; };  // a better one has its place
    void (*arrive)(const Item&) = [](const Item&) {};
    Contents (*open)(const Item&);
    void (*install)(Engine&, const Item&, const Node& thing);             // it is the player's now
    void (*refresh)(Engine&, const Item&) = [](Engine&, const Item&) {};  // what shows it in the house

    static const DeliveryKind& Of(const Item& item);
};
