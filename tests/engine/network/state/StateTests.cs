/*
 * Tests how state travels from the server to its clients: variables, collections, references and
 * the hooks that report changes. The usual path is a write to the server's soldier, ticks until
 * the client's copy shows it, and a comparison of notes, often cleared first to drop those of the
 * spawn. Small nested components add what Soldier lacks, such as a flowing variable, inherited
 * variables and a type with its own codec. Some tests run with a host because its hooks are called
 * on a different path from a dedicated server's.
 */
namespace Engine.Tests;

public sealed class StateTests
{
    [Fact]
    public void EachChangeIsToldOncePerPeer()
    {
        // On a host the variable reports its change itself, on a dedicated server the Health
        // setter does. Both must lead to one note per change.
        foreach (var host in new[] { true, false })
        {
            using var field = new Battlefield(host);
            var client = field.Join();
            var soldier = field.Spawn();
            var copy = field.On(client, soldier);
            soldier.Notes.Clear();
            copy.Notes.Clear();

            soldier.Health = 5;
            Assert.Equal(["health 0 -> 5"], soldier.Notes);
            // Writes the value that is already there; neither side may note it.
            soldier.Health = 5;
            field.Net.RunUntil(() => copy.Health == 5);
            field.Net.RunTicks(5);
            Assert.Equal(["health 0 -> 5"], copy.Notes);
            Assert.Single(soldier.Notes);

            soldier.SetHealthSilently(6);
            field.Net.RunUntil(() => copy.Health == 6);
            // A silent write skips the hook on the server alone: the copy still notes "health 5 ->
            // 6".
            Assert.Single(soldier.Notes);
            Assert.Equal("health 5 -> 6", copy.Notes[^1]);
        }
    }

    [Fact]
    public void ClientMayWriteItsCopyUntilTheServersNextValueComes()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        copy.Notes.Clear();
        copy.Title = "mine";
        field.Net.RunTicks(10);
        // A client's own write stays on that client, and a server without a new value does not
        // overwrite it.
        Assert.Equal(("mine", null), (copy.Title, soldier.Title));
        soldier.Title = "mine";
        field.Net.RunTicks(10);
        // The server's "mine" equals what the copy already holds, so its arrival is no change and
        // the hook is not called.
        Assert.Empty(copy.Notes);
        soldier.Title = "yours";
        field.Net.RunUntil(() => copy.Title == "yours");
        Assert.Single(copy.Notes);
    }

    [Fact]
    public void NestedWritesOfOneVariableAllCount()
    {
        using var field = new Battlefield(host: true);
        var client = field.Join();
        var boss = field.Spawn();
        boss.Notes.Clear();
        boss.When = (soldier, what) =>
        {
            // A boss's next phase: full health again, set while the hit that ended the last phase is still being handled.
            if (what == "health 10 -> 0")
                soldier.Health = 20;
        };
        boss.Health = 10;
        boss.Health = 0;
        // The inner change starts from 0 and not from 10: the hit had already been stored when its
        // hook ran.
        Assert.Equal(["health 0 -> 10", "health 10 -> 0", "health 0 -> 20"], boss.Notes);
        field.Net.RunUntil(() => field.On(client, boss).Health == 20);
    }

    [Fact]
    public void ChangesOfManyObjectsArriveWhole()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldiers = Enumerable.Range(0, 60).Select(_ => field.Spawn()).ToArray();
        field.On(client, soldiers[^1]);
        foreach (var soldier in soldiers)
            soldier.Title = new string('a', (int)soldier.NetId * 10 % 70) + soldier.NetId;
        field.Net.Run(0.2);
        Assert.All(soldiers, soldier => Assert.Equal(soldier.Title, field.On(client, soldier).Title));
    }

    private sealed class Turret : NetComponent
    {
        public readonly List<float> Yaws = [];
        /// <summary>
        /// Declared as flowing: its changes go out at a pace of their own and not with every tick.
        /// Yaws records each value that arrives.
        /// </summary>
        public readonly SyncVar<float> Yaw;
        public readonly SyncVar<bool> Fires = new();
        public Turret() => Yaw = new((_, now) => Yaws.Add(now), flows: true);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(75)]
    public void WhatChangesAllTheTimeKeepsItsOwnPaceWhateverElseIsSent(int frameRate)
    {
        using var field = new Battlefield();
        field.Template.Add<Turret>();
        var client = field.Join();
        var (soldier, other) = (field.Spawn(), field.Spawn());
        var (turret, copy) = (soldier.Get<Turret>()!, field.On(client, soldier).Get<Turret>()!);
        // Two seconds' worth of frames, 120 at 60 per second and 150 at 75.
        var ticks = 2 * frameRate;
        for (var i = 1; i <= ticks; i++)
        {
            turret.Yaw.Value = i;
            // Gives the net something to send in each frame; this traffic must not pull the yaw
            // along more often.
            other.Shout("look", i);
            field.Net.Tick(1f / frameRate);
        }

        field.Net.Run(0.2);
        Assert.Equal(ticks, copy.Yaw.Value);
        // About ten arrivals a second over two seconds, for both frame rates, instead of one for
        // each of the 120 or 150 writes.
        Assert.InRange(copy.Yaws.Count, 19, 22);

        // A unit that starts to fire is already seen aiming where it does.
        turret.Yaw.Value = 1000;
        field.Net.RunUntil(() => copy.Yaw.Value == 1000);
        // Too soon after 1000 to be due by its own pace. The change of Fires, which does not flow,
        // has to take it along.
        turret.Yaw.Value = 2000;
        turret.Fires.Value = true;
        field.Net.RunUntil(() => copy.Fires.Value);
        Assert.Equal(2000, copy.Yaw.Value);
    }

    [Fact]
    public void NobodySeesThatAPoolResetsWhatItTakesBack()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var (mine, other) = (field.Spawn(), field.Spawn());
        var (copy, witness) = (field.On(client, mine), field.On(client, other));
        copy.Notes.Clear();

        mine.Title = "exploded";
        // Separates what clients may still see from what they may not: the title written before it
        // is delivered, the reset and the shout after it are not.
        mine.NetObject.Silence();
        mine.Title = null;
        mine.Shout("reset", 1);
        other.Shout("it is gone", 1);
        // The other soldier's shout was sent last and serves as a marker. Once it is there,
        // anything sent earlier for the silenced one would have arrived too.
        field.Net.RunUntil(() => witness.Notes[^1] == "shout it is gone 1");
        field.Server.Network.Server.Unspawn(mine.NetObject);
        field.Net.RunUntil(() => !copy.Exists());
        Assert.Equal(["title exploded at health 0", "client stops", "destroyed"], copy.Notes);

        // Spawning ends the silence, so the new title gets through.
        field.Spawn(mine);
        mine.Title = "new";
        field.Net.RunUntil(() => field.On(client, mine).Title == "new");
    }

    [Fact]
    public void DestroyedObjectIsNoTarget()
    {
        using var field = new Battlefield(host: true);
        var (soldier, first, second) = (field.Spawn(), field.Spawn(), field.Spawn());
        soldier.Target = first.NetObject;
        second.SceneObject.Destroy();
        field.Net.Tick();
        // The object was destroyed a tick earlier. Writing it as target stores null, and the hook
        // reports 0.
        soldier.Target = second.NetObject;
        Assert.Null(soldier.Target);
        Assert.Equal("target 0", soldier.Notes[^1]);
    }

    [Fact]
    public void CollectionsTravelStepByStep()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        soldier.Notes.Clear();
        copy.Notes.Clear();

        soldier.Wounds.Add(1);
        soldier.Wounds.Insert(0, 2);
        soldier.Wounds[1] = 3;
        soldier.Wounds.RemoveAt(0);
        soldier.Skills["aim"] = 1;
        soldier.Skills["aim"] = 2;
        // The refused Add must leave value and notes untouched, so the Remove that follows still
        // reports 2 as the old value.
        Assert.Throws<ArgumentException>(() => soldier.Skills.Add("aim", 3));
        soldier.Skills.Remove("aim");
        // The dictionary is already empty, so this Clear is no change and adds no note; the Clear
        // of the medals, which hold a 4, does.
        soldier.Skills.Clear();
        Assert.True(soldier.Medals.Add(4));
        Assert.False(soldier.Medals.Add(4));
        soldier.Medals.Clear();
        field.Net.RunUntil(() => copy.Notes.Count == soldier.Notes.Count);

        Assert.Equal(
        [
            "wound Add 0: 0 -> 1", "wound Insert 0: 0 -> 2", "wound Set 1: 1 -> 3", "wound RemoveAt 0: 2 -> 0",
            "skill Add aim: 0 -> 1", "skill Set aim: 1 -> 2", "skill Remove aim: 2 -> 0",
            "medal Add 4", "medal Clear 0",
        ], soldier.Notes);
        Assert.Equal(soldier.Notes, copy.Notes);
        // Step by step the list was [1], [2, 1], [2, 3] and finally [3].
        Assert.Equal([3], copy.Wounds);

        // Collections differ from variables here: a client's write is refused with a warning and
        // does not stay as a local value.
        copy.Wounds.Add(9);
        Assert.Equal([3], copy.Wounds);
        Assert.Contains(client.Log, entry => entry.Type == LogType.Warning && entry.Text.Contains("can't change"));
    }

    [Fact]
    public void LateClientFindsEverythingInPlaceAndNoOldNews()
    {
        using var field = new Battlefield();
        field.Join();
        var first = field.Spawn();
        var second = field.Spawn();
        // Each refers to the other, so one of them has to arrive before the object that it refers to.
        first.Target = second.NetObject;
        second.Target = first.NetObject;
        first.Health = 30;
        first.Title = "sergeant";
        first.Wounds.Add(8);
        // A call is an event and not state. The late client must not hear of it, and its notes
        // below have no shout.
        first.Shout("old", 1);
        first.Transform.Position = new Vector3(1, 2, 3);
        first.Transform.LocalScale = new Vector3(2);

        var late = field.Join();
        var copy = field.On(late, first);
        // All values are in place before "client starts". The title's note already sees health 30,
        // so variables are applied in the order of their declaration.
        Assert.Equal(["health 0 -> 30", "title sergeant at health 30", $"target {second.NetId}", "client starts", "started"], copy.Notes);
        Assert.Equal([8], copy.Wounds);
        // Together with the next assertion this proves that both references were resolved,
        // including the one that arrived before its object.
        Assert.Same(field.On(late, second).NetObject, copy.Target);
        Assert.Same(copy.NetObject, field.On(late, second).Target);
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(2)), (copy.Transform.Position, copy.Transform.LocalScale));
    }

    private class Plain : NetComponent
    {
        public readonly List<string> Notes = [];
        public readonly SyncVar<int> First;
        public readonly SyncVar<int> Second;
        public Plain() => (First, Second) = (new((_, now) => Notes.Add($"first {now}")), new((_, now) => Notes.Add($"second {now}")));
    }

    /// <summary>
    /// Counted within each class, Third has the same place as First and Fourth the same as Second.
    /// Fifth has no partner in Plain.
    /// </summary>
    private sealed class Derived : Plain
    {
        public readonly SyncVar<int> Third;
        public readonly SyncVar<int> Fourth = new();
        public readonly SyncVar<int> Fifth = new();
        public Derived() => Third = new((_, now) => Notes.Add($"third {now}"));
    }

    [Fact]
    public void VariablesOfBaseAndDerivedClassThatShareAPlaceTravelTogether()
    {
        using var field = new Battlefield();
        field.Template.Add<Derived>();
        var client = field.Join();
        var soldier = field.Spawn();
        var (from, to) = (soldier.Get<Derived>()!, field.On(client, soldier).Get<Derived>()!);
        from.Third.Value = 3;
        field.Net.RunUntil(() => to.Third.Value == 3);
        // First was sent along with Third, but its 0 equals what the copy held, so it adds no
        // note.
        Assert.Equal(["third 3"], to.Notes);

        (to.First.Value, to.Second.Value) = (8, 9);
        from.Third.Value = 4;
        field.Net.RunUntil(() => to.Third.Value == 4);
        // The local 8 in First is overwritten by the server's 0 because it travels with Third.
        // Second has not been sent, so the local 9 stays.
        Assert.Equal((0, 9), (to.First.Value, to.Second.Value));
        Assert.Equal(["third 3", "first 0", "third 4"], to.Notes);

        from.Fifth.Value = 5;
        field.Net.RunUntil(() => to.Fifth.Value == 5);
        // Nothing shares a place with Fifth, so no hook adds a fourth note.
        Assert.Equal(3, to.Notes.Count);
    }

    [Fact]
    public void ListenersFailureReachesTheWriterAndNotTheReader()
    {
        using var field = new Battlefield(host: true);
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        soldier.When = copy.When = (_, what) =>
        {
            if (what.StartsWith("health", StringComparison.Ordinal))
                throw new InvalidOperationException("no feeling");
        };
        // The hook runs inside the setter, so its exception reaches whoever wrote the value.
        Assert.Throws<InvalidOperationException>(() => soldier.Health = 1);
        soldier.Title = "numb";
        client.ExpectError("no feeling");
        // On the client nobody is there to catch it: the failure is logged and reading goes on, so
        // the title behind it still arrives and the health is kept.
        field.Net.RunUntil(() => copy.Title == "numb");
        Assert.Equal(1, copy.Health);
    }

    private sealed class Weapon(string name)
    {
        public string Name => name;
    }

    private sealed class Holster : NetComponent
    {
        public readonly SyncVar<Weapon?> Weapon = new();
    }

    [Fact]
    public void ChangeThatAClientCannotReadIsSkippedThere()
    {
        var known = new Weapon("sword");
        // Prepared for each peer, because server and client must have the same codecs to connect.
        // Reading "sword" yields the shared instance, null stays null, and another name throws.
        using var field = new Battlefield(prepare: peer => peer.Network.Codecs.Add<Weapon?>(
            (writer, weapon) => writer.WriteString(weapon?.Name),
            reader => reader.ReadString() switch { null => null, "sword" => known, var name => throw new KeyNotFoundException($"no {name}") }));
        field.Template.Add<Holster>();
        var client = field.Join();
        var (soldier, other) = (field.Spawn(), field.Spawn());
        var copy = field.On(client, soldier).Get<Holster>()!;
        soldier.Get<Holster>()!.Weapon.Value = new Weapon("sword");
        // The server holds a different Weapon object of the same name. The comparison is by
        // reference, so it proves that the copy's value came through the reader.
        field.Net.RunUntil(() => copy.Weapon.Value == known);

        client.ExpectError("no bow");
        soldier.Get<Holster>()!.Weapon.Value = new Weapon("bow");
        // Changed along with the unreadable weapon, on another object, to show that the failure
        // costs no more than the one change.
        other.Health = 3;
        field.Net.RunUntil(() => field.On(client, other).Health == 3);
        // The skipped change leaves the previous weapon in place and does not reset it to null.
        Assert.Same(known, copy.Weapon.Value);
    }
}
