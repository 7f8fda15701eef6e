// A drop-down whose options carry small numbers: what each costs and what it is worth.
#pragma once
#include <optional>
#include <string>
#include <vector>

#include "platform/ui/widgets/DropDown.h"
#include "ui/video/scores/VideoPoints.h"

class DropDownImproved : public platform::DropDown {
public:
    struct Extra {  // of one option; what is left out isn't shown
        std::optional<std::int64_t> numenergy, numscript, numacting, numfx, numaudio;
    };

    void ClearAndAddOptions(const std::vector<std::string>& texts, std::vector<Extra> extras);
    void Choose(int index);  // the first one if there is no such option

    std::vector<Extra> dataExtra;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> worth;     // gets the numbers of the chosen option
    platform::Ref<platform::SceneObject> question;  // if it needs a choice: shown until there is one

    void Awake() override;
    void Update() override;
    std::string ShownText() const override { return Asks() ? "" : DropDown::ShownText(); }

protected:
    void PaintAbove(platform::Painter& painter, const platform::Rect& box) override;

private:
    bool Asks() const { return question && chosen == 0; }
    bool isDecorated_ = false;
};
