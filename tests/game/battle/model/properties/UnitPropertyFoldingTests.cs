/*
 * Checks how modifications fold into one value per property. Fold applies a list to a single
 * repository and compares the result. The second test puts a cache over two sources and follows
 * its value while modifications are added, cancelled and cleared, which exposes the difference
 * between adding on top and calculating again. The last test checks the text shown for one
 * modification.
 */
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitProperty;
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitPropertyMeasure;
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitPropertyOp;

namespace Vortane.Tests.Battle;

public sealed class UnitPropertyFoldingTests
{
    /// <summary>
    /// Points and portions are kept apart, and the value is points * (1 + portions). The first case
    /// gives (100 + 20) * 1.1 = 132. A portion needs points to act on: added at 0 points it is
    /// lost, and when the points return to 0 it is dropped, so the sixth case ends at 10, not 15.
    /// </summary>
    public static TheoryData<string, float, UnitPropertyModification[]> Folds => new()
    {
        { "portions act on all points, later ones too", 132, [new(Set, Health, 100), new(Add, Health, 0.1f, Portion), new(Add, Health, 20)] },
        { "a portion of nothing is lost", 50, [new(Add, Health, 0.1f, Portion), new(Add, Health, 50)] },
        { "multiplying leaves portions alone", 300, [new(Set, Health, 100), new(Add, Health, 0.5f, Portion), new(Multiply, Health, 2)] },
        { "setting points keeps portions", 220, [new(Set, Health, 100), new(Add, Health, 0.1f, Portion), new(Set, Health, 200)] },
        { "setting portions replaces them", 150, [new(Set, Health, 100), new(Add, Health, 0.1f, Portion), new(Set, Health, 0.5f, Portion)] },
        { "back at nothing, portions are forgotten", 10, [new(Set, Health, 100), new(Add, Health, 0.5f, Portion), new(Add, Health, -100), new(Add, Health, 10)] },
        { "an empty one changes nothing", 100, [new(Set, Health, 100), new(None, Health, 5)] },
    };

    [Theory]
    [MemberData(nameof(Folds))]
    public void Fold(string why, float expected, UnitPropertyModification[] modifications)
    {
        var values = new UnitPropertyValueRepository();
        Array.ForEach(modifications, values.Apply);
        Assert.True(Math.Abs(expected - values.GetValue(Health)) < 0.001f, $"{why}: {values.GetValue(Health)}");
    }

    [Fact]
    public void NewOnesActOnTopUntilSomethingGoes()
    {
        var (first, second) = (new UnitPropertyModificationRepository(), new UnitPropertyModificationRepository());
        using var cache = new UnitPropertyModificationCachedRepository(new UnitPropertyModificationCompositeRepository(first, second));
        var doubled = new UnitPropertyModification(Multiply, Health, 2);
        first.Apply(new(Set, Health, 100));
        second.Apply(doubled);
        second.Apply(new(Add, Defense, 1));
        first.Apply(new(Add, Health, 10));
        // Applied in order of arrival: 100, doubled to 200, plus 10. Going source by source would
        // give 220.
        Assert.Equal(210, cache.GetValue(Health));

        // When the value is calculated again, the first source comes first.
        second.Clear(Defense);
        second.Apply(new(Add, Health, 5));
        // A new but equal modification cancels the earlier one, so they are compared by value. The
        // removal forces a new calculation: (100 + 10) * 2 = 220.
        second.Cancel(new(Add, Health, 5));
        Assert.Equal((220, 0), (cache.GetValue(Health), cache.GetValue(Defense)));

        second.Cancel(doubled);
        // The second cancel finds nothing to take away and must not change the value: 100 + 10 =
        // 110.
        second.Cancel(doubled);
        Assert.Equal(110, cache.GetValue(Health));
        first.Clear();
        // Both sources are empty now, and the cache must hold no entry at all, not one with the
        // value 0.
        Assert.Empty(cache.Values);
    }

    /// <summary>
    /// Only adding shows a sign. Multiplying shows the plain factor even when given as a portion,
    /// and an operation of None shows 0 whatever its value.
    /// </summary>
    [Theory]
    [InlineData(Add, 0.15f, Portion, "+15%")]
    [InlineData(Add, -5, Units, "-5")]
    [InlineData(Set, 900, Units, "900")]
    [InlineData(Multiply, 1.5f, Portion, "1.5")]
    [InlineData(None, 7, Units, "0")]
    public void ChangesAreReadable(UnitPropertyOp operation, float value, UnitPropertyMeasure measure, string expected) =>
        Assert.Equal(expected, new UnitPropertyModification(operation, Health, value, measure).ToChangingStringValue());
}
