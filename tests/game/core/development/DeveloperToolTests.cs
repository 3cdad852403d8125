/*
 * Checks tools meant for developers: console commands with injected services, the reading of a
 * server address, a tool that stays inactive in some network modes, and a component that writes
 * coloured log lines. The world's content holds two network modes and one tool object as JSON.
 * Tests bind what they need into the container before creating the object that is to receive it.
 */
namespace Vortane.Core.Tests;

public sealed class DeveloperToolTests : IDisposable
{
    private readonly World _world = new(new WorldSettings
    {
        Content = new Content([new ContentTexts
        {
            ["live.json"] = """{ "type": "NetworkMode" }""",
            ["local.json"] = """{ "type": "NetworkMode" }""",
            ["tool.json"] = """{ "components": [{ "type": "NetworkModeObjectDeactivator", "deactivatingModes": ["live"] }] }""",
        }], typeof(NetworkMode).Assembly, typeof(DeveloperToolTests).Assembly),
    });

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The adapter must serve commands made before it was added as well as those made after.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void CommandsGetTheirServicesWhetherTheyExistAlreadyOrNot(bool existAlready)
    {
        _world.Container.Bind<Version>().ToInstance(new Version(1, 2));
        var console = new SceneObject(_world, "console", null, new UiRect()).Add<DevConsole>();
        if (existAlready)
            console.CreateCommands();
        _world.Container.Add<LogConsoleContainerAdapter>(console.SceneObject);
        console.CreateCommands();
        // Single also shows that a second CreateCommands leaves no duplicate command behind.
        Assert.Equal(new Version(1, 2), console.Commands.OfType<WillingCommand>().Single().Service);
        // Nothing binds a TimeZoneInfo, so this command's injection fails. The failure is logged
        // and doesn't keep WillingCommand from its service.
        Assert.Contains($"An exception occured while trying to inject into command {nameof(ChoosyCommand)}", _world.Log.Lines);
    }

    /// <summary>
    /// The port is read leniently: "+80" with spaces gives 80, -5 is kept, and "port" gives null
    /// while the host still counts. Brackets stay part of the host, and "::1" is taken whole as a
    /// host.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1:7777", "127.0.0.1", 7777)]
    [InlineData("127.0.0.1", "127.0.0.1", null)]
    [InlineData("[::1]:7777", "[::1]", 7777)]
    [InlineData("::1", "::1", null)]
    [InlineData("host:port", "host", null)]
    [InlineData(" host : +80 :81", " host ", 80)]
    [InlineData("host:-5", "host", -5)]
    [InlineData(":7777", "", 7777)]
    [InlineData(" \t", null, null)]
    public void AServerIsReadAsItStands(string text, string? host, int? port)
    {
        Assert.Equal(host is not null, PlayViewBuilder.TryParseServerUri(text, out var server));
        // Blank text and ":7777" both give an empty host, so only the returned bool tells failure
        // from success.
        Assert.Equal((host ?? "", port), server);
    }

    [Theory]
    [InlineData("live", false)]
    [InlineData("local", true)]
    public void ToolsStayOutOfSomeEnvironments(string mode, bool isActive)
    {
        // Bound before the copy is made, because the copied tool gets its services from this
        // container.
        _world.Container.Bind<Preferences>().ToInstance(new Preferences { NetworkMode = _world.Content.LoadNow<NetworkMode>(mode) });
        var tool = _world.Container.Copy(_world.Content.LoadNow<SceneObject>("tool"));
        Assert.Equal(isActive, tool.Active);
        tool.Active = true;
        // Activating the tool by hand doesn't get round the mode: under "live" it is inactive
        // again at once.
        Assert.Equal(isActive, tool.Active);
    }

    [Fact]
    public void SceneEventsWriteColouredLines()
    {
        var log = new SceneObject(_world, "log").Add<LogComponent>();
        log.Log("grey");
        log.Disable();
        log.Log("silent");
        // Single covers the disabled component too, whose "silent" line must not appear.
        Assert.Equal("<color=#808080>grey</color>", Assert.Single(_world.Log.Lines));
    }

    public sealed class WillingCommand : ConsoleCommand
    {
        public Version? Service { get; private set; }
        public override string Path => "Willing";

        [Inject]
        public void Constructor(Version service) => Service = service;

        public override void Execute() { }
    }

    public sealed class ChoosyCommand : ConsoleCommand
    {
        public override string Path => "Choosy";

        [Inject]
        public void Constructor(TimeZoneInfo nobodyHasIt) => _ = nobodyHasIt;

        public override void Execute() { }
    }
}
