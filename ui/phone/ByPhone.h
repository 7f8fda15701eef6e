// What the star can do with somebody from afar: chat, or invite them home. Every screen that offers it asks
// here, so that it is never cheaper on one of them.
#pragma once
#include "services/interface/Refusal.h"

namespace platform {
class Widget;
}
class VidstarController;

namespace ByPhone {

Refusal WhyNotChat(const VidstarController& other);  // with strangers, too
Refusal WhyNotInvite(const VidstarController& other);
void OfferChat(platform::Widget& button, const Refusal& refusal);  // its tooltip says what a chat costs
void Chat(VidstarController& other);                               // asks them first: they may refuse
void SayNo(VidstarController& other);                              // to whatever was asked

}  // namespace ByPhone
