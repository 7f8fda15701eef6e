// Compares the places in town with the first house, drawn at the lowest quality.
#include <doctest/doctest.h>

#include <ctime>

#include "characters/camera/CameraMove.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/render/Camera.h"
#include "platform/render/Drawing.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "tests/world/GoingOut.h"

using namespace platform;

namespace {

// The processor time of all our threads, because a software renderer draws on its own ones.
double Milliseconds() {
    // Turned into a double before the division, so that fractions of a millisecond aren't lost.
    return double(std::clock()) * 1000 / CLOCKS_PER_SEC;
}

// Gives the mean time of a frame, drawn and presented.
double FrameWithMovingCamera(LivingHouse& life) {
    constexpr int warmUp = 12, frames = 30;
    double began = 0;
    // Counts from -12 to 29: the clock starts at 0, so the first 12 frames, in which things may
    // still be prepared, stay out of the mean of the other 30.
    for (int i = -warmUp; i < frames; ++i) {
        if (i == 0) began = Milliseconds();
        // Moves the view a little in each frame, so that no two frames are drawn from the same
        // place. A scene may have no such camera.
        if (CameraMove::instance) CameraMove::instance->x += .2f;
        life.Frame();
        Drawing::DrawCameras();
        Screen::Present();
    }
    return (Milliseconds() - began) / frames;
}

// Measures the time from the beginning of the loading until the scene is drawn.
double Loading(LivingHouse& life, std::string_view scene) {
    // The comma runs AgreeToAll at each check and then gives the loading flag as the answer. The
    // clock starts only once loading has begun, so the way there, up to 90 seconds, doesn't count.
    REQUIRE(life.LiveUntil([] { return AgreeToAll(), Game::instance->loading; }, 90));
    const double began = Milliseconds();
    REQUIRE(LiveUntilScene(life, scene));
    // The first frame belongs to the loading time, because it may have to prepare what the scene
    // needs for drawing.
    life.Frame();
    Drawing::DrawCameras();
    return Milliseconds() - began;
}

}  // namespace

TEST_CASE("no place takes more than twice the time of the first house, to draw or to load") {
    REQUIRE(Screen::Open({.size = {1280, 720}, .hidden = true}));
    // Event 23 is the midsummer dance, for which the club holds more things than for any other.
    const struct {
        const char *event, *scene;
    } places[] = {{"event=13", "convenciones3"},
                  {"event=12", "convenciones2"},
                  {"event=23", "discoteca"},
                  {"event=2", "Photocall"},
                  {"studio=1", "Moda_EstudioFotografia"},
                  {"engaged=1", "Cinematica Boda"}};
    for (const auto& place : places) {
        LivingHouse life(ChannelType::Gaming, 5, {"good_friends=3", place.event});
        Drawing::SetQuality(Quality::Low);
        // Measured in the same life before going out, so that the house and the place meet equal
        // conditions.
        const double houseFrame = FrameWithMovingCamera(life);
        // Tells only of the last frame drawn, so it must be read before anything else is drawn.
        const int houseTriangles = Drawing::LastFrame().triangles;
        // The two values are computed from left to right: the place is loaded first, and only then
        // are its frames measured.
        const double placeLoading = Loading(life, place.scene), placeFrame = FrameWithMovingCamera(life);
        const int placeTriangles = Drawing::LastFrame().triangles;
        // Ends the outing, so that the way back gives the loading time of the house.
        Game::instance->OnPartyOutsideFinished();
        const double houseLoading = Loading(life, "habitacio_tavo_house0");
        MESSAGE(std::string(place.scene), ": ", placeFrame, " ms a frame (", placeTriangles,
                " triangles), house ", houseFrame, " (", houseTriangles, "); loads in ", placeLoading,
                " ms, house ", houseLoading);
        // If the house takes 8 ms a frame, the place may take up to 16.
        CHECK(placeFrame <= 2 * houseFrame);
        CHECK(placeLoading <= 2 * houseLoading);
    }
}

TEST_CASE("no fashion show takes more than twice the time of the first house to draw") {
    REQUIRE(Screen::Open({.size = {1280, 720}, .hidden = true}));
    for (const char* hall : {"catwalk=0", "catwalk=1", "catwalk=2"}) {
        LivingHouse life(ChannelType::Moda, 5, {hall});
        Drawing::SetQuality(Quality::Low);
        const double houseFrame = FrameWithMovingCamera(life);
        // Called only to get to the dressing room; the time it gives isn't used.
        Loading(life, "Moda_Camerino");
        const double dressingFrame = FrameWithMovingCamera(life);
        // Taken only after the dressing room has loaded, because the steps below need the show's
        // controller.
        ModaMinigameController& show = *ModaMinigameController::instance;
        // Waits up to 30 seconds for a state of the show and ends the test if it doesn't come.
        const auto reach = [&](EModaMinigameState state) {
            REQUIRE(life.LiveUntil([&] { return show.currentState == state; }, 30));
        };
        show.continueButton_click();
        // The second click must wait for the mood board, or it would act on the state before it.
        reach(EModaMinigameState::MoodBoard);
        show.continueButton_click();
        show.GoToPasarela();
        // Lets the show run for two seconds, so that its beginning isn't measured.
        life.LiveSeconds(2);
        const double walkFrame = FrameWithMovingCamera(life);
        const int walkTriangles = Drawing::LastFrame().triangles;
        MESSAGE(std::string(hall), ": ", walkFrame, " ms a frame (", walkTriangles,
                " triangles), dressing room ", dressingFrame, ", house ", houseFrame);
        CHECK(dressingFrame <= 2 * houseFrame);
        CHECK(walkFrame <= 2 * houseFrame);
    }
}
