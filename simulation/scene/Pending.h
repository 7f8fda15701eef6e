// What waits for the player comes again as soon as a house is ready: after loading, after an evening out, in
// the next house. A question is asked again, a visitor rings again, a reward is paid.
//
// Add one: write what is open into a row or a saved number when it begins, take it out when there is an
// answer, and enter in TakeUp who brings it back from there. Where a tick looks after it anyway, nothing has
// to be entered: an evening that was left halfway (Events::Update), an order to leave the house
// (OutsideInvitation).
#pragma once

namespace Pending {

void TakeUp();

}
