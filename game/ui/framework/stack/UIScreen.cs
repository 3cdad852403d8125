namespace Vortane.Core.UI;

/// <summary>The base of every screen of the stack.</summary>
public abstract class UIScreen : SceneComponent, IUIScreen
{
    /// <summary>None once the screen has been destroyed.</summary>
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;
}
