#include "ui/collections/UICollectionGenericBox.h"
