// Puts a rendered picture into a widget as soon as it is there. A row of a list may ask for another one
// meanwhile, or be gone: only the last wish counts. Until then, and if there is none, the widget is empty.
#pragma once

namespace platform {
class Image;
class Portrait;
}  // namespace platform
namespace DAO {
struct Video;
}
class VidstarController;

void ShowFace(platform::Portrait& portrait, VidstarController* vidstar);
void ShowCover(platform::Image& image, const DAO::Video& video);
