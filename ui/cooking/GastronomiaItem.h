// One cuisine to choose.
#pragma once
#include "platform/ui/Control.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
enum class CourseType : int;

class GastronomiaItem : public platform::Control {
public:
    void Init(int gastronomia);
    void Active();
    void DesActive(CourseType missing);

    int gastronomia = 0;  // CocinaLibraryDAO::Gastronomia

    // ---- Set by its template.
    platform::Ref<platform::Image> picture;
    platform::Ref<platform::Label> title, cantGastronomyText;
    platform::Ref<platform::SceneObject> Block;

    float FocusRadius() const override { return 24; }

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
