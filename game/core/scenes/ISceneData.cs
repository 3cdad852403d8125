namespace Vortane.Infrastructure;

/// <summary>A scene and how it is to be loaded.</summary>
public interface ISceneData
{
    SceneAssetReference Scene { get; }

    SceneLoad Mode { get; }

    /// <summary>Whether new objects are created in it from then on.</summary>
    bool SetActive { get; }
}
