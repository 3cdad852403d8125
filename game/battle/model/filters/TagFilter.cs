/*
 * Accepts objects that exist and whose tag equals the authored one.
 */
namespace Vortane.Core.Battle.Shared;

public sealed class TagFilter : SceneComponent, IFilter
{
    [Authored] private string _targetTag = "";

    public bool IsMatching(SceneObject? sceneObject) => sceneObject.Exists() && sceneObject.Tag == _targetTag;
}
