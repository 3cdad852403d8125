/*
 * Takes one bar item through its life in a panel: added, shown, faded out and let go. Removing is
 * not immediate, so the panel keeps the item and holds back the callback until the fade has ended.
 * Adding twice and removing a stranger are refused with exceptions.
 */
namespace Vortane.Tests;

public sealed class BarPanelTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void AnItemLeavesWhenItHasFadedOut()
    {
        var panel = new UIBarPanel<UIBarPanelItem>(new UIPanel<UIBarPanelItem>((UiRect)new SceneObject(_world, "panel", null, new UiRect()).Transform));
        var item = _world.Stand<UIBarPanelItem>("""
            { "width": 100, "height": 20, "alpha": 0, "components": [{ "type": "LayoutElement" }, { "type": "UISmoothActivator" }, { "type": "RisingAnimationComponent", "visualRectTransform": "#Visual:UiRect" }, { "type": "UIBarPanelItem" }],
              "children": [{ "name": "Visual", "size": 50 }] }
            """);
        // An odd scale, to show that adding resets it to one under the new parent.
        item.Transform.LocalScale = new Vector3(3);
        using (_world.Enter())
            panel.Add(item);
        Assert.Equal((panel.Transform, Vector3.One), (item.Transform.Parent, item.Transform.LocalScale));
        _world.RunTicks(30);
        Assert.Equal("UIPanel already contains this item.", Assert.Throws<InvalidOperationException>(() => panel.Add(item)).Message);

        var hasLeft = false;
        using (_world.Enter())
            panel.Remove(item, () => hasLeft = true);
        // After 3 ticks the fade has only begun, so the item must still belong to the panel.
        _world.RunTicks(3);
        Assert.True(panel.Contains(item) && !hasLeft);
        _world.RunTicks(30);
        Assert.True(hasLeft && !panel.Contains(item));
        Assert.Null(item.Transform.Parent);
        // A new panel on the same transform has never been given the item and must refuse it.
        Assert.Equal("UIPanel does not contains this item.", Assert.Throws<InvalidOperationException>(() => new UIPanel<UIBarPanelItem>(panel.Transform).Remove(item)).Message);
    }
}
