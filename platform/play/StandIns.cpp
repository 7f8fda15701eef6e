// Stands in for what the main loop calls and others are still building: a body of their own takes
// its place by itself. Delete a line when that is there, and the file when it is empty.
#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/render/Drawing.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "platform/ui/Interface.h"

#define STAND_IN __attribute__((weak))
// clang-format off

namespace platform {

STAND_IN bool Screen::Open(const Options&) { return true; }
STAND_IN void Screen::Close() {}
STAND_IN ivec2 Screen::Size() { return {1280, 720}; }
STAND_IN void Screen::Refresh() {}
STAND_IN bool Screen::IsVisible() { return false; }
STAND_IN void Screen::Present() {}
STAND_IN bool Screen::SaveShot(const std::filesystem::path&) { return UNBUILT; }
STAND_IN SDL_Window* Screen::Window() { return nullptr; }
STAND_IN std::shared_ptr<Picture> Picture::Load(std::string_view) { return UNBUILT; }
STAND_IN Camera* Camera::Main() { return nullptr; }
STAND_IN void Drawing::DrawCameras() {}
STAND_IN const Drawing::Figures& Drawing::LastFrame() { static const Figures none; return none; }

STAND_IN void Interface::Update() {}
STAND_IN void Interface::Draw(int, int) {}
STAND_IN void Interface::Close() {}

}  // namespace platform
