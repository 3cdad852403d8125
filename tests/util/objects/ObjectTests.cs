using Corestone.Runtime.Reflection;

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
        Assert.False(holder.TrySetInstancePrivateField("_number", 7L));
        Assert.False(holder.TrySetInstancePrivateField("_text", "text"), "it holds nothing, so its type is unknown");
        Assert.False(holder.TrySetInstancePrivateField("_missing", 7));
    }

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
        var walked = clones.Concat(clones).Concat(holders).ToHashSet();
        Assert.Equal(6, walked.Count);
        Assert.Equal("source", Assert.Throws<ArgumentNullException>(() => CloneableExtensions.Clone<Holder>(null!)).ParamName);
    }

    private class Holder : ICloneable<Holder>
    {
#pragma warning disable CS0414, CS0169 // read by name only
        private int _number = 3;
        private string? _text;
#pragma warning restore CS0414, CS0169

        public Holder Clone() => new();
    }

    private sealed class Derived : Holder;
}
