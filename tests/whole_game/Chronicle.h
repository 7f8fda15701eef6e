// Writes into the log how the channel grows: a line for each day, for each video whose time is over, for each
// time when the player got nothing new for 15 minutes or more, and for each person who stands idle during an
// order; and every hour which music was heard.
#pragma once
#include <cstdint>
#include <map>
#include <set>
#include <string>

class Chronicle {
public:
    void Update();

private:
    void NoteDay();
    void NoteGains();
    void NoteMusic();
    void NoteIdleness();

    int day_ = -1;
    std::map<int, float> idle_;    // by Vidstar: days at work without doing anything
    std::set<std::int64_t> told_;  // videos that are in the log already
    std::size_t gains_ = 0;
    double gained_ = 0;                    // when the latest gain came
    std::map<std::string, double> heard_;  // seconds of each piece
    int hour_ = 0;
};
