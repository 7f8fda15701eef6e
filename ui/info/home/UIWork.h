// The day's jobs outside the house.
#pragma once
#include <string>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Counter;
}  // namespace platform
namespace DAO {
struct Jobs_data;
}
class TObject;

class UIWork : public UIWindowScreen {
public:
    platform::Ref<TObject> GetDoor() const;  // one goes to work through it

    // The same three all day long, however often one looks, and after loading too.
    static std::vector<const DAO::Jobs_data*> GetJobsOfDay(int day);

    void FillData() override;
    void ButtonClose() { OnButtonClose(); }

    std::string workboxTemplate;
    platform::Ref<platform::SceneObject> workContainer, GotoText;
    platform::Ref<platform::Counter> energy, hunger;
};
