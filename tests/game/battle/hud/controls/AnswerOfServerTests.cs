/*
 * Checks that a client's controls agree with what the server allows, using a dedicated server and
 * a joined client. Commands are given in the client's game, while health, energy, ammunition and
 * SwitchedOn are changed on the server's copy of the hero. The two sides therefore differ until
 * messages have passed, and the times run between the steps decide what either can know. Some
 * tests set a delay on the wire to make this gap exact.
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
        // Blocked at once: no time has run, so no answer can have come.
        Assert.True(button.IsBlocked);
        battle.Run(0.5);
        // After the answer the block is gone, yet the button stays off until the ability can be
        // executed again.
        Assert.Equal((false, false), (button.IsBlocked, isReady()));
        battle.RunUntil(isReady);
        Assert.True(hero.ImpactRoster!.Abilities[0].CanExecute);

        // The hero can't cast, but the client doesn't know yet.
        battle.Server.Run(() => TestBattle.On(battle.Server, hero)!.UnitNetworkInput.SwitchedOn = false);
        game.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(2.5);
        // The server starts no cast for this command. The client holds the block for over 2.5
        // seconds and must have given it up after 3.5.
        Assert.True(button.IsBlocked);
        battle.Run(1);
        Assert.True(!button.IsBlocked && isReady());
    }

    /// <summary>Fenna's cable can be thrown twice. The server allows it when the first cast is over, without a message.</summary>
    [Fact]
    public void AnAbilityThatCanBeCastAgainAtOnceHasItsButton()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Net.Wire.Delay = 0.05;
        var game = battle.Join();
        var hero = TestBattle.Hero(game);
        var button = (AbilityButton)game.World.Scenes.Single<UIPlayerInputMediator>().AbilityButton;
        battle.Run(13);
        game.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        // The cast has to be seen first. Otherwise CanExecute could still be true from before the
        // command, and the next wait would end at once.
        battle.RunUntil(() => hero.ImpactState.IsCastingAny);
        battle.RunUntil(() => hero.ImpactRoster!.Abilities[0].CanExecute);
        // A short time for the button to follow CanExecute, which changes on the client without a
        // message.
        battle.Run(0.1);
        Assert.True(button.Get<Button>()!.Interactable);
        game.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(2);
        // The second throw was the last, so two seconds later neither the ability nor its button
        // may be ready.
        Assert.False(hero.ImpactRoster!.Abilities[0].CanExecute || button.Get<Button>()!.Interactable);
    }

    [Fact]
    public void WhoFallsWhileHeAimsAnAbilityNoLongerSeesWhereItWouldStrike()
    {
        using var battle = new TestBattle(dedicated: true);
        var game = battle.Join();
        var hero = TestBattle.Hero(game);
        // The sector is hidden until the hero aims, so inactive objects must be searched.
        var sector = hero.View!.GetBelow<ProceduralSectorPredictionView>(inactive: true)!.SceneObject;
        battle.Run(0.5);
        // The key is pressed and not released, which keeps the hero aiming while he falls.
        game.Run(() => game.World.Input.Write("<Keyboard>/2", true));
        battle.Run(0.2);
        Assert.True(sector.Active);
        // Only the server's copy loses its health. The client has to learn of it and hide the
        // sector within 0.2 seconds.
        battle.Server.Run(() => TestBattle.On(battle.Server, hero)!.UnitNetworkState.Health = 0);
        battle.Run(0.2);
        Assert.False(sector.Active);
    }

    /// <summary>If the client had to ask for it, it would begin 0.1 seconds later.</summary>
    [Fact]
    public void AnEmptyMagazineIsReloadedAtOnce()
    {
        using var battle = new TestBattle(dedicated: true);
        var served = TestBattle.On(battle.Server, TestBattle.Hero(battle.Join()))!;
        // Set after joining, so only the messages from here on are delayed.
        battle.Net.Wire.Delay = 0.1;
        battle.Server.Run(() => served.UnitNetworkState.PatronsCount = 0);
        // At 0.08 seconds the news of the empty magazine can't even have reached the client, as
        // the wire takes 0.1. A reload that has begun by now was started by the server itself.
        battle.Run(0.08);
        Assert.Equal(BehaviourState.Reload, served.CurrentBehaviourState);
    }

    [Fact]
    public void AnUltimateThatTheServerRefusesIsReadyAgain()
    {
        using var battle = new TestBattle(dedicated: true);
        var game = battle.Join();
        var hero = TestBattle.Hero(game);
        var button = ((UltimateButton)game.World.Scenes.Single<UIPlayerInputMediator>().UltimateButton).Get<Button>()!;
        var known = TestBattle.On(battle.Server, hero)!;
        // Full energy reaches the client and makes the button ready, while the server, with input
        // off, will refuse the command.
        battle.Server.Run(() => (known.UnitNetworkState.Energy, known.UnitNetworkInput.SwitchedOn) = (known.UnitNetworkState.MaxEnergy, false));
        battle.Run(0.5);
        Assert.True(button.Interactable);
        game.Run(hero.UnitNetworkInput.ExecuteUltimate);
        battle.Run(1);
        // The button goes off although no energy was spent, and it must be back within 3.5 seconds
        // of the command.
        Assert.False(button.Interactable);
        battle.Run(2.5);
        Assert.True(button.Interactable);

        // An ultimate that the server allows takes all the energy.
        battle.Server.Run(() => known.UnitNetworkInput.SwitchedOn = true);
        game.Run(hero.UnitNetworkInput.ExecuteUltimate);
        // Longer than the 3.5 seconds after which a refused ultimate was ready again, so a button
        // that is still off shows that the energy is gone.
        battle.Run(4);
        Assert.False(button.Interactable);
    }
}
