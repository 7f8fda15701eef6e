#include "tools/scenes/TestFaceAnim.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/scene/ComponentType.h"
#include "ui/framework/UILoading.h"

using namespace platform;

COMPONENT(TestFaceAnim, customizer)

void TestFaceAnim::Start() {
    StartRoutine(Build());
}

Routine TestFaceAnim::Build() {
    UILoading& loading = UILoading::instance();
    loading.SetPercent(.55f);
    if (!DAO::DAOExcel::Cloth_item || DAO::DAOExcel::Cloth_item->size() == 0) DAO::DAOExcel::loadGame({});
    avatar = std::make_shared<AvatarData>();
    loading.SetPercent(.7f);
    co_await customizer->cCustomize(avatar, {}, true, false);
    co_await NextFrame();
    loading.SetPercent(.8f);
    co_await NextFrame();
    loading.SetPercent(1);
    loading.HideLoading();
    loaded = true;
}
