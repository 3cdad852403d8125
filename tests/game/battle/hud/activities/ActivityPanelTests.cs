/*
 * Checks the cards that announce activities and the lines of goals in the panel of activities. The
 * constructor copies the panel onto a canvas in a world of its own; the tests enter that world
 * again and advance it by ticks. Both tests read the texts on the screen, since the order in which
 * they appear is what matters.
 */
using UIActivityPopUp = Vortane.Core.Battle.Client.Activity.UI.UIActivityPopUp;

namespace Vortane.Tests;

public sealed class ActivityPanelTests : IDisposable
{
    private readonly World _world = new(new WorldSettings { Content = GameContent.All });
    private readonly UIActivityPanel _panel;

    public ActivityPanelTests()
    {
        using var entered = _world.Enter();
        var canvas = _world.Stand<Canvas>("""{ "transform": { "type": "UiRect" }, "components": [{ "type": "Canvas" }] }""");
        _panel = _world.Copy(GameContent.All.LoadNow<UIActivityPanel>("battle/hud/activities"), canvas.Transform);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>Activities begin together, but their cards come one by one; the second one shows nothing of the first.</summary>
    [Fact]
    public void CardsComeOneAfterTheOther()
    {
        var ended = new List<string>();
        using var entered = _world.Enter();
        _panel.PopUpPlayer.Play(new("One", [Goal("first")]), () => ended.Add("One"));
        // Asked for while the first card is still playing, so it has to wait.
        _panel.PopUpPlayer.Play(new("Two", []), () => ended.Add("Two"));
        foreach (var title in (string[])["One", "Two"])
        {
            // After 72 ticks a card must be fully visible, and after 158 more it must have made
            // way. Each card thus has 230 ticks, and a remainder of the first would show in the
            // second's count, opacity or size.
            _world.RunTicks(72);
            var card = Assert.Single(_panel.SceneObject.GetAllBelow<UIActivityPopUp>());
            Assert.Equal((title, 1, Vector3.One), (card.SceneObject.Find("Title")!.Get<Text>()!.Content, card.CanvasGroup.Alpha, card.Transform.LocalScale));
            _world.RunTicks(158);
        }

        Assert.Equal(["One", "Two"], ended);
        Assert.Empty(_panel.SceneObject.GetAllBelow<UIActivityPopUp>());
    }

    [Theory]
    [InlineData("two change their places", "a b", "b a", "b a")]
    [InlineData("one of them changes", "a b", "a c", "a c")]
    [InlineData("more than are shown: nothing happens", "a b", "c d e", "a b")]
    public void GoalsChangeInTheirLines(string why, string shown, string changed, string expected)
    {
        using var entered = _world.Enter();
        var item = _world.Copy(GameContent.All.LoadNow<UIActivityPanelItem>("battle/hud/activities/item"));
        _panel.Add(item);
        item.AddGoals(shown.Split(' ').Select(Goal));
        // Two goals are shown, so "c d e" doesn't fit and the whole change is dropped, not just
        // the third goal.
        item.ChangeGoals([.. changed.Split(' ').Select(Goal)]);
        // The description follows the change at once, before a tick has run; the lines on the
        // screen get 240 ticks to catch up.
        Assert.True(expected == string.Join(' ', item.BuildDescription().Goals.Select(goal => goal.Title)), why);
        _world.RunTicks(240);
        Assert.Equal(expected.Split(' '), item.SceneObject.GetAllBelow<UIActivityGoal>().Select(goal => goal.SceneObject.Find("Line/Title")!.Get<Text>()!.Content));
    }

    private static ActivityGoal Goal(string title) => new(title, false, default, null);
}
