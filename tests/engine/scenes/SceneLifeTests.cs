namespace Engine.Tests;

public sealed class SceneLifeTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];

    public SceneLifeTests() => _world.Container.Bind<List<string>>().ToInstance(_notes);

    public void Dispose() => _world.Dispose();

    /// <summary>A template "a" with the child "b", each with a recorder.</summary>
    private static SceneObject Template(Action<Recorder, Recorder>? prepare = null)
    {
        var a = SceneObject.Template("a");
        var b = SceneObject.Template("b", a);
        var onA = a.Add<Recorder>();
        var onB = b.Add<Recorder>();
        prepare?.Invoke(onA, onB);
        return a;
    }

    private void Heard(params string[] expected)
    {
        Assert.Equal(expected, _notes);
        _notes.Clear();
    }

    [Fact]
    public void CopyIsInjectedCreatedAndEnabledInsideTheCallAndStartedByTheLoop()
    {
        var a = _world.Container.Copy(Template());
        Heard("a injected", "b injected", "a created", "b created", "a enabled", "b enabled");
        Assert.Equal("a", a.Name);
        _world.Tick(0.01f);
        Heard("a started", "b started");
        a.Active = false;
        a.Active = true;
        Heard("a disabled", "b disabled", "a enabled", "b enabled");
        _world.Tick(0.01f);
        Heard();
    }

    [Fact]
    public void InactiveChildIsInjectedInTheCopyCreatedAtItsActivationAndStartedLater()
    {
        var a = _world.Container.Copy(Template((_, b) => b.SceneObject.Active = false));
        Heard("a injected", "b injected", "a created", "a enabled");
        a.Children[0].Active = true;
        Heard("b created", "b enabled");
        _world.Tick(0.01f);
        Heard("a started", "b started");
    }

    [Fact]
    public void InjectedButNeverActiveStillHearsThatItIsDestroyed()
    {
        var a = _world.Container.Copy(Template((a, _) => a.SceneObject.Active = false));
        a.Destroy();
        _world.Tick(0.01f);
        Heard("a injected", "b injected", "a destroyed", "b destroyed");
    }

    [Fact]
    public void DestroyedThingExistsUntilTheEndOfTheTick()
    {
        var a = _world.Container.Copy(Template()).Get<Recorder>()!;
        _notes.Clear();
        object behindAnInterface = a;
        var seenInFrame = false;
        a.InFrame = _ =>
        {
            a.SceneObject.Destroy();
            a.SceneObject.Destroy();
            seenInFrame = a.Exists() && a.Get<Recorder>().Exists();
        };
        _world.Tick(0.01f);
        Assert.True(seenInFrame);
        Assert.False(a.Exists());
        Assert.False(behindAnInterface.Exists());
        Assert.True(a.Lifetime.IsCancellationRequested);
        Heard("a started", "b started", "a disabled", "b disabled", "a destroyed", "b destroyed");
    }

    [Fact]
    public void ComponentDestroyedAndAddedAgainInOneFrameIsPresentAfterwards()
    {
        var owner = new SceneObject(_world, "o");
        var first = owner.Add<Recorder>();
        first.Destroy();
        Assert.True(first.Exists());
        Assert.Null(owner.Get<Recorder>());
        var second = owner.Add<Recorder>();
        Assert.Same(second, owner.Get<Recorder>());
        _world.Tick(0.01f);
        Assert.False(first.Exists());
        Assert.Same(second, owner.Get<Recorder>());
    }

    [Theory]
    [InlineData("disabled")]
    [InlineData("destroyed")]
    public void ChildMovedOutInItsParentsHookLivesOn(string hook)
    {
        var a = _world.Container.Copy(Template()).Get<Recorder>()!;
        var pool = new SceneObject(_world, "pool");
        var child = a.SceneObject.Children[0];
        void MoveOut(Recorder _) => child.SetParent(pool, keepWorld: false);
        if (hook == "disabled")
            a.Disabled = MoveOut;
        else
            a.Destroyed = MoveOut;
        a.SceneObject.Destroy();
        _world.Tick(0.01f);
        Assert.False(a.Exists());
        Assert.True(child.Exists() && child.ActiveInScene && child.Get<Recorder>()!.IsWorking);
    }

    [Theory]
    [InlineData("the component's flag", "a created, b created, a enabled")]
    [InlineData("the object's activity", "a created, a enabled")]
    public void CreatedHookMaySwitchOffWhatHasNotHadItsTurn(string what, string heard)
    {
        var owner = new SceneObject(_world, "owner") { Active = false };
        var a = _world.Copy(Template(), owner.Transform).Get<Recorder>()!;
        var b = a.SceneObject.Children[0].Get<Recorder>()!;
        a.Notes = b.Notes = _notes;
        a.Created = _ =>
        {
            if (what == "the component's flag")
                b.SwitchedOn = false;
            else
                b.SceneObject.Active = false;
        };
        owner.Active = true;
        Heard(heard.Split(", "));
    }

    [Fact]
    public void CopyOfALiveObjectCarriesAuthoredValuesOnlyAndPointsIntoItself()
    {
        var outside = new SceneObject(_world, "outside");
        var a = _world.Container.Copy(Template((a, b) =>
        {
            a.Friends = [b];
            a.Other = b.SceneObject;
            b.Other = outside;
        })).Get<Recorder>()!;
        a.Number = 7;
        a.Heard += () => { };
        var copy = _world.Container.Copy(a);
        var child = copy.SceneObject.Children[0];
        Assert.Equal(7, copy.Number);
        Assert.False(copy.HasListeners);
        Assert.NotSame(a.Friends, copy.Friends);
        Assert.Same(child.Get<Recorder>(), copy.Friends[0]);
        Assert.Same(child, copy.Other);
        Assert.Same(outside, copy.Friends[0].Other);
    }

    [Fact]
    public void SceneWithInstallersSleepsUntilTheyHaveRun()
    {
        var root = SceneObject.Template("root");
        root.Add<CompositionRoot>();
        var asset = new SceneAsset([root, Template()]);
        var scene = _world.Scenes.Stand(asset);
        _world.Tick(0.01f);
        Heard();
        var sleeper = _world.Scenes.All<Recorder>()[0];
        _world.Copy(Template(), sleeper.Transform);
        Assert.True(scene.IsAsleep);

        var battle = _world.Container.CreateChild();
        var notes = new List<string>();
        battle.Bind<List<string>>().ToInstance(notes);
        _world.Scenes.Single<CompositionRoot>().Install(battle);
        Assert.Equal(["a injected", "b injected", "a injected", "b injected"], notes[..4]);
        Assert.Equal(4, notes.Count(note => note.EndsWith("enabled")));
        _world.Scenes.Unload(scene);
        _world.Scenes.Unload(scene);
        Assert.False(sleeper.Exists());
    }

    [Fact]
    public void SingleLoadRemovesAllButWhatIsKept()
    {
        var asset = new SceneAsset([Template()]);
        _world.Scenes.Stand(asset);
        var kept = new SceneObject(_world, "kept");
        _world.Scenes.KeepThroughLoads(kept);
        var old = _world.Scenes.FindByName("a/b")!;
        _world.Scenes.Stand(asset);
        Assert.False(old.Exists());
        Assert.True(kept.Exists());
        Assert.Single(_world.Scenes.All<Recorder>(), r => r.SceneObject.Name == "a");
    }

    [Fact]
    public void FailingHookIsLoggedAndTheOthersGoOn()
    {
        var a = _world.Container.Copy(Template()).Get<Recorder>()!;
        var heard = 0;
        a.InFrame = _ => throw new InvalidOperationException("broken");
        a.SceneObject.Children[0].Get<Recorder>()!.InFrame = _ => heard++;
        _world.Tick(0.01f);
        _world.Tick(0.01f);
        Assert.Equal(2, heard);
        Assert.Equal(2, _world.Log.Lines.Count);
        Assert.Contains("/a", _world.Log.Lines[0]);
    }
}
