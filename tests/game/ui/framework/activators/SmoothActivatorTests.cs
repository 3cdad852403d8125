/*
 * Fades an object in and out through SmoothActivator, once with a canvas group and once with a
 * sprite, and interrupts the fades midway. Each callback leaves a note, so the final list shows
 * which were called and in what order. Callbacks of a fade that was replaced must be missing from
 * it.
 */
namespace Vortane.Tests;

public sealed class SmoothActivatorTests : IDisposable
{
    private const string OnCanvas = """{ "transform": { "type": "UiRect" }, "active": false, "components": [ { "type": "CanvasGroup", "alpha": 0 }, { "type": "UISmoothActivator", "transitionDuration": 1 } ] }""";
    private const string InScene = """{ "active": false, "components": [ { "type": "SpriteRenderer", "color": "#FF000000" }, { "type": "UISmoothSpriteActivator", "transitionDuration": 1 } ] }""";

    private readonly World _world = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(OnCanvas)]
    [InlineData(InScene)]
    public void LaterFadeReplacesTheOneUnderWay(string template)
    {
        using var entered = _world.Enter();
        var fade = _world.Stand<SmoothActivator>(template);
        fade.Activate(Note("begins"), Note("is there"));
        Assert.True(fade.IsActive && fade.SceneObject.Active);
        // 30 ticks are half of the 1-second fade, so the next call interrupts it.
        _world.RunTicks(30);
        fade.Deactivate(Note("goes"), Note("has gone"));
        // IsActive tells the goal and turns false at once, while the object itself stays active
        // until it has faded out.
        Assert.True(fade is { IsActive: false, SceneObject.Active: true, CurrentAlpha: > 0.1f and < 0.9f });
        _world.RunTicks(30);
        fade.Activate(onComplete: Note("is back"));
        Assert.False(fade.TryActivate());
        _world.RunTicks(70);
        Assert.Equal((true, 1), (fade.SceneObject.Active, fade.CurrentAlpha));
        // Nothing is left to fade, so the completion is called at once, before the next line could
        // replace it.
        fade.Activate(onComplete: Note("is there already"));
        fade.SetActive(false, onComplete: Note("has gone"));
        _world.RunTicks(70);
        Assert.Equal((false, 0), (fade.SceneObject.Active, fade.CurrentAlpha));
        Assert.Equal(["begins", "goes", "is back", "is there already", "has gone"], _notes);
    }

    [Fact]
    public void WhoWasHiddenBeforeTheFirstFrameIsNotActive()
    {
        using var entered = _world.Enter();
        // The text is cut out literally to get an object that starts active. If the spacing in the
        // template changes, nothing is replaced and the test loses its point.
        var fade = _world.Stand<SmoothActivator>(OnCanvas.Replace("\"active\": false, ", ""));
        fade.Deactivate();
        _world.RunTicks(1);
        Assert.False(fade.IsActive);
    }

    private Action Note(string what) => () => _notes.Add(what);
}
