/*
 * Holds a scene reference and its load settings as authored content; the scene becomes active
 * unless content says otherwise.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class SceneData : ISceneData
{
    [Authored] private SceneAssetReference _scene = new();
    [Authored] private SceneLoad _mode;
    [Authored] private bool _setActive = true;

    public SceneAssetReference Scene => _scene;

    public SceneLoad Mode => _mode;

    public bool SetActive => _setActive;
}
