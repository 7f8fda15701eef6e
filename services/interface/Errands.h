// What the player was sent off to do, for the screen that opens once they get there.
//     Errands::Get().screenToOpen = PhonePage::Wall;         // and then the phone
#pragma once
#include <cstdint>

#include "platform/core/Enum.h"

ENUM(StoreType, int, None = -1, Games, Decoration, Technology, Food, Clothing, Consoles, Main, Music,
     Instruments, Ingredients, Utensilios, ModaProducts, ModaConsumables, TextResults)
ENUM(PhonePage, int, Wall, Friends, Agenda, Selfie, Notifications, Main, Promote)

struct Errands {
    static Errands& Get();  // of the running game

    bool openStore = false, openVideoEditor = false;  // at the computer
    int pc_group_selected = 0;
    StoreType directOpenStore = StoreType::None;
    std::int64_t wantedInStore = 0;  // stands first there
    PhonePage screenToOpen = PhonePage::Main;
    bool MultiplayerVideoPending = false;         // somebody agreed to make the next video with the player
    std::int64_t MultiplayerVideoVidstarId = -1;  // who
};
