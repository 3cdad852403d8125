using Engine;

namespace Corestone.Runtime;

public static class ButtonExtensions
{
    /// <summary>Replaces all listeners that were added by code. Those from content are kept.</summary>
    public static void SetClickCallback(this Button button, Action callback)
    {
        button.Clicked.RemoveAll();
        button.Clicked.Add(callback);
    }
}
