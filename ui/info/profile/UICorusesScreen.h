// Courses that train the Vidstar.
#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Picture;
}  // namespace platform
class UICourseItem;

class UICorusesScreen : public UIGenericScreen {
public:
    struct AttributeCourse {  // one thing that a course trains
        std::shared_ptr<platform::Picture> sprite;
        std::int64_t num = 0;
        std::string hoverString;
        int bgColor = 0;
    };
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    UICourseItem* GetBoxItem();
    void OnButtonClose();
};
