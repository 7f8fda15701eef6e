// Everything about one video: figures, what it was made with, comments, and trouble over copyright.
// It opens with a VideoToShow.
#pragma once
#include <cstdint>
#include <string>

#include "ui/framework/UIMenuScreen.h"

namespace platform {
class Image;
class Label;
class Portrait;
class Tabs;
}  // namespace platform
namespace DAO {
struct Video;
}
class Termometer;
class VidstarController;

class UIVideoDetailsScreen : public UIMenuScreen {
public:
    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnButtonClose() override { GoBack(); }
    void onClickBox(int index);  // 0 details, 1 comments
    void OnButtonResolveStrike();
    void OnPromote();

    // ---- Set by its template.
    platform::Ref<platform::Tabs> ButtonsTabs;
    platform::Ref<platform::SceneObject> box1, box2, paramsGO, colabGO, charityGO, strikeAlertGO,
        comentariosGO, faltaTalentGO, faltaModerarGO;
    platform::Ref<platform::Image> imgVideo;
    platform::Ref<platform::Label> title, date, views, subscribers, money, gastosText, likes, dislikes,
        creatividad, extraMoney, colabInterest;
    platform::Ref<platform::Portrait> colabAvatar;
    platform::Ref<Termometer> temperatura, trending1_termo, trending2_termo;
    platform::Ref<platform::Button> strikeButton, promoteButton;
    std::string paramTemplate, commentTemplate;

private:
    DAO::Video* GetVideo() const;  // none once it is deleted
    void FillFigures(const DAO::Video& video);
    void fillChannelParams(const DAO::Video& video);
    void FillComments(const DAO::Video& video);
    void ShowProfile(VidstarController& writer);

    std::int64_t videoId_ = 0;
    std::int64_t lookedUp_ = 0;  // whose profile the player comes back from
    int page_ = 0;
};
