/*
 * Checks how the buttons for an ability and an ultimate follow the server's answer, with a
 * dedicated server and one joined client. The tests send commands from the client's game, let time
 * run and read the client's button. A refusal is made by clearing SwitchedOn on the server's copy
 * of the hero only, so the client still asks.
 */
namespace Vortane.Tests;

public sealed class AnswerOfServerTests
{
    [Fact]
    public void AnAbilitysButtonWaitsForTheServer()
    {
        using var battle = new TestBattle(dedicated: true);
        var game = battle.Join();
        var hero = TestBattle.Hero(game);
        var button = game.World.Scenes.Single<UIPlayerInputMediator>().AbilityButton;
        var isReady = () => ((AbilityButton)button).Get<Button>()!.Interactable;
        battle.Run(0.5);
        Assert.True(isReady());

        game.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        Assert.True(button.IsBlocked);
        battle.Run(0.5);
        // The block has ended, but the button isn't usable until the ability can be executed
        // again.
        Assert.Equal((false, false), (button.IsBlocked, isReady()));
        battle.RunUntil(isReady);
        Assert.True(hero.ImpactRoster!.Abilities[0].CanExecute);

        // He can't, and doesn't know it yet.
        battle.Server.Run(() => TestBattle.On(battle.Server, hero)!.UnitNetworkInput.SwitchedOn = false);
        game.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(2.5);
        // A refused cast keeps the button blocked for more than 2.5 seconds, and the block must be
        // gone after 3.5.
        Assert.True(button.IsBlocked);
        battle.Run(1);
        Assert.True(!button.IsBlocked && isReady());
    }

    [Fact]
    public void AnUltimateThatTheServerRefusesIsReadyAgain()
    {
        using var battle = new TestBattle(dedicated: true);
        var game = battle.Join();
        var hero = TestBattle.Hero(game);
        var button = ((UltimateButton)game.World.Scenes.Single<UIPlayerInputMediator>().UltimateButton).Get<Button>()!;
        var known = TestBattle.On(battle.Server, hero)!;
        // With full energy and input off, the client offers an ultimate that the server will
        // refuse.
        battle.Server.Run(() => (known.UnitNetworkState.Energy, known.UnitNetworkInput.SwitchedOn) = (known.UnitNetworkState.MaxEnergy, false));
        battle.Run(0.5);
        Assert.True(button.Interactable);
        game.Run(hero.UnitNetworkInput.ExecuteUltimate);
        battle.Run(1);
        Assert.False(button.Interactable);
        battle.Run(2.5);
        Assert.True(button.Interactable);

        // One that it allows takes all the energy.
        battle.Server.Run(() => known.UnitNetworkInput.SwitchedOn = true);
        game.Run(hero.UnitNetworkInput.ExecuteUltimate);
        battle.Run(4);
        // A refused ultimate was ready again after 3.5 seconds, so a button still off after 4
        // means that the energy was spent.
        Assert.False(button.Interactable);
    }
}
