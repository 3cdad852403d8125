/*
 * Checks what becomes of calls between a server's soldier and its copies on clients: who runs
 * them, when, and with what state. Battlefield sets up the server and the clients, and On gives
 * the client's copy of a soldier. A call that runs leaves a note on the object it ran on, so the
 * tests compare the Notes of both sides. The last two tests need no connection, since they expect
 * wrongly declared calls to throw in a bare world.
 */
namespace Engine.Tests;

public sealed class CallTests
{
    [Fact]
    public void ClientCallRunsOnEveryClientAndOnTheHostATickLater()
    {
        using var field = new Battlefield(host: true);
        field.Play(field.Server.Network.Server.LocalPeer!);
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        soldier.Notes.Clear();
        soldier.Shout("hey", 2);
        // Even on the host the call doesn't run inside Shout itself. It waits for the next tick,
        // so nothing may be noted yet.
        Assert.Empty(soldier.Notes);
        field.Net.Tick();
        // The tick may add a "started" note after the list was cleared, so that one is left out of
        // the comparison.
        Assert.Equal(["shout hey 2"], soldier.Notes.Where(note => note != "started"));
        field.Net.RunUntil(() => copy.Notes.Contains("shout hey 2"));
        // Gives a second delivery the time to show up, which Assert.Single would then catch.
        field.Net.RunTicks(5);
        Assert.Single(copy.Notes, "shout hey 2");
    }

    [Fact]
    public void OwnerIsLeftOutWhereTheCallSaysSo()
    {
        using var field = new Battlefield();
        var (owner, peer) = field.Connect();
        var player = field.Play(peer);
        var other = field.Join();
        var (own, seen) = (field.On(owner, player), field.On(other, player));
        player.Whisper();
        // Sent after the whisper and awaited on both clients. A whisper to the owner would have
        // arrived by then, so its absence means something.
        player.Shout("all", 1);
        field.Net.RunUntil(() => own.Notes.Contains("shout all 1") && seen.Notes.Contains("shout all 1"));
        Assert.DoesNotContain("whisper", own.Notes);
        Assert.Contains("whisper", seen.Notes);
    }

    [Fact]
    public void CallFindsTheStateInWhichItWasMade()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var (one, two) = (field.Spawn(), field.Spawn());
        var (oneCopy, twoCopy) = (field.On(client, one), field.On(client, two));
        var found = (0, 0);
        // Runs when the copy takes a note, and so reads both healths at the moment the shout is
        // heard. Other notes leave the result as it was.
        oneCopy.When = (_, what) => found = what.StartsWith("shout", StringComparison.Ordinal) ? (oneCopy.Health, twoCopy.Health) : found;
        (one.Health, two.Health) = (1, 2);
        // Made between two changes of both soldiers. The client has to hear it at (1, 2), not at
        // (3, 4), and that includes the soldier that isn't the one shouting.
        one.Shout("now", 1);
        (one.Health, two.Health) = (3, 4);
        // The second change has to arrive too, or the test would not show that the shout came
        // before it.
        field.Net.RunUntil(() => twoCopy.Health == 4);
        Assert.Equal((1, 2), found);
    }

    [Fact]
    public void CommandsAreTheOwnersAlone()
    {
        using var field = new Battlefield();
        var (owner, peer) = field.Connect();
        var player = field.Play(peer);
        var stranger = field.Join();
        var (own, seen) = (field.On(owner, player), field.On(stranger, player));
        Assert.Equal((true, true, false, false), (own.IsOwner, own.IsLocalPlayer, seen.IsOwner, seen.IsLocalPlayer));

        own.Order("march");
        seen.Order("stop");
        field.Net.RunUntil(() => player.Notes.Contains("ordered march"));

        // A client that believes it is the owner may only be out of date, so it isn't disconnected.
        seen.NetObject.IsOwner = true;
        seen.Order("retreat");
        // The flag was changed on the client's copy alone. The server goes by its own owner, drops
        // the order and logs that.
        field.Net.RunUntil(() => field.Server.Log.Any(entry => entry.Text.Contains("Order was dropped")));
        Assert.DoesNotContain("ordered retreat", player.Notes);

        player.When = (_, what) =>
        {
            if (what == "ordered jump")
                throw new InvalidOperationException($"can't be {what}");
        };
        // The handler throws on the server while it runs the order. The error is announced before
        // the order goes out, and afterwards both clients must still be connected.
        field.Server.ExpectError("can't be ordered jump");
        own.Order("jump");
        field.Net.RunTicks(10);
        Assert.Equal(2, field.Server.Network.Server.Peers.Count);
        Assert.True(owner.Network.Client.IsConnected && stranger.Network.Client.IsConnected);
    }

    [Fact]
    public void WhatHasNobodyToGoToIsDropped()
    {
        using var field = new Battlefield();
        var soldier = field.Make();
        // Not spawned yet, so both calls go nowhere, and without a warning. Once it is spawned on
        // a server without a client of its own, the same order does warn.
        soldier.Shout("alone", 1);
        soldier.Order("none");
        field.Spawn(soldier);
        Assert.DoesNotContain(field.Server.Log, entry => entry.Type == LogType.Warning);
        soldier.Order("here");
        Assert.Contains(field.Server.Log, entry => entry.Type == LogType.Warning && entry.Text.Contains("while a client is active"));
        var copy = field.On(field.Join(), soldier);
        copy.DoOnServer();
        soldier.DoOnServer();
        soldier.DoOnClient(3);
        copy.DoOnClient(3);
        // Both methods were called on both sides, but each body ran on one: "done" is noted by the
        // server's soldier, "done 3" by the client's copy.
        Assert.DoesNotContain("done", copy.Notes);
        Assert.Contains("done", soldier.Notes);
        Assert.Contains("done 3", copy.Notes);
        Assert.Contains(field.Server.Log, entry => entry is { Type: LogType.Warning, Text: "[Client] function 'System.Void Engine.Tests.Soldier::DoOnClient(System.Int32)' called when client was not active" });
        // The shout from before the spawn must not be delivered late either.
        field.Net.RunTicks(5);
        Assert.DoesNotContain("shout alone 1", copy.Notes);
    }

    private sealed class Careless : NetComponent
    {
        /// <summary>
        /// The cast keeps the value and changes the type alone, so Relay has to compare types to
        /// notice it.
        /// </summary>
        [ClientCall]
        public void Wrong(int number) => Relay((long)number);
    }

    // Generic, so that the start-up check of all classes skips it.
    private sealed class Overloaded<T> : NetComponent
    {
        [ClientCall]
        public void Go(int number) => Relay(number);

        /// <summary>
        /// With long for T there are two client calls named Go that differ in nothing but the type
        /// of their number.
        /// </summary>
        [ClientCall]
        public void Go(T number) => Relay(number);
    }

    /// <summary>
    /// Marked as a client call, but it never relays, so calling it would count on the caller's side
    /// and send nothing. Adding the component has to throw.
    /// </summary>
    private sealed class Forgetful<T> : NetComponent
    {
        public int Calls;

        [ClientCall]
        public void Go(T number) => Calls++;
    }

    [Fact]
    public void CallsAndMessagesThatCouldNotWorkFailAtTheStart()
    {
        using var world = new World();
        Assert.Throws<InvalidOperationException>(() => new SceneObject(world, "o").Add<Forgetful<int>>());
        Assert.Throws<InvalidOperationException>(() => new SceneObject(world, "o").Add<Overloaded<long>>());
        Assert.Throws<InvalidOperationException>(() => new Network.NetTypes([typeof(SessionTests.Welcome), typeof(SessionTests.Welcome)]));
    }

    [Fact]
    public void RelayChecksThatItGetsTheMethodsOwnArguments()
    {
        using var world = new World();
        Assert.Throws<InvalidOperationException>(() => new SceneObject(world, "o").Add<Careless>().Wrong(1));
    }
}
