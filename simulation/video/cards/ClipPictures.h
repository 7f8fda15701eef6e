// What was filmed for a clip, kept in a file of its game until the video is cut. Only the last ones stay.
#pragma once

class ClipData;

namespace ClipPictures {

void Keep(ClipData& clip);  // once, and again if the film has grown
// The same as soon as the clip is recorded, so that a save needn't wait for the films of all clips. If the
// clip is thrown away before any save knows it, its file is deleted.
void KeepEarly(ClipData& clip);
void Find(ClipData& clip);  // a clip without its file shows its card instead

}  // namespace ClipPictures
