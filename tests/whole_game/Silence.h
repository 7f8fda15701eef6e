// Logs each control whose press changes nothing that a player could notice, and each order of the star that
// ends without a message. A person has to read this list, because some of it may be right.
#pragma once
#include <map>
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"

class PlayerStateManager;

class Silence {
public:
    using Look = std::vector<std::string>;
    void NotePress(std::string control);  // to call just before the press
    bool IsBroken() const;                // something that a player can notice has changed since the press

    void Listen();  // to call in each frame: watches the orders of the present star

private:
    struct Gone {
        std::string order;
        double time;
        Look before;
    };
    void Lose(const std::string& order, std::string_view how);

    std::string pressed_;
    Look before_;
    platform::Ref<PlayerStateManager> star_;
    std::vector<platform::Subscription> heard_;
    std::map<int, std::string> orders_;  // by their numbers
    std::vector<Gone> gone_;
};
