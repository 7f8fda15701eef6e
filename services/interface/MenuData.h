// One option of the round menu.
#pragma once
#include <string>
#include <utility>

struct MenuData {
    MenuData(std::string title, int id) : title(std::move(title)), id(id), original_order(id) {}
    MenuData(std::string title, int id, bool interactable)
        : title(std::move(title)), id(id), interactable(interactable) {}

    std::string title;  // what is shown
    int id;             // what the menu's callback gets
    bool interactable = true;
    std::string icon;                         // its picture, if it has one: see assets/ui/emoji.txt
    int original_order = 0, talkSubject = 0;  // for whoever opens the menu
};
