namespace Vortane.Core.UI;

/// <summary>Lets the menu's hero do something now and then, as people do who wait for their mission.</summary>
public sealed class RestlessHero : SceneComponent
{
    /// <summary>Of whoever stands here, in turn.</summary>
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
