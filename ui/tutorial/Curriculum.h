// Which tutorials there are.
#pragma once
#include <memory>
#include <vector>

#include "services/interface/PostTutorial.h"

class TutorialState;
enum class ChannelType : int;

namespace Curriculum {

std::vector<std::unique_ptr<TutorialState>> MainTutorial(ChannelType type);  // saves hold places in this list
bool HasLesson(PostTutorial key);
std::unique_ptr<TutorialState> Lesson(PostTutorial key);  // a fresh one

}  // namespace Curriculum
