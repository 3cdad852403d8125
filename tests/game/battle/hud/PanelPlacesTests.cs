/*
 * Fills the battle's display with what can be visible together, at two screen sizes, and compares
 * the rectangles on the screen. The server's own game supplies the display, and the test adds
 * players, cards, activities, a boss, a kill streak and a stun. After a second of running, each
 * rectangle must lie within the screen and no two may overlap.
 */
namespace Vortane.Tests;

public sealed class PanelPlacesTests
{
    /// <summary>Even with everything visible at once, no panel covers another one or the hero.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    public void EveryPanelHasItsOwnPlace(int width, int height)
    {
        using var battle = new TestBattle();
        battle.Run(1);
        var (world, hero) = (battle.Server.World, TestBattle.Hero(battle.Server));
        // A player who joins a full team late is the fifth.
        for (var i = 0; i < 4; i++)
            battle.Spawn("imke", new(i, 0, 2), BattleUnitType.Player);
        var activity = world.Copy(GameContent.All.LoadNow<UIActivityPanelItem>("battle/hud/activities/item"));
        ((TestDevice)world.Device).Width = width;
        ((TestDevice)world.Device).Height = height;
        var root = world.Scenes.Single<UIBattleMediator>();
        battle.Server.Run(() =>
        {
            var cards = battle.Services.Resolve<IConfigCollection<CardConfig>>();
            hero.UnitNetworkCards.ServerInit([.. cards.Take(5).Select(card => new CardDto(card, 1))], [], []);
            // The first round picks a card, so the used cards have something to show. The second
            // leaves its offer open, so both places are filled at once.
            for (var i = 0; i < 2; i++)
            {
                hero.UnitNetworkCards.PopulateSelectableCards();
                if (i == 0)
                    hero.UnitNetworkCards.SelectCard(0);
            }

            for (var i = 0; i < 2; i++)
                root.BarPanel.Add(world.Copy(GameContent.All.LoadNow<UIBarPanelItem>("battle/hud/activities/area")));
            root.Hud.ActivityPanel.Add(activity);
            root.BossPhasesMediator.Init(hero.UnitNetworkState);
            root.Hud.KillStreak.ShowStreak();
            root.Hud.KillStreak.SetKillCount(123);
            // Gives the panel of effects something to show.
            hero.UnitNetworkState.BehaviourState = BehaviourState.Stun;
        });
        battle.Run(1);

        string[] panels =
        [
            "Hud/Team/Cards", "Hud/Right", "Hud/Progress", "Hud/MissionTimer", "Hud/Cards/Offer", "Hud/Cards/Reroll", "Hud/Cards/Used", "Hud/Effects", "Hud/KillStreak/Root", "Waves/Preparation", "Waves/Progress", "Waves/Bottom/Boss/Visual", "Menu/Exit",
            "Input/Controls/Left/Stick", "Input/Controls/Left/Emotions", "Input/Controls/Buttons/Above", "Input/Controls/Buttons/Below",
        ];
        var places = panels.ToDictionary(panel => panel, panel => Place(root.SceneObject.Find(panel)!));
        places["an activity"] = Place(activity.SceneObject);
        // The hero has no panel, so a fixed area around the middle of the screen stands for him.
        // At 1280 by 720 it reaches from 600 to 680 across and from 340 to 460 upwards.
        places["the hero"] = new Rect(width / 2f - 40, height / 2f - 20, 80, 120);
        // The least size keeps an empty or collapsed panel from passing merely because it can't
        // cover anything.
        Assert.All(places, place => Assert.True(place.Value is { Width: > 20, Height: > 20, Left: >= 0, Bottom: >= 0 } && place.Value.Right <= width && place.Value.Top <= height, $"{place}"));
        // The comparison of names takes each pair once and no panel with itself. Panels that only
        // touch share an area without width or height, which is allowed.
        Assert.Empty(from one in places from other in places where string.CompareOrdinal(one.Key, other.Key) < 0 && one.Value.Intersect(other.Value) is { Width: > 0, Height: > 0 } select $"{one.Key} and {other.Key}");

        static Rect Place(SceneObject panel) => UIPointerViewportData.OnScreen((UiRect)panel.Transform);
    }
}
