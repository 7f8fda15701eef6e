// Over somebody's head while they answer comments or write a post: how far they are.
#pragma once
#include <optional>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"
#include "ui/video/comments/CommentLessons.h"

namespace platform {
class Icon;
class Label;
class ProgressBar;
class Widget;
}  // namespace platform
class PlayerStateManager;
class UIBoxCommentsHintsLearned;
class VidstarController;

class UIBoxComments : public platform::Component {
public:
    ENUM_IN_CLASS(BoxType, int, Comments, Tweet)

    void Show(DAO::Video& answered, std::int64_t vidstarId);
    void ShowTweet(std::string_view text, PlayerStateManager& character);
    void Hide();
    void endComments();
    bool WaitsFor(const DAO::Video& answered) const;  // until somebody begins to answer its comments

    BoxType boxtype = BoxType::Comments;
    platform::Ref<VidstarController> vidstar;
    bool spawned = false;  // a copy, gone once it is hidden

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> container;
    platform::Ref<platform::Widget> work;  // what the person is doing
    platform::Ref<platform::Icon> sign;
    platform::Ref<platform::Label> nameText;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<UIBoxCommentsHintsLearned> hintsLearned;

    void Awake() override;
    void Update() override;

private:
    void Begin(BoxType type, platform::Ref<PlayerStateManager> character);
    bool HasNextBox() const;  // over the same head, because the person has begun something else
    void Follow();
    platform::Routine showComment();
    bool ReadNext();  // false: there is none left

    platform::Ref<PlayerStateManager> player;
    DAO::Link<DAO::Video> video;
    std::optional<CommentLessons> lessons_;
    std::size_t videoindex = 0;  // of the next comment
    int showingcomment = -1;     // the fifth of the bar in which the last one was read
    bool init = false;           // the work has begun
    bool isOver_ = false;        // only the last hints are still to be seen
};
