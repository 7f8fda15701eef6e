// Writes into the log how the channel grows: a line for each day, for each outing, for each video whose time
// is over, for each time when the player got nothing new for 15 minutes or more, and for each person who
// stands idle during an order; and every hour which music was heard. It is an error if a published video goes
// back to an earlier step or loses views.
#pragma once
#include <cstdint>
#include <map>
#include <set>
#include <string>
#include <utility>

class Chronicle {
public:
    void Update();

private:
    void NoteOuting();
    void NoteDay();
    void CheckVideos();
    void NoteGains();
    void NoteMusic();
    void NoteIdleness();

    bool isOut_ = false;
    float checked_ = 0;  // the day when the videos were last looked at
    std::map<std::int64_t, std::pair<std::ptrdiff_t, std::int64_t>> videos_;  // their steps and views, by id
    int day_ = -1;
    std::map<int, float> idle_;    // by Vidstar: days at work without doing anything
    std::set<std::int64_t> told_;  // videos that are in the log already
    std::size_t gains_ = 0;
    double gained_ = 0;                    // when the latest gain came
    std::map<std::string, double> heard_;  // seconds of each piece
    int hour_ = 0;
};
