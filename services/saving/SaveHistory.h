// Which saves a game goes back to: for each time it was opened and played, how many were written. It stands
// in the head of a save's file, and tells whether a save holds progress that another one doesn't.
#pragma once
#include <string>
#include <string_view>
#include <vector>

class SaveHistory {
public:
    static SaveHistory Of(std::string_view stored);  // the text of a slot, whoever wrote it

    void AddSave();  // the running game is written once more
    bool GoesBackTo(const SaveHistory& other) const;
    // A name for the time since it was opened.
    const std::string& Sitting() const { return sittings_.back().id; }
    std::string ToString() const;

private:
    struct Played {
        std::string id;
        int saves = 0;
    };
    std::vector<Played> sittings_;  // the newest at the end
    bool isOpen_ = false;           // that is the one going on
};
