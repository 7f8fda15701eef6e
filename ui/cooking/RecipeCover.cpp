#include "ui/cooking/RecipeCover.h"

#include "platform/render/Picture.h"
#include "platform/ui/widgets/Image.h"
#include "simulation/video/studio/CaratulaGenerator.h"

using platform::Picture;

void RecipeCover::Show(const DAO::Cocina_receta& receta, const platform::Ref<platform::Image>& image,
                       bool persist) {
    const auto show = [image](const std::shared_ptr<Picture>& cover) {
        constexpr int strip = CaratulaGenerator::stripHeight;
        if (image && cover)
            image->picture = std::make_shared<Picture>(
                cover->Cut({0, strip}, {cover->GetSize().x, cover->GetSize().y - strip}));
    };
    CaratulaGenerator::Instance().GetCaratulaForReceta(receta, show, persist);
}
