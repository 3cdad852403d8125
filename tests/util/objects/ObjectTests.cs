/*
 * Checks helpers that work on objects through reflection or cloning: private fields set and read
 * by name, the test for base classes, lazily cloned sequences, and static methods called by name.
 * Holder and Derived serve as subjects. The call test runs in an entered world, since both the log
 * it reads and the counter that CountCall raises belong to that world.
 */
using System.Reflection;
using Corestone.Runtime.Reflection;
using Engine;

namespace Corestone.Runtime.Tests;

public class ObjectTests
{
    [Fact]
    public void HiddenFieldsTakeOnlyValuesOfTheirOwnType()
    {
        var holder = new Holder();
        Assert.True(holder.TrySetInstancePrivateField("_number", 7));
        Assert.True(holder.TryGetInstancePrivateField<int>("_number", out var number));
        Assert.Equal(7, number);
        Assert.False(holder.TryGetInstancePrivateField<string>("_number", out _));
        // No conversion takes place: a long is refused for an int field, even though 7 would fit.
        Assert.False(holder.TrySetInstancePrivateField("_number", 7L));
        Assert.False(holder.TrySetInstancePrivateField("_text", "text"), "it holds nothing, so its type is unknown");
        Assert.False(holder.TrySetInstancePrivateField("_missing", 7));
    }

    /// <summary>
    /// A type counts as derived from itself, but an interface it implements does not count, and a
    /// null target gives false.
    /// </summary>
    [Theory]
    [InlineData(typeof(Derived), typeof(Holder), true)]
    [InlineData(typeof(Holder), typeof(Holder), true)]
    [InlineData(typeof(Holder), typeof(Derived), false)]
    [InlineData(typeof(Holder), typeof(ICloneable<Holder>), false)]
    [InlineData(typeof(Holder), null, false)]
    public void OnlyBaseClassesCount(Type type, Type? target, bool expected) => Assert.Equal(expected, type.IsDerivedFrom(target));

    [Fact]
    public void ClonesAreMadeAnewEachTime()
    {
        Holder[] holders = [new(), new()];
        var clones = holders.Clone<Holder>();
        // The clones are enumerated twice and give two new objects each time, which makes 2 + 2 +
        // 2 different references together with the sources.
        var walked = clones.Concat(clones).Concat(holders).ToHashSet();
        Assert.Equal(6, walked.Count);
        // The result is not enumerated here, so the null check must run in the call itself and not
        // at the first element.
        Assert.Equal("source", Assert.Throws<ArgumentNullException>(() => CloneableExtensions.Clone<Holder>(null!)).ParamName);
    }

    /// <summary>
    /// The names are looked up in the order assembly, type, method, and the first one missing ends
    /// the call with a single log line instead of an exception. The strings must match this
    /// assembly, namespace and class, so renaming any of them breaks the rows.
    /// </summary>
    [Theory]
    [InlineData("Nowhere", "ObjectTests", "Call", "Assembly 'Nowhere' is not found")]
    [InlineData("Corestone.Runtime.Tests", "Nothing", "Call", "Type 'Corestone.Runtime.Tests.Nothing' is not found")]
    [InlineData("Corestone.Runtime.Tests", "ObjectTests", "Call", "Method 'Corestone.Runtime.Tests.ObjectTests.Call' is not found")]
    [InlineData("Corestone.Runtime.Tests", "ObjectTests", "CountCall", "Invoked method'Corestone.Runtime.Tests.ObjectTests.CountCall'")]
    public void CallByNamesTellsWhatItDid(string assembly, string type, string method, string expected)
    {
        using var world = new World();
        using var entered = world.Enter();
        ReflectionUtils.InvokeMethod(assembly, "Corestone.Runtime.Tests", type, method, BindingFlags.Static | BindingFlags.NonPublic);
        Assert.Contains(expected, world.Log.Lines.Single());
        Assert.Equal(method == "CountCall" ? 1 : 0, world.Slot<Calls>().Count);
    }

    /// <summary>
    /// Found by name through the private static flags, so it has no direct caller. The count lives
    /// in the world's slot and thus starts at 0 for each row.
    /// </summary>
    private static void CountCall() => World.Current.Slot<Calls>().Count++;

    private sealed class Calls
    {
        public int Count;
    }

    private class Holder : ICloneable<Holder>
    {
#pragma warning disable CS0414, CS0169 // read by name only
        /// <summary>
        /// Must hold a value from the start, because a field's type is taken from what it holds.
        /// The null in _text covers the opposite case.
        /// </summary>
        private int _number = 3;
        private string? _text;
#pragma warning restore CS0414, CS0169

        public Holder Clone() => new();
    }

    private sealed class Derived : Holder;
}
