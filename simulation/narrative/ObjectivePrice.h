// What it costs to do what a story line asks.
#pragma once

enum class EObjetivo : int;

namespace ObjectivePrice {

float Of(EObjetivo objective);         // 0: nothing, or it is paid
float ToSaveUp(EObjetivo objective);   // so that the next bills can be paid, too
bool IsOnItsWay(EObjetivo objective);  // in a parcel that is still to be opened

}  // namespace ObjectivePrice
