// Packs and writes saves one after the other on a thread of its own, so that the game never waits for the
// disk. What is on its way when the game ends is still written.
#pragma once
#include <functional>

namespace SaveThread {

// `work` runs on the thread and says whether it went well; `done` gets that in Update().
void Add(std::function<bool()> work, std::function<void(bool)> done);
void Update();  // hands out what is finished
void Finish();  // waits until everything is on the disk

}  // namespace SaveThread
