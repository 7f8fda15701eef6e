// What all parts of the HUD ask before they do something.
#pragma once
#include <string_view>

#include "services/interface/Errands.h"

class Engine;
class Game;
class PlayerStateManager;
class VidstarController;
namespace platform {
class Component;
class SceneObject;
class Widget;
}  // namespace platform

enum class EOrderActions : int;
enum class EPlayerStates : int;

namespace HudRules {

Game* OpenGame();       // of the scene, once it is set up; none in menus and on the way to the next one
Engine* RunningGame();  // none before that, too
PlayerStateManager* Player();            // the player's own character, if it is here
PlayerStateManager* TeammateAtHome();    // the first one who is, or none
bool AreHandsBusy(EPlayerStates state);  // playing, cooking or making music for a video
bool IsFixed(EOrderActions kind);        // an order that the player can't cancel or pause

// ---- The tutorial and the story.
bool DoesTutorialHidePhone();  // until the first day of school
bool DoesTutorialNeedPhone();
bool CanVisitFairs();              // the story has got that far
void TellStoryOfPhone(int model);  // a TechnologyDAO::EMobiles

// ---- What goes on
bool DoesMinigameRefusePause();
bool IsSomethingOpen();  // a popup, a screen, the pause
bool IsMainCameraActive();
void GoAndLookAt(PlayerStateManager& character);               // the camera does
platform::SceneObject& HeadOf(PlayerStateManager& character);  // what signs follow

// The player takes the phone out; it opens on that page: a UIMobileDevice::ScreenType.
using PhonePage = ::PhonePage;
void TakePhone(PhonePage page);

// By the name of its class or of one it derives from, as "TDoor".
bool IsA(const platform::Component& component, std::string_view className);

void SetTooltip(platform::Widget& widget, std::string_view textKey);

}  // namespace HudRules
