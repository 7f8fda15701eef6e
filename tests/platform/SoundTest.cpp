/*
 * Sounds are played here without a card and checked by position, by the samples that came out, or
 * by the error text. Playback tests open the output through a guard object, hang a source in the
 * shared world's scene, and let time pass in steps of a hundredth of a second. Objects are updated
 * before the output in each step, so a source's new state counts in the same step. The remaining
 * tests call the score, chord, synth, spectrum, file and bus code directly and need no output.
 */
#include <doctest/doctest.h>

#include <array>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/scene/World.h"
#include "platform/sound/Chord.h"
#include "platform/sound/Orchestra.h"
#include "platform/sound/Score.h"
#include "platform/sound/SoundBus.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/SoundSource.h"
#include "platform/sound/Spectrum.h"
#include "platform/sound/Synth.h"

using namespace platform;

TEST_SUITE_BEGIN("sound");

namespace {

// Gives the message of a std::runtime_error, or "" if the call went through, so comparing with ""
// means "no complaint". Exceptions of other types pass on and fail the test.
std::string ReasonAgainst(auto&& call) {
    try {
        call();
    } catch (const std::runtime_error& error) {
        return error.what();
    }
    return "";
}

// The peak of 20000 stays below the 16-bit limit of 32767. Tests rely on the length and on the
// wave starting at zero.
SoundData Tone(float frequency, float seconds) {
    SoundData data;
    for (int i = 0; i < int(seconds * float(data.rate)); ++i)
        data.samples.push_back(
            std::int16_t(20000 * std::sin(6.28318f * frequency * float(i) / float(data.rate))));
    return data;
}

// Plays by the game's clock, without a sound card.
struct Output {
    explicit Output(bool keep = false) { SoundOutput::Open(true, keep); }
    ~Output() {
        // Sources go first, while the output they play on is still open.
        World::Get().Clear();
        SoundOutput::Close();
    }
    void Run(float seconds) {
        // Rounding can leave a tiny rest and so add one more step, which is one reason why
        // positions are compared with a tolerance.
        for (; seconds > 0; seconds -= .01f) {
            World::Get().Update();
            World::Get().LateUpdate();
            SoundOutput::Update(.01f);
        }
    }
};

}  // namespace

// doctest runs the whole body once for each SUBCASE, so the same positions are expected with
// isHeard false and true.
TEST_CASE("a sound plays as long as it lasts, can be moved, paused and looped, heard or not") {
    bool isHeard = false;
    SUBCASE("silently") {}
    SUBCASE("heard") {
        isHeard = true;
    }
    Output output(isHeard);
    SoundSource& source = World::Get().GetScene().AddChild("radio").AddComponent<SoundSource>();
    source.sound = Sound::FromSamples("tone", Tone(440, 1));
    // The argument delays the start: after .5 seconds of running, .3 of the tone have passed.
    source.Play(.2f);
    output.Run(.5f);
    CHECK(source.IsPlaying());
    // doctest multiplies epsilon by one plus the larger value, so about .13 either way is accepted
    // here.
    CHECK(source.GetSeconds() == doctest::Approx(.3f).epsilon(.1));
    source.Pause();
    output.Run(1);
    CHECK(source.IsPaused());
    source.Play();  // goes on from where it was paused
    source.SetSeconds(.8f);
    output.Run(.1f);
    CHECK(source.GetSeconds() == doctest::Approx(.9f).epsilon(.03));
    // From about .9 this would reach 1.1, past the end of the one-second tone.
    output.Run(.2f);
    CHECK_FALSE(source.IsPlaying());

    source.loop = true;
    // At double pitch .7 seconds use up 1.4 seconds of the tone; the loop takes off one whole
    // second, which leaves .4.
    source.pitch = 2;
    source.Play();
    output.Run(.7f);
    CHECK(source.IsPlaying());
    CHECK(source.GetSeconds() == doctest::Approx(.4f).epsilon(.1));
    source.GetObject().SetActive(false);
    CHECK_FALSE(source.IsPlaying());
}

TEST_CASE("without its card a song goes on silently, and is heard again from there") {
    Output output(true);
    SoundSource& source = World::Get().GetScene().AddChild("radio").AddComponent<SoundSource>();
    source.sound = Sound::FromSamples("tone", Tone(440, 3));
    source.Play();
    output.Run(.5f);
    SoundOutput::LoseCard();
    CHECK_FALSE(SoundOutput::IsHeard());
    // Still short enough that the card isn't back, yet the position must move on from .5 to .55.
    output.Run(.05f);
    CHECK(source.IsPlaying());
    CHECK(source.GetSeconds() == doctest::Approx(.55f).epsilon(.05));
    output.Run(.5f);
    CHECK(SoundOutput::IsHeard());
    CHECK(source.GetSeconds() == doctest::Approx(1.05f).epsilon(.05));
    // The result is dropped, so that the next call tells only of the .1 second after the card's
    // return, not of what was heard before the loss.
    SoundOutput::TakeHeard();
    output.Run(.1f);
    CHECK(std::ranges::max(SoundOutput::TakeHeard().samples) > 1000);
    // About 1.15 seconds are done, so two more pass the end at 3.
    output.Run(2);
    CHECK_FALSE(source.IsPlaying());
}

TEST_CASE("a sound that is cut or paused, and a loop that begins, do it without a pop") {
    Output output(true);
    SoundSource& source = World::Get().GetScene().AddChild("radio").AddComponent<SoundSource>();
    source.sound = Sound::FromSamples("tone", Tone(101.2f, 2));
    // Finds the largest jump between neighbouring samples of one channel, hence the step of 2
    // through interleaved stereo. `last` lives on between calls, so a jump just where two takes
    // meet is counted as well.
    auto steepest = [last = 0]() mutable {
        const SoundData heard = SoundOutput::TakeHeard();
        int step = 0;
        for (std::size_t i = 0; i < heard.samples.size(); i += 2)
            step = std::max(step, std::abs(heard.samples[i] - std::exchange(last, heard.samples[i])));
        return step;
    };
    // Kept outside the loop because the check of the looped sound at the end needs it too.
    int usual = 0;
    for (const bool pauses : {false, true}) {
        CAPTURE(pauses);
        source.Play();
        // At 101.2 Hz, .2 seconds are 20.24 waves, so the sound is cut close to the top of a wave.
        // Without a fade the samples would fall from there to zero in one step, far above three
        // times the usual one.
        output.Run(.2f);
        usual = steepest();
        REQUIRE(usual > 0);
        pauses ? source.Pause() : source.Stop();
        output.Run(.2f);
        CHECK(steepest() < 3 * usual);
    }
    SoundData fromItsTop = Tone(101.2f, 2);
    // Makes the sound begin at a top instead of at zero. At 44100 samples a second, for instance,
    // one wave takes about 436 samples, and a quarter of that is 109.
    fromItsTop.samples.erase(fromItsTop.samples.begin(), fromItsTop.samples.begin() + 109);
    source.Stop();
    source.sound = Sound::FromSamples("tone from its top", fromItsTop);
    source.loop = true;
    source.Play();
    // Much shorter than the sound, so only the loop's beginning is measured, not the seam where it
    // starts over.
    output.Run(.2f);
    CHECK(steepest() < 3 * usual);
}

TEST_CASE("a long piece plays from the sound card's copy, and makes its samples for whoever asks") {
    bool isHeard = false;
    SUBCASE("silently") {}
    SUBCASE("heard") {
        isHeard = true;
    }
    Output output(isHeard);
    const std::shared_ptr<Sound> piece = Sound::Load("music/awards");
    // Asked before anything needs the samples, and compared below with the number that Data()
    // really delivers.
    const int count = piece->SampleCount();
    REQUIRE(piece->Seconds() > 20);
    SoundSource& source = World::Get().GetScene().AddChild("radio").AddComponent<SoundSource>();
    source.sound = piece;
    source.Play();
    // Jumps while playing; half a second later the position must be 15.5, give or take about .17.
    source.SetSeconds(15);
    output.Run(.5f);
    CHECK(source.GetSeconds() == doctest::Approx(15.5f).epsilon(.01));
    std::vector<float> loudness(64);
    source.GetSpectrum(loudness);
    CHECK(std::ranges::max(loudness) > 0);
    CHECK(piece->Data().Count() == count);
    source.inSpace = 1;  // needs another copy of the piece, with one channel
    source.Play();
    output.Run(.1f);
    CHECK(source.IsPlaying());
}

TEST_CASE("what is seen at the right is heard at the right") {
    for (const float x : {-1.f, 1.f}) {
        CAPTURE(x);
        // Made anew for each side, so its destructor clears the camera and bell of the round
        // before.
        Output output(true);
        SceneObject& scene = World::Get().GetScene();
        const Camera& camera = scene.AddChild("eye").AddComponent<Camera>();
        SceneObject& bell = scene.AddChild("bell");
        bell.SetPosition({x, 0, 1});
        auto& source = bell.AddComponent<SoundSource>();
        source.sound = Sound::FromSamples("tone", Tone(440, 1));
        source.inSpace = 1;
        source.Play();
        output.Run(.3f);
        const std::vector<std::int16_t> heard = SoundOutput::TakeHeard().samples;
        std::array<double, 2> loudness{};
        // Even samples belong to the left ear, odd ones to the right.
        for (std::size_t i = 0; i < heard.size(); ++i) loudness[i % 2] += std::abs(heard[i]);
        // The side comes from the camera's picture, not from the sign of x, so the test fails if
        // picture and sound disagree about what is right.
        const bool isSeenRight =
            camera.WorldToScreen(bell.GetPosition()).x > float(camera.GetPictureSize().x) / 2;
        CHECK((loudness[1] > loudness[0]) == isSeenRight);
    }
}

TEST_CASE("a score becomes notes at their times") {
    // At tempo 120 a beat lasts half a second. Something without a length takes the one before it,
    // so the first bar of the keys holds 1 + .5 + .5 + 2 = 4 beats. The kit's line fills one bar
    // and is repeated for the second.
    const Score score = Score::Read(
        "tempo 120\nloose 0\npart keys: Piano\npart kit: Drums\n"
        "section A\nkeys: C4 [E4 G4]:.5 - _:2 | (Am7)12:1 -:2 |\nkit: kick:2 snare\nplay A A\n");
    CHECK(score.seconds == doctest::Approx(8));
    // Each of the two rounds has C4, the pair E4 and G4, two notes from Am7, and kick and snare
    // twice; - and _ add no notes.
    REQUIRE(score.notes.size() == 2 * (1 + 2 + 2 + 4));
    const Score::Note& chord = score.notes[2];
    CHECK(chord.start == doctest::Approx(.5));
    // The second round starts at 4 seconds, and its last snare on beat 6, which is 3 seconds
    // later.
    CHECK(score.notes.back().start == doctest::Approx(7));
    CHECK(score.notes.back().part == 1);
}

TEST_CASE("chords are laid out close together, without two rough notes on top") {
    // Twelve values of `lowest` try every key of an octave, since the layout may turn out
    // differently for each.
    for (const std::string_view name : {"C", "Am7", "Fmaj7", "G13", "Dm9", "Cmaj9", "Bbmaj7", "F#m7b5"})
        for (int lowest = 48; lowest < 60; ++lowest) {
            CAPTURE(name);
            const std::vector<int> keys = Chord::Keys(name, lowest).value();
            // Keys count semitones: the whole chord must fit within an octave, and its two highest
            // notes must be more than one semitone apart.
            CHECK(keys.back() - keys.front() < 12);
            CHECK(keys.back() - keys[keys.size() - 2] > 1);
            CHECK(std::abs(keys.front() - lowest) < 12);
        }
    CHECK_FALSE(Chord::Keys("", 60));
    CHECK_FALSE(Chord::Keys("Cmajor", 60));
}

TEST_CASE("mistakes in sounds and scores are told with their line") {
    const std::string head = "part keys: Piano\nsection A\n";
    // Each reason needs to be only a part of the message. In the second case C4 has the usual
    // length of one beat when the bar line comes, hence 1.00; in the last one no bar line follows,
    // so the 3 beats are noticed only at the end.
    const std::pair<std::string, std::string> scores[] = {
        {"part keys: Paino", "line 1: there is no instrument \"Paino\""},
        {head + "keys: C4 | C4", "line 3: at the bar line the bar holds 1.00 beats, not 4"},
        {head + "keys: H4:4", "line 3: there is no note \"H4\""},
        {head + "keys: (Cmajor):4", "line 3: there is no chord \"Cmajor\""},
        {head + "keys: [C4 E4", "line 3: a ] is missing"},
        {head + "keys: C4:0", "line 3: a note can't be that long"},
        {head + "play B", "line 3: there is no section B"},
        {head + "keys: C4:4", "nothing is played"},
        {head + "keys: C4:3\nplay A", "ends within a bar"},
    };
    for (const auto& [text, reason] : scores) {
        CAPTURE(text);
        CHECK(ReasonAgainst([&] { Score::Read(text); }).find(reason) != std::string::npos);
    }
    CHECK(ReasonAgainst([] { Synth("volume .5\nsine pich=C4"); }) == "line 2: there is no pich");
    CHECK(ReasonAgainst([] { Synth("sine length=9999"); }) == "line 1: it would be endless, or empty");
}

TEST_CASE("every sound and score of the game can be read") {
    const auto check = [](std::string_view folder, std::string_view extension, auto read) {
        const std::vector<Path> files = Files::List(Files::Assets() / folder, extension);
        // Without this, a wrong folder or extension would pass with nothing read.
        CHECK_FALSE(files.empty());
        for (const Path& file : files) {
            const std::string content = Files::Read(file).value();
            CHECK_MESSAGE(ReasonAgainst([&] { read(content); }) == "", file.string());
        }
    };
    // Make() is called too, because some mistakes could show only when the samples are computed.
    check("sounds", ".sound", [](const std::string& text) { Synth(text).Make(); });
    check("music", ".notes", [](const std::string& text) { Score::Read(text); });
}

TEST_CASE("the spectrum of a tone peaks at its frequency") {
    std::vector<float> magnitudes(512);
    Spectrum::Measure(Tone(2000, 1), 10000, SoundData::usualRate, magnitudes);
    const auto loudest = std::ranges::max_element(magnitudes) - magnitudes.begin();
    // The 512 magnitudes cover half of a 1024-sample window, so each stands for a rate/1024 wide
    // band. At 44100 samples a second that is 43 Hz, and the tolerance is about 40.
    CHECK(loudest * SoundData::usualRate / 1024. == doctest::Approx(2000).epsilon(.02));
}

TEST_CASE("damaged sound files are refused, not played") {
    const std::string good = Tone(440, .1f).ToWav();
    CHECK(SoundData::FromWav(good).samples == Tone(440, .1f).samples);
    // A plain WAV header has 44 bytes, so each of these lengths ends inside it.
    for (std::size_t size = 0; size < 44; ++size)
        CHECK_THROWS_AS(SoundData::FromWav(std::string_view(good).substr(0, size)), std::runtime_error);
    CHECK_THROWS_AS(SoundData::FromOgg("OggS and then nothing"), std::runtime_error);
}

TEST_CASE("buses turn each other down") {
    SoundBus::Get("Master").SetDecibels(-20);
    SoundBus::Get("Music").SetDecibels(-20);
    // -20 decibels are a factor of .1, and Music also passes through Master: .1 * .1 = .01.
    CHECK(SoundBus::Get("Music").Gain() == doctest::Approx(.01));
    SoundBus::Get("Music").SetDecibels(-80);
    // By the formula -80 decibels would leave a tiny rest; the check wants exactly zero, so this
    // level counts as off.
    CHECK(SoundBus::Get("Music").Gain() == 0);
    // Buses are shared by the whole program, so later tests would be quieter without this.
    SoundBus::Get("Master").SetDecibels(0);
    SoundBus::Get("Music").SetDecibels(0);
}

TEST_SUITE_END();
