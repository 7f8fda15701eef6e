// Measures every piece of music and every effect at the usual volumes of the game. LEVELS=1 prints how loud
// each of them is.
#include <doctest/doctest.h>

#include <cstdio>
#include <thread>

#include "platform/core/Files.h"
#include "platform/core/Text.h"
#include "platform/scene/World.h"
#include "platform/sound/Orchestra.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/Synth.h"
#include "services/sound/AudiosListScriptable.h"
#include "services/sound/SceneMusicLinkScriptable.h"
#include "services/sound/SoundManager.h"
#include "tests/RunFrames.h"
#include "tests/listening/Hearing.h"

using namespace platform;

namespace {

constexpr float headroom = .7f;  // the volume of the whole output

struct Played {
    std::string name;
    Hearing heard;
    float seconds = 0;
    bool loops = false;
};

void CheckIsClean(const Played& one) {
    CAPTURE(one.name);
    CHECK(one.heard.clipped < .00005);
    if (one.loops)
        CHECK(one.heard.clickAtSeam < .01);
    else
        CHECK(one.heard.clickAtEnds < .003);
}

void Print(const Played& one) {
    if (std::getenv("LEVELS"))
        std::printf("%-28s %5.1f s  loudness %6.1f  loudest %6.1f  peak %.2f\n", one.name.c_str(),
                    one.seconds, one.heard.loudness, one.heard.loudest, one.heard.peak);
}

struct Piece {
    std::string path;  // under assets/
    float volume = 1;
};

// Uses three threads, because making a minute of music takes a second.
std::vector<Played> PlayAll(const std::vector<Piece>& pieces) {
    std::vector<Played> played(pieces.size(), Played{"", Hearing({}), 0, false});
    std::atomic<std::size_t> next = 0;
    std::vector<std::jthread> players;
    for (int i = 0; i < 3; ++i)
        players.emplace_back([&] {
            for (std::size_t at; (at = next++) < pieces.size();) {
                const auto& [path, volume] = pieces[at];
                const Score score = Score::Read(Files::Read(Files::Assets() / (path + ".notes")).value());
                const SoundData sound = Orchestra::Play(score, false);
                played[at] = {path, Hearing(sound, volume * headroom), sound.Seconds(), score.loops};
            }
        });
    players.clear();
    for (const Played& one : played) Print(one);
    return played;
}

struct Kind {
    std::string_view name;
    float loudest;  // the loudness of the loudest 400 milliseconds
    std::string_view sounds;
};
// How loud a kind of sound should be. Music has about -20; only successes, audience and films may be louder.
constexpr Kind kinds[] = {
    {"touches", -32,
     "click tab tick light_switch pick_up put_down order_new order_cancel card_drop drumsticks"},
    {"steps and things", -31,
     "step step_right clap kiss plate munch gulp page cloth sit stand_up slosh ratchet tape camera_shutter"},
    {"furniture", -27, "bed fridge_door tv_on door_open door_close"},
    {"work that goes on", -35,
     "keys key buttons game_blips scribble dab wipe snip snore fridge_hum clock sewing_machine chop"},
    {"news", -25.5,
     "open close whoosh pop card_new notification basket fast_forward saved countdown sparks error sneeze"},
    {"results", -21.5,
     "card_good card_bad doorbell purchase upload star vanish unbox ghost kitchen_done kitchen_burned "
     "kitchen_count doorbell_halloween doorbell_christmas doorbell_easter doorbell_lunar doorbell_summer "
     "doorbell_autumn doorbell_spring"},
    {"successes", -18, "success level_up fanfare wedding"},
    {"audience", -19.5, "applause cheer boo"},
    {"murmur", -25, "crowd flashes"},
    {"kitchen", -28, "boil sizzle mixer whisk drip spray kitchen_boil kitchen_chop kitchen_fizz kitchen_mix"},
    {"films", -19, "rocket turbine space"},
    {"voices", -22.5,
     "answer argue argue_too cheer eat effort hello hum laugh laugh_too love phone question reply scared "
     "sigh "
     "sleep speech talk talk_high yawn"},
    {"arcade, small", -31, "throw plug flap spout_1 spout_2 spout_3"},
    {"arcade, big", -22.5, "crash cup_breaks engine helper honk point saucer_comes solved stop tram_hit"},
};

const Kind* KindOf(const Path& file) {
    const std::string folder = file.parent_path().stem().string();
    for (const Kind& kind : kinds)
        if ((folder == "voices") == (kind.name == "voices") &&
            (folder == "arcade") == kind.name.starts_with("arcade"))
            for (const std::string_view name : Words(kind.sounds))
                if (name == file.stem().string()) return &kind;
    return nullptr;
}

}  // namespace

TEST_SUITE_BEGIN("listening");

TEST_CASE("every piece of music is clean, and as loud as the others") {
    std::vector<Piece> pieces;
    for (const NamedAudio& audio : AudiosListScriptable::Load("sounds/lists/music")->audios)
        pieces.push_back({audio.path, audio.vol});
    const std::size_t songs = pieces.size();
    constexpr float songVolume = .6f;
    for (const Path& file : Files::List(Files::Assets() / "Midis", ".notes"))
        pieces.push_back({"Midis/" + file.stem().string(), songVolume});
    const std::vector<Played> played = PlayAll(pieces);
    for (std::size_t i = 0; i < played.size(); ++i) {
        const Played& piece = played[i];
        CAPTURE(piece.name);
        CheckIsClean(piece);
        CHECK(piece.heard.loudness > -23.5);
        CHECK(piece.heard.loudness < -18);
        CHECK(piece.heard.longestSilence < 3.5);
        CHECK(piece.seconds > (i < songs ? 30 : 60));
    }
}

TEST_CASE("whichever instrument somebody plays at home, it is as loud as the others") {
    std::vector<Piece> pieces;
    for (const NamedAudio& audio : AudiosListScriptable::Load("sounds/lists/people")->audios)
        if (audio.name.starts_with("instrument_")) pieces.push_back({audio.path, audio.vol});
    for (const Played& instrument : PlayAll(pieces)) {
        CAPTURE(instrument.name);
        CheckIsClean(instrument);
        CHECK(std::abs(instrument.heard.loudness + 21.5f) < 1.5f);
    }
}

TEST_CASE("every effect is clean, and as loud as others of its kind") {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::Assets() / "sounds")) {
        const Path& file = entry.path();
        if (file.extension() != ".sound") continue;
        const std::string text = Files::Read(file).value();
        const SoundData sound = Synth(text).Make();
        const Played effect{file.stem().string(), Hearing(sound, headroom), sound.Seconds(),
                            text.find("\nloop ") != text.npos};
        Print(effect);
        CheckIsClean(effect);
        const Kind* const kind = KindOf(file);
        REQUIRE_MESSAGE(kind, file.string(), " is of no kind that this test knows");
        CHECK_MESSAGE(std::abs(effect.heard.loudest - kind->loudest) < 1.5, effect.name, " is at ",
                      effect.heard.loudest, ", ", kind->name, " at ", kind->loudest);
    }
}

TEST_CASE("every scene that should have music has it at once") {
    SoundOutput::Open(true, true);
    for (const auto& scene : SceneMusicLinkScriptable::Load("sounds/scene_music")->scenes) {
        SoundManager::instance()->ChangeMusicScene(scene.scene_name);
        for (int frame = 0; frame < 120; ++frame) {
            RunFrames(1);
            SoundOutput::Update(1 / 60.f);
        }
        const float loudness = Hearing(SoundOutput::TakeHeard()).loudness;
        CHECK_MESSAGE(loudness > -30, scene.scene_name, " is silent");
        CHECK_MESSAGE(loudness < -14, scene.scene_name, " roars");
        SoundManager::stopMusic();
        SoundManager::currentMusic.clear();
    }
    World::Get().Clear();
    SoundOutput::Close();
}

TEST_SUITE_END();
