#include "platform/render/Screen.h"

#include <SDL.h>
#include <epoxy/gl.h>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Gpu.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Shader.h"
#include "platform/render/Shaders.h"

namespace platform::Screen {

namespace {

struct State {
    SDL_Window* window = nullptr;
    SDL_GLContext context = nullptr;
    bool hidden = false;
    ivec2 size{1280, 720};
    std::unique_ptr<RenderTexture> frame;
    std::shared_ptr<RenderTexture> over, presentedOver;
    Colour curtain{0, 0, 0, 0};
};
State state;

bool Refuse(std::string_view what) {
    LogError(what, " (", SDL_GetError(), ")");
    Close();
    return false;
}

void Resize(ivec2 size) {
    size = glm::clamp(size, ivec2(16), ivec2(16384));
    if (size == state.size && state.frame) return;
    state.size = size;
    if (state.frame) state.frame->Resize(size);
    Resized().Raise(size);
}

// Draws the scene and the interface in one go, because a software renderer stops each time it reads a picture
// that was just drawn.
void Compose(GLuint framebuffer, ivec2 size) {
    const Shader& shader = Shaders::Get("piece.vert", "compose.frag", state.presentedOver ? "OVER" : "");
    if (!shader.Use()) return;
    Gpu::DrawInto(framebuffer);
    glViewport(0, 0, size.x, size.y);
    glDisable(GL_SCISSOR_TEST);
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_BLEND);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    shader.Set("from", vec2(-1));
    shader.Set("to", vec2(1));
    shader.Set("scene", *state.frame, 0);
    if (state.presentedOver) shader.Set("over", *state.presentedOver, 1);
    Gpu::DrawQuad();
}

}  // namespace

static void SetIcon(const std::string& path) {
    if (path.empty()) return;
    const std::shared_ptr<Picture> picture = Picture::Load(path);
    const ivec2 size = picture->GetSize();
    SDL_Surface* const surface = SDL_CreateRGBSurfaceWithFormatFrom(picture->Pixels().data(), size.x, size.y,
                                                                    32, size.x * 4, SDL_PIXELFORMAT_RGBA32);
    SDL_SetWindowIcon(state.window, surface);
    SDL_FreeSurface(surface);
}

// True if SDL found no display. SDL reports no error then, and draws where nobody can see it.
static bool IsUnseen() {
    const std::string_view driver = SDL_GetCurrentVideoDriver();
    const char* const wanted = SDL_GetHint(SDL_HINT_VIDEODRIVER);
    if (driver != "offscreen" || (wanted && wanted == driver)) return false;
    SDL_SetError("no display answers");
    return true;
}

bool Open(const Options& options) {
    if (state.window) return true;
    if (options.hidden) SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0 || IsUnseen()) return Refuse("There is no screen to draw on");
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
    // The window needs no depth buffer, because it only shows finished pictures.
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
    SDL_SetHint(SDL_HINT_VIDEO_MINIMIZE_ON_FOCUS_LOSS, "0");
    const Uint32 flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE |
                         (options.fullScreen && !options.hidden ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
    state.window = SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                    options.size.x, options.size.y, flags);
    if (state.window) state.context = SDL_GL_CreateContext(state.window);
    if (!state.context || epoxy_gl_version() < 33)
        return Refuse(
            "The game needs OpenGL 3.3 to draw, and this computer's graphics driver doesn't offer it");
    state.hidden = options.hidden;
    if (!options.hidden) SetIcon(options.icon);
    SDL_SetWindowMinimumSize(state.window, 640, 360);
    SetVsync(options.vsync && !options.hidden);
    Gpu::SetReady(true);
    state.frame = std::make_unique<RenderTexture>(options.size);
    state.size = options.size;
    Refresh();
    return true;
}

void Close() {
    state.frame.reset();
    Gpu::SetReady(false);
    if (state.context) SDL_GL_DeleteContext(state.context);
    if (state.window) SDL_DestroyWindow(state.window);
    state = {};
    if (SDL_WasInit(SDL_INIT_VIDEO)) SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

bool IsOpen() {
    return state.context != nullptr;
}
ivec2 Size() {
    return state.size;
}
float Scale() {
    return float(state.size.y) / 720;
}

// Gives the area that the window's content can fill while its frame and the desktop's panels stay visible.
static SDL_Rect RoomForWindow() {
    SDL_Rect room{};
    int top = 0, left = 0, bottom = 0, right = 0;
    SDL_GetDisplayUsableBounds(std::max(SDL_GetWindowDisplayIndex(state.window), 0), &room);
    SDL_GetWindowBordersSize(state.window, &top, &left, &bottom, &right);
    return {room.x + left, room.y + top, room.w - left - right, room.h - top - bottom};
}

// Says if the window has this size already, and nothing of it lies outside the room.
static bool HasPlace(ivec2 size, const SDL_Rect& room) {
    SDL_Rect window{}, inside{};
    SDL_GetWindowPosition(state.window, &window.x, &window.y);
    SDL_GetWindowSize(state.window, &window.w, &window.h);
    SDL_IntersectRect(&window, &room, &inside);
    return SDL_RectEquals(&window, &inside) && ivec2(window.w, window.h) == size;
}

void SetSize(ivec2 size) {
    if (state.hidden || !state.window) return Resize(size);  // only the picture gets the new size
    if (IsFullScreen()) return;
    SDL_RestoreWindow(state.window);
    const SDL_Rect room = RoomForWindow();
    size = glm::min(size, ivec2(room.w, room.h));
    if (HasPlace(size, room)) return;
    SDL_SetWindowSize(state.window, size.x, size.y);
    SDL_SetWindowPosition(state.window, room.x + (room.w - size.x) / 2, room.y + (room.h - size.y) / 2);
    Refresh();
}

void SetFullScreen(bool fullScreen) {
    if (!state.window || state.hidden || fullScreen == IsFullScreen()) return;
    if (SDL_SetWindowFullscreen(state.window, fullScreen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0) != 0)
        LogWarning("The window can't ", fullScreen ? "fill" : "leave", " the whole screen: ", SDL_GetError());
    Refresh();
}

bool IsFullScreen() {
    return state.window && (SDL_GetWindowFlags(state.window) & SDL_WINDOW_FULLSCREEN_DESKTOP) != 0;
}

void SetVsync(bool vsync) {
    if (!state.context) return;
    if (!vsync)
        SDL_GL_SetSwapInterval(0);
    else if (SDL_GL_SetSwapInterval(-1) != 0)
        SDL_GL_SetSwapInterval(1);
}

std::vector<ivec2> Resolutions(ivec2 window) {
    std::vector<ivec2> all;
    const int display = state.window ? std::max(SDL_GetWindowDisplayIndex(state.window), 0) : 0;
    for (int i = 0, count = state.hidden ? 0 : SDL_GetNumDisplayModes(display); i < count; ++i) {
        SDL_DisplayMode mode;
        if (SDL_GetDisplayMode(display, i, &mode) == 0 && mode.w >= 1024) all.push_back({mode.w, mode.h});
    }
    if (all.empty()) all = {{1280, 720}, {1600, 900}, {1920, 1080}, {2560, 1440}};
    all.push_back(window);  // the player may have given the window any size
    std::sort(all.begin(), all.end(), [](ivec2 a, ivec2 b) { return a.x != b.x ? a.x < b.x : a.y < b.y; });
    all.erase(std::unique(all.begin(), all.end()), all.end());
    return all;
}

Event<ivec2>& Resized() {
    static Event<ivec2> event;
    return event;
}

void Refresh() {
    if (!state.window || state.hidden || !IsVisible()) return;
    ivec2 size;
    SDL_GL_GetDrawableSize(state.window, &size.x, &size.y);
    if (size.x > 0 && size.y > 0) Resize(size);
}

bool IsVisible() {
    return state.window &&
           (state.hidden || !(SDL_GetWindowFlags(state.window) & (SDL_WINDOW_MINIMIZED | SDL_WINDOW_HIDDEN)));
}

RenderTexture& Frame() {
    if (!state.frame) throw std::runtime_error("there is no open screen to draw on");
    return *state.frame;
}

void LayOver(std::shared_ptr<RenderTexture> picture) {
    state.over = std::move(picture);
}

void SetCurtain(Colour colour) {
    state.curtain = colour;
}
Colour GetCurtain() {
    return state.curtain;
}

void Present() {
    if (!state.context) return;
    state.presentedOver = std::exchange(state.over, {});
    if (state.hidden) return glFinish();
    ivec2 size;
    SDL_GL_GetDrawableSize(state.window, &size.x, &size.y);
    Compose(0, size);
    Gpu::HandOver();
    SDL_GL_SwapWindow(state.window);
}

Picture Shot() {
    RenderTexture whole(Frame().GetSize());
    Compose(whole.GetFramebuffer(), whole.GetSize());
    Picture shot = whole.Read();
    for (std::size_t i = 3; i < shot.Pixels().size(); i += 4) shot.Pixels()[i] = 255;
    return shot;
}

bool SaveShot(const std::filesystem::path& file) {
    const bool jpeg = file.extension() == ".jpg";
    return Files::Write(file, jpeg ? Shot().ToJpeg() : Shot().ToPng());
}

SDL_Window* Window() {
    return state.hidden ? nullptr : state.window;
}

}  // namespace platform::Screen
