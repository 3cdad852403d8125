/*
 * Supplies the base class with a canvas group's alpha. Without a group Target is null, and the
 * base class then starts no fade and calls no callback.
 */
namespace Vortane.Core.UI;

/// <summary>Fades a part of the interface.</summary>
public sealed class UISmoothActivator : SmoothActivator
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private CanvasGroup? _canvasGroup;

    protected override object? Target => _canvasGroup.OrNull();

    protected override float Alpha
    {
        get => _canvasGroup!.Alpha;
        set => _canvasGroup!.Alpha = value;
    }
}
