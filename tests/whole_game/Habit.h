// What a player of whole games does of its own accord. Of all habits, the first whose moment has come is
// acted on.
#pragma once
#include <functional>
#include <string_view>
#include <vector>

#include "platform/core/Routine.h"

struct Habit {
    std::string_view name;  // for reports
    std::function<bool()> isDue;
    std::function<platform::Routine()> act;
    double rest = 0;      // seconds until it may come again
    double patience = 0;  // seconds for which its moment must have come
    double restsUntil = 0, dueSince = -1;
};
using Habits = std::vector<Habit>;

// Each list is in order of urgency.
Habits Answers();      // to popups, questions, lessons: whatever wants a word before one can go on
Habits Outings();      // what one does in the places outside
Habits Stages();       // where the player is the show
Habits Fashion();      // designing outfits and showing them
Habits Inventions();   // recipes, and what one wears
Habits BodyCare();     // eating and sleeping, and what they take
Habits VideoSteps();   // of the one that is being made
Habits Lessons();      // the guide's arrow points at something
Habits StoryGoals();   // what the story asks for
Habits Teamwork();     // hiring, and work for those who were hired
Habits Friendships();  // and love
Habits Career();       // the networks
Habits Growth();       // talents and cards
Habits Jobs();
Habits NextVideo();
Habits Leaving();   // of screens on which there is nothing more to do
Habits Shopping();  // what makes the next videos better
