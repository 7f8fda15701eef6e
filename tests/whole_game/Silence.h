// Names each control whose press changes nothing that a player could notice, and each order of the star that
// goes without a word. It is a list to read: what is right in one place is a fault in another.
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
    void NotePress(std::string control);  // just before it
    bool IsBroken() const;                // since the press, something that one can notice has changed

    void Listen();  // to whoever the star is now, in each frame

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
