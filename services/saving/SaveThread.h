// Packs and writes saves and pictures one after the other on a thread of its own, so that the game never
// waits for the disk. What is on its way when the game ends is still written.
#pragma once
#include <functional>
#include <string>

namespace SaveThread {

// `work` runs on the thread and says whether it went well; `done` gets that in Update(). When time runs fast,
// saves come faster than the disk takes them: a newer one for the same slot replaces the one that waits, and
// answers for it. The slot of a picture is its file.
void Add(std::string slot, std::function<bool()> work, std::function<void(bool)> done);
void Update();  // hands out what is finished
void Finish();  // waits until everything is on the disk

}  // namespace SaveThread
