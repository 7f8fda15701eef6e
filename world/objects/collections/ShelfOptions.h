// The options that several shelves have in their menus.
#pragma once

namespace ShelfOptions {

constexpr int createVideo = 0, shop = 1, continueVideo = 5;

}
