namespace Engine.Desktop.Tests;

public class QualityChoiceTests
{
    /// <summary>Simulates a screen with a fixed refresh rate, which delays faster frames.</summary>
    private static void Draw(QualityChoice choice, float seconds, float work, int rate = 60)
    {
        var shown = MathF.Ceiling(work * rate) / rate;
        for (var time = 0f; time < seconds; time += shown)
            choice.Note(shown, work);
    }

    [Fact]
    public void FollowsWhatTheMachineCanDo()
    {
        var choice = new QualityChoice("llvmpipe (LLVM 15.0.6, 256 bits)");
        Assert.Equal(Quality.Low, choice.Current);
        Draw(choice, 2, 0.004f);
        Assert.Equal(Quality.High, choice.Current);

        // A battle that is too demanding: the quality falls at once, and doesn't rise again for a while.
        Draw(choice, 3, 0.05f);
        Assert.Equal(Quality.Low, choice.Current);
        Draw(choice, 4, 0.004f);
        Assert.Equal(Quality.Low, choice.Current);
        Draw(choice, 12, 0.004f);
        Assert.Equal(Quality.High, choice.Current);

        // After the next such battle it waits longer, or the quality would change every few seconds.
        Draw(choice, 3, 0.05f);
        Draw(choice, 16, 0.004f);
        Assert.Equal(Quality.Low, choice.Current);
    }

    [Theory]
    [InlineData("a card that has time", 60, 0.01f, true)]
    [InlineData("the screen is slow, not the card", 25, 0.01f, true)]
    [InlineData("too much for sixty pictures a second, though thirty come", 60, 0.025f, false)]
    public void IsJudgedByTheWorkNotByTheScreen(string why, int rate, float work, bool staysHigh)
    {
        var choice = new QualityChoice("GeForce");
        Draw(choice, 3, work, rate);
        Assert.True(staysHigh == (choice.Current == Quality.High), why);
    }

    [Fact]
    public void SingleLongFramesAreForgiven()
    {
        var choice = new QualityChoice("GeForce");
        for (var i = 0; i < 600; i++)
            choice.Note(i % 20 == 0 ? 0.2f : 1 / 60f, i % 20 == 0 ? 0.2f : 0.01f);
        Assert.Equal(Quality.High, choice.Current);
    }
}
