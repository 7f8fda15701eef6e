// A short scripted scene in place of a video: assets/films/NAME.film is a time line of camera moves,
// people, texts and sounds (README.md has the words).
//     Film& film = Film::Play("intro");
//     co_await Until([film = Ref(film)] { return !film; });      // or: film.finished.Subscribe(…)
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/film/FilmScript.h"
#include "platform/scene/Component.h"

namespace platform {

class Film : public Component {
public:
    std::string film;  // "intro"
    bool playAtStart = true;
    bool destroyAtEnd = true;  // with its object, and so with everything that it brought along

    static Film& Play(std::string_view name);  // on an object of its own in the open scene

    void Begin();
    void Begin(std::shared_ptr<FilmScript> script);
    bool IsPlaying() const { return playing_; }
    float GetSeconds() const { return seconds_; }
    float GetLength() const { return script_ ? script_->seconds : 0; }
    Event<> finished;

    // How a text of the time line becomes what the player reads. The game sets it to its own texts.
    static std::function<std::string(std::string_view)> translate;

    void Start() override;
    void Update() override;
    void OnDestroy() override;

private:
    struct Move {  // a cue that takes its time, and where it began
        const FilmScript::Cue* cue;
        Ref<SceneObject> thing;
        vec3 from{0};
        quat turn{1, 0, 0, 0};
        Colour colour;
    };
    void Run(const FilmScript::Cue& cue);
    void Continue(const Move& move);
    void End();

    std::shared_ptr<FilmScript> script_;
    std::size_t next_ = 0;  // cue
    std::vector<Move> moves_;
    float seconds_ = 0;
    bool playing_ = false, hasCurtain_ = false;
};

}  // namespace platform
