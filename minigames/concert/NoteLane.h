// Draws the notes on their way to the marker, from the right.
#pragma once
#include "minigames/concert/bola.h"
#include "platform/ui/Widget.h"

class RhythmTrack;

class NoteLane : public platform::Widget {
public:
    void Show(const RhythmTrack& track, float songTime);  // the track outlives the lane
    void Flash(platform::Tone tone);                      // of the marker

    static void PaintNote(platform::Painter& painter, platform::vec2 centre, NoteButton button, bool isCombo);

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    const RhythmTrack* track_ = nullptr;
    float songTime_ = 0, flashedAt_ = -1;
    platform::Tone flash_;
};

// One note by itself, to say what it means. `button`: 1 right, 2 left, 3 up, 4 down, 5 action.
class NoteSign : public platform::Widget {
public:
    int button = 5;
    bool isHeld = false;

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
