// What was filmed for a clip, kept in a file of its game until the video is cut. Only the last ones stay.
#pragma once

class ClipData;

namespace ClipPictures {

void Keep(ClipData& clip);  // once, and again if the film has grown
void Find(ClipData& clip);  // a clip without its file shows its card instead

}  // namespace ClipPictures
