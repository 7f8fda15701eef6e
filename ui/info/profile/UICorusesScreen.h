// The courses that a Vidstar can begin. Whose they are says `vidstarCourse` of Courses.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Counter;
class Label;
}  // namespace platform
namespace DAO {
struct Course;
}
class UICourseItem;

class UICorusesScreen : public UIWindowScreen {
public:
    static void Enrol(const DAO::Course& course);  // pays, and sends the Vidstar to the bookshelf

    void FillData() override;
    UICourseItem* GetBoxItem();
    void OnButtonClose() override;

    // ---- Set by its template.
    std::string origianlBoxItem;
    platform::Ref<platform::SceneObject> trContent, emptyPanel;
    platform::Ref<platform::Label> emptyText, hint;
    platform::Ref<platform::Counter> money;

    std::vector<platform::Ref<UICourseItem>> shownItems;

private:
    void SayWhyEmpty(const std::vector<const DAO::Course*>& later);
};
