// One course: what it trains, how long it takes and what it costs.
#pragma once
#include <functional>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Counter;
class Icon;
class Label;
class Stars;
class Tag;
}  // namespace platform
namespace DAO {
struct Course;
}

class UICourseItem : public platform::Component {
public:
    using OnButtonClick = std::function<void()>;
    static constexpr int ID_CURSO_MODA_CREAR_COLABORADOR = 31;  // the one that the fashion tutorial asks for

    void SetData(const DAO::Course& course, OnButtonClick callback);
    void UpdatePrice();
    bool CanStart() const;

    // ---- Set by its template.
    platform::Ref<platform::Icon> imageIcon;
    platform::Ref<platform::Label> labelTitle, labelStars;
    platform::Ref<platform::Stars> stars;
    platform::Ref<platform::Counter> labelDuration;
    platform::Ref<platform::Tag> labelPPpoints;
    std::vector<platform::Ref<platform::Tag>> labelAttributes;
    platform::Ref<platform::Button> buttonStartCourse;

private:
    void ShowSkills(const DAO::Course& course);

    float realCoursePrice = 0;
    bool isOffered_ = true;  // a lesson leaves only the course that it is about
    platform::Subscription clicked_, moneyChanged_;
};
