namespace Vortane.Infrastructure;

/// <summary>The scenes of the game outside its missions.</summary>
public sealed class GamePlayScenesRoster : ScriptableConfig
{
    [Authored] private SceneData _bootScene = new();
    [Authored] private SceneData _mainScene = new();

    public ISceneData BootScene => _bootScene;

    /// <summary>Where the menu is.</summary>
    public ISceneData MainScene => _mainScene;
}
