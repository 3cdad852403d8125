/*
 * Accepts objects that exist and whose layer is in the authored mask.
 */
namespace Vortane.Core.Battle.Shared;

public sealed class LayerFilter : SceneComponent, IFilter
{
    [Authored] private LayerMask _layerMask;

    public bool IsMatching(SceneObject? sceneObject) => sceneObject.Exists() && _layerMask.Contains(sceneObject.Layer);
}
