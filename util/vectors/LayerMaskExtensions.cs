/*
 * Asks the mask itself whether it contains the given layer.
 */
using Engine;

namespace Corestone.Runtime;

public static class LayerMaskExtensions
{
    public static bool HasLayer(this LayerMask layerMask, int layer) => layerMask.Contains(layer);
}
