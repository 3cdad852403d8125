/*
 * Loads, replaces and unloads scenes through World.Scenes and checks what exists, what was told
 * and which container served it. Scene assets are built from templates in memory. A
 * CompositionRoot ties scenes, copied templates and the project to installers, so several tests
 * follow a binding from the installer to the component that receives it. Unlike Destroy on an
 * object, unloading or replacing a scene takes effect within the call, so those tests check the
 * result without a tick.
 */
namespace Engine.Tests;

public sealed class SceneLoadTests : RecordedTests
{
    [Fact]
    public void SceneWithInstallersSleepsUntilTheyHaveRun()
    {
        var root = SceneObject.Template("root");
        root.Add<CompositionRoot>();
        var asset = new SceneAsset([root, Template()]);
        var scene = World.Scenes.Create(asset);
        World.Tick(0.01f);
        // Not even the injection has happened, as the bindings it needs may come from installers
        // that have not run.
        AssertNotes();
        var sleeper = World.Scenes.All<Recorder>()[0];
        // Something copied into a sleeping scene sleeps with it. It is made without injection here
        // and gets it when the scene wakes.
        World.Copy(Template(), sleeper.Transform);
        Assert.True(scene.IsAsleep);

        var battle = World.Container.CreateChild();
        var notes = new List<string>();
        // A list of its own in the child container shows which container did the injecting: the
        // notes can get here only through battle.
        battle.Bind<List<string>>().ToInstance(notes);
        World.Scenes.Single<CompositionRoot>().Install(battle);
        // The two recorders of the scene and the two copied in later are all injected before any
        // of them is created or enabled.
        Assert.Equal(["a injected", "b injected", "a injected", "b injected"], notes[..4]);
        Assert.Equal(4, notes.Count(note => note.EndsWith("enabled")));
        World.Scenes.Unload(scene);
        // Unloading a scene that is already gone must do nothing.
        World.Scenes.Unload(scene);
        Assert.False(sleeper.Exists());
    }

    [Fact]
    public void SingleLoadRemovesAllButWhatIsKept()
    {
        var asset = new SceneAsset([Template()]);
        World.Scenes.Create(asset);
        var kept = new SceneObject(World, "kept");
        // Takes the object out of reach of the load below, which removes the rest of what is
        // loaded.
        World.Scenes.KeepThroughLoads(kept);
        var old = World.Scenes.FindByName("a/b")!;
        World.Scenes.Create(asset);
        Assert.False(old.Exists());
        Assert.True(kept.Exists());
        // Two loads of the same asset leave one "a", so the first one's objects are gone and the
        // second one's are not doubled.
        Assert.Single(World.Scenes.All<Recorder>(), r => r.SceneObject.Name == "a");
    }

    [Fact]
    public void EveryObjectOfASceneIsCreatedBeforeTheFirstIsEnabled()
    {
        // Two roots show that the steps go through the whole scene: the second tree is created
        // before the first is enabled.
        World.Scenes.Create(new SceneAsset([Template(), Template()]));
        AssertNotes(
            "a injected", "b injected", "a injected", "b injected",
            "a created", "b created", "a created", "b created",
            "a enabled", "b enabled", "a enabled", "b enabled");
    }

    [Fact]
    public void FailedLoadLeavesNothingBehind()
    {
        var needy = SceneObject.Template("needy");
        needy.Add<Needy>();
        // The good template comes first, so the failure of the second root has to take the first
        // one away with it.
        Assert.Throws<InvalidOperationException>(() => World.Scenes.Create(new SceneAsset([Template(), needy])));
        Assert.Equal([World.Scenes.Kept], World.Scenes.Loaded);
        Assert.Null(World.Scenes.Active);
        // Asks for inactive ones as well, so that a leftover which was merely switched off would
        // be found.
        Assert.Empty(World.Scenes.All<Recorder>(inactive: true));
    }

    [Fact]
    public void SceneLoadedByAHookOfTheOneThatGoesGivesWayToo()
    {
        var asset = new SceneAsset([Template()]);
        var first = World.Scenes.Create(asset);
        // Loading the last scene removes the first, whose hook then loads another in the middle of
        // that. This third one must be removed as well, or two scenes would remain.
        first.Roots[0].Get<Recorder>()!.Destroyed = _ => World.Scenes.Create(asset);
        var last = World.Scenes.Create(asset);
        Assert.Equal([World.Scenes.Kept, last], World.Scenes.Loaded);
        // One note comes from the first scene and one from the scene its hook loaded.
        Assert.Equal(2, Notes.Count(note => note == "a destroyed"));
    }

    [Fact]
    public void TemplateWithInstallersBindsForEachCopyAlone()
    {
        var template = Template();
        template.Add<SpoonInstaller>();
        template.Children[0].Add<Eater>();
        // With its own root, each copy runs the installer into a container of its own, so the
        // spoons differ and the world's container has none.
        template.Add<CompositionRoot>();
        var first = World.Container.Copy(template).GetBelow<Eater>()!;
        var second = World.Container.Copy(template).GetBelow<Eater>()!;
        Assert.NotSame(first.Spoon, second.Spoon);
        Assert.Null(World.Container.TryResolve<Spoon>());
        Assert.All(World.Scenes.All<CompositionRoot>(), root => Assert.True(root.IsInstalled));
        // The eater sits on the child, so its parent is the root of the copy. Destroying that ends
        // the copy's container, which disposes its spoon and leaves the other copy's alone.
        first.SceneObject.Parent.Destroy();
        World.Tick(0.01f);
        Assert.Equal((true, false), (first.Spoon.IsDisposed, second.Spoon.IsDisposed));
    }

    [Fact]
    public void ProjectInstallsFirstAndStaysWithAllThatItHasMade()
    {
        var project = SceneObject.Template("project");
        var installer = project.Add<SpoonInstaller>();
        // The installers are handed over by field name, as authored data would set them.
        project.Add(Authored.New<CompositionRoot>(("sceneInstallers", new SceneInstaller[] { installer })));
        var eater = SceneObject.Template("eater");
        eater.Add<Eater>();
        var entries = 0;
        World.Start(new SceneAsset([project]), new SceneAsset([eater]), () => entries++);
        Assert.Equal(1, entries);
        // The project installs into the world's own container before the first scene is made, so
        // the eater can be given the same spoon.
        Assert.Same(World.Container.Resolve<Spoon>(), World.Scenes.Single<Eater>().Spoon);
        // Loading an empty scene clears away the eater, but not the project nor the object its
        // installer made.
        World.Scenes.Create(new SceneAsset([]));
        Assert.True(World.Scenes.FindByName("project").Exists());
        Assert.True(World.Scenes.FindByName("drawer").Exists());
        Assert.False(World.Scenes.FindByName("eater").Exists());
    }

    private sealed class Spoon : IDisposable
    {
        public bool IsDisposed { get; private set; }

        public void Dispose() => IsDisposed = true;
    }

    private sealed class SpoonInstaller : SceneInstaller
    {
        public override void Install(Container container)
        {
            container.Bind<Spoon>().ToBoth().Single();
            // Made while installing, to see that such an object belongs with its installer and
            // stays when scenes change.
            _ = new SceneObject(World, "drawer");
        }
    }

    private sealed class Eater : SceneComponent
    {
        public Spoon Spoon = null!;

        [Inject]
        public void Take(Spoon spoon) => Spoon = spoon;
    }
}
