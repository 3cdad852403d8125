/*
 * Drives two blinking components tick by tick, at 60 ticks a second, and checks both the rhythm
 * and what they leave behind. They are loaded switched off, so that the test can fetch the
 * renderer before enabling them.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class BlinkTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(10, 6)]
    [InlineData(0, 31)]
    public void RendererComesAndGoesAndStaysAsItWas(float frequency, int changes)
    {
        using var entered = _world.Enter();
        var blink = _world.Stand<BlinkComponent>($$"""
            { "components": [ { "type": "BlinkComponent", "on": false, "frequency": {{frequency}} } ],
              "children": [ { "name": "Body", "components": [ { "type": "MeshRenderer" } ] } ] }
            """);
        var renderer = blink.GetBelow<MeshRenderer>()!;
        var (was, seen) = (true, 0);
        blink.Enable();
        // The first change comes with Enable. At a frequency of 10 another follows every 6 ticks,
        // so rounds 0, 6, 12, 18, 24 and 30 make six. At 0 it changes on each tick, which makes
        // 31.
        for (var i = 0; i <= 30; i++)
        {
            if (renderer.SwitchedOn != was)
                seen++;
            was = renderer.SwitchedOn;
            _world.Tick(1 / 60f);
        }

        Assert.Equal(changes, seen);
        // Brings the renderer into its hidden half, since only from there does switching off the
        // object prove that it is shown again.
        if (renderer.SwitchedOn)
            _world.RunTicks(7);
        blink.SceneObject.Active = false;
        Assert.True(renderer.SwitchedOn);
    }

    [Fact]
    public void ColourSwingsOnItsOwnMaterialOnly()
    {
        using var entered = _world.Enter();
        var blink = _world.Stand<BlinkColorComponent>("""
            { "components": [ { "type": "MeshRenderer" }, { "type": "BlinkColorComponent", "on": false, "colorFrom": "#FF0000", "colorTo": "#0000FF", "duration": 0.5 } ] }
            """);
        var renderer = blink.Get<MeshRenderer>()!;
        var shared = new Material { Color = Color.White };
        renderer.SharedMaterials = [shared];
        blink.Enable();
        // Thirty ticks are the duration of 0.5 seconds, enough for the way from red to blue. The
        // next thirty lead back.
        _world.RunTicks(30);
        Assert.True(renderer.Material!.Color.B > 0.99f);
        _world.RunTicks(30);
        Assert.True(renderer.Material.Color.B < 0.01f);
        _world.RunTicks(15);
        // Stopped halfway, the colour returns to colorFrom and stays there, while the shared
        // material remains white throughout.
        blink.Disable();
        _world.RunTicks(15);
        Assert.Equal((new Color(1, 0, 0), Color.White), (renderer.Material.Color, shared.Color));
    }
}
