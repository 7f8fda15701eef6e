// The earlier saves that a game comes from: for each time when it was opened, how many were written. The
// history stands at the beginning of a save's file, and tells if a save holds progress that another lacks.
#pragma once
#include <string>
#include <string_view>
#include <vector>

class SaveHistory {
public:
    static SaveHistory Of(std::string_view stored);  // the text of a slot, whoever wrote it

    void AddSave();  // the running game is written once more
    bool GoesBackTo(const SaveHistory& other) const;
    // The id of the newest entry, for the time since the game was opened.
    const std::string& Sitting() const { return sittings_.back().id; }
    std::string ToString() const;

private:
    struct Played {
        std::string id;
        int saves = 0;
    };
    std::vector<Played> sittings_;  // the newest at the end
    bool isOpen_ = false;           // the newest one is still going on
};
