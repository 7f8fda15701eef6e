// A short scripted scene in place of a video: assets/films/NAME.film is a time line of camera moves,
// people, texts and sounds (README.md has the words). The player may skip it.
//     Film& film = Film::Play("intro");
//     film.finished ...                       // or: co_await Until([film = Ref(film)] { return !film; })
#pragma once
#include <string>
#include <string_view>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {

class FilmScript;

class Film : public Component {
public:
    std::string film;  // "intro"
    bool playAtStart = true;
    bool destroyAtEnd = true;  // with its object, and so with everything that it brought along

    static Film& Play(std::string_view name);  // on an object of its own in the open scene

    void Begin();
    void Skip();  // jumps to the end; `finished` is raised
    bool IsPlaying() const { return playing_; }
    float GetSeconds() const { return seconds_; }
    float GetLength() const;
    Event<bool> finished;  // true if it was skipped

    Film();
    ~Film() override;
    void Start() override;
    void Update() override;
    void OnDestroy() override;

private:
    void End(bool skipped);
    std::shared_ptr<FilmScript> script_;
    std::size_t next_ = 0;
    float seconds_ = 0;
    bool playing_ = false;
};

}  // namespace platform
