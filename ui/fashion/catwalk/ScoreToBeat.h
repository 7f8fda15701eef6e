// What a rival of the story has reached, beside the points of the show; hidden where there is no rival.
#pragma once

namespace platform {
class Label;
}

void ShowScoreToBeat(platform::Label& text);
