// How the game tells and asks the tutorial; ui/tutorial/Tutorial.cpp passes it on. Without a game, none runs.
//     if (Tutorial::IsFreeOr(EObjective::Dormir)) ...      Tutorial::CompleteObjective(EObjective::Dormir);
#pragma once
#include <memory>

#include "services/interface/EObjective.h"
#include "services/interface/PostTutorial.h"

class TutorialManager;
enum class ChannelType : int;

namespace Tutorial {

bool IsRunning();      // the main one, or a lesson
bool IsMainRunning();  // that of a new game
bool IsRunning(PostTutorial lesson);
bool IsToCome(PostTutorial lesson);  // it waits for its moment, or runs
bool IsActiveObjective(EObjective objective);
bool IsFreeOr(EObjective objective);  // none runs, or it asks for exactly this
void CompleteObjective(EObjective objective);
void RemindOfTask();  // the player tries something else

bool StartPostTutorial(PostTutorial lesson);   // false if it has to wait
void CancelPostTutorial(PostTutorial lesson);  // the player knows it already
void SkipTutorial();                           // the one that runs
bool IsPostTutorialfinished(PostTutorial lesson);

// ---- For the engine, which owns it.
std::shared_ptr<TutorialManager> Make();
void Init(TutorialManager& tutorial, ChannelType type);
void Update(TutorialManager& tutorial);

}  // namespace Tutorial
