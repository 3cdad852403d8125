/*
 * Follows scene objects and their components through injection, creation, enabling, start,
 * disabling and destruction. A typical test copies a template of object a with child b into the
 * world, switches or destroys parts of it, moves time with World.Tick and compares the notes that
 * the Recorder hooks have written. Copies made through World.Container are injected, which also
 * gives a Recorder the shared Notes list; copies made through World.Copy are not, so those tests
 * assign Notes by hand. AssertNotes uses up what it compares, so each call lists just what
 * happened since the one before.
 */
namespace Engine.Tests;

public sealed class SceneLifeTests : RecordedTests
{
    [Fact]
    public void CopyIsInjectedCreatedAndEnabledInsideTheCallAndStartedByTheLoop()
    {
        // Six notes are there before any tick: each step runs for the parent and then the child,
        // and a step is finished for both before the next one begins.
        var a = World.Container.Copy(Template());
        AssertNotes("a injected", "b injected", "a created", "b created", "a enabled", "b enabled");
        Assert.Equal("a", a.Name);
        World.Tick(0.01f);
        AssertNotes("a started", "b started");
        // Switching the activity calls the hooks at once, without a tick. The start does not come
        // again, which the empty notes after the next tick show.
        a.Active = false;
        a.Active = true;
        AssertNotes("a disabled", "b disabled", "a enabled", "b enabled");
        World.Tick(0.01f);
        AssertNotes();
    }

    [Fact]
    public void InactiveChildIsInjectedInTheCopyCreatedAtItsActivationAndStartedLater()
    {
        // The callback gets the two recorders of the template before it is copied, so b is already
        // inactive when the copy is made. Injection reaches it all the same, but creation waits.
        var a = World.Container.Copy(Template((_, b) => b.SceneObject.Active = false));
        AssertNotes("a injected", "b injected", "a created", "a enabled");
        a.Children[0].Active = true;
        AssertNotes("b created", "b enabled");
        World.Tick(0.01f);
        AssertNotes("a started", "b started");
    }

    [Fact]
    public void InjectedButNeverActiveStillHearsThatItIsDestroyed()
    {
        // With a inactive, b below it is not active in the scene either, so neither is created or
        // enabled. Having been injected is enough to hear the destruction.
        var a = World.Container.Copy(Template((a, _) => a.SceneObject.Active = false));
        a.Destroy();
        World.Tick(0.01f);
        AssertNotes("a injected", "b injected", "a destroyed", "b destroyed");
    }

    [Fact]
    public void DestroyedThingExistsUntilTheEndOfTheTick()
    {
        var a = World.Container.Copy(Template()).Get<Recorder>()!;
        // Drops the injected, created and enabled notes of the copy, so that the final comparison
        // begins with the start.
        Notes.Clear();
        // As a plain object the variable has lost its component type at compile time, yet Exists
        // must still give the answer for the destroyed component.
        object behindAnInterface = a;
        var seenInFrame = false;
        a.InFrame = _ =>
        {
            a.SceneObject.Destroy();
            // A second call in the same frame must change nothing: the notes below hold one
            // "disabled" and one "destroyed" for each recorder.
            a.SceneObject.Destroy();
            seenInFrame = a.Exists() && a.Get<Recorder>().Exists();
        };
        World.Tick(0.01f);
        Assert.True(seenInFrame);
        Assert.False(a.Exists());
        Assert.False(behindAnInterface.Exists());
        Assert.True(a.Lifetime.IsCancellationRequested);
        // Both are disabled before the first hears that it is destroyed, the parent ahead of the
        // child in each step.
        AssertNotes("a started", "b started", "a disabled", "b disabled", "a destroyed", "b destroyed");
    }

    [Fact]
    public void DestroyedLaterInTheGamesOwnTime()
    {
        var o = new SceneObject(World, "o");
        o.Destroy(after: 0.2f);
        // At half speed a tick of 0.1 moves the game's time by 0.05. Three ticks make 0.15, short
        // of the 0.2 asked for, and the fourth reaches it.
        World.Clock.Scale = 0.5f;
        for (var i = 0; i < 3; i++)
            World.Tick(0.1f);
        Assert.True(o.Exists());
        World.Tick(0.1f);
        Assert.False(o.Exists());
    }

    [Fact]
    public void ComponentDestroyedAndAddedAgainInOneFrameIsPresentAfterwards()
    {
        var owner = new SceneObject(World, "o");
        var first = owner.Add<Recorder>();
        first.Destroy();
        // Until the tick ends the component still exists, but Get passes over it already. That
        // lets a replacement be added and found in the same frame.
        Assert.True(first.Exists());
        Assert.Null(owner.Get<Recorder>());
        var second = owner.Add<Recorder>();
        Assert.Same(second, owner.Get<Recorder>());
        World.Tick(0.01f);
        Assert.False(first.Exists());
        Assert.Same(second, owner.Get<Recorder>());
    }

    [Theory]
    [InlineData("disabled")]
    [InlineData("destroyed")]
    public void ChildMovedOutInItsParentsHookLivesOn(string hook)
    {
        var a = World.Container.Copy(Template()).Get<Recorder>()!;
        var pool = new SceneObject(World, "pool");
        var child = a.SceneObject.Children[0];
        // The child leaves the tree while its parent's hook runs, before its own turn to be
        // destroyed. The pool is active and outside the tree, so the child must end up working
        // there.
        void MoveOut(Recorder _) => child.SetParent(pool, keepWorld: false);
        if (hook == "disabled")
            a.Disabled = MoveOut;
        else
            a.Destroyed = MoveOut;
        a.SceneObject.Destroy();
        // The destruction, and with it the hook under test, runs at the end of this tick and not
        // in the Destroy call.
        World.Tick(0.01f);
        Assert.False(a.Exists());
        Assert.True(child.Exists() && child.ActiveInScene && child.Get<Recorder>()!.IsWorking);
    }

    [Fact]
    public void DestroyedHooksFindTheWholeTreeButCannotSaveWhatHasHeardIt()
    {
        var a = World.Container.Copy(Template()).Get<Recorder>()!;
        var b = a.SceneObject.Children[0].Get<Recorder>()!;
        var pool = new SceneObject(World, "pool");
        Recorder[] found = [];
        // The parent hears its destruction before the child, so a has already been told when this
        // hook tries to move it away. It must go all the same and must not turn up in the pool.
        b.Destroyed = _ =>
        {
            // The search upwards begins with b's own object, and both recorders still count as
            // existing here, hence b and then a.
            found = [.. b.SceneObject.GetAllAbove<Recorder>().Where(recorder => recorder.Exists())];
            a.SceneObject.SetParent(pool, keepWorld: false);
        };
        a.SceneObject.Destroy();
        World.Tick(0.01f);
        Assert.Equal([b, a], found);
        Assert.False(a.Exists() || b.Exists());
        Assert.Empty(pool.Children);
        Assert.Throws<InvalidOperationException>(() => a.SceneObject.SetParent(pool, keepWorld: false));
        // A destroyed transform is refused as the parent of a new copy, just as a destroyed object
        // is refused a new parent.
        Assert.Throws<InvalidOperationException>(() => World.Copy(Template(), a.Transform));
    }

    [Theory]
    [InlineData("the component's flag", "a created, b created, a enabled")]
    [InlineData("the object's activity", "a created, a enabled")]
    public void CreatedHookMaySwitchOffWhatHasNotHadItsTurn(string what, string expected)
    {
        // The inactive owner holds back creation, which leaves time to set the hook on the copy
        // before anything runs.
        var owner = new SceneObject(World, "owner") { Active = false };
        var a = World.Copy(Template(), owner.Transform).Get<Recorder>()!;
        var b = a.SceneObject.Children[0].Get<Recorder>()!;
        a.Notes = b.Notes = Notes;
        a.Created = _ =>
        {
            // Switching off the component alone leaves its object active, so b is still created
            // but not enabled. Switching off the object takes away its creation too.
            if (what == "the component's flag")
                b.SwitchedOn = false;
            else
                b.SceneObject.Active = false;
        };
        owner.Active = true;
        AssertNotes(expected.Split(", "));
    }

    [Fact]
    public void WhatItsObjectLeavesBehindInACreatedHookIsCreatedTheNextTime()
    {
        var owner = new SceneObject(World, "o") { Active = false };
        var first = owner.Add<Recorder>();
        // Puts a second recorder on the same object and gives both the same list. Both write "o",
        // as the object's name is what they note.
        first.Notes = owner.Add<Recorder>().Notes = Notes;
        // The owner goes inactive between the creation of the first recorder and that of the
        // second, so the second is not created and neither is enabled.
        first.Created = _ => owner.Active = false;
        owner.Active = true;
        AssertNotes("o created");
        owner.Active = true;
        // The one "o created" belongs to the second recorder, as the first is not created twice.
        // Then both are enabled.
        AssertNotes("o created", "o enabled", "o enabled");
    }

    [Fact]
    public void ComponentThatCannotBeInjectedIsNotAdded()
    {
        var owner = new SceneObject(World, "o");
        Assert.Throws<InvalidOperationException>(() => World.Container.Add<Needy>(owner));
        // The exception alone would not be enough: a component left half injected on the object
        // would be found here.
        Assert.Null(owner.Get<Needy>());
    }

    [Fact]
    public void CopyStandsWhereItIsTold()
    {
        var template = Template();
        template.Transform.LocalPosition = new(1, 0, 0);
        var home = new SceneObject(World, "home");
        home.Transform.Position = new(0, 5, 0);
        // Takes sibling index 0 under home, so that the copy has to come in behind it at index 1.
        _ = new SceneObject(World, "first", home);
        using var container = World.Container.CreateChild();
        // Bound in the child container alone, so World.Copy further down knows nothing of it and
        // makes a root.
        container.Bind<DefaultParent>().ToInstance(new DefaultParent(home.Transform));

        var there = container.Copy(template);
        Assert.Equal((home, 1), (there.Parent, there.Transform.SiblingIndex));
        // The template's local place (1, 0, 0) is kept and read below home at (0, 5, 0), which
        // gives (1, 5, 0).
        Assert.Equal(new(1, 5, 0), there.Transform.Position);
        // A pose is meant in world space: home's height of 5 is not added to it.
        Assert.Equal(new(0, 0, 7), container.Copy(template, pose: Pose.At(new(0, 0, 7))).Transform.Position);
        Assert.Same(there, container.Copy(template, there.Transform).Parent);
        Assert.Null(World.Copy(template).Parent);
        // A default parent that has been destroyed is passed over, and the copy becomes a root
        // instead of failing.
        home.Destroy();
        World.Tick(0.01f);
        Assert.Null(container.Copy(template).Parent);
    }

    [Fact]
    public void CopyOfAComponentIsItsOwnTwin()
    {
        var owner = new SceneObject(World, "o");
        // The object now holds a destroyed recorder and two live ones. Finding the twin by type
        // alone, or by a position that miscounts the destroyed one, could return the recorder with
        // Number 1.
        owner.Add<Recorder>().Destroy();
        owner.Add<Recorder>().Number = 1;
        // Declared as the base type, so the copy has to find its twin without being told the exact
        // type.
        SceneComponent second = owner.Add<Recorder>();
        ((Recorder)second).Number = 2;
        Assert.Equal(2, ((Recorder)World.Copy(second)).Number);
    }

    [Fact]
    public void CopyOfALiveObjectCarriesAuthoredValuesOnlyAndPointsIntoItself()
    {
        var outside = new SceneObject(World, "outside");
        var a = World.Container.Copy(Template((a, b) =>
        {
            // One reference in a list, one to an object of the same tree and one to an object
            // outside it. The first two must be turned to the copy's own parts, the third must
            // stay as it is.
            a.Friends = [b];
            a.Other = b.SceneObject;
            b.Other = outside;
        })).Get<Recorder>()!;
        a.Number = 7;
        // The diary's pages and the listener are not authored values, so the copy has neither: it
        // gets a diary with 0 pages and no listeners.
        a.Private = new Recorder.Diary { Pages = 3 };
        a.Happened += () => { };
        // The first ones are filled field by field, later ones by code that has been compiled for them in the meantime.
        var type = AuthoredType.Of(typeof(Recorder));
        // The counter moves only when the type is compiled at the end of a pass, so the loop goes
        // on for as long as that takes and then covers both ways of filling a copy.
        for (var compiled = 0; compiled < 3; compiled += type.IsCompiled ? 1 : 0)
        {
            var copy = World.Container.Copy(a);
            var child = copy.SceneObject.Children[0];
            Assert.Equal(7, copy.Number);
            Assert.Equal(0, copy.Private!.Pages);
            Assert.False(copy.HasListeners);
            Assert.NotSame(a.Friends, copy.Friends);
            Assert.Same(child.Get<Recorder>(), copy.Friends[0]);
            Assert.Same(child, copy.Other);
            Assert.Same(outside, copy.Friends[0].Other);
        }
    }

    [Fact]
    public void FailingHookIsLoggedAndTheOthersGoOn()
    {
        var a = World.Container.Copy(Template()).Get<Recorder>()!;
        var heard = 0;
        // Throws in both ticks. The recorder stays in the loop after its first failure, which
        // gives two log lines, and b is called in both ticks too.
        a.InFrame = _ => throw new InvalidOperationException("broken");
        a.SceneObject.Children[0].Get<Recorder>()!.InFrame = _ => heard++;
        World.Tick(0.01f);
        World.Tick(0.01f);
        Assert.Equal(2, heard);
        Assert.Equal(2, World.Log.Lines.Count);
        // The log line names the object by its path, so that a failing hook can be traced to its
        // place in the scene.
        Assert.Contains("/a", World.Log.Lines[0]);
    }
}
