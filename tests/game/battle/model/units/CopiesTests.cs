/*
 * Plays a battle with two joined players over a slow, lossy wire and compares the server's
 * synchronised values with each player's copies. A round is ten turns of Act, half a second apart;
 * then the wire is made perfect, the clocks stop and one more second lets outstanding messages
 * arrive. Compare walks the server's objects, FieldsOf finds their fields by reflection, and Read
 * and Text turn the values into strings that can be matched across worlds.
 */
using System.Collections;
using System.Reflection;
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>A busy battle, stopped now and then: synchronised values must be identical on all sides, to the last bit.</summary>
public sealed class CopiesTests
{
    private static readonly Dictionary<Type, FieldInfo[]> SyncedFields = [];

    [Fact]
    public void EveryCopyTellsWhatTheServerTells()
    {
        using var net = new TestNet();
        var server = TestGame.Server(net, "-mission", "the-harbourmaster");
        var players = new[] { TestGame.InMenu(net), TestGame.InMenu(net) };
        Array.ForEach(players, player => player.Join());
        net.RunUntil(() => Array.TrueForAll(players, player => player.IsPlaying));
        // A set, as the same difference can turn up for both players and in several rounds.
        var differences = new SortedSet<string>();
        for (var round = 0; round < 8; round++)
        {
            (net.Wire.Delay, net.Wire.Loss) = (0.05, 0.02);
            for (var i = 0; i < 10; i++)
            {
                net.Run(0.5);
                foreach (var player in players)
                    player.Run(() => Act(player.World.Network.Client.Player!.Get<UnitNetwork>()!.UnitNetworkInput, i));
            }

            (net.Wire.Delay, net.Wire.Loss) = (0, 0);
            // The clocks stop before the last second, or the server would go on changing values
            // and copies would differ merely by being late.
            SetTime(net, 0);
            net.Run(1);
            foreach (var player in players)
                Compare(server, player, differences);
            SetTime(net, 1);
        }

        Assert.Equal("", string.Join('\n', differences));
    }

    /// <summary>A bit of everything that players can do.</summary>
    private static void Act(UnitNetworkInput input, int turn)
    {
        input.YRotation += 50;
        input.Move = Vector2.UnitY;
        input.ExecuteAbility(turn % 2);
        input.ExecuteUltimate();
        input.SelectCard(turn % 3);
        if (turn % 4 == 0)
            input.ExecuteDodge();
    }

    private static void SetTime(TestNet net, float scale)
    {
        foreach (var peer in net.Peers)
            peer.World.Clock.Scale = scale;
    }

    private static void Compare(TestGame server, TestGame player, SortedSet<string> differences)
    {
        foreach (var thing in server.World.Network.Server.Objects)
        {
            if (player.World.Network.Client.Objects[thing.NetId] is not { } copy)
            {
                differences.Add($"{thing.SceneObject.Name} is missing");
                continue;
            }

            // Components are paired by position, so both sides must hold them in the same order.
            foreach (var (original, other) in thing.SceneObject.GetAll<NetComponent>().Zip(copy.SceneObject.GetAll<NetComponent>()))
            {
                foreach (var field in FieldsOf(original.GetType()))
                {
                    var (told, heard) = (Read(field, original), Read(field, other));
                    // A hero's target is only known to its own client.
                    if (told != heard && field.Name != "_target")
                        differences.Add($"{original}.{field.Name} is {told}, not {heard}");
                }
            }
        }
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (!SyncedFields.TryGetValue(type, out var fields))
        {
            var found = new List<FieldInfo>();
            // Reflection doesn't return a base class's private fields for a derived type, so each
            // level is asked for its own. DeclaredOnly keeps inherited protected fields from being
            // listed twice.
            for (var at = type; at is not null; at = at.BaseType)
                found.AddRange(at.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Where(field => typeof(SyncField).IsAssignableFrom(field.FieldType)));
            SyncedFields[type] = fields = [.. found];
        }

        return fields;
    }

    private static string Read(FieldInfo field, NetComponent component)
    {
        using var inside = component.World.Enter();
        var synced = field.GetValue(component)!;
        // Collections are joined item by item. Anything else is read through its Value property by
        // reflection, as its type argument isn't known here. The text is complete before the world
        // entered above is left.
        return synced is IEnumerable items ? string.Join(", ", items.Cast<object>().Select(Text)) : Text(synced.GetType().GetProperty("Value")!.GetValue(synced));
    }

    /// <summary>
    /// Each world has its own instances, so objects are compared by network id: one with id 12
    /// reads "#12" on both sides. A null value becomes an empty text.
    /// </summary>
    private static string Text(object? value) => value switch
    {
        NetObject thing => $"#{thing.NetId}",
        UnitEffectState state => $"{state.Config} of #{state.Target?.NetId} until {state.EndTime} at {state.Position} {state.RotationY}",
        _ => $"{value}",
    };
}
