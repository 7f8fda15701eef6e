/*
 * Turns the text of a score into notes timed in seconds. Reader goes through the text line by line
 * in its constructor: parts come first, then sections with their notes, and a section must be
 * known before it is played. Until the last line is read, notes stay in beats, in one Line for
 * each part of a section. Then Assemble strings the played sections together, has AddNote convert
 * each note with the final tempo and swing, and sorts the result.
 */
#include "platform/sound/Score.h"

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/sound/Chord.h"
#include "platform/sound/Instruments.h"
#include "platform/sound/Pitch.h"

namespace platform {
namespace {

struct Beat {  // a note counted in beats
    float start, length;
    int key, strength;
};
// `length` is also the place where the next note starts, counted from the beginning of the
// section.
struct Line {  // what one part plays in a section
    std::vector<Beat> notes;
    float length = 0;
};
struct Section {
    std::string name;
    std::vector<Line> lines;  // one for each part
    float length = 0;
};

// While a line is read, the constructor of Reader catches this and puts the number of the line in
// front. Errors found after the last line go out without one.
[[noreturn]] void Refuse(const std::string& why) {
    throw std::runtime_error(why);
}

float NumberOrFraction(std::string_view text) {
    const std::size_t slash = text.find('/');
    const auto above = ToNumber(text.substr(0, slash));
    const auto below = slash == text.npos ? 1. : ToNumber(text.substr(slash + 1));
    if (!above || !below || *below == 0) Refuse(Join("\"", text, "\" is no number"));
    return float(*above / *below);
}

class Reader {
public:
    explicit Reader(std::string_view text) {
        int number = 0;
        for (std::string_view line : Split(text, '\n')) {
            ++number;
            // A # begins a comment only at the start of the line or with a blank on both sides, so
            // the sharp in F#3 survives.
            line = Trim(line.starts_with('#') ? "" : line.substr(0, line.find(" # ")));
            try {
                if (!line.empty()) ReadLine(line);
            } catch (const std::runtime_error& error) {
                Refuse(Join("line ", number, ": ", error.what()));
            }
        }
        if (played_.empty()) Refuse("nothing is played: a line like \"play A B A\" is missing");
        Assemble();
    }
    Score score;

private:
    // Numbers out of range are pulled to the nearest limit and not refused: a tempo of 500 becomes
    // 400.
    void ReadLine(std::string_view line) {
        const std::size_t blank = line.find(' ');
        const std::string_view word = line.substr(0, blank);
        const std::string_view rest = blank == line.npos ? "" : Trim(line.substr(blank));
        if (word == "tempo")
            score.tempo = std::clamp(NumberOrFraction(rest), 20.f, 400.f);
        else if (word == "beats")
            bar_ = std::clamp(NumberOrFraction(rest), 1.f, 16.f);
        else if (word == "swing")
            swing_ = std::clamp(NumberOrFraction(rest), .5f, .8f);
        else if (word == "loose")
            loose_ = std::clamp(NumberOrFraction(rest), 0.f, .1f);
        else if (word == "loudness")
            score.loudness = std::clamp(NumberOrFraction(rest), -40.f, -10.f);
        else if (word == "loop")
            score.loops = true;
        else if (word == "part")
            ReadPart(rest);
        else if (word == "section")
            sections_.push_back({std::string(rest), std::vector<Line>(score.parts.size()), 0});
        else if (word == "play")
            ReadPlay(rest);
        else if (word.ends_with(':'))
            ReadNotes(word.substr(0, word.size() - 1), rest);
        else
            Refuse(Join("a line doesn't begin with \"", word, "\""));
    }

    // Reads the text after the word "part", such as "keys: Electric Piano, volume .8, pan -.2".
    void ReadPart(std::string_view text) {
        // A section gets its lines when it begins, one for each part known by then, so a later
        // part would have none in it.
        if (!sections_.empty()) Refuse("parts stand before the first section");
        const std::size_t colon = text.find(':');
        if (colon == text.npos) Refuse("a part is written \"part keys: Electric Piano, volume .8\"");
        Score::Part part;
        part.name = Trim(text.substr(0, colon));
        bool isFirst = true;
        for (std::string_view piece : Split(text.substr(colon + 1), ',')) {
            piece = Trim(piece);
            if (std::exchange(isFirst, false)) {
                const std::optional<int> kit = Instruments::Kit(piece);
                const std::optional<int> program = kit ? kit : Instruments::Program(piece);
                part.isKit = kit.has_value();
                if (!program) Refuse(Join("there is no instrument \"", piece, "\" (see Instruments.cpp)"));
                part.program = *program;
                continue;
            }
            const std::size_t blank = std::min(piece.find(' '), piece.size());
            const std::string_view name = piece.substr(0, blank), value = Trim(piece.substr(blank));
            if (name == "volume")
                part.volume = NumberOrFraction(value);
            else if (name == "pan")
                part.pan = NumberOrFraction(value);
            else if (name == "echo")
                part.echo = NumberOrFraction(value);
            else if (name == "chorus")
                part.chorus = NumberOrFraction(value);
            else if (name == "strum")
                part.strum = NumberOrFraction(value);
            else if (name == "melody")
                part.isMelody = true;
            else if (name == "from" && Pitch::Read(value))
                part.lowest = *Pitch::Read(value);
            else
                Refuse(Join("a part has no \"", piece, "\""));
        }
        // Of the 16 MIDI channels, Orchestra keeps one for drums and one for the shaker.
        if (score.parts.size() == 14) Refuse("there are more than 14 parts");
        score.parts.push_back(part);
    }

    // Finds only sections that already stand above. Further "play" lines add to what is played.
    void ReadPlay(std::string_view names) {
        for (const std::string_view name : Words(names)) {
            const auto at = std::ranges::find(sections_, name, &Section::name);
            if (at == sections_.end()) Refuse(Join("there is no section ", name));
            played_.push_back(std::size_t(at - sections_.begin()));
        }
    }

    // A second line for the same part in a section goes on where the first one stopped, but the
    // length of notes is back at 1.
    void ReadNotes(std::string_view partName, std::string_view text) {
        if (sections_.empty()) Refuse("notes stand in a section");
        const auto part = std::ranges::find(score.parts, partName, &Score::Part::name);
        if (part == score.parts.end()) Refuse(Join("there is no part ", partName));
        Line& line = sections_.back().lines[std::size_t(part - score.parts.begin())];
        length_ = 1;
        while (!(text = Trim(text)).empty()) {
            const char closing = text[0] == '[' ? ']' : text[0] == '(' ? ')' : '\0';
            // Blanks inside brackets don't end a token, so the search for one begins at the
            // closing bracket: "[C4 E4]:2 G4" first gives "[C4 E4]:2".
            const std::size_t inside = closing ? text.find(closing) : 0;
            if (inside == text.npos) Refuse(Join("a ", std::string_view(&closing, 1), " is missing"));
            const std::size_t end = std::min(text.find(' ', inside), text.size());
            ReadToken(text.substr(0, end), *part, line);
            text.remove_prefix(end);
        }
        sections_.back().length = std::max(sections_.back().length, line.length);
    }

    // Allows for rounding, because lengths such as 1/3 don't add up exactly.
    static bool IsWhole(float bars) { return std::abs(bars - std::round(bars)) < .01f; }

    // Takes a token apart from its end: first the length, then the strength, then what is played.
    // "C4!:2" becomes key 60 with strength 112 for 2 beats. The length also holds for the tokens
    // after it in the line, the strength for this one alone.
    void ReadToken(std::string_view token, const Score::Part& part, Line& line) {
        if (token == "|") {
            if (!IsWhole(line.length / bar_))
                Refuse(Join("at the bar line the bar holds ", Fixed(std::fmod(line.length, bar_), 2),
                            " beats, not ", bar_));
            return;
        }
        if (token == "%") return RepeatBar(line);
        int strength = 88;
        if (const std::size_t colon = token.rfind(':'); colon != token.npos) {
            length_ = NumberOrFraction(token.substr(colon + 1));
            if (length_ <= 0 || length_ > 64) Refuse("a note can't be that long");
            token = token.substr(0, colon);
        }
        if (token.ends_with('!'))
            strength = 112, token.remove_suffix(1);
        else if (token.ends_with('?'))
            strength = 62, token.remove_suffix(1);

        if (token == "_") {  // "_": the last notes sound longer
            // These are the notes that end where the line stands now. After a rest there are none,
            // and only the line gets longer.
            for (Beat& note : line.notes)
                if (std::abs(note.start + note.length - line.length) < .01f) note.length += length_;
        } else if (token.starts_with('(')) {
            ReadChord(token, part, line, strength);
            return;
        } else if (token != "-") {
            const bool isGroup = token.starts_with('[');
            for (const std::string_view name : Words(isGroup ? token.substr(1, token.size() - 2) : token)) {
                const auto key = part.isKit ? Instruments::DrumKey(name) : Pitch::Read(name);
                if (!key) Refuse(Join("there is no note \"", name, "\""));
                line.notes.push_back({line.length, length_, *key, strength});
            }
        }
        line.length += length_;
    }

    // "(Am7)" plays all notes of the chord at once. "(Am7)1232" plays its first, second, third and second
    // note one after the other.
    void ReadChord(std::string_view token, const Score::Part& part, Line& line, int strength) {
        const std::size_t end = token.find(')');
        const std::string_view name = token.substr(1, end - 1), order = token.substr(end + 1);
        const std::optional<std::vector<int>> found = Chord::Keys(name, part.lowest);
        if (!found) Refuse(Join("there is no chord \"", name, "\""));
        const std::vector<int>& keys = *found;
        if (order.empty()) {
            for (const int key : keys) line.notes.push_back({line.length, length_, key, strength});
            line.length += length_;
            return;
        }
        // Each digit takes the full length, so "(Am7)1232:1/2" lasts 2 beats.
        for (const char c : order) {
            const std::size_t index = std::size_t(c - '1');
            if (c == '-') {
                line.length += length_;
                continue;
            }
            if (c < '1' || c > '9')
                Refuse(Join("\"", order, "\" should be digits: the notes of the chord in their order"));
            // Digits beyond the size of the chord go on an octave higher: with 3 keys, 5 is index
            // 4 and gives the second key plus 12.
            line.notes.push_back(
                {line.length, length_, keys[index % keys.size()] + 12 * int(index / keys.size()), strength});
            line.length += length_;
        }
    }

    // Copies the notes that begin within the last bar; one held over from before isn't struck
    // again.
    void RepeatBar(Line& line) {
        const float start = line.length - bar_;
        if (start < -.01f || !IsWhole(line.length / bar_))
            Refuse("% repeats a whole bar, and there is none before it");
        // The count is fixed beforehand, because the copies are added to the same list and would
        // be copied in turn.
        for (std::size_t i = 0, count = line.notes.size(); i < count; ++i)
            if (line.notes[i].start >= start - .001f) {
                Beat note = line.notes[i];
                note.start += bar_;
                line.notes.push_back(note);
            }
        line.length += bar_;
    }

    // Swing is the share of a beat that its first half takes: at tempo 120 and swing .6, beat 2.5
    // counts as 2.6 and comes at 1.3 s, not 1.25. The .0001 lets a beat that rounding left just
    // short of a whole one count as whole.
    float ToSeconds(float beat) const {
        const float whole = std::floor(beat + .0001f), part = std::max(0.f, beat - whole);
        const float swung = part < .5f ? part * 2 * swing_ : swing_ + (part - .5f) * 2 * (1 - swing_);
        return (whole + swung) * 60 / score.tempo;
    }

    void Assemble() {
        Random chance(7);
        float start = 0;
        for (const std::size_t index : played_) {
            const Section& section = sections_[index];
            for (std::size_t part = 0; part < section.lines.size(); ++part) {
                const Line& line = section.lines[part];
                if (line.length <= 0) continue;
                // Full bars keep a repeated line in step with the others. A part without notes in
                // this section was passed over above and is silent.
                if (!IsWhole(line.length / bar_))
                    Refuse(
                        Join("section ", section.name, ": ", score.parts[part].name, " ends within a bar"));
                // Repeat a short line until the section ends.
                for (float from = 0; from < section.length - .01f; from += line.length)
                    for (const Beat& note : line.notes)
                        if (from + note.start < section.length - .01f)
                            AddNote(start + from, note, int(part), chance);
            }
            start += section.length;
        }
        score.seconds = ToSeconds(start);
        // AddNote shifts the starts, and the parts are added one after the other, so the order has
        // to be made here. Orchestra relies on it for strumming.
        std::ranges::sort(score.notes, {}, [](const Score::Note& note) {
            return std::tuple(note.start, note.part, note.key);
        });
    }

    // Shifts the start by up to `loose_` seconds, but takes the length from the exact times, less
    // .01 s: a beat at tempo 100 sounds for .59 s. The strength stays at 1 or more, because for
    // Orchestra 0 means that the key goes up.
    void AddNote(float from, const Beat& note, int part, Random& chance) {
        const float begin = ToSeconds(from + note.start), end = ToSeconds(from + note.start + note.length);
        const float late = std::max(0.f, begin + chance.Range(-loose_, loose_));
        const int strength = std::clamp(note.strength + int(chance.Range(-6.f, 6.f)), 1, 127);
        score.notes.push_back({late, std::max(.03f, end - begin - .01f), part, note.key, strength});
    }

    std::vector<Section> sections_;
    // Places in `sections_`, one for each time a section is played.
    std::vector<std::size_t> played_;
    float bar_ = 4, swing_ = .5f, loose_ = .006f;
    float length_ = 1;  // the length of the next notes in the line, until it sets another one
};

}  // namespace

Score Score::Read(std::string_view text) {
    return std::move(Reader(text).score);
}

}  // namespace platform
