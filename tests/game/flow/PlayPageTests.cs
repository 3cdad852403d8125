/*
 * Drives the developer console of running games by simulated keys and taps, and checks who gets it
 * and which battles it starts. The games of a test share one TestNet, so a server and a client
 * started in the same test can meet on it. Choose opens the console, may replace the server's
 * address, and taps a button; PressKey and Tap write input and then tick the net, so that it is
 * processed before the next step looks at the result.
 */
using Engine.Tests;

namespace Vortane.Core.Tests;

public sealed class PlayPageTests : IDisposable
{
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    [Fact]
    public void NoPlayerHasAnyCommand()
    {
        var game = Start(isDeveloping: false);
        PressKey(game, "backquote");
        // Inactive objects are searched too, so a console that exists but stays hidden would also
        // fail the test.
        Assert.Empty(game.World.Scenes.All<DevConsole>(inactive: true));
    }

    [Fact]
    public void ADeveloperStartsBattlesInEveryRole()
    {
        var server = Start();
        Choose(server, "Start Server");
        // The client is started only when the server is active, or it would find nobody at the
        // address.
        server.RunUntil(() => server.World.Network.ServerActive);

        var client = Start();
        Choose(client, "Connect to Server", server: "localhost:7777");
        client.RunUntil(() => client.IsPlaying);
        Assert.False(client.World.Network.IsHost);

        foreach (var role in (string[])["Start Host", "Start Client"])
        {
            Choose(client, role);
            // At the first role the client is still playing on the server, so IsPlaying alone
            // would hold at once; IsHost tells the new battle from the old one.
            client.RunUntil(() => client.IsPlaying && client.World.Network.IsHost);
        }
    }

    /// <summary>
    /// The cases are a port above 65535, port zero, a negative port, no host, and a host with a
    /// blank in it.
    /// </summary>
    [Theory]
    [InlineData("localhost:70000")]
    [InlineData("localhost:0")]
    [InlineData("localhost:-1")]
    [InlineData(":7777")]
    [InlineData("no host:7777")]
    public void WhoMistypesTheServerIsToldWithOneError(string server)
    {
        var game = Start();
        game.ExpectError("is no address of a server");
        Choose(game, "Connect to Server", server);
        game.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(game.World.Scenes.All<Text>(), text => text.Content == "Out of reach");
        game.Press("Back");
        game.RunUntilScreen<UIMainScreen>();
        // The expected error is counted as well, so a second one that follows from the first would
        // fail here.
        Assert.Single(game.Log, entry => entry.Type >= LogType.Error);
    }

    private TestGame Start(bool isDeveloping = true) => TestGame.InMenu(_net, new WorldSettings { Device = new TestDevice { IsDebug = isDeveloping } });

    private void Choose(TestGame game, string button, string? server = null)
    {
        PressKey(game, "backquote");
        game.World.Input.Type("play");
        PressKey(game, "enter");
        var console = game.World.Scenes.All<DevConsole>().Single();
        if (server is not null)
        {
            // The field is recognised by its default text, so this works only as long as it still
            // says "localhost".
            var field = console.GetAllBelow<TextField>().Single(field => field.Text == "localhost");
            // A blank address must be refused: the console stays open, and the same button works
            // once the field is filled.
            field.Text = " ";
            Tap(button);
            Assert.True(console.IsOpen);
            field.Text = server;
        }

        Tap(button);
        Assert.False(console.IsOpen);

        void Tap(string words)
        {
            game.World.Pointers.Tap(console.GetAllBelow<Text>().First(text => text.Content == words).Rect);
            _net.Tick();
        }
    }

    private void PressKey(TestGame game, string key)
    {
        game.World.Input.Write($"<Keyboard>/{key}", true);
        game.World.Input.Write($"<Keyboard>/{key}", false);
        _net.Tick();
    }
}
