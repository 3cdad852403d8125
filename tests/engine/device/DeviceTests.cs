/*
 * Checks through TestDevice and TestBridge which addresses are opened as pages, how options are
 * read from the arguments and how calls over the bridge are written down.
 */
namespace Engine.Tests;

public class DeviceTests
{
    /// <summary>
    /// Empty and null addresses are turned down with false, not with an exception.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/terms?a=b", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("game://run/1", false)]
    [InlineData("calc.exe", false)]
    [InlineData("//server/share/tool.exe", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void OnlyWebPagesAreOpened(string? address, bool opens)
    {
        var device = new TestDevice();
        Assert.Equal(opens, device.OpenAddress(address));
        Assert.Equal(opens ? 1 : 0, device.BrowsedPages.Count);
    }

    /// <summary>
    /// "-server" is followed by another option and "-profile" by nothing, so both give an empty
    /// text. Null means absent, and "-Port" is absent because case counts.
    /// </summary>
    [Theory]
    [InlineData("-port", "7800")]
    [InlineData("-server", "")]
    [InlineData("-profile", "")]
    [InlineData("-Port", null)]
    public void OptionsStandBeforeTheirValues(string name, string? value) =>
        Assert.Equal(value, new TestDevice { Arguments = ["game", "-server", "-port", "7800", "-profile"] }.Option(name));

    [Fact]
    public void TheBridgeTellsWidthsOfNumbersApart()
    {
        var bridge = new TestBridge { Answers = { ["activity.getSystemService(vibrator)"] = "vibrator" } };
        var vibrator = bridge.Call("activity", "getSystemService", "vibrator")!;
        // No answer is set for this call, so its result is the call's own text, which then appears
        // inside the last one. Longs carry an L.
        var effect = bridge.CallStatic("VibrationEffect", "createWaveform", new long[] { 10, 0 }, new[] { 255, 1 }, -1)!;
        bridge.Call(vibrator, "vibrate", effect);
        Assert.Equal("vibrator.vibrate(VibrationEffect.createWaveform([10L, 0L], [255, 1], -1))", bridge.Calls[^1]);
    }
}
