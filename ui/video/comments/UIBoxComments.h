// Over somebody's head while they answer comments or write a post: how far they are.
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Video;
struct Video_comment;
}  // namespace DAO
class PlayerStateManager;
class UIBoxCommentsHintsLearned;
class VidstarController;

class UIBoxComments : public platform::Component {
public:
    ENUM_IN_CLASS(BoxType, int, Comments, Tweet)

    void Show(DAO::Video& video, std::int64_t vidstarId);
    void ShowTweet(std::string_view text, PlayerStateManager& character);
    void Hide();
    BoxType GetBoxType() const { return boxtype; }
    platform::Ref<VidstarController> Vidstar() const { return vidstar; }

    DAO::Video_comment* getNextComment();
    void resetCommentcount();
    void Anotar(const DAO::Video_comment& comment);  // what it teaches
    void endComments();
    void calcBufs();
    void EndBar();
    void UpdateFloorVisibility();
    void EnableCosmetic();
    void DisableCosmetic();

    BoxType boxtype = BoxType::Comments;
    platform::Ref<VidstarController> vidstar;
    DAO::Link<DAO::Video> video;
    platform::Ref<PlayerStateManager> player;
    std::vector<DAO::Video_comment*> commentslist;
    bool spawned = false;  // a copy, gone once it is hidden

    // ---- Set by its template.
    platform::Ref<UIBoxCommentsHintsLearned> hintsLearned;

    void Awake() override;
    void OnDisable() override;
    void Update() override;
};
