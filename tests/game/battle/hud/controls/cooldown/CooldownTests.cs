/*
 * Checks a button's cooldown and the timer that displays it, in a small world without a battle.
 * Each test starts or stops the cooldown through Run, which enters the world first, then advances
 * time in ticks of a chosen length and reads the button, the timer and the layout object.
 */
namespace Vortane.Tests;

public sealed class CooldownTests : IDisposable
{
    private readonly World _world = new();
    private readonly CooldownableButton _button;
    private readonly UIButtonCooldownTimer _shown;
    private readonly SceneObject _layout;

    public CooldownTests()
    {
        _button = _world.Stand<CooldownableButton>("""
            {
              "transform": { "type": "UiRect" }, "components": [{ "type": "Button" }, { "type": "CooldownableButton", "cooldownLayoutObjects": ["#Cooldown"] }],
              "children": [{ "name": "Cooldown", "active": false, "role": "number", "components": [{ "type": "UIButtonCooldownTimer" }] }]
            }
            """);
        // The layout starts inactive, so the search must include inactive objects.
        _shown = _button.GetBelow<UIButtonCooldownTimer>(inactive: true)!;
        _layout = _shown.SceneObject;
        _world.RunTicks(1);
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void ANewCooldownGoesOnFromWhereTheOldOneStands()
    {
        Start(5);
        Assert.False(_button.IsInteractable);
        AssertShown(0, 5);
        _world.RunTicks(20, 0.1f);
        AssertShown(0.4f, 3);
        // 2 seconds have passed and 2 are now left, so progress is 2 / (2 + 2) = 0.5. Starting
        // from nothing would show 0.
        Start(2);
        AssertShown(0.5f, 2);
        // 2.1 seconds, one tick more than needed, so that rounding of the steps can't decide the
        // result.
        _world.RunTicks(21, 0.1f);
        Assert.Equal((true, false), (_button.IsInteractable, _layout.Active));
    }

    [Fact]
    public void StoppedItIsReadyAtOnceAndStaysSo()
    {
        Start(1);
        _world.RunTicks(3, 0.1f);
        Run(_button.StopCooldown);
        Assert.Equal((true, false, 0), (_button.IsInteractable, _layout.Active, _shown.Progress));
        // An endless cooldown blocks the button and shows the layout, but 3 seconds later its
        // progress is still 0.
        Run(_button.StartInfiniteCooldown);
        _world.RunTicks(30, 0.1f);
        Assert.Equal((false, true, 0), (_button.IsInteractable, _layout.Active, _shown.Progress));
    }

    [Fact]
    public void FramesShorterThanAMillisecondCountToo()
    {
        Start(0.1);
        // 1010 steps of 0.0001 make 0.101 seconds. Cut to whole milliseconds, each step would add
        // nothing and the button would never be ready.
        _world.RunTicks(1010, 0.0001f);
        Assert.True(_button.IsInteractable);
    }

    private void Start(double seconds) => Run(() => _button.StartCooldown(TimeSpan.FromSeconds(seconds)));

    private void Run(Action action)
    {
        using (_world.Enter())
            action();
    }

    private void AssertShown(float progress, double seconds)
    {
        Assert.Equal(progress, _shown.Progress, 0.01f);
        Assert.Equal(seconds, _shown.Remains.TotalSeconds, 0.05);
    }
}
