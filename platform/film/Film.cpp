#include "platform/film/Film.h"

#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundSource.h"

namespace platform {

COMPONENT(Film, film, playAtStart, destroyAtEnd)

namespace {

using Verb = FilmScript::Verb;

constexpr std::string_view caption = "Caption";  // the stage's object whose Label shows the texts

void SetField(SceneObject& thing, std::string_view componentAndField, std::string_view value) {
    const std::size_t dot = componentAndField.find('.');
    const std::string_view wanted = componentAndField.substr(0, dot);
    for (const auto& component : thing.GetComponents())
        if (const ComponentType* type = ComponentType::Find(ComponentType::NameOf(*component));
            type && type->IsA(wanted)) {
            const ComponentField* field = type->FindField(componentAndField.substr(dot + 1));
            if (!field)
                throw std::runtime_error(Join(wanted, " has no field ", componentAndField.substr(dot + 1)));
            return field->set(*component, FieldText{value, thing});
        }
    throw std::runtime_error(Join(thing.Path(), " has no ", wanted));
}

}  // namespace

std::function<std::string(std::string_view)> Film::translate = [](std::string_view text) {
    return std::string(text);
};

Film& Film::Play(std::string_view name) {
    Film& film = World::Get().GetScene().AddChild(Join("Film ", name)).AddComponent<Film>();
    film.film = name;
    return film;
}

void Film::Start() {
    if (playAtStart && !playing_) Begin();
}

void Film::Begin() {
    Begin(FilmScript::Load(film));
}

void Film::Begin(std::shared_ptr<FilmScript> script) {
    script_ = std::move(script);
    next_ = 0;
    moves_.clear();
    seconds_ = 0;
    playing_ = true;
}

void Film::Update() {
    if (!playing_) return;
    // Use real time, because a film also goes on while the game is paused.
    seconds_ += Time::RealDelta();
    while (playing_ && next_ < script_->cues.size() && script_->cues[next_].from <= seconds_) {
        const FilmScript::Cue& cue = script_->cues[next_++];
        const std::size_t before = moves_.size();
        Guarded(
            [&] {
                Run(cue);
                if (moves_.size() > before)
                    // Apply the change at once, so that a later line for the same moment begins
                    // from the new values.
                    Continue(moves_.back());
            },
            [&] { return Join("films/", film, ".film:", cue.line); });
    }
    for (const Move& move : moves_) Continue(move);
    std::erase_if(moves_, [&](const Move& move) { return move.cue->to <= seconds_; });
    if (playing_ && seconds_ >= script_->seconds) End();
}

void Film::Run(const FilmScript::Cue& cue) {
    SceneObject& stage = GetObject();
    switch (cue.verb) {
        case Verb::stage:
            World::Get().Instantiate(cue.name, &stage);
            break;
        case Verb::move:
        case Verb::turn:
        case Verb::look:
        case Verb::lens: {
            SceneObject& thing = stage.Need(cue.name);
            const vec3 from = cue.verb == Verb::lens ? vec3(thing.NeedComponent<Camera>().fieldOfView)
                                                     : thing.GetPosition();
            moves_.push_back({&cue, thing, from, thing.GetTurn(), {}});
            break;
        }
        case Verb::curtain:
            moves_.push_back({&cue, nullptr, vec3(0), {1, 0, 0, 0}, Screen::GetCurtain()});
            hasCurtain_ = true;
            break;
        case Verb::animate: {
            Animator* animator = stage.Need(cue.name).FindComponent<Animator>();
            if (!animator) throw std::runtime_error(Join(cue.name, " has no Animator"));
            if (!animator->FadeTo(cue.text, .25f))
                throw std::runtime_error(Join(cue.name, " has no state ", cue.text));
            break;
        }
        case Verb::set:
            SetField(stage.Need(cue.name), cue.field, cue.text);
            break;
        case Verb::text:
            SetField(stage.Need(caption), "Label.text", cue.text.empty() ? "" : translate(cue.text));
            break;
        case Verb::sound:
            SoundSource::PlayOnce(Sound::Load(cue.name), cue.value.x);
            break;
        case Verb::music: {
            auto& music = stage.AddComponent<SoundSource>();
            music.sound = Sound::Load(cue.name);
            music.volume = cue.value.x;
            music.bus = "Music";
            music.Play();
            break;
        }
        case Verb::show:
        case Verb::hide:
            stage.Need(cue.name).SetActive(cue.verb == Verb::show);
            break;
        case Verb::end:
            End();
            break;
    }
}

void Film::Continue(const Move& move) {
    const FilmScript::Cue& cue = *move.cue;
    const float length = cue.to - cue.from;
    const float part = length > 0 ? Eased(cue.ease, std::min(1.f, (seconds_ - cue.from) / length)) : 1;
    if (cue.verb == Verb::curtain) return Screen::SetCurtain(Mix(move.colour, cue.colour, part));
    if (!move.thing) return;
    SceneObject& thing = *move.thing;
    switch (cue.verb) {
        case Verb::move:
            thing.SetPosition(glm::mix(move.from, cue.value, part));
            break;
        case Verb::turn:
            thing.SetTurn(glm::slerp(move.turn, TurnFromDegrees(cue.value), part));
            break;
        case Verb::look:
            thing.SetTurn(glm::slerp(move.turn, TurnTowards(cue.value - thing.GetPosition()), part));
            break;
        case Verb::lens:
            thing.NeedComponent<Camera>().fieldOfView = Between(move.from.x, cue.value.x, part);
            break;
        default:
            break;
    }
}

void Film::End() {
    playing_ = false;
    moves_.clear();
    if (std::exchange(hasCurtain_, false)) Screen::SetCurtain({0, 0, 0, 0});
    if (destroyAtEnd) GetObject().Destroy();
    finished.Raise();
}

void Film::OnDestroy() {
    if (std::exchange(hasCurtain_, false)) Screen::SetCurtain({0, 0, 0, 0});
}

}  // namespace platform
