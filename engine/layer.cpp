/*
 * Takes a layer's size from the director and withdraws the layer from its touch list on
 * destruction.
 */
#include "engine/layer.h"

#include "engine/director.h"

namespace engine {

Layer::~Layer() { director().forget(this); }

Size Layer::size() const { return director().visibleSize(); }

}  // namespace engine
