/*
 * Checks when a component reports being switched on or off, and which of several delayed switches
 * takes effect. The constructor puts a Lamp into a World. The overridden methods of Lamp and the
 * handlers on its events write to one shared list, so a test can read both what happened and in
 * which order. Disposing the test disposes the world.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class ComponentTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];
    private readonly Lamp _lamp;

    public ComponentTests()
    {
        _lamp = new SceneObject(_world, "lamp").Add<Lamp>();
        // Set after Add, so anything the lamp noted while being added stays in its own first list
        // and _notes starts empty.
        _lamp.Notes = _notes;
        _lamp.Enabled.Add(() => _notes.Add("enabled"));
        _lamp.Disabled.Add(() => _notes.Add("disabled"));
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void SwitchingWorksOnAnInactiveObjectToo()
    {
        _lamp.Enable();
        Assert.Empty(_notes);
        _lamp.Disable();
        _lamp.Disable();
        Assert.Equal(["off", "disabled"], _notes);
        _lamp.SceneObject.Active = false;
        _notes.Clear();
        // An inactive object's component still switches and reports at once. Activating the object
        // then reports "on" and "enabled" again, hence the doubled pair in the expected list.
        _lamp.Disable();
        _lamp.Enable();
        Assert.True(_lamp.IsEnabled);
        _lamp.SceneObject.Active = true;
        Assert.Equal(["off", "disabled", "on", "enabled", "on", "enabled"], _notes);
    }

    [Theory]
    [InlineData("nothing in between", null, false, false)]
    [InlineData("enabled meanwhile", "enable", true, true)]
    [InlineData("a later change takes its place", "later", true, true)]
    [InlineData("deactivated", "deactivate", true, true)]
    [InlineData("destroyed", "destroy", true, true)]
    [InlineData("the game stands", "pause", true, null)]
    public void OnlyTheLastDelayedChangeCounts(string why, string? meanwhile, bool staysOn, bool? isCancelled)
    {
        using var entered = _world.Enter();
        var waiting = _lamp.DisableWithDelay(TimeSpan.FromSeconds(0.5));
        _world.RunTicks(10);
        switch (meanwhile)
        {
            case "enable": _lamp.Enable(); break;
            case "later": _lamp.DisableWithDelay(TimeSpan.FromSeconds(5)).Forget(); break;
            case "deactivate": _lamp.SceneObject.Active = false; break;
            case "destroy": _lamp.SceneObject.Destroy(); break;
            case "pause": _world.Clock.Scale = 0; break;
        }

        _world.RunTicks(40);
        // Null means the wait is still open, as with a stopped clock. "later" ends cancelled and
        // on, because its own five seconds outlast the 40 ticks.
        var actual = (_lamp.IsEnabled, waiting.IsCompleted ? waiting.IsCanceled : (bool?)null);
        Assert.True((staysOn, isCancelled) == actual, $"{why}: {actual}");
    }

    private sealed class Lamp : Component
    {
        public List<string> Notes = [];

        protected override void OnEnabled() => Notes.Add("on");

        protected override void OnDisabled() => Notes.Add("off");
    }
}
