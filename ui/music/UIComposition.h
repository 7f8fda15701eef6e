// Writing a song: first its name, genre and feel; when the Vidstar has written it, how it turned out.
#pragma once
#include <string>

#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace platform {
class DropDown;
class Field;
class Image;
class Label;
class Slider;
class Stars;
}  // namespace platform

class UIComposition : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void Out(delegate_OutFinished callback) override;
    void OnButtonClose() override;  // a finished song is kept or thrown away

    Node settingsBox, resultBox;
    platform::Ref<platform::Field> songNameInputField;
    platform::Ref<platform::DropDown> musicalStyleDropdown;
    platform::Ref<platform::Slider> melodySlider, rhythmSlider;
    platform::Ref<platform::Button> crearButton, randomButton, discardSongButton, saveSongButton;
    platform::Ref<platform::Label> songNameText, musicalStyleText, verdict;
    platform::Ref<platform::Image> songImage, musicalStyleImage;
    platform::Ref<platform::Stars> rateSong;

protected:
    std::string Work() const override;

private:
    void DefaultSettings();
    void Check();
    int ChosenGenre() const;  // 0: none yet
    void OnClickGenerateRandomName();
    void StartThinking();
    void ShowResult();
    platform::Routine AnimStars(int ratingStar);

    std::string cancion;  // the score that the new song sounds like
    bool isThrownAway_ = false;
};
