// What all parts of the HUD ask before they do something.
#pragma once
#include <string_view>

class Engine;
class Game;
class PlayerStateManager;
class VidstarController;
namespace platform {
class Component;
class SceneObject;
class Widget;
}  // namespace platform

namespace HudRules {

Game* OpenGame();       // of the scene, once it is set up; none in menus and on the way to the next one
Engine* RunningGame();  // none before that, too
PlayerStateManager* Player();  // the player's own character, if it is here

// ---- The tutorial and the story. An objective is named as in TutorialState::EObjective.
bool IsTutorialActive();
bool DoesTutorialAsk(std::string_view objective);
bool DoesTutorialHidePhone();  // until the first day of school
bool DoesTutorialNeedPhone();
void TellTutorial(std::string_view objective);  // it is done
bool CanVisitFairs();                           // the story has got that far
void TellStoryOfPhone(int model);               // a TechnologyDAO::EMobiles

// ---- What goes on
bool IsChallengeBeginning();  // the restaurant counts down
bool IsSomethingOpen();       // a popup, a screen, the pause
bool IsMainCameraActive();
void GoAndLookAt(PlayerStateManager& character);               // the camera does
platform::SceneObject& HeadOf(PlayerStateManager& character);  // what signs follow

// The player takes the phone out; it opens on that page: a UIMobileDevice::ScreenType.
enum class PhonePage { Wall, Friends, Agenda, Selfie, Notifications, Main };
void TakePhone(PhonePage page);

// By the name of its class or of one it derives from, as "TDoor".
bool IsA(const platform::Component& component, std::string_view className);

void ShowFinishedOutfit(VidstarController& whose);

void SetTooltip(platform::Widget& widget, std::string_view textKey);

}  // namespace HudRules
