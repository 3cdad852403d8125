/*
 * Checks activities, which are made of several tasks, on the server and on the player's screen.
 * TestActivity.Create sets up the activity, and Activate and Deactivate are called on the server,
 * from where the states of the tasks reach the clients. What the player sees comes from a
 * ClientActivityService built over the task data of the client's scene; the tests create it before
 * the activity starts. Gate countdowns and the line on the ground are also tried on their own,
 * without that service.
 */
namespace Vortane.Tests;

public sealed class ActivityTests
{
    /// <summary>
    /// Opened once and shared by the tests of this class, though xUnit creates a new instance for
    /// each test.
    /// </summary>
    private static readonly Content Content = TestActivity.OpenContent("sample");

    /// <summary>
    /// The server decides; the host and joined players are told of each step once, and players who join later get the
    /// current state.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachTaskIsDoneInItsOwnWay(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, Content);
        var client = battle.Join();
        var activity = TestActivity.Create(battle, "sample");
        battle.Run(0.1);
        // Collects what the client is told, in order, so the checks find duplicates and missing
        // steps alike.
        var heard = new List<string>();
        foreach (var data in client.World.Scenes.All<ActivityTaskSceneData>())
            data.State.StatusChanged += (state, _, status) => heard.Add($"{state.ConfigId} {status}");
        client.World.Scenes.Single<KillUnitsTaskState>().UnitKilled.Add(unit => heard.Add($"{unit} killed"));

        battle.Server.Run(activity.Activate);
        battle.Run(0.2);
        // The exact list, one entry for each task. The last task has nothing to wait for here and
        // goes straight to Completed.
        Assert.Equal(["clear-arena Active", "survive-arena Active", "kill-units Active", "move-to-point Active", "finish-off Completed"], heard);
        Assert.Equal("sample", client.World.Scenes.Single<ActivityState>().Config.Id);
        heard.Clear();

        var hero = TestBattle.On(battle.Server, TestBattle.Hero(client))!;
        // This alone completes the move-to-point task; the robots below are for the kill-units
        // task.
        battle.Server.Run(() => hero.Transform.Position = new(6, 0, 2));
        // Four robots die, but only one hauler and the foreman are heard below: the picker isn't a
        // target, and a second hauler no longer counts.
        foreach (var id in (string[])["picker", "hauler", "hauler", "foreman"])
        {
            var robot = battle.Spawn(id, new(0, 0, 9));
            battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(hero, robot));
        }

        battle.Run(0.2);
        // Sorted, since kills and movement may be reported in either order. Sorting keeps
        // duplicates, so a step told twice would still show.
        Assert.Equal(["foreman killed", "hauler killed", "kill-units Completed", "move-to-point Completed"], heard.Order());
        // Ends the first of the two tasks still open. The activity must stay active until the
        // second is done as well.
        battle.Server.Run(() => activity.Tasks.OfType<ClearArenaActivityTask>().Single().OnDataUpdated("practice"));
        Assert.Equal(ActivityStatus.Active, activity.State.Status);
        battle.Server.Run(() => activity.Tasks.OfType<SurviveArenaActivityTask>().Single().OnDataUpdated("practice"));
        Assert.Equal(ActivityStatus.Completed, activity.State.Status);

        var late = battle.Join();
        // This player joined after the last event, so the values can only come from the state sent
        // on joining.
        Assert.True(late.World.Scenes.Single<KillUnitsTaskState>() is { IsInitialized: true, Status: ActivityStatus.Completed, AreTargetUnitsKilled: true });
    }

    /// <summary>Each activity has an entry while it lasts; the places to find are marked.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlayerSeesWhatIsToBeDone(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, Content);
        // Without a dedicated server the host is the player, so the server's own game is the one
        // to look at.
        var client = dedicated ? battle.Join() : battle.Server;
        var services = ((BattleState)client.State!).BattleContainer;
        var activity = TestActivity.Create(battle, "sample");
        ClientActivityService shown = null!;
        client.Run(() => shown = new ClientActivityService(client.World.Scenes.All<ActivityTaskSceneData>(), services.Create<ClientActivityHandlingFactory>()));
        battle.Run(0.6);
        battle.Server.Run(activity.Activate);
        battle.Run(0.3);
        // The finish-off task has no entry, as it is completed the moment the activity starts.
        Assert.Equal(["Activity/ClearArena", "Activity/SurviveArena", "Activity/KillUnits", "Activity/MoveToPoint"], Titles());
        Assert.False(client.World.Scenes.All<WaveGate>()[0].FloorArea.Active);
        Assert.True(client.World.Scenes.Single<MoveToPointTaskSceneData>().TargetMarker.IsEnabled);

        var (hauler, foreman) = (battle.Spawn("hauler", new(0, 0, 9)), battle.Spawn("foreman", new(2, 0, 9)));
        battle.Run(0.2);
        // Both robots were spawned after the start, so markers must also be given to targets that
        // appear later.
        Assert.True(Marker(hauler) is { IsEnabled: true } && Marker(foreman) is { IsEnabled: true });
        var winded = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()["winded"];
        // The effect makes the kill task show a hint of its own in the panel for as long as the
        // robot is winded.
        battle.Server.Run(() => hauler.UnitNetworkEffects.ServerAdd(new UnitEffectState { Config = winded, EndTime = 1000 }));
        battle.Run(0.2);
        Assert.Contains("Activity/KillUnits/Winded", Titles());

        foreach (var robot in (UnitNetwork[])[hauler, foreman])
            battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(robot, robot));
        battle.Run(0.2);
        Assert.Null(Marker(hauler));
        // The markers go at once, but an entry remains for a while after the robots' death: four
        // now, three after another 4 s.
        Assert.Equal(4, Titles().Length);
        battle.Run(4);
        Assert.Equal(3, Titles().Length);

        battle.Server.Run(activity.Deactivate);
        battle.Run(0.1);
        // Ending the activity clears the entries of unfinished tasks too, within 0.1 s.
        Assert.Empty(Titles());
        client.Run(shown.Dispose);

        string[] Titles() => [.. client.World.Scenes.All<UIActivityPanelItem>().Select(item => item.BuildDescription().Title)];
        // Looks up the client's copy of a server unit and returns null if it carries no marker.
        // Two markers on one robot would throw.
        TargetMarkerComponent? Marker(UnitNetwork unit) => TestBattle.On(client, unit)!.SceneObject.GetAllBelow<TargetMarkerComponent>().SingleOrDefault();
    }

    /// <summary>It may end before anything was shown; on a host, even during the call that starts it.</summary>
    [Fact]
    public void WhatEndsAtOnceShowsNothing()
    {
        using var battle = new TestBattle(content: Content);
        var activity = TestActivity.Create(battle, "sample");
        battle.Server.Run(() => new ClientActivityService(battle.Server.World.Scenes.All<ActivityTaskSceneData>(), battle.Services.Create<ClientActivityHandlingFactory>()));
        battle.Run(0.6);
        battle.Server.Run(() =>
        {
            // Both calls happen before any frame, so whatever the start has set going must notice
            // the end. The 0.3 s afterwards give a late entry time to appear and be caught.
            activity.Activate();
            activity.Deactivate();
        });
        battle.Run(0.3);
        Assert.Empty(battle.Server.World.Scenes.All<UIActivityPanelItem>());
    }

    /// <summary>The cards are shown one after the other, so an activity may end before its card's turn.</summary>
    [Fact]
    public void WhatIsDoneAlreadyIsNotAnnounced()
    {
        using var battle = new TestBattle(content: Content);
        var activity = TestActivity.Create(battle, "sample");
        battle.Server.Run(() => new ClientActivityService(battle.Server.World.Scenes.All<ActivityTaskSceneData>(), battle.Services.Create<ClientActivityHandlingFactory>()));
        battle.Run(0.6);
        battle.Server.Run(activity.Activate);
        battle.Run(1);
        // One second in, the card of this task hasn't had its turn yet, so it has to be left out
        // of the queue.
        battle.Server.Run(() => activity.Tasks.OfType<SurviveArenaActivityTask>().Single().OnDataUpdated("practice"));
        var announced = new List<string>();
        for (var second = 0; second < 16; second++)
        {
            // Looks once a second at the cards on screen. The name of the term is read instead of
            // the text, so the result doesn't depend on the language.
            announced.AddRange(battle.Server.World.Scenes.All<Core.Battle.Client.Activity.UI.UIActivityPopUp>().Select(card => card.SceneObject.GetAllBelow<LocalText>().First(text => text.SceneObject.Name == "Title").Term.Name));
            battle.Run(1);
        }

        // A card that stays for several seconds is recorded several times. Distinct removes the
        // repeats and keeps the order of first appearance.
        Assert.Equal(["Activity/ClearArena", "Activity/KillUnits", "Activity/MoveToPoint"], announced.Distinct());
    }

    /// <summary>The activities start and end with the battle, even if one is in progress.</summary>
    [Fact]
    public void DevelopersPlayAllTasksOnTheirGround()
    {
        // Starts from the menu like a player, not from a TestBattle, so the mission has to set up
        // its activity by itself.
        using var game = TestGame.InMenu();
        game.Host(_ => game.World.Container.Resolve<IConfigCollection<IMissionConfig>>()["trying-ground"]);
        game.RunUntil(() => game.World.Scenes.All<UIActivityPanelItem>().Count == 4);
        game.RunUntil(() => game.World.Scenes.All<PathPainter>().Single() is { SwitchedOn: true });
        // Leaves while the four tasks are still open. The call isn't awaited, because the frames
        // that complete it are run by the next line.
        game.Run(() => game.States.EnterMenuAsync().Forget());
        game.RunUntilScreen<UIMainScreen>();
    }

    /// <summary>The gate itself and the player's screen show a countdown; a new time replaces the old one.</summary>
    [Fact]
    public void GatesSayWhenRobotsCome()
    {
        using var battle = new TestBattle(content: Content);
        var (world, services) = (battle.Server.World, battle.Services);
        var gate = world.Scenes.Single<WaveGate>();
        IWaveGateIndication gates = null!;
        battle.Server.Run(() =>
        {
            gates = services.Create<WaveGateIndication>(services.Resolve<IUIBattleMediator>().BarPanel, Content.LoadNow<SurviveArenaActivityViewConfig>("configs/activities/views/survive-arena"));
            gates.StartIndication(gate, TimeSpan.FromSeconds(90));
            // Starts again for the same gate without a stop in between, which has to replace the
            // 90 seconds.
            gates.StartIndication(gate, TimeSpan.FromSeconds(3));
        });
        battle.Run(0.8);
        var onScreen = Assert.Single(world.Scenes.All<UIWaveTimeIndicator>());
        // After 0.8 s of 3 there are 2.2 s left, shown as 00:02. The replaced countdown would say
        // 01:29.
        Assert.Equal("00:02", onScreen.SceneObject.GetAllBelow<Text>().Single().Content);
        Assert.Equal(2, gate.SceneObject.GetAllBelow<WaveTimeIndicator>().Count);
        battle.Run(3);
        // 3.8 s after the start the countdown has run out, and one of the two indicators has gone
        // from the gate before StopIndication is called.
        Assert.Single(gate.SceneObject.GetAllBelow<WaveTimeIndicator>());
        battle.Server.Run(() => gates.StopIndication(gate));
        battle.Run(1);
        Assert.Empty(world.Scenes.All<UIWaveTimeIndicator>());
        battle.Server.Run(gates.Dispose);
    }

    /// <summary>A line on the ground leads to the place of an activity while it lasts.</summary>
    [Fact]
    public void AWayLeadsToTheTask()
    {
        using var battle = new TestBattle(content: Content);
        var (world, activity) = (battle.Server.World, TestActivity.Create(battle, "sample"));
        var (painter, hero) = (world.Scenes.Single<PathPainter>(), TestBattle.Hero(battle.Server));
        Assert.False(painter.SwitchedOn);
        var move = world.Scenes.Single<MoveToPointTaskSceneData>();
        battle.Server.Run(() =>
        {
            // The observer is created while the painter is still off, and draws only once the
            // activity starts in the next call.
            battle.Services.Resolve<ActivityObserverFactory>().Create(move, hero.Transform);
            activity.Activate();
        });
        battle.Run(0.3);
        var line = painter.SceneObject.GetAllBelow<LineRenderer>().Single();
        Assert.True(line is { SwitchedOn: true, Points.Count: > 1 });
        // The points are in the line's own space and must be turned into world positions before
        // they can be compared with the target and the hero.
        var ends = new[] { line.Points[0], line.Points[^1] }.Select(line.Transform.PointToWorld).ToArray();
        // The line begins at the task and ends at the hero. The message prints both ends, as a
        // bare false would not tell which one is off.
        Assert.True(Vector3.Distance(ends[0], move.StaticTargets[0].Position) < 0.5f && Vector3.Distance(ends[1], hero.Transform.Position) < 0.5f, $"{ends[0]} to {ends[1]}");

        battle.Server.Run(activity.Deactivate);
        battle.Run(0.1);
        Assert.Empty(painter.SceneObject.GetAllBelow<LineRenderer>());
        Assert.False(painter.SwitchedOn);
    }
}
