// One option of the round menu.
#pragma once
#include <string>
#include <utility>

#include "services/interface/Refusal.h"

struct MenuData {
    MenuData(std::string title, int id) : title(std::move(title)), id(id), original_order(id) {}
    MenuData(std::string title, int id, bool interactable)
        : title(std::move(title)), id(id), interactable(interactable) {}

    // With a refusal it is grey, and says why. Of several refusals, it names the first.
    MenuData Unless(const Refusal& refusal) const {
        MenuData option = *this;
        if (!refusal) return option;
        if (interactable || note.empty()) option.note = refusal.Title();
        option.interactable = false;
        return option;
    }

    bool operator==(const MenuData&) const = default;

    std::string title;  // what is shown
    std::string note;   // below it: why it is grey, or what is asked for it
    int id;             // what the menu's callback gets
    bool interactable = true;
    std::string icon;                         // its picture, if it has one: see assets/ui/emoji.txt
    int original_order = 0, talkSubject = 0;  // for whoever opens the menu
};
