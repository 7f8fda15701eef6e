// How the next video is recorded: which computer, resolution, microphone and green screen, and its name.
#pragma once
#include <cstdint>
#include <memory>

#include "data/Link.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Field;
class Image;
class Label;
class Portrait;
}  // namespace platform
namespace DAO {
struct Technology_item;
struct Technology_owned;
}  // namespace DAO
class DropDownImproved;
class TComputer;
class VideoMaker;

class UIVideoCreativity : public UIWindowScreen {
public:
    void setPCGroup(int group);
    void checkSelects();
    void ButtonNext(bool isAuto);            // asks for the name
    void StartVideoButton(bool playsFirst);  // a round of an arcade game, and then the recording
    void OnButtonClose() override;           // gives the video up
    void ButtonChange();                     // the video waits
    void UpdatePCButton();

    // ---- Set by its template.
    platform::Ref<platform::Button> buttonStart, buttonPlay, buttonBack, buttonNext, mejorarButton,
        buttonAuto, buttonChange;
    platform::Ref<platform::Label> title, alertText, pc_name, cam_name, mic_name, croma_name, textoCroma,
        soundHint, playHint;
    platform::Ref<platform::Image> pc_image, cam_image, mic_image, croma_image;
    platform::Ref<DropDownImproved> dropPCGroups, dropResolution, dropMicFilter, dropMicRecording, dropCroma;
    platform::Ref<platform::SceneObject> goPopupName, cromaBox;
    platform::Ref<platform::Field> inputNameVideo;
    platform::Ref<platform::Portrait> maker;  // of a teammate's video

    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Update() override;

protected:
    std::string Work() const override;

private:
    void ShowComputers();
    void ShowWebcam(const DAO::Technology_item& webcam);
    void ShowMicrophone(const DAO::Technology_item& microphone);
    void ExplainSound(std::int64_t directions);
    void ShowCroma();
    void LookAt(TComputer& computer);
    void UpdateRenderPoints();
    void RememberChoices();
    void ShowNamePopup(bool shown);
    void GiveUp();
    std::int64_t RenderPointsLeft() const;

    std::shared_ptr<VideoMaker> videMaker;
    DAO::Link<DAO::Technology_owned> cam_owned, mic_owned, croma_owned;
    std::int64_t base_render_points = 0;
    bool was_auto = false, hasCamera_ = false;
    bool isFilmed_ = false;  // already, and only this is missing
    bool isTired_ = false;   // the star, when the player was asked for the name
};
