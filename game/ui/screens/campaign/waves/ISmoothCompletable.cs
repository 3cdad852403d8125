namespace Vortane.Core.UI.Screens;

public interface ISmoothCompletable
{
    /// <summary>Shows how it becomes completed.</summary>
    Tween SetCompletedSmooth();
}
