/*
 * Sends events and ad revenue through the analytics mediator and checks what each service passes
 * on to its telemetry. The constructor binds the services with a factory that hands every one of
 * them a `Recorder`, kept in `_services` under the name it asked for. The tests then make
 * recorders fail or stay silent, initialize the mediator and read what was sent. Creating the
 * mediator also creates the recorders, so they can be changed before initialization.
 */
namespace Vortane.Tests;

public sealed class AnalyticsTests : IDisposable
{
    private readonly World _world = new();
    private readonly Dictionary<string, Recorder> _services = [];
    private readonly AnalyticsMediator _mediator;

    public AnalyticsTests()
    {
        var content = new Content(
            [new ContentTexts
            {
                // Both pairs share a key, and their order matters: step 3 fits both but is sent
                // once, as "third", while step 4 fails the requirement and falls through to "any".
                ["attribution.json"] = """
                    { "type": "AttributionScriptableConfig", "id": "a", "keyTokenPairs": [
                      { "key": "game.funnel", "token": "third", "stepRequirement": [{ "key": "step", "value": "3" }] },
                      { "key": "game.funnel", "token": "any" }] }
                    """,
                ["tracker.json"] = """{ "type": "TrackerScriptableConfig", "id": "t" }""",
            }],
            typeof(TrackerScriptableConfig).Assembly);
        using var entered = _world.Enter();
        var container = _world.Container;
        container.Install<LoggingInstaller>();
        container.Bind<IConfigAccessor<AttributionScriptableConfig>>().ToInstance(new Only<AttributionScriptableConfig>(content.LoadNow<AttributionScriptableConfig>("attribution")));
        container.Bind<IConfigAccessor<TrackerScriptableConfig>>().ToInstance(new Only<TrackerScriptableConfig>(content.LoadNow<TrackerScriptableConfig>("tracker")));
        container.Bind<IPlayerIdStorage>().ToInstance(new Player());
        // Asking twice for the same name would replace the earlier recorder, and the tests would
        // then see the later one.
        container.Bind<Func<string, ITelemetry>>().ToInstance(name => _services[name] = new Recorder());
        container.Bind<UsageAnalytics>().ToInterfaces().Single();
        container.Bind<TrackerAnalytics>().ToInterfaces().Single();
        container.Bind<AttributionAnalytics>().ToInterfaces().Single();
        container.Bind<TelemetryAnalyticsWrapper>().ToInterfaces().Single();
        _mediator = container.Create<AnalyticsMediator>();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public async Task EachServiceHearsWhatItUnderstands()
    {
        using var entered = _world.Enter();
        // Sent before initialization, this event is dropped rather than kept for later: step 0
        // turns up in none of the lists below.
        _mediator.SendCustomEvent(new Event(0, true));
        await _mediator.InitializeAsync();
        _mediator.SendCustomEvent(new Event(3, true));
        _mediator.SendCustomEvent(new Event(4, false));
        // Without an amount there is nothing to report, so a single adRevenue entry is expected,
        // from the 0.5 below.
        _mediator.SendAdRevenue(new AdImpressionData(null, "", "", ""));
        _mediator.SendAdRevenue(new AdImpressionData(0.5, "", "", ""));
        Assert.Equal(["""game.funnel {"step":"3","won":"True"}""", """game.funnel {"step":"4","won":"False"}""", """adRevenue {"amount":0.5,"currency":"USD"}"""], _services["usage"].Sent);
        Assert.Equal(["""third {"step":"3","won":"True"}""", """any {"step":"4","won":"False"}"""], _services["attribution"].Sent);
        // This service replaces the dot in the name and keeps just the number; the true or false
        // value is left out, and the ad revenue does not arrive.
        Assert.Equal(["""game_funnel {"step":3}""", """game_funnel {"step":4}"""], _services["app"].Sent);
        Assert.Empty(_services["tracker"].Sent);
        Assert.Equal("ann", _services["crashes"].Always["userId"]);
    }

    /// <summary>
    /// The calls stand without a catch, so an exception that escapes the mediator ends the test.
    /// </summary>
    [Fact]
    public async Task NoServiceThatFailsReachesTheGame()
    {
        using var entered = _world.Enter();
        foreach (var service in _services.Values)
            service.Fails = true;
        _services["crashes"].Fails = false;
        await _mediator.InitializeAsync();
        _mediator.SendCustomEvent(new Event(3, true));
        _mediator.SetLifeTime(1.5f);
        // Usage failed at its start and at the first event. It must still be offered the next one,
        // so a failure does not shut a service out for good.
        _services["usage"].Fails = false;
        _mediator.SendCustomEvent(new Event(4, true));
        Assert.Single(_services["usage"].Sent);
    }

    [Fact]
    public void StartOfTheGameDoesNotWaitForTheirAnswers()
    {
        using var entered = _world.Enter();
        foreach (var service in (string[])["usage", "tracker", "attribution"])
            _services[service].IsSilent = true;
        // The silent recorders return tasks that never complete, so the mediator must be done by
        // the time the call returns.
        Assert.True(_mediator.InitializeAsync().IsCompletedSuccessfully);
    }

    private sealed record Event(int Step, bool Won) : IAnalyticsEventData
    {
        public string Key => "game.funnel";
        /// <summary>
        /// Builds a new dictionary at each access, so a service that alters its parameters does not
        /// affect the next one.
        /// </summary>
        public Dictionary<string, object?> Parameters => new() { ["step"] = Step, ["won"] = Won };
    }

    private sealed class Recorder : ITelemetry
    {
        public List<string> Sent { get; } = [];
        public Dictionary<string, string> Always { get; } = [];
        public bool Fails { get; set; }
        public bool IsSilent { get; set; }

        /// <summary>
        /// Failure is thrown by the call itself and not placed in the task, so a caller that guards
        /// only the await would miss it.
        /// </summary>
        public Task<string> Start(IReadOnlyDictionary<string, string>? settings = null) =>
            Fails ? throw new IOException("away")
            : IsSilent ? new TaskCompletionSource<string>().Task
            : Task.FromResult("id");

        public void Set(string name, string value) => Always[name] = Fails ? throw new IOException("away") : value;

        /// <summary>
        /// The text is evaluated before it is added, so a failed send leaves no entry behind.
        /// </summary>
        public void Send(string name, IReadOnlyDictionary<string, object?> parameters) => Sent.Add(Fails ? throw new IOException("away") : $"{name} {Json.Write(parameters)}");
    }

    private sealed record Only<T>(T Config) : IConfigAccessor<T> where T : IConfig;

    private sealed record Player : IPlayerIdStorage
    {
        public string? PlayerId => "ann";
    }
}
