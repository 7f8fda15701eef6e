// The window and the picture in it. The picture has its own memory: a headless run draws the same.
//     if (!Screen::Open({.size = {1280, 720}})) return 1;   // the reason is logged
//     each frame: Screen::Refresh();  Drawing::DrawCameras();  Interface::Draw();  Screen::Present();
#pragma once
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Math.h"

struct SDL_Window;

namespace platform {

class Picture;
class RenderTexture;

namespace Screen {

struct Options {
    std::string title = "Home On Air";
    ivec2 size{1280, 720};
    bool fullScreen = false;
    bool vsync = true;
    std::string icon;     // a picture
    bool hidden = false;  // no window at all: for headless runs and tests
};
bool Open(const Options& options);
void Close();
bool IsOpen();

ivec2 Size();   // pixels of the picture
float Scale();  // pixels for one design pixel: the interface is designed 720 high
void SetSize(ivec2 size);
void SetFullScreen(bool fullScreen);
bool IsFullScreen();
void SetVsync(bool vsync);
std::vector<ivec2> Resolutions(ivec2 window);  // this size and what the display offers, smallest first
Event<ivec2>& Resized();

// Notices what happened to the window. While it is minimised nothing needs to be drawn.
void Refresh();
bool IsVisible();

// What the cameras see. It stays from frame to frame, and they mend what changed in it.
RenderTexture& Frame();
// What the next Present shows over it: the interface, as large as the screen.
void LayOver(std::shared_ptr<RenderTexture> picture);
// A colour over everything the cameras drew, under the interface; alpha 0 is none.
void SetCurtain(Colour colour);
Colour GetCurtain();
void Present();

Picture Shot();  // what was presented last
bool SaveShot(const std::filesystem::path& file);

SDL_Window* Window();  // none in a hidden run

}  // namespace Screen
}  // namespace platform
