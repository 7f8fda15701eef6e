#include "platform/film/FilmScript.h"

#include "platform/core/Text.h"

namespace platform {
namespace {

using Verb = FilmScript::Verb;
using Cue = FilmScript::Cue;

// Takes the words of a line one after the other.
class Line {
public:
    explicit Line(std::string_view text) : rest_(Trim(text)) {}

    bool IsOver() const { return rest_.empty(); }
    std::string_view Word(std::string_view what) {
        if (rest_.empty()) throw std::runtime_error(Join(what, " is missing"));
        const std::size_t end = std::min(rest_.find_first_of(" \t"), rest_.size());
        const std::string_view word = rest_.substr(0, end);
        rest_ = Trim(rest_.substr(end));
        return word;
    }
    std::string Rest() { return std::string(std::exchange(rest_, {})); }
    float Number(std::string_view what) {
        const std::string_view word = Word(what);
        const auto number = ToNumber(word);
        if (!number) throw std::runtime_error(Join(what, " should be a number, not \"", word, "\""));
        return float(*number);
    }
    vec3 Three(std::string_view what) {
        const float x = Number(what), y = Number(what);
        return {x, y, Number(what)};
    }
    void ReadEase(Ease& ease) {
        if (IsOver()) return;
        const std::string_view word = Word("a curve");
        const auto curve = FromName<Ease>(word);
        if (!curve)
            throw std::runtime_error(Join("there is no curve \"", word, "\", only ", NamesOf(Ease()).List()));
        ease = *curve;
    }

private:
    std::string_view rest_;
};

void ReadTime(Cue& cue, std::string_view word) {  // "3" or "3..5.5"
    const std::size_t dots = word.find("..");
    const auto from = ToNumber(word.substr(0, dots));
    const auto to = dots == word.npos ? from : ToNumber(word.substr(dots + 2));
    if (!from || !to || *from < 0 || *to < *from)
        throw std::runtime_error(
            Join("a line begins with its seconds, like 3 or 3..5.5, not with \"", word, "\""));
    cue.from = float(*from);
    cue.to = float(*to);
}

Cue ReadCue(std::string_view text) {
    Line line(text);
    Cue cue;
    ReadTime(cue, line.Word("the time"));
    const std::string_view word = line.Word("what happens");
    const auto verb = FromName<Verb>(word);
    if (!verb) throw std::runtime_error(Join("there is no \"", word, "\", only ", NamesOf(Verb()).List()));
    cue.verb = *verb;
    switch (*verb) {
        case Verb::move:
        case Verb::turn:
        case Verb::look:
            cue.name = line.Word("the name of a thing");
            cue.value = line.Three("a place or an angle");
            line.ReadEase(cue.ease);
            break;
        case Verb::lens:
            cue.name = line.Word("the name of a camera");
            cue.value.x = line.Number("the field of view");
            line.ReadEase(cue.ease);
            break;
        case Verb::animate:
            cue.name = line.Word("the name of a person or thing");
            cue.text = line.Word("the name of a state");
            break;
        case Verb::set:
            cue.name = line.Word("the name of a thing");
            cue.field = line.Word("a field, like Light.brightness");
            if (cue.field.find('.') == std::string::npos)
                throw std::runtime_error("a field is written like Light.brightness");
            cue.text = line.Rest();
            break;
        case Verb::text:
            cue.text = line.Rest();
            break;
        case Verb::curtain:
            cue.colour = Colour::FromHex(line.Word("a colour"));
            line.ReadEase(cue.ease);
            break;
        case Verb::sound:
        case Verb::music:
            cue.name = line.Word("the path of a sound");
            cue.value.x = line.IsOver() ? 1 : line.Number("its volume");
            break;
        case Verb::stage:
        case Verb::show:
        case Verb::hide:
            cue.name = line.Word("a name");
            break;
        case Verb::end:
            break;
    }
    if (!line.IsOver()) throw std::runtime_error(Join("\"", line.Rest(), "\" is too much"));
    return cue;
}

}  // namespace

std::shared_ptr<FilmScript> FilmScript::Read(std::string_view text) {
    auto script = std::make_shared<FilmScript>();
    int number = 0;
    for (std::string_view line : Split(text, '\n')) {
        ++number;
        line = Trim(line.starts_with('#') ? "" : line.substr(0, line.find(" # ")));
        if (line.empty()) continue;
        try {
            script->cues.push_back(ReadCue(line));
        } catch (const std::runtime_error& error) {
            throw std::runtime_error(Join("line ", number, ": ", error.what()));
        }
        script->cues.back().line = number;
        script->seconds = std::max(script->seconds, script->cues.back().to);
    }
    std::ranges::sort(script->cues, {}, [](const Cue& cue) { return std::pair(cue.from, cue.line); });
    return script;
}

std::shared_ptr<FilmScript> FilmScript::Load(std::string_view name) {
    return Resources::Get<FilmScript>(
        Join("films/", name), {".film"},
        [](const Resources::File& file) {
            try {
                return Read(file.content);
            } catch (const std::runtime_error& error) {
                file.Refuse(error.what());
            }
        },
        [] { return std::make_shared<FilmScript>(); });
}

}  // namespace platform
