using Engine;

namespace Corestone.Runtime;

public static class ButtonExtensions
{
    /// <summary>Replaces all listeners that code has added; what content has wired stays.</summary>
    public static void SetClickCallback(this Button button, Action callback)
    {
        button.Clicked.RemoveAll();
        button.Clicked.Add(callback);
    }
}
