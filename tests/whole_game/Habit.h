// Something that the automatic player does by itself. In each turn it acts on the first habit that is due.
#pragma once
#include <functional>
#include <string_view>
#include <vector>

#include "platform/core/Routine.h"

struct Habit {
    std::string_view name;  // for reports
    std::function<bool()> isDue;
    std::function<platform::Routine()> act;
    double rest = 0;      // seconds until it can be due again
    double patience = 0;  // seconds for which it must have been due
    double restsUntil = 0, dueSince = -1;
};
using Habits = std::vector<Habit>;

// Each list begins with the most urgent habit.
Habits Breaks();       // from playing
Habits Answers();      // to popups and questions that hold up the game
Habits Outings();      // what to do at the places in town
Habits Stages();       // the player's own concerts, restaurant nights and fashion shows
Habits Fashion();      // designing outfits and showing them
Habits Inventions();   // new recipes, names for them, and clothes for parties
Habits BodyCare();     // eating, sleeping and unpacking parcels
Habits VideoSteps();   // the next step of the video that is being made
Habits Lessons();      // clicking what the guide's arrow points at
Habits StoryGoals();   // what the story asks for
Habits Teamwork();     // hiring, and work for those who were hired
Habits Friendships();  // friendship and love
Habits Career();       // networks, strikes and promotion
Habits Growth();       // talents and cards
Habits Jobs();
Habits NextVideo();
Habits Leaving();   // closing screens on which there is nothing more to do
Habits Shopping();  // what makes the next videos better
