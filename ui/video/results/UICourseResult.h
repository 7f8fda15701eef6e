// A course is over: what the Vidstar learnt. It is awarded as the screen opens.
#pragma once
#include <cstdint>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Icon;
class Label;
class Stars;
class Tag;
}  // namespace platform
namespace DAO {
struct Course;
struct Course_state;
}  // namespace DAO
class SkillRow;
class VidstarController;

class UICourseResult : public UIWindowScreen {
public:
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnButtonClose() override;

    // ---- Set by its template.
    float effectDuration = 1;  // levels that a bar runs through in a second
    float effectPeriod = .5f;  // seconds between two bars
    platform::Ref<platform::Label> titulo, labelStars;
    platform::Ref<platform::Icon> imageIcon;
    platform::Ref<platform::Stars> stars;
    platform::Ref<platform::Tag> ideas;
    std::vector<platform::Ref<SkillRow>> skills;  // as videoSkills

private:
    void ShowCourse();
    platform::Routine StartAnimation(std::vector<float> before);
    void Celebrate();

    platform::Ref<VidstarController> vidstar;
    const DAO::Course* course = nullptr;
};
