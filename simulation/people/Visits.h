// When people come to the house, and word about them.
#pragma once
#include <cstdint>
#include <string_view>

class VidstarController;

namespace Visits {

// Whether somebody may ring or call now: by day, and not in the middle of a lesson.
bool IsRightTime();
bool IsRightTimeToGoOut();  // the party of tonight isn't talked of at breakfast
bool IsEveningOut();        // one who goes to the cinema or dancing now finds it open
bool IsQuietTime();         // nobody rings before NextMorning()
float NextMorning();

// Whether this person is here already, and films, talks or dances with somebody. A visit would break that
// off, and a yes to the player's question would be lost.
bool IsWithSomebody(std::int64_t vidstar);

// That somebody has left without the player. `key` begins the texts that say why.
void TellGone(const VidstarController& visitor, std::string_view key);
void TakeBackGone(const VidstarController& visitor);  // is here again

}  // namespace Visits
