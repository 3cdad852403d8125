namespace Vortane.Core.UI.Screens;

public interface ISmoothCompletable
{
    /// <summary>Animates how it becomes completed.</summary>
    Tween SetCompletedSmooth();
}
