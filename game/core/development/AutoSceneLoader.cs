namespace Vortane.Core;

/// <summary>Names the scene that an editor opens together with this one. It does nothing in the game.</summary>
public sealed class AutoSceneLoader : SceneComponent
{
    [Authored] private string _sceneName = "";
    [Authored] private bool _deleteInRuntime = true;

    public string SceneName => _sceneName;

    protected override void WhenStarted()
    {
        if (_deleteInRuntime)
            SceneObject.Destroy();
    }
}
