/*
 * Pins down the arithmetic and edge cases of the range types, of MultipleValue and of BoolFlag.
 * Each test builds its values directly and shares no state, so the expected numbers are the
 * contract that a change to these types has to keep.
 */
namespace Corestone.Runtime.Tests;

public class RangeTests
{
    [Fact]
    public void FloatRangeTakesItsEndsAsTheyCome()
    {
        // Ends in the wrong order aren't swapped: nothing lies at or above 3 and at or below 1,
        // and clamping 2 yields 3. Magnitude still comes out positive.
        var reversed = new MinMaxFloat(3, 1);
        Assert.Equal((false, 3, 2, 2), (reversed.Contains(2), reversed.Clamp(2), reversed.Magnitude, reversed.Middle));
        var range = new MinMaxFloat(1, 3);
        Assert.True(range.Contains(1) && range.Contains(3) && !range.Contains(3.01f));
        Assert.Equal((1, 2, 3), (range.Clamp(0), range.Clamp(2), range.Clamp(4)));
    }

    /// <summary>
    /// Halves are cut towards zero: -5 + 0 gives -2. Overflow wraps instead of throwing: the full
    /// range has the difference -1 and so the magnitude 1, and 0 - int.MinValue stays int.MinValue.
    /// </summary>
    [Theory]
    [InlineData(-3, 4, 0, 7)]
    [InlineData(-5, 0, -2, 5)]
    [InlineData(int.MinValue, int.MaxValue, 0, 1)]
    [InlineData(int.MinValue, 0, int.MinValue / 2, int.MinValue)]
    public void WholeNumbersWrap(int min, int max, int middle, int magnitude)
    {
        var range = new MinMaxInt(min, max);
        Assert.Equal((middle, magnitude), (range.Middle, range.Magnitude));
    }

    [Fact]
    public void WholeNumberRangeTestsFloatsBetweenItsEnds()
    {
        var range = new MinMaxInt(1, 5);
        Assert.True(range.Contains(4.9f) && range.Contains(5) && !range.Contains(5.5f));
    }

    [Fact]
    public void AxisWithoutRangeLetsEverythingPass()
    {
        // The flags switch y off. Max then takes its y from the minimum, 2 instead of 9, Middle
        // and Magnitude have 0 there, and Clamp leaves 99 alone.
        var range = new MinMaxVector3(new(0, 2, 0), new(4, 9, 4), true, false, true);
        Assert.Equal(new Vector3(4, 2, 4), range.Max);
        Assert.Equal(new Vector3(2, 0, 2), range.Middle);
        Assert.Equal(new Vector3(4, 0, 4), range.Magnitude);
        Assert.Equal(new Vector3(4, 99, 0), range.Clamp(new(5, 99, -1)));
        Assert.True(range.Contains(new(1, 99, 1)));
        Assert.False(range.Contains(new(5, 2, 1)));
    }

    [Fact]
    public void MultipleValueAdmitsNoneAnyOrTheListed()
    {
        var listed = new MultipleValue<int>([1, 2]);
        Assert.Equal((true, false), (listed.Has(2), listed.Has(3)));
        Assert.Equal((true, false), (new MultipleValue<int>(true).Has(3), new MultipleValue<int>(false).Has(3)));
        Assert.True(listed.Overlaps(new([2, 3])));
        Assert.False(listed.Overlaps(new([3])));
        // Overlaps is false for two values of type Any, though each of them admits 3.
        Assert.False(new MultipleValue<int>(true).Overlaps(new(true)));
        Assert.Throws<ArgumentOutOfRangeException>(() => new MultipleValue<int>(true) { ValueType = (MultipleValue<int>.Type)9 }.Has(1));

        Assert.False(new MultipleValue<int>([1, 1]).ContainsOnlyUniqueValues());
        // Assigning the type is followed by OnTypeChanged, after which the listed values are gone.
        listed.ValueType = MultipleValue<int>.Type.Any;
        listed.OnTypeChanged();
        Assert.Empty(listed.Values);
    }

    [Theory]
    [InlineData(BoolFlag.True | BoolFlag.False, true, true)]
    [InlineData(BoolFlag.False, false, true)]
    [InlineData(BoolFlag.False, true, false)]
    [InlineData((BoolFlag)0, false, false)]
    public void FlagsAdmitTruthValues(BoolFlag flag, bool value, bool expected)
    {
        Assert.Equal(expected, flag.IsEqual(value));
        Assert.Equal(expected, value.IsEqual(flag));
    }
}
