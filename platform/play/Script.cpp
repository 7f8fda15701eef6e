#include "platform/play/Script.h"

#include "platform/core/Text.h"
#include "platform/input/Key.h"

namespace platform {
namespace {

using Verb = Script::Verb;

// Splits a line at blanks. A text in double quotes is one word, with \" for a quote.
std::vector<std::string> SplitWords(std::string_view line) {
    std::vector<std::string> words;
    for (std::size_t i = 0; i < line.size();) {
        if (line[i] == ' ' || line[i] == '\t' || line[i] == '\r') {
            ++i;
            continue;
        }
        if (line[i] == '#') break;
        std::string& word = words.emplace_back();
        if (line[i] == '"') {
            for (++i;; ++i) {
                if (i == line.size()) throw std::runtime_error("a closing quote is missing");
                if (line[i] == '"') break;
                if (line[i] == '\\' && i + 1 < line.size()) ++i;
                word += line[i];
            }
            ++i;
        } else {
            while (i < line.size() && line[i] != ' ' && line[i] != '\t' && line[i] != '\r') word += line[i++];
        }
    }
    return words;
}

// How many words follow each verb, and the form that an error message shows.
struct Form {
    Verb verb;
    std::size_t least, most;
    std::string_view usage;
};
constexpr Form forms[] = {
    {Verb::click, 1, 1, "click NAME"},
    {Verb::hold, 1, 1, "hold NAME"},
    {Verb::drop, 1, 1, "drop NAME"},
    {Verb::move, 1, 1, "move NAME"},
    {Verb::finger, 1, 1, "finger 1"},
    {Verb::type, 2, 2, "type NAME \"text\""},
    {Verb::press, 1, 2, "press KEY [SECONDS]"},
    {Verb::stick, 3, 3, "stick left 0 1"},
    {Verb::steer, 1, 1, "steer NAME"},
    {Verb::wait, 1, 1, "wait SECONDS"},
    {Verb::until, 1, 2, "until NAME [SECONDS]"},
    {Verb::gone, 1, 2, "gone NAME [SECONDS]"},
    {Verb::keep, 2, 30, "keep END NAME..."},
    {Verb::meet, 2, 3, "meet NAME OTHER [SECONDS]"},
    {Verb::expect, 2, 2, "expect NAME \"text\""},
    {Verb::focus, 1, 1, "focus NAME"},
    {Verb::setting, 2, 2, "setting KEY \"text\""},
    {Verb::set, 2, 2, "set KEY \"text\""},
    {Verb::scene, 1, 1, "scene NAME"},
    {Verb::game, 1, 30, "game KIND [NAME=NUMBER]..."},
    {Verb::reload, 0, 0, "reload"},
    {Verb::slow, 1, 1, "slow TIMES"},
    {Verb::away, 1, 1, "away SECONDS"},
    {Verb::shot, 1, 1, "shot FILE"},
    {Verb::view, 1, 1, "view FILE"},
    {Verb::include, 1, 1, "include FILE"},
};

float ReadNumber(const std::string& word) {
    const auto number = ToNumber(word);
    if (!number) throw std::runtime_error(Join("\"", word, "\" is no number"));
    return float(*number);
}

Script::Command ReadCommand(const std::vector<std::string>& words) {
    const auto verb = FromName<Verb>(words[0]);
    if (!verb)
        throw std::runtime_error(
            Join("there is no command \"", words[0], "\", only ", NamesOf(Verb()).List()));
    const Form& form = *std::ranges::find(forms, *verb, &Form::verb);
    if (words.size() - 1 < form.least || words.size() - 1 > form.most)
        throw std::runtime_error(Join("this is written: ", form.usage));
    Script::Command command;
    command.verb = *verb;
    if (words.size() > 1) command.name = words[1];
    command.words.assign(words.begin() + 1, words.end());
    switch (*verb) {
        case Verb::type:
        case Verb::expect:
        case Verb::setting:
        case Verb::set:
            command.text = words[2];
            break;
        case Verb::wait:
        case Verb::slow:
        case Verb::away:
        case Verb::finger:
            command.x = ReadNumber(words[1]);
            break;
        case Verb::until:
        case Verb::gone:
            command.x = words.size() > 2 ? ReadNumber(words[2]) : 30;
            break;
        case Verb::keep:
            for (const std::string& word : command.words)
                if (word.starts_with("Pad.") && !FromName<PadButton>(word.substr(4)))
                    throw std::runtime_error(
                        Join("there is no key \"", word, "\" (see platform/input/Key.h)"));
            break;
        case Verb::meet:
            command.text = words[2];
            command.x = words.size() > 3 ? ReadNumber(words[3]) : 30;
            break;
        case Verb::stick:
            if (words[1] != "left" && words[1] != "right" && words[1] != "triggers")
                throw std::runtime_error("the sticks are left, right and triggers");
            command.x = ReadNumber(words[2]);
            command.y = ReadNumber(words[3]);
            break;
        case Verb::press:
            for (const std::string_view part : Split(command.name, '+'))
                if (part.starts_with("Pad.") ? !FromName<PadButton>(part.substr(4)) : !FromName<Key>(part))
                    throw std::runtime_error(
                        Join("there is no key \"", part, "\" (see platform/input/Key.h)"));
            command.x = words.size() > 2 ? ReadNumber(words[2]) : 0;
            break;
        default:
            break;
    }
    return command;
}

std::string TextOf(const Path& file) {
    std::optional<std::string> text = Files::Read(file);
    if (!text) throw std::runtime_error(Files::Problem());
    return std::move(*text);
}

void AddCommands(Script& script, std::string_view text, const Path& file, int depth) {
    constexpr int deepest = 4;
    int number = 0;
    for (const std::string_view line : Split(text, '\n')) {
        ++number;
        try {
            const std::vector<std::string> words = SplitWords(line);
            if (words.empty()) continue;
            Script::Command command = ReadCommand(words);
            command.file = file.string();
            command.line = number;
            if (command.verb != Verb::include) {
                script.commands.push_back(std::move(command));
                continue;
            }
            if (depth == deepest) throw std::runtime_error("the files include each other");
            const Path other = file.parent_path() / command.name;
            AddCommands(script, TextOf(other), other, depth + 1);
        } catch (const std::runtime_error& error) {
            throw std::runtime_error(Join(file.string(), ":", number, ": ", error.what()));
        }
    }
}

}  // namespace

Script Script::Read(std::string_view text, std::string_view file) {
    Script script;
    AddCommands(script, text, file, 0);
    if (script.commands.empty()) throw std::runtime_error(Join(file, ": there is no command in it"));
    return script;
}

Script Script::ReadFile(const Path& file) {
    return Read(TextOf(file), file.string());
}

}  // namespace platform
