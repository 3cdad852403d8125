namespace Vortane.Core.UI;

/// <summary>Plays an animation of the menu's hero now and then, like a person waiting for the mission.</summary>
public sealed class RestlessHero : SceneComponent
{
    /// <summary>The triggers of the hero's animator, played in turn.</summary>
    [Authored] private string[] _triggers = [];

    /// <summary>Seconds in between, the shortest and the longest.</summary>
    [Authored] private Vector2 _pause = new(7, 13);

    [Authored] private float _first = 2.2f;

    private int _index;
    private double _next;

    protected override void WhenStarted() => _next = World.Clock.Now + _first;

    protected override void Frame()
    {
        if (World.Clock.Now < _next)
            return;
        _next = World.Clock.Now + World.Sparks.Range(_pause.X, _pause.Y);
        SceneObject.GetBelow<Animator>()?.Trigger(_triggers[_index++ % _triggers.Length]);
    }
}
