/*
 * Plays battles on a dedicated server with several joined clients and compares what a client shows
 * of its team: the cards, the pointers to allies and the emotion messages. Health and positions
 * are changed on the server, emotions by the sender, and battle.Run then gives the clients time to
 * hear of it. TestBattle.On finds the counterpart of a hero in another game, so it can be changed
 * on one side and looked at on another. Cards sorts by sibling index, so index 0 is the player's
 * own card and index 1 that of a teammate.
 */
namespace Vortane.Tests;

/// <summary>The cards of a team, as each player sees them.</summary>
public sealed class TeamPanelTests
{
    [Fact]
    public void EachPlayerHasACardAndTheOwnOneIsTheFirst()
    {
        using var battle = new TestBattle(dedicated: true);
        var (first, second) = (battle.Join(), battle.Join());
        var third = battle.Join();
        battle.Run(0.5);
        foreach (var game in new[] { first, second, third })
            Assert.Equal([true, false, false], Cards(game).Select(card => card.IsLocalPlayer));

        // Health and position are set on the server, so both variables hold its copies of the
        // heroes.
        var fallen = TestBattle.On(battle.Server, TestBattle.Hero(second))!;
        var helper = TestBattle.On(battle.Server, TestBattle.Hero(third))!;
        battle.Server.Run(() =>
        {
            // Eight units are too far for the helper to start a reanimation, so the hero stays in
            // knockdown until the two are brought together below.
            fallen.UnitMovement.ResetMovement(helper.Position + Vector3.UnitZ * 8, Vector3.Zero);
            fallen.UnitNetworkState.Health = 0;
        });
        battle.Run(0.5);
        Assert.Equal("Knockdown", StateOfFallen());
        // Assert.Single also demands that the pointer to the third player doesn't pulse.
        Assert.True(Assert.Single(Pointers(first), pointer => pointer.Data.Pulsation).VisibleInsideViewport);

        // The panel is hidden and shown again, as when the player's own hero is down for a while.
        var panel = first.World.Scenes.Single<TeamPanel>().SceneObject;
        first.Run(() => panel.Active = false);
        battle.Run(0.1);
        first.Run(() => panel.Active = true);
        battle.Run(0.1);
        // Nothing has changed on the server meanwhile, so the card has to find its state again by
        // itself when it is shown.
        Assert.Equal("Knockdown", StateOfFallen());

        battle.Server.Run(() => helper.UnitMovement.ResetMovement(fallen.Position + Vector3.UnitX, Vector3.Zero));
        battle.Run(1);
        Assert.Equal("Reanimation", StateOfFallen());
        // Both pointers are calm as soon as help has begun, not only once the hero is up again.
        Assert.Equal([false, false], Pointers(first).Select(pointer => pointer.Data.Pulsation));
        // This waits for the second player's own copy of the hero; the half second after it lets
        // the first player's card catch up.
        battle.RunUntil(() => !TestBattle.Hero(second).IsDestroyedOrDead);
        battle.Run(0.5);
        Assert.Equal("Default", StateOfFallen());

        string StateOfFallen() => StateOf(Cards(first)[1]);
    }

    /// <summary>As at the end of a wave: no other hero has helped.</summary>
    [Fact]
    public void WhoIsHealedIsNoLongerShownAsDown()
    {
        using var battle = new TestBattle(dedicated: true);
        var player = battle.Join();
        battle.Join();
        battle.Run(0.5);
        var state = TestBattle.On(battle.Server, TestBattle.Hero(player))!.UnitNetworkState;
        // While a player's own hero is down, the panel is hidden.
        battle.Server.Run(() => state.Health = 0);
        battle.Run(1);
        // Health is set directly, so the card has to leave the knockdown without passing through a
        // reanimation.
        battle.Server.Run(() => state.Health = 100);
        battle.Run(1);
        Assert.Equal("Default", StateOf(Cards(player)[0]));
    }

    [Fact]
    public void WhatSomebodyFeelsIsSeenAsLongAsItLasts()
    {
        using var battle = new TestBattle(dedicated: true);
        var (sender, friend) = (battle.Join(), battle.Join());
        battle.Run(0.5);
        var hero = TestBattle.Hero(sender);
        var seen = TestBattle.On(friend, hero)!;
        var emotions = hero.UnitEmotionRoster!.EmotionConfigs;
        Show(0);
        battle.Run(2);
        // The next message has its full time.
        Show(1);
        // The first message began two seconds before the second. If its end still counted, it
        // could close the second one early, so both bubbles must be up half a second before the
        // second one's ShowDuration is over.
        battle.Run(emotions[1].ShowDuration - 0.5);
        Assert.Equal([true, true], Bubbles());
        Assert.Equal((emotions[1].Sprite, true), Pointer());
        // Now half a second past the end: the bubbles close and the pointer gets the hero's own
        // sprite back.
        battle.Run(1);
        Assert.Equal([false, false], Bubbles());
        Assert.Equal((hero.UnitNetworkState.UnitConfig!.Sprite, false), Pointer());

        // Behind the result no messages are shown.
        Show(0);
        battle.Run(0.5);
        battle.Server.Run(() => battle.Server.World.Scenes.Single<SurvivalModeState>().SetCompleted(BattleModeResult.Fail, TimeSpan.Zero));
        battle.Run(0.5);
        Assert.False(seen.View!.EmotionMessage.SceneObject.Active);
        // The message above was running when the battle ended; this one is sent after the end and
        // must stay hidden too.
        Show(0);
        battle.Run(0.5);
        Assert.False(seen.View!.EmotionMessage.SceneObject.Active);

        void Show(int emotion) => sender.Run(() => hero.Emotion.InvokeEmotion(hero.NetId, emotions[emotion]));
        // The first value is the bubble at the hero's view, the second the one on the card. The
        // search includes inactive objects, because a bubble whose time is over would not be found
        // otherwise.
        IEnumerable<bool> Bubbles() => [seen.View!.EmotionMessage.SceneObject.Active, Cards(friend)[1].GetBelow<UIEmotionMessage>(inactive: true)!.SceneObject.Active];
        (Sprite?, bool) Pointer() => Assert.Single(Pointers(friend)).Data is var data ? (data.Icon, data.HasMessage) : default;
    }

    /// <summary>While a player's own hero is down, the panel is hidden.</summary>
    [Fact]
    public void AMessageThatCameWhileThePanelWasHiddenHasItsIcon()
    {
        using var battle = new TestBattle(dedicated: true);
        var (sender, friend) = (battle.Join(), battle.Join());
        battle.Run(0.5);
        var panel = friend.World.Scenes.Single<TeamPanel>().SceneObject;
        friend.Run(() => panel.Active = false);
        var hero = TestBattle.Hero(sender);
        sender.Run(() => hero.Emotion.InvokeEmotion(hero.NetId, hero.UnitEmotionRoster!.EmotionConfigs[0]));
        battle.Run(0.5);
        friend.Run(() => panel.Active = true);
        battle.Run(0.5);
        var message = Cards(friend)[1].GetBelow<UIEmotionMessage>()!;
        // The bubble can be active while its icon is still transparent, so the alpha is checked as
        // well.
        Assert.Equal(1, message.SceneObject.Find("Icon")!.Get<Image>()!.Color.A);
    }

    /// <summary>Pointers to the other heroes, also to visible ones.</summary>
    private static List<UIPointer> Pointers(TestGame game) =>
        game.World.Scenes.All<UIPointerViewport>()[0].GetAllBelow<UIPointer>(inactive: true).FindAll(pointer => pointer.Type == UIPointerType.Ally);

    /// <summary>In their order on the screen.</summary>
    private static List<TeammatePanel> Cards(TestGame game) => [.. game.World.Scenes.All<TeammatePanel>().OrderBy(card => card.Transform.SiblingIndex)];

    private static string StateOf(TeammatePanel card) => card.Get<Animator>()!.StateOf();
}
