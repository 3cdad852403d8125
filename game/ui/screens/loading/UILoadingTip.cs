namespace Vortane.Core.UI.Screens;

/// <summary>Gives the player something to read while he waits; another one each time.</summary>
public sealed class UILoadingTip : SceneComponent
{
    [Authored] private LocalText _text = null!;
    [Authored] private Term[] _tips = [];

    protected override void WhenCreated() => _text.Term = _tips[World.Sparks.Range(0, _tips.Length)];
}
