/*
 * Lets a caller choose between Fade and Unfade with a flag, passing the callback on unchanged.
 */
namespace Vortane.Infrastructure;

public static class FaderExtensions
{
    public static void SetFaded<T>(this Fader<T> fader, bool isFaded, Action? completeCallback = null)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(fader, nameof(fader));
        if (isFaded)
            fader.Fade(completeCallback);
        else
            fader.Unfade(completeCallback);
    }
}
