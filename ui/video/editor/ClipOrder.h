// How well clips join depends on their order.
#pragma once
#include <memory>
#include <vector>

class ClipData;

bool HasBetterOrder(const std::vector<std::shared_ptr<ClipData>>& clips);
