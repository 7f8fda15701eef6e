// Writes into the log how the channel grows: a line for each day, one for each video whose time is over, one
// for each quarter of an hour and more in which the player got nothing new, one for whoever stands idle over
// an order, and each hour which music was heard.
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
    std::set<std::int64_t> told_;  // videos
    std::size_t gains_ = 0;
    double gained_ = 0;                    // when the last one came
    std::map<std::string, double> heard_;  // seconds of each piece
    int hour_ = 0;
};
