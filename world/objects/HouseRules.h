// What the things of a house ask before they offer something, and what several of them do.
#pragma once
#include <string>
#include <string_view>

#include "characters/machine/EOrderActions.h"
#include "platform/core/Ref.h"
#include "simulation/engine/Game.h"
#include "ui/shops/UIWebShopScreen.h"
#include "world/objects/TObject.h"

namespace HouseRules {

PlayerStateManager& GetPlayer();  // the player's own character

// ---- The tutorial. An objective is named as in TutorialState::EObjective.
bool IsTutorialRunning();
bool IsObjectiveActive(std::string_view objective);
void CompleteObjective(std::string_view objective);
bool IsFreeOr(std::string_view objective);  // no tutorial runs, or it asks for exactly this
void EndTutorialOutline(const TObject* object);
void HidePhoneHint();

// ---- The day.
bool HasPlans();      // the player is about to go out
bool IsPartyGoing();  // here or outside
bool IsOrdered(EOrderActions order);
bool IsAnybodyInCourse();  // of the team, the player too

// ---- Going shopping, at a certain computer or the nearest.
using Store = UIWebShopScreen::StoreType;
void OpenWebShop(Store store, platform::Ref<TObject> computer = {});

// The next video is the player's alone.
void ForgetDuoVideos();

std::string WithPrice(std::string_view key, float price);  // "Repair ($10)"

}  // namespace HouseRules
