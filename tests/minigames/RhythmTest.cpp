/*
 * Plays short charts through the track, the input and the score, and checks what comes out. A
 * chart is read from text into a track whose notes all want the same button, and the latest
 * judgement the track raises is kept for the test to look at. Points are tested apart from the
 * track, by handing judgements straight to the score.
 */
#include <doctest/doctest.h>

#include "minigames/concert/NoteInput.h"
#include "minigames/concert/RhythmScore.h"
#include "minigames/concert/RhythmTrack.h"
#include "platform/core/Random.h"
#include "platform/input/Stroke.h"

using namespace platform;

namespace {

// The closest notes of these charts are 0.75 seconds apart, so a second is one unit of the track.
struct Played : RhythmTrack {
    // The seed is fixed so that the notes come out alike on each run; then each note's button is
    // set to Action, so that a test knows which press fits.
    explicit Played(std::string_view chart) {
        Random chance(1);
        CrearNotas(BeatChart::Read(chart), 0, chance);
        for (bola& note : bolas) note.direccion = NoteButton::Action;
    }
    void Press(float time, NoteButton button = NoteButton::Action) { EnviarPulsacion(button, false, time); }
    void Release(float time, NoteButton button = NoteButton::Action) { EnviarPulsacion(button, true, time); }

    Judgement last;
    Subscription heard = judged.Subscribe([this](const Judgement& judgement) { last = judgement; });
};

}  // namespace

TEST_CASE("a beat chart skips what is too early or unfinished, and says where it is broken") {
    // In turn: 1.5 and 2.0 are too early; 3.0 lacks its closing bar; 1.0 is early enough to be
    // dropped though it has no flag, and "yes" doesn't make a note a held one.
    for (const char* chart : {"1.5#0|2.0#1|2.5#0|", "2.5#0|3.0#1", "1.0|2.5#yes|"}) {
        const auto notes = BeatChart::Read(chart);
        REQUIRE(notes.size() == 1);
        CHECK(notes[0].time == 2.5f);
        CHECK_FALSE(notes[0].continous);
    }
    CHECK_THROWS_WITH(BeatChart::Read("3#0|\n4.5|"), doctest::Contains("line 2, entry 2"));
    CHECK_THROWS_WITH(BeatChart::Read("soon#0|"), doctest::Contains("doesn't begin with a time"));
    CHECK_THROWS_WITH(BeatChart::Read("5#0|4#0|"), doctest::Contains("earlier"));
}

TEST_CASE("a note is graded by how far it is from the marker") {
    struct Case {
        float early;
        Grade grade;
        std::size_t left;
        int missed;
    };
    // A positive value is a press before the note at 4. One second early counts as a miss but
    // leaves the note there; at 1.25 the press is too far off to count as one. The notes at 10 and
    // 10.75 are out of reach, so 2 left means the first was taken.
    for (const Case& one : {Case{.25f, Grade::Perfect, 2, 0},
                            {-.25f, Grade::Perfect, 2, 0},
                            {.375f, Grade::Good, 2, 0},
                            {.5f, Grade::Regular, 2, 0},
                            {.75f, Grade::Bad, 2, 0},
                            {1, Grade::Miss, 3, 1},
                            {1.25f, Grade::Miss, 3, 0}}) {
        CAPTURE(one.early);
        Played track("4#0|10#0|10.75#0|");
        track.Press(4 - one.early);
        CHECK(track.last.grade == one.grade);
        CHECK(track.bolas.size() == one.left);
        CHECK(track.miss == one.missed);
    }
}

TEST_CASE("held notes build the combo, and any slip ends it") {
    Played track("3#0|3.75#1|6#0|8#1|10#0|12#1|14#0|16#1|18#0|20#1|30#0|");
    const auto hold = [&](float from, float to) {
        track.Press(from);
        track.Release(from + .1f, NoteButton::Left);  // a release of another button doesn't count
        track.Release(to);
    };
    hold(3, 3.75f), hold(6, 8), hold(10, 12), hold(14, 16);
    CHECK(track.estadoDelCombo == 4);
    // Eight hits, a press and a release for each of four holds: two count once and six twice, 2 +
    // 12 = 14.
    CHECK(track.aciertosSeguidos == 14);  // in a combo, each hit counts twice

    // doctest runs the test from its top for each subcase, so each slip meets a new track with the
    // full combo.
    SUBCASE("let go early") {
        hold(18, 18.5f);
    }
    SUBCASE("held too long") {
        hold(18, 21);
    }
    SUBCASE("the wrong button") {
        track.Press(18, NoteButton::Up);
    }
    SUBCASE("never pressed") {
        track.MoveTo(25);
    }
    CHECK(track.estadoDelCombo == 1);
    // The pair costs one miss even when both its ends go by, and only the note at 30 is left.
    CHECK(track.miss == 1);
    CHECK(track.bolas.size() == 1);
    CHECK_FALSE(track.esBolaPulsada);
}

TEST_CASE("a press counts at its own moment, however long the frame was") {
    Played track("4#0|4.75#0|");
    Input::BeginFrame();
    // The four intervals add up to 1.354 seconds and end at 5.35, so they begin at 3.996: Space
    // falls just before the note at 4, and pad A, .75 later, just before 4.75.
    Input::FeedInterval(.004f, [] { Input::FeedKey(Key::Space, true), Input::FeedKey(Key::Space, false); });
    Input::FeedInterval(.746f, [] {});
    Input::FeedInterval(
        .004f, [] { Input::FeedPadButton(PadButton::A, true), Input::FeedPadButton(PadButton::A, false); });
    Input::FeedInterval(.6f, [] {});
    Input::BeginFrame();
    NoteInput().Play(track, 5.35f);  // judged at this second, both notes would be lost
    CHECK(track.perfect == 2);
    Input::BeginFrame();
}

TEST_CASE("points and the crowd follow the judgements") {
    RhythmScore score;
    for (const auto& [grade, points] :
         {std::pair{Grade::Perfect, 67500}, {Grade::Good, 40500}, {Grade::Regular, 13500}}) {
        score.initScore(100);
        score.CheckPuntuacion({grade, {}, 1});
        CHECK(score.puntosTotales == points);
    }
    score.initScore(100);
    score.CheckPuntuacion({Grade::Perfect, {}, 21});
    CHECK(score.puntosTotales == 67500 + 35326);

    score.initScore(100);
    RhythmScore::Crowd crowd;
    for (int streak = 1; streak <= 4; ++streak) crowd = score.CheckPuntuacion({Grade::Good, {}, streak});
    CHECK(crowd.sound == "aplauso_midsong_nivel1");
    for (int i = 0; i < 4; ++i) crowd = score.CheckPuntuacion({Grade::Bad, {}, 0});
    CHECK(crowd.sound == "boo_midsong_nivel1");
    CHECK(score.chain == 8);  // only a miss breaks the chain
    // At 67500 each, these 270 hits would come to 18,225,000 before any bonus; the total has to
    // stop at maxScore.
    for (int streak = 30; streak < 300; ++streak) score.CheckPuntuacion({Grade::Perfect, {}, streak});
    CHECK(score.puntosTotales == RhythmScore::maxScore);
}
