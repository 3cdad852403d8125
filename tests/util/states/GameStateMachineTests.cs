/*
 * Runs the state machine in a real world and checks the order in which states are left, stored,
 * announced and entered, also when a step fails or is cancelled. The constructor installs the
 * machine, binds one shared list of calls and subscribes to the storage. States and subscription
 * write to that list, so its order is the result that most sequence tests compare. Errors go to a
 * recorder; a test that provokes one has to declare it with Expect before Dispose checks the log.
 */
using Engine.Tests;
using Engine;

namespace Corestone.Runtime.FSM.Tests;

public sealed class GameStateMachineTests : IDisposable
{
    private readonly LogRecorder _log = new();
    private readonly World _world;
    private readonly Calls _calls = new();
    private readonly IStateMachineStorage _storage;

    public GameStateMachineTests()
    {
        _world = new World(new WorldSettings { Log = new Log(_log) });
        _world.Container.Install(new StateMachineInstaller());
        _world.Container.Bind<Calls>().ToInstance(_calls);
        _storage = _world.Container.Resolve<IStateMachineStorage>();
        // The state's ToString goes into the list, which is why the states below override it.
        _storage.CurrentStateChanged += state => _calls.Add($"changed to {state}");
    }

    /// <summary>
    /// Resolved again at each use. The tests read the current state from the storage, so they don't
    /// depend on which machine entered it.
    /// </summary>
    private IStateMachine AnyMachine => _world.Container.Resolve<IStateMachine>();

    /// <summary>
    /// The world goes first, so that whatever it logs while being disposed is still checked.
    /// </summary>
    public void Dispose()
    {
        _world.Dispose();
        _log.ThrowIfUnexpected();
    }

    [Fact]
    public async Task StatesFollowEachOtherWhicheverMachineEntersThem()
    {
        using var entered = _world.Enter();
        await AnyMachine.EnterAsync<Menu>();
        var first = _storage.CurrentState;
        // Entering the same type again isn't skipped: the old Menu is left and a new instance
        // takes its place.
        await AnyMachine.EnterAsync<Menu>();
        Assert.NotSame(first, _storage.CurrentState);
        await AnyMachine.EnterAsync<Battle, string>("harbour");
        Assert.Equal(
            ["changed to Menu", "enter Menu", "exit Menu", "changed to Menu", "enter Menu", "exit Menu", "changed to Battle", "enter Battle harbour"],
            _calls);
    }

    [Fact]
    public async Task StateThatEntersTheNextIsLeftWhileItsOwnEntryIsPending()
    {
        using var entered = _world.Enter();
        // Boot enters Menu from within its own entry and awaits it. The machine therefore has to
        // leave Boot before that entry has ended; waiting for it would block both for good. "Boot
        // entered" comes last for the same reason.
        var boot = new Boot(AnyMachine, _calls);
        await AnyMachine.EnterAsync(boot);
        Assert.Equal(["changed to Boot", "exit Boot", "changed to Menu", "enter Menu", "Boot entered"], _calls);
    }

    [Fact]
    public async Task FailedExitKeepsTheOldState()
    {
        using var entered = _world.Enter();
        // The old state is left before the new one is stored. When leaving fails, the error is
        // logged and thrown to the caller, and Menu is never announced.
        var broken = new Broken { FailsToExit = true };
        await AnyMachine.EnterAsync(broken);
        _log.Expect("An exception occured while trying to exit the current state of type 'Corestone.Runtime.FSM.Tests.GameStateMachineTests+Broken':");
        _log.Expect("can't exit");
        await Assert.ThrowsAsync<InvalidOperationException>(() => AnyMachine.EnterAsync<Menu>());
        Assert.Same(broken, _storage.CurrentState);
        Assert.Equal(["changed to Broken"], _calls);
    }

    [Fact]
    public async Task FailedEntryKeepsTheNewStateToBeLeft()
    {
        using var entered = _world.Enter();
        // A state is stored before its entry runs, so one that fails to enter is still current,
        // and the next change calls its ExitAsync.
        var broken = new Broken { FailsToEnter = true };
        _log.Expect("An exception occured while trying to enter the state of type 'Corestone.Runtime.FSM.Tests.GameStateMachineTests+Broken'");
        _log.Expect("can't enter");
        await Assert.ThrowsAsync<InvalidOperationException>(() => AnyMachine.EnterAsync(broken));
        Assert.Same(broken, _storage.CurrentState);
        await AnyMachine.EnterAsync<Menu>();
        Assert.True(broken.WasLeft);
    }

    [Theory]
    [InlineData("left meanwhile: nobody has to hear of it", true)]
    [InlineData("a time-out inside of it: a failure like any other", false)]
    public async Task EntryMayEndAsCancelled(string why, bool isLeft)
    {
        using var entered = _world.Enter();
        var waiting = new Waiting();
        // Not awaited yet, because the entry stays pending until End is completed below.
        var entry = AnyMachine.EnterAsync(waiting);
        if (isLeft)
            await AnyMachine.EnterAsync<Menu>();
        waiting.End.SetCanceled();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => entry);
        // The caller sees the cancellation in both cases. It is logged as an error only if the
        // state is still the current one.
        Assert.True(isLeft == _log.Entries.All(entry => entry.Type < LogType.Error), why);
        if (!isLeft)
            _log.Expect("");
    }

    [Fact]
    public async Task StateThatCantBeMadeLeavesNothing()
    {
        using var entered = _world.Enter();
        await AnyMachine.EnterAsync<Menu>();
        // Scoped needs a Mission, which the container has no binding for. Making the state fails
        // before the storage changes, so Menu stays.
        await Assert.ThrowsAsync<InvalidOperationException>(() => AnyMachine.EnterAsync<Scoped>());
        Assert.IsType<Menu>(_storage.CurrentState);
    }

    [Fact]
    public async Task MarkerShowsTheStateAndMayBeDestroyed()
    {
        using var entered = _world.Enter();
        await AnyMachine.EnterAsync<Menu>();
        _world.Scenes.Create(new SceneAsset([]));
        // The marker's name contains the state's ToString. Once it is destroyed, the machine has
        // to manage without it at the next change.
        _world.Scenes.FindByName("State Machine: [Menu]").Destroy();
        _world.Tick(0.1f);
        await AnyMachine.EnterAsync<Menu>();
        Assert.Equal(2, _calls.Count(call => call == "changed to Menu"));
    }

    [Fact]
    public void ScopedObjectsServeParametersOfExactlyTheirType()
    {
        var provider = _world.Container.Resolve<IStateProvider>();
        var mission = new Mission();
        Assert.Same(mission, provider.GetScopedState<Scoped>(mission).Mission);
        // The argument is matched by its runtime type: a SpecialMission doesn't serve a parameter
        // of type Mission, although C# would accept it.
        Assert.Throws<InvalidOperationException>(() => provider.GetScopedState<Scoped>(new SpecialMission()));
    }

    [Fact]
    public void ProviderOfOnesOwnServesEverybody()
    {
        var provider = new ContainerStateProvider(_world.Container);
        var container = _world.Container.CreateChild();
        // The child resolves the provider passed to its own installer, not the one its parent got
        // from the constructor's installer.
        container.Install(new StateMachineInstaller(provider));
        Assert.Same(provider, container.Resolve<IStateProvider>());
    }

    [Theory]
    [InlineData(true, new[] { "changed to State", "enter State" })]
    [InlineData(false, new string[0])]
    public void SceneEntryEntersTheStateBesideIt(bool enterOnStart, string[] expected)
    {
        // The object stays inactive until Calls and EnterOnStart are set. Activating it enters
        // nothing yet; the state is entered during the next tick.
        var door = new SceneObject(_world, "door") { Active = false };
        door.Add<Door>().Calls = _calls;
        _world.Container.Add<SceneStateEntry>(door).EnterOnStart = enterOnStart;
        door.Active = true;
        Assert.Empty(_calls);
        _world.Tick(0.1f);
        Assert.Equal(expected, _calls);
    }

    /// <summary>
    /// A type of its own lets the container pass this list to constructors by type.
    /// </summary>
    private sealed class Calls : List<string>;

    private class Mission;

    private sealed class SpecialMission : Mission;

    private sealed class Scoped(Mission mission) : IState
    {
        public Mission Mission { get; } = mission;

        public Task EnterAsync() => Task.CompletedTask;

        public Task ExitAsync() => Task.CompletedTask;
    }

    private sealed class Menu(Calls calls) : IState
    {
        /// <summary>
        /// Without an await inside, the method runs to its end during the call, which keeps the
        /// order of the list predictable.
        /// </summary>
        public async Task EnterAsync() => calls.Add("enter Menu");

        public async Task ExitAsync() => calls.Add("exit Menu");

        public override string ToString() => "Menu";
    }

    private sealed class Battle(Calls calls) : IState<string>
    {
        public async Task EnterAsync(string arg) => calls.Add($"enter Battle {arg}");

        public async Task ExitAsync() => calls.Add("exit Battle");

        public override string ToString() => "Battle";
    }

    private sealed class Boot(IStateMachine machine, Calls calls) : IState
    {
        public async Task EnterAsync()
        {
            await machine.EnterAsync<Menu>();
            calls.Add("Boot entered");
        }

        public async Task ExitAsync() => calls.Add("exit Boot");

        public override string ToString() => "Boot";
    }

    private sealed class Broken : IState
    {
        public bool FailsToEnter { get; init; }
        public bool FailsToExit { get; init; }
        public bool WasLeft { get; private set; }

        /// <summary>
        /// Throws from the call itself instead of returning a failed task, so the machine has to
        /// guard the call as well as the await.
        /// </summary>
        public Task EnterAsync() => FailsToEnter ? throw new InvalidOperationException("can't enter") : Task.CompletedTask;

        public Task ExitAsync()
        {
            // Set before the throw, so it records the attempt even if leaving fails.
            WasLeft = true;
            return FailsToExit ? throw new InvalidOperationException("can't exit") : Task.CompletedTask;
        }

        public override string ToString() => "Broken";
    }

    /// <summary>
    /// Its entry lasts until the test completes End.
    /// </summary>
    private sealed class Waiting : IState
    {
        public TaskCompletionSource End { get; } = new();

        public Task EnterAsync() => End.Task;

        public Task ExitAsync() => Task.CompletedTask;
    }

    /// <summary>
    /// Lives on a scene object, so the test assigns its list by hand.
    /// </summary>
    private sealed class Door : SceneState
    {
        public List<string> Calls = [];

        public override async Task EnterAsync() => Calls.Add("enter State");

        public override async Task ExitAsync() => Calls.Add("exit State");

        public override string ToString() => "State";
    }
}
