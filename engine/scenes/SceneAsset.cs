namespace Engine;

/// <summary>A scene as content describes it: templates that may refer to each other.</summary>
public sealed class SceneAsset(IReadOnlyList<SceneObject> roots) : Asset
{
    public IReadOnlyList<SceneObject> Roots { get; } = roots;
}
