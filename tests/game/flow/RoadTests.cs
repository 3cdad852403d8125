using Vortane.Core;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;

namespace Vortane.Tests;

public sealed class RoadTests
{
    [Fact]
    public void FirstStartLeadsToTheMenuIntoABattleAndBackTwice()
    {
        using var game = new TestGame();
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        for (var i = 0; i < 2; i++)
        {
            game.RunUntilScreen<UIMainScreen>();
            game.Press("Play");
            game.RunUntil(() => game.World.Network.Client.Player is not null && game.Screen is null);
            Assert.True(game.World.Network.IsHost);
            game.Press("Exit");
            game.RunUntil(() => !game.World.Network.ServerActive);
        }

        game.RunUntilScreen<UIMainScreen>();
    }
}
