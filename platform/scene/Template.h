// Reads XML templates into objects that aren't in the world yet.
//     <Scene>
//       <Object name="Desk" position="1 0 2" degrees="0 90 0">
//         <ModelRenderer model="house/desk"/>          a component, its fields as attributes
//         <Use template="house/lamp" name="Lamp"/>     a copy of another template
//       </Object>
//       <Button name="ok" text="Keep it"/>             a widget makes an object of its own
//     </Scene>
// A field that refers to an object finds it by name. Mistakes are logged with file and line; what
// is right is still made.
#pragma once
#include <atomic>
#include <memory>
#include <string_view>

#include "platform/scene/SceneObject.h"

namespace platform {

// They are safe to call on another thread, as loading a scene does.
std::unique_ptr<SceneObject> ReadTemplate(std::string_view xml, std::string_view fileForMessages,
                                          std::atomic<float>* progress = nullptr);
// A logged error and none if it isn't there or isn't XML.
std::unique_ptr<SceneObject> LoadTemplate(std::string_view path, std::atomic<float>* progress = nullptr);

}  // namespace platform
