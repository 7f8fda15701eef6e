// Reads the text of a controller file. Its words are explained in README.md.
#include <charconv>

#include "platform/animation/Controller.h"
#include "platform/core/Log.h"

namespace platform {
namespace {

using Parameter = Controller::Parameter;

// Splits a line into words. A comma is a word of its own; "quoted words" may hold blanks.
class Line {
public:
    // The words are views into the given text, so that has to outlive the line.
    explicit Line(std::string_view text) {
        while (true) {
            const std::size_t begin = text.find_first_not_of(" \t\r");
            // A # starts a remark only where a word could begin; inside a word, as in a#b, it is
            // an ordinary character.
            if (begin == text.npos || text[begin] == '#') return;
            text.remove_prefix(begin);
            std::size_t end = text.find_first_of(" \t\r,");
            if (text[0] == '"') {
                // The quotes are dropped here, so later a quoted word is compared like any other.
                // Two quotes side by side give an empty word.
                end = text.find('"', 1);
                if (end == text.npos) throw std::runtime_error("a \" has no partner");
                words_.push_back(text.substr(1, end - 1));
                text.remove_prefix(end + 1);
                continue;
            }
            // The search above stopped at this very comma, at 0, which would give an empty word
            // and no progress.
            if (text[0] == ',') end = 1;
            words_.push_back(text.substr(0, end));
            if (end == text.npos) return;
            text.remove_prefix(end);
        }
    }
    bool IsDone() const { return next_ >= words_.size(); }
    // At the end this is an empty word, so TakeIf can ask for a word without checking first.
    std::string_view Peek() const { return IsDone() ? std::string_view() : words_[next_]; }
    // `expected` serves only the message, so callers that have checked that a word is there pass
    // an empty one.
    std::string_view Take(std::string_view expected) {
        if (IsDone()) throw std::runtime_error(Join(expected, " is missing at the end"));
        return words_[next_++];
    }
    float TakeNumber(std::string_view expected) {
        const std::string_view word = Take(expected);
        const std::optional<double> number = ToNumber(word);
        if (!number) throw std::runtime_error(Join("\"", word, "\" should be ", expected));
        return float(*number);
    }
    bool TakeIf(std::string_view word) {
        if (Peek() != word) return false;
        ++next_;
        return true;
    }
    // Keeps a line with words left over from passing silently.
    void MustBeDone() const {
        if (!IsDone()) throw std::runtime_error(Join("\"", Peek(), "\" makes no sense here"));
    }

private:
    std::vector<std::string_view> words_;
    std::size_t next_ = 0;
};

// A clip still known by its name. It is looked up in Finish, so it may be written or loaded
// further down than the state that plays it.
struct ClipName {
    std::string name;
    vec2 at{0};
    std::string where;  // file and line, for messages
};
// A transition whose goal is still a name, because a state may lead to one that stands below it.
struct TransitionDraft {
    Controller::Transition rules;
    std::string to;
    std::string where;
};
struct StateDraft {
    Controller::State rules;
    std::vector<ClipName> clips;
    std::vector<TransitionDraft> transitions;
    std::string where;
};
// The layer's own rules go to the controller as they are; the states and transitions beside them
// wait here until their names can be replaced.
struct LayerDraft {
    Controller::Layer rules;
    std::vector<StateDraft> states;
    std::vector<TransitionDraft> fromAny;
    std::string start, startWhere;
};

// Works in two steps. Read goes through the lines, puts parameters, targets and written clips
// straight into the controller and collects layers as drafts. Finish then replaces the names of
// clips and states by pointers and indices, which can't be done earlier because a line may name
// what comes later. In between, the layer, state or clip that was opened last decides what a line
// means.
class Reader {
public:
    Reader(Controller& controller, std::string_view file) : controller_(controller), file_(file) {}

    void Read(std::string_view text) {
        const std::vector<std::string_view> lines = Split(text, '\n');
        for (std::size_t i = 0; i < lines.size(); ++i) {
            line_ = int(i) + 1;
            try {
                // A blank line or a remark has no words and doesn't reach ReadLine, so it doesn't
                // interrupt a list of blend points either.
                if (Line line(lines[i]); !line.IsDone()) {
                    ReadLine(line);
                    line.MustBeDone();
                }
            } catch (const std::exception& error) {
                // An error ends only its own line; reading goes on with the next one.
                Complain(Where(), error.what());
            }
        }
    }

    // The order within a layer matters: names are entered while the drafts still have them, and
    // all states get their clips before any transition is resolved, because Resolve looks at the
    // motions of the state it leads to.
    void Finish() {
        for (LayerDraft& draft : layers_) {
            Controller::Layer& layer = controller_.layers.emplace_back(std::move(draft.rules));
            for (StateDraft& state : draft.states)
                AddNames(layer, state.rules, int(&state - draft.states.data()));
            for (StateDraft& state : draft.states) {
                for (const ClipName& clip : state.clips) AddClip(state.rules, clip);
                // A state without clips plays the one with its own name: "state wave" plays
                // "wave".
                if (state.clips.empty()) AddClip(state.rules, {state.rules.name, {}, state.where});
                layer.states.push_back(std::move(state.rules));
            }
            for (StateDraft& state : draft.states) {
                const std::size_t index = std::size_t(&state - draft.states.data());
                layer.states[index].transitions = Resolve(layer, state.transitions);
            }
            layer.fromAny = Resolve(layer, draft.fromAny);
            // The layer then begins with its first state, index 0.
            if (draft.start.empty()) continue;
            if (const auto start = layer.byName.find(draft.start); start != layer.byName.end())
                layer.start = start->second;
            else
                Complain(draft.startWhere, Join("there is no state \"", draft.start, "\""));
        }
    }

private:
    // A known first word decides what the line is. Any other line belongs to the open clip as a
    // track, or else to the open state.
    void ReadLine(Line& line) {
        const std::string_view first = line.Peek();
        // After "blend", lines that begin with a number are points of it; the first line that
        // doesn't ends the list.
        if (blendBy_ && ToNumber(first)) return ReadBlendPoint(line);
        blendBy_ = 0;
        if (line.TakeIf("like")) return ReadOther(line.Take("the other controller's name"));
        if (line.TakeIf("clips"))
            return controller_.clipFiles.push_back(ClipFile::Load(line.Take("a file"))), void();
        if (line.TakeIf("trigger")) return ReadParameters(Parameter::Kind::Trigger, line);
        if (line.TakeIf("flag")) return ReadParameters(Parameter::Kind::Flag, line);
        if (line.TakeIf("whole")) return ReadParameters(Parameter::Kind::Whole, line);
        if (line.TakeIf("number")) return ReadParameters(Parameter::Kind::Number, line);
        if (line.TakeIf("clip")) return BeginClip(line);
        if (line.TakeIf("layer")) return BeginLayer(line);
        // Without a name it ends the group, and the states that follow are in none.
        if (line.TakeIf("group")) return group_ = line.IsDone() ? "" : line.Take(""), void();
        if (line.TakeIf("state")) return BeginState(line);
        if (line.TakeIf("start")) {
            // Kept as a name, so "start" may stand above the state it means.
            NeedLayer().start = line.Take("a state");
            layer_->startWhere = Where();
            return;
        }
        if (line.TakeIf("any")) {
            if (!line.TakeIf("to")) throw std::runtime_error("write \"any to STATE\"");
            // Goes to the layer and leaves the open state open, so words for that state may
            // follow.
            return NeedLayer().fromAny.push_back(ReadTransition(line));
        }
        // At most one of clip_ and state_ is set, because beginning either closes the other.
        if (clip_) return ReadTrack(line);
        ReadStateWords(line);
    }

    // Reads the other file into the same controller and drafts. What follows in this file can
    // therefore replace its states, open its layers again and give its parameters new values.
    void ReadOther(std::string_view path) {
        // Two files that are like each other would go on without end; the twenty-first level is
        // refused.
        if (++depth_ > 20) throw std::runtime_error("it seems to be like itself");
        const std::string file = Join(path, ".controller"), text = Resources::Text(path, {".controller"});
        // file_ is only a view, here of a local string, so it has to be put back before this
        // method returns.
        const std::string_view ownFile = std::exchange(file_, file);
        const int ownLine = line_;
        Read(text);
        file_ = ownFile;
        line_ = ownLine;
        // The other file's last state or clip mustn't take up the next lines of this one. Until a
        // layer is opened again, NeedLayer gives the first.
        layer_ = nullptr, state_ = nullptr, clip_ = nullptr;
        --depth_;
    }

    void ReadParameters(Parameter::Kind kind, Line& line) {
        do {
            const std::string_view word = line.Take("a name");
            const std::size_t equals = word.find('=');
            // Without a = the position is npos, and substr then takes the whole word.
            Parameter parameter{std::string(word.substr(0, equals)), kind};
            if (equals != word.npos) {
                const std::string_view value = word.substr(equals + 1);
                const std::optional<double> number = value == "true"    ? 1
                                                     : value == "false" ? 0
                                                                        : ToNumber(value);
                if (!number)
                    throw std::runtime_error(Join("\"", value, "\" should be a number, true or false"));
                parameter.start = float(*number);
            }
            // The index is the one that push_back is about to fill. A name that is already known
            // keeps its old index and only its entry is replaced, so conditions read before still
            // point at the right parameter.
            const auto [known, isNew] =
                controller_.parameterByName.emplace(parameter.name, int(controller_.parameters.size()));
            if (isNew)
                controller_.parameters.push_back(std::move(parameter));
            else
                controller_.parameters[std::size_t(known->second)] = std::move(parameter);
            // The comma may be left out: "trigger wave jump" declares two.
            line.TakeIf(",");
        } while (!line.IsDone());
    }

    // Unlike clips and states, a parameter is looked up at once, so it must be declared above the
    // line that uses it.
    int TakeParameter(Line& line) {
        const std::string_view name = line.Take("a parameter");
        const auto found = controller_.parameterByName.find(name);
        if (found != controller_.parameterByName.end()) return found->second;
        throw std::runtime_error(Join("there is no trigger, flag or number \"", name, "\" above"));
    }

    // ---- Clips that are written in the controller's file
    void BeginClip(Line& line) {
        state_ = nullptr;
        // The list holds pointers, so the clip stays where it is when the list grows; clip_ and
        // later Motion::written depend on that.
        clip_ = controller_.writtenClips.emplace_back(std::make_unique<WrittenClip>()).get();
        clip_->name = line.Take("a name");
        clip_->seconds = line.TakeNumber("how many seconds it takes");
    }

    void ReadTrack(Line& line) {
        WrittenClip::Track track{FindTarget(line.Take("an object"), line.Take("what changes"))};
        do {
            WrittenClip::Key key;
            key.time = line.TakeNumber("the moment in seconds");
            // Track::At divides by the time between two keys and takes the first later one, so
            // equal or falling moments are refused.
            if (!track.keys.empty() && key.time <= track.keys.back().time)
                throw std::runtime_error("the moments must follow each other");
            ReadValue(line, key.value);
            // The ease may be left out. It belongs to the way that leads to this key, not away
            // from it.
            if (const std::optional<Ease> ease = FromName<Ease>(line.Peek())) {
                key.ease = *ease;
                line.Take("");
            }
            // At takes the numbers of neighbouring keys from each other, which has a meaning only
            // if both are of one kind and count. Comparing with the first key is enough, as the
            // others were compared with it too.
            if (!track.keys.empty() &&
                (track.keys[0].value.kind != key.value.kind || track.keys[0].value.count != key.value.count))
                throw std::runtime_error("the values must be of one kind");
            track.keys.push_back(std::move(key));
        } while (line.TakeIf(","));
        // Reached only when all keys could be read, so one bad key leaves out the whole track.
        clip_->tracks.push_back(std::move(track));
    }

    // Only capital letters count: FFCC00 is a colour, ffcc00 a word.
    static bool IsColour(std::string_view word) {
        return (word.size() == 6 || word.size() == 8) &&
               word.find_first_not_of("0123456789ABCDEF") == word.npos;
    }

    static void ReadValue(Line& line, WrittenValue& value) {
        const std::string_view first = line.Peek();
        // Numbers are asked for first, so 123456 is a number although it could be a colour.
        if (!ToNumber(first)) {
            const bool colour = IsColour(first);
            value.kind = colour ? WrittenValue::Kind::Colour : WrittenValue::Kind::Word;
            value.word = line.Take("a value");
            if (!colour) return;
            const Colour read = Colour::FromHex(value.word);
            value.numbers = {read.r, read.g, read.b, read.a};
            // Colours count four numbers whether six or eight digits are written, so both forms
            // can stand in one track.
            value.count = 4;
            return;
        }
        // Takes up to four numbers and stops at the first word that isn't one. In "0 .5 1 0" the
        // first 0 is the moment, read by the caller, and the rest makes a value of three.
        for (value.count = 0; value.count < 4 && ToNumber(line.Peek()); ++value.count)
            value.numbers[value.count] = line.TakeNumber("a number");
    }

    // Each pair of object and property is listed once, so clips that move the same thing share its
    // index.
    int FindTarget(std::string_view object, std::string_view property) {
        auto& all = controller_.targets;
        for (std::size_t i = 0; i < all.size(); ++i)
            if (all[i].object == object && all[i].property == property) return int(i);
        all.push_back({std::string(object), std::string(property)});
        return int(all.size()) - 1;
    }

    // ---- Layers and states
    LayerDraft& NeedLayer() {
        // Lines that need a layer while none is open go to the first one, and if there is none
        // yet, it is made and called "main".
        if (!layer_) {
            if (layers_.empty()) layers_.emplace_back().rules.name = "main";
            layer_ = &layers_.front();
        }
        return *layer_;
    }

    void BeginLayer(Line& line) {
        const std::string_view name = line.Take("a name");
        layer_ = nullptr, state_ = nullptr, clip_ = nullptr;
        group_.clear();
        // A known name opens that layer again instead of making a second, which lets a file add to
        // a layer it got through "like".
        for (LayerDraft& layer : layers_)
            if (layer.rules.name == name) layer_ = &layer;
        if (!layer_) {
            layer_ = &layers_.emplace_back();
            layer_->rules.name = name;
        }
        while (!line.IsDone()) {
            if (line.TakeIf("weight")) {
                layer_->rules.weight = line.TakeNumber("a number from 0 to 1");
            } else if (line.TakeIf("spares")) {
                do {
                    std::string joint(line.Take("a joint"));
                    if (!line.TakeIf("by")) throw std::runtime_error("write \"by\" and a parameter");
                    layer_->rules.spared.emplace_back(std::move(joint), TakeParameter(line));
                } while (line.TakeIf(","));
            } else if (line.TakeIf("moves")) {
                // Takes the rest of the line as joints, so "weight" and "spares" must stand before
                // "moves".
                while (!line.IsDone()) {
                    layer_->rules.joints.emplace_back(line.Take("a joint"));
                    line.TakeIf(",");
                }
            } else {
                line.MustBeDone();
            }
        }
    }

    void BeginState(Line& line) {
        clip_ = nullptr;
        LayerDraft& layer = NeedLayer();
        const std::string_view name = line.Take("a name");
        StateDraft draft;
        draft.rules.name = name;
        draft.rules.group = group_;
        draft.where = Where();
        // A replaced state keeps its place in the list, but loses everything it had, its
        // transitions included.
        const auto same = std::find_if(
            layer.states.begin(), layer.states.end(),
            [&](const StateDraft& state) { return state.rules.name == name && state.rules.group == group_; });
        // A later state of the same name and group replaces the earlier one.
        state_ = same == layer.states.end() ? &layer.states.emplace_back() : &*same;
        *state_ = std::move(draft);
        if (!line.IsDone()) ReadStateWords(line);
    }

    // The same words may follow the state's name on its line or stand on lines of their own below
    // it.
    void ReadStateWords(Line& line) {
        if (!state_) throw std::runtime_error(Join("\"", line.Peek(), "\" makes no sense here"));
        Controller::State& state = state_->rules;
        while (!line.IsDone()) {
            if (line.TakeIf("plays")) {
                // Replaces clips named before, while the points after "blend" are added one by
                // one.
                state_->clips = {{std::string(line.Take("a clip")), {}, Where()}};
            } else if (line.TakeIf("loop")) {
                state.loop = true;
            } else if (line.TakeIf("scatter")) {
                state.scatters = true;
            } else if (line.TakeIf("tag")) {
                state.tags.emplace_back(line.Take("a tag"));
            } else if (line.TakeIf("speed")) {
                state.speed = line.TakeNumber("a number");
            } else if (line.TakeIf("pace")) {
                state.pace = TakeParameter(line);
                // 0 says that the value isn't known yet; AddClip then takes the speed of the clip.
                state.paceFits = ToNumber(line.Peek()) ? line.TakeNumber("") : 0;
                if (state.paceFits < 0)
                    throw std::runtime_error("the value at which the clip fits must be above 0");
            } else if (line.TakeIf("blend")) {
                // Counts the parameters as it reads them. After "blend turn, speed" the count is
                // 2, and the line "0 1.5 walk" puts walk at (0, 1.5).
                for (blendBy_ = 0; blendBy_ < 2 && !line.IsDone(); line.TakeIf(","))
                    state.blendBy[blendBy_++] = TakeParameter(line);
            } else if (line.TakeIf("event")) {
                Controller::FrameEvent event{line.TakeNumber("when, from 0 to 1"),
                                             std::string(line.Take("a name")), ""};
                // One more word is taken as the value whatever it is, so another word for the
                // state can't follow directly after the event's name.
                if (!line.IsDone()) event.value = line.Take("");
                // Inserted before the first later event, which keeps the list in order of time and
                // events of the same time as they were written.
                const auto later = std::find_if(state.events.begin(), state.events.end(),
                                                [&](const auto& other) { return other.time > event.time; });
                state.events.insert(later, std::move(event));
            } else if (line.TakeIf("hook")) {
                ReadHook(line);
            } else if (line.TakeIf("to")) {
                // Reads to the end of the line, so nothing else for the state can follow it there.
                state_->transitions.push_back(ReadTransition(line));
            } else {
                line.MustBeDone();
            }
        }
    }

    void ReadBlendPoint(Line& line) {
        ClipName clip{"", {}, Where()};
        for (int i = 0; i < blendBy_; ++i) clip.at[i] = line.TakeNumber("a number");
        clip.name = line.Take("a clip");
        state_->clips.push_back(std::move(clip));
    }

    void ReadHook(Line& line) {
        Controller::Hook hook{std::string(line.Take("a class")), {}, Where()};
        while (!line.IsDone()) {
            const std::string_view field = line.Take("");
            // Only the first = divides, so the value may have others in it. For a value with
            // blanks the quotes go around the whole field, as in "text=good day".
            const std::size_t equals = field.find('=');
            if (equals == field.npos) throw std::runtime_error(Join("write ", field, "=VALUE"));
            hook.fields.emplace_back(field.substr(0, equals), field.substr(equals + 1));
        }
        state_->rules.hooks.push_back(std::move(hook));
    }

    TransitionDraft ReadTransition(Line& line) {
        TransitionDraft draft{{}, std::string(line.Take("a state")), Where()};
        // Below 0 means that no time was written; Resolve then chooses one.
        draft.rules.seconds = -1;
        while (!line.IsDone()) {
            if (line.TakeIf("when")) {
                do draft.rules.conditions.push_back(ReadCondition(line));
                while (line.TakeIf("and"));
            } else if (line.TakeIf("at")) {
                draft.rules.at = line.TakeIf("end") ? 1 : line.TakeNumber("\"end\" or a number from 0 to 1");
            } else if (line.TakeIf("over")) {
                // Held at 0 or more, because a negative time would look like one that wasn't
                // written.
                draft.rules.seconds = std::max(0.f, line.TakeNumber("seconds"));
            } else if (line.TakeIf("from")) {
                draft.rules.from = line.TakeNumber("a number from 0 to 1");
            } else {
                line.MustBeDone();
            }
        }
        // With neither a condition nor a moment it waits for the end of the clip; left at -1 it
        // could begin at any time.
        if (draft.rules.conditions.empty() && draft.rules.at < 0) draft.rules.at = 1;
        return draft;
    }

    // A parameter alone holds when it isn't 0, and with "not" when it is 0. "speed > 1.5" becomes
    // Above with 1.5. The sign must stand between blanks, because "speed>1.5" is a single word and
    // would be looked up as a name.
    Controller::Condition ReadCondition(Line& line) {
        using Test = Controller::Condition::Test;
        const bool off = line.TakeIf("not");
        Controller::Condition condition{TakeParameter(line), off ? Test::Equal : Test::Different, 0};
        const std::pair<std::string_view, Test> signs[] = {
            {">", Test::Above}, {"<", Test::Below}, {"=", Test::Equal}, {"!=", Test::Different}};
        for (const auto& [sign, test] : signs)
            if (line.TakeIf(sign)) {
                condition.test = test;
                condition.value = line.TakeNumber("a number");
            }
        return condition;
    }

    // ---- Replacing names by numbers
    void AddNames(Controller::Layer& layer, const Controller::State& state, int index) {
        const std::string inGroup = state.group.empty() ? state.name : Join(state.group, ".", state.name);
        for (const std::string& name :
             {state.name, inGroup, Join(layer.name, ".", state.name), Join(layer.name, ".", inGroup)})
            layer.byName.emplace(name, index);
    }

    void AddClip(Controller::State& state, const ClipName& wanted) {
        // A state that plays "nothing" has no motions, and this isn't complained about.
        if (wanted.name == "nothing") return;
        Controller::Motion motion{.at = wanted.at};
        // Goes through to the end, so the last written clip of that name is taken. A recorded one
        // of the same name is set beside it, and Motion::Seconds then prefers the recorded one.
        for (const auto& clip : controller_.writtenClips)
            if (clip->name == wanted.name) motion.written = clip.get();
        // A clip in a later file is preferred.
        for (std::size_t i = controller_.clipFiles.size(); i-- > 0 && !motion.clip;)
            if ((motion.clip = controller_.clipFiles[i]->Find(wanted.name))) motion.file = int(i);
        // Only "pace" without a value leaves 0 here. The first recorded clip of the state settles
        // it, as the value isn't 0 any more afterwards; a clip without a speed gives 1 and a
        // message.
        if (motion.clip && state.paceFits == 0) {
            state.paceFits = motion.clip->speed;
            if (state.paceFits <= 0) {
                state.paceFits = 1;
                Complain(wanted.where, Join("the clip \"", wanted.name,
                                            "\" doesn't know when it fits; write \"pace PARAMETER VALUE\""));
            }
        }
        // A clip that isn't found leaves out only this motion. The state stays, so the indices in
        // byName remain right.
        if (motion.clip || motion.written)
            state.motions.push_back(motion);
        else
            Complain(wanted.where, Join("there is no clip \"", wanted.name, "\""));
    }

    // Needs all states of the layer in place, with their motions. Transitions to unknown states
    // are logged and dropped, the others keep their order.
    std::vector<Controller::Transition> Resolve(const Controller::Layer& layer,
                                                std::vector<TransitionDraft>& drafts) {
        std::vector<Controller::Transition> transitions;
        for (TransitionDraft& draft : drafts) {
            const auto to = layer.byName.find(draft.to);
            if (to == layer.byName.end()) {
                Complain(draft.where, Join("there is no state \"", draft.to, "\""));
                continue;
            }
            draft.rules.to = to->second;
            const std::vector<Controller::Motion>& motions = layer.states[std::size_t(to->second)].motions;
            const bool recorded =
                std::any_of(motions.begin(), motions.end(), [](const auto& motion) { return motion.clip; });
            // Where no time was written, a state with a recorded clip is blended in over .2
            // seconds, and one with only written clips or none begins at once.
            if (draft.rules.seconds < 0) draft.rules.seconds = recorded ? .2f : 0;
            transitions.push_back(std::move(draft.rules));
        }
        return transitions;
    }

    // Makes a string of its own, because drafts keep it until Finish, when file_ and line_ have
    // long moved on.
    std::string Where() const { return Join(file_, ":", line_); }
    static void Complain(std::string_view where, std::string_view what) { LogError(where, ": ", what); }

    Controller& controller_;
    std::string_view file_;
    int line_ = 0, depth_ = 0;
    std::vector<LayerDraft> layers_;
    std::string group_;
    // The layer, state or clip to which the next lines belong.
    LayerDraft* layer_ = nullptr;
    // Points into the states of a layer's draft, so it is set anew whenever a state is added
    // there.
    StateDraft* state_ = nullptr;
    WrittenClip* clip_ = nullptr;
    int blendBy_ = 0;  // how many numbers stand before each clip
};

}  // namespace

// Gives a controller even if lines were refused; it then has whatever could be read. Finish must
// come after the whole text, as it moves the drafts out.
std::shared_ptr<Controller> Controller::Read(std::string_view text, std::string_view file) {
    auto made = std::make_shared<Controller>();
    Reader reader(*made, file);
    reader.Read(text);
    reader.Finish();
    return made;
}

}  // namespace platform
