/*
 * Starts a game on a developer's device and on a player's, and checks that only the first has a
 * console, whose command then sets a balance.
 */
using Vortane.Meta.Features.Inventory.Currency.Debug;

namespace Vortane.Tests;

public sealed class CommandsTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyDevelopersCanHelpThemselves(bool isDebug)
    {
        using var game = TestGame.InMenu(settings: new WorldSettings { Device = new TestDevice { IsDebug = isDebug } });
        game.RunTicks(2);
        // The console is closed at the start, so inactive objects have to be included.
        var consoles = game.World.Scenes.All<DevConsole>(inactive: true);
        Assert.Equal(isDebug ? 1 : 0, consoles.Count);
        if (!isDebug)
            return;
        // Commands whose services could not be injected have logged an error.
        var command = consoles[0].Commands.OfType<SetCurrencyCommand>().Single();
        (command.CurrencyId, command.Count) = ("SOFT_CURRENCY", 7);
        game.Run(command.Execute);
        // The command sets the balance and doesn't add to it: 7 is expected whatever the player
        // had before.
        Assert.Equal(7, game.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count);
    }
}
