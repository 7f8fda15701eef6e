// Which kind of video to make of a thing from the shelf, and how the first ones did. Its button begins the
// video.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/video/VideoType.h"

namespace platform {
class Button;
class Control;
class Label;
class ListRow;
}  // namespace platform
namespace DAO {
struct Video;
}  // namespace DAO
class UICollectionItemBox;
class UICollectionShelf;
class UIVideoTypeBox;
class VideoCommission;
class VideoMaker;
struct VideoKind;

class UICollectionOptions : public platform::Component {
public:
    void Init(UICollectionShelf& shelf, std::int64_t itemId);
    void SelectVideoType(std::size_t index);  // none, if there is no such box
    void ButtonSelectGame();                  // makes the video

    VideoType videoSelected = VideoType::AllVideoTypes;  // that one: none yet
    bool MultiplayerForcedVideo = false;                 // somebody waits to make it together

    // ---- Set by its template.
    platform::Ref<UICollectionItemBox> info;
    // The second holds a UIVideoRecordSlot for each video.
    platform::Ref<platform::SceneObject> typeList, records;
    platform::Ref<platform::Label> advice;
    platform::Ref<platform::Button> botonCrear;

    void Awake() override;

protected:
    virtual ChannelType GetChannel() const { return ChannelType::Undefined; }
    virtual bool Suits(VideoType type) const { return true; }                // the thing, whatever is learnt
    virtual std::int64_t SubjectOf(VideoType type) const { return itemId; }  // 0: it isn't about the thing
    virtual int GetAdequation(VideoType type) const { return 0; }            // -1 bad to 2 very good
    virtual std::shared_ptr<VideoMaker> MakeVideo(std::int64_t channel, std::int64_t vidstar) { return {}; }
    virtual bool CanBegin() const { return true; }  // whatever the kind
    bool IsReady() const { return videoSelected != VideoType::AllVideoTypes && CanBegin(); }
    // The buttons that ask for more than the kind; see UIAnswerList.
    virtual std::vector<platform::Ref<platform::ListRow>> GetQuestions() const { return {}; }
    platform::Control& NextToChoose() const;  // for keys and gamepad
    // Each opening asks anew, unless there is nothing to choose.
    template <class Row>
    static const Row* OnlyAnswer(const std::vector<const Row*>& answers) {
        return answers.size() == 1 ? answers.front() : nullptr;
    }
    bool IsRequested(std::int64_t id) const;  // that tool, instrument or backdrop, for this thing
    virtual bool SuitsChoice(const VideoCommission& request) const { return true; }  // as far as it is made
    void MarkRequests();            // on the kinds that still meet one, or the week's goal
    virtual void OnOpened() {}      // `videoSelected` still is what was chosen at the last opening
    virtual void OnKindChosen() {}  // `videoSelected` is new

    platform::Ref<UICollectionShelf> parent;
    std::int64_t itemId = 0;

private:
    bool MeetsRequest(VideoType type) const;
    std::string WhatRequestLacks() const;  // for the chosen kind
    void ShowAdvice();                     // what the chosen kind is
    void BeginVideo();
    std::shared_ptr<VideoMaker> MakeChosenVideo(std::int64_t vidstar);
    using Videos = std::vector<DAO::Video*>;  // of this thing, the oldest first
    void ShowKinds();
    void ShowRecords(const Videos& videos);
    bool IsOpen(const VideoKind& kind) const;

    std::vector<const VideoKind*> kinds_;
    std::vector<platform::Ref<UIVideoTypeBox>> boxes_;
};
