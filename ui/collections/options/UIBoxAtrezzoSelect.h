// A backdrop to choose; grey until one owns it.
#pragma once
#include <cstdint>
#include <optional>

#include "ui/widgets/ChoiceTile.h"
#include "world/SceneRefs.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}
enum class ModaStyle : int;

class UIBoxAtrezzoSelect : public ChoiceTile {
public:
    void Show(const DAO::Moda_shop_data& backdrop, ModaStyle outfit);
    static std::optional<std::int64_t> KnownFit(const DAO::Moda_shop_data& backdrop, ModaStyle outfit);

    // ---- Set by its template.
    platform::Ref<platform::Image> icon;
    platform::Ref<platform::Label> title;
    Node calidad, textRandomObj;  // how it suits the style of the outfit
    Node notOwned, encargoSign;
};
