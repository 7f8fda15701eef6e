// Friends, the spouse and the flatmate who are on a visit, whoever waits to say something, and Mom: a save
// keeps them, and in the house that was loaded they are where they were, for as long as they meant to stay.
#pragma once

namespace GuestsInHouse {

void Note();  // into the rows of a save
void ComeBack();

}  // namespace GuestsInHouse
