/*
 * Checks which vibrator is chosen for a device and what each one passes on. A test device
 * describes the system, and a test bridge in place of the phone records the Java calls as text,
 * which the tests compare. The decorators are tested apart from it, around a recorder that notes
 * what reaches the innermost vibrator.
 */
using Engine.Tests;

namespace Vortane.Infrastructure.Tests;

public sealed class VibratorTests : IDisposable
{
    /// <summary>
    /// The prefix under which the bridge records calls to the vibrator service.
    /// </summary>
    private const string Service = "currentActivity.getSystemService(vibrator)";
    private const string Effect = "android.os.VibrationEffect";

    private readonly TestBridge _phone = new();
    private readonly TestDevice _device;
    private readonly World _world;

    public VibratorTests()
    {
        _device = new TestDevice { IsMobile = true, IsAndroid = true, Handheld = _phone };
        _world = new World(new WorldSettings { Device = _device });
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The level is read from the system text in either case and with one digit or more; 25 and 26
    /// are the two sides of the border. Without a readable number, the general handheld vibrator is
    /// taken.
    /// </summary>
    [Theory]
    [InlineData("desktop", false, "Windows", typeof(StubVibrator))]
    [InlineData("no level", true, "Android", typeof(HandheldVibrator))]
    [InlineData("unreadable level", true, "Android API-x", typeof(HandheldVibrator))]
    [InlineData("one digit", true, "Android api-9 (old)", typeof(AndroidVibratorSDK26Less))]
    [InlineData("the last without effects", true, "Android API-25", typeof(AndroidVibratorSDK26Less))]
    [InlineData("the first with effects", true, "Android API-26", typeof(AndroidVibratorSDK26Greater))]
    public void VibratorFitsTheMachine(string why, bool isMobile, string systemText, Type expected)
    {
        // Both must be set before the container resolves the vibrator, as they decide its type.
        _device.IsMobile = isMobile;
        _device.SystemText = systemText;
        using var entered = _world.Enter();
        var container = new Container();
        container.Install<VibrationInstaller>();
        var vibrator = container.Resolve<IVibrator>();
        Assert.True(expected == vibrator.GetType(), $"{why}: {vibrator}");
    }

    [Fact]
    public void OldPhonesPlayThePatternAsOne()
    {
        using var entered = _world.Enter();
        var vibrator = On("API-25");
        // The durations are added up, 100 + 0 + 50 = 150, and the intensities are dropped, as is
        // the 9 below.
        vibrator.Vibrate(new VibrationPattern([100, 0, 50], [1, 2, 3]));
        vibrator.Vibrate(70, 9);
        // An empty pattern starts nothing, but still returns a vibration whose Stop reaches the
        // phone as a cancel.
        vibrator.Vibrate(new VibrationPattern()).Stop();
        Assert.Equal([$"{Service}.vibrate(150L)", $"{Service}.vibrate(70L)", $"{Service}.cancel()"], _phone.Calls);
    }

    [Fact]
    public void NewPhonesPlayEffects()
    {
        using var entered = _world.Enter();
        var vibrator = On("API-33");
        // Without an intensity the effect gets 255, whereas an explicit 0 is passed on as 0.
        vibrator.Vibrate(70);
        vibrator.Vibrate(70, 0);
        vibrator.Vibrate(new VibrationPattern([100, 50], [1, 2]));
        // Creating an effect and playing it are separate calls; the first check takes those that
        // create, the second counts the three that play.
        Assert.Equal(
            [$"{Effect}.createOneShot(70L, 255)", $"{Effect}.createOneShot(70L, 0)", $"{Effect}.createWaveform([100L, 50L], [1, 2], -1)"],
            _phone.Calls.Where(call => !call.StartsWith(Service)));
        Assert.Equal(3, _phone.Calls.Count(call => call.StartsWith($"{Service}.vibrate({Effect}.")));
    }

    [Fact]
    public void DecoratorsDivideAndTell()
    {
        _device.IsMobile = false;
        using var entered = _world.Enter();
        var heard = new Recorder();
        // The order matters: the log is outermost and tells the intensity asked for, 200, while
        // the recorder behind the divider hears 100.
        var vibrator = new LoggingVibratorDecorator(new IntensityDividingVibratorDecorator(heard, new Half()), LoggerFactory.CreateLogger<IVibrator>());
        vibrator.Vibrate(70);
        vibrator.Vibrate(70, 200);
        vibrator.Vibrate(new VibrationPattern([100, 50], [10, 20]));
        vibrator.Cancel();
        Assert.Equal(["70", "70 100", "100 5, 50 10", "cancel"], heard);
        // Only the message is compared: the part after the last separator, without what precedes
        // the first closing quote and space. The limit of 2 keeps later quotes, as around '70', in
        // the text.
        Assert.Equal(
            ["vibrated. With duration '70' ms..", "vibrated. With duration '70' ms and intensity '200'..", "vibrated. With custom pattern.", "Vibration canceled."],
            _world.Log.Lines.Select(line => line.Split(" | ")[^1].Split("' ", 2)[^1].TrimEnd('|', ' ')));
    }

    [Fact]
    public void PatternNeedsAsManyIntensitiesAsDurations() => Assert.Equal(
        "'durationMs' and 'intensity' must be the same length.",
        Assert.Throws<ArgumentOutOfRangeException>(() => new VibrationPattern([1, 2], [1, 2, 3])).Message);

    /// <summary>
    /// Both callers enter the world first. The system text has to be set before the factory runs.
    /// </summary>
    private IVibrator On(string systemText)
    {
        _device.SystemText = systemText;
        var vibrator = VibratorFactory.Create();
        // Two reads must give the same object, so the service is not fetched anew each time.
        Assert.Same(AndroidNativeVibratorHelper.Vibrator, AndroidNativeVibratorHelper.Vibrator);
        // Forgets the calls made while setting up, so that tests see only their own.
        _phone.Calls.Clear();
        return vibrator;
    }

    private sealed class Half : IVibratorIntensityDivider
    {
        public byte Divide(byte intensity) => (byte)(intensity / 2);
    }

    /// <summary>
    /// Being a list itself, it can be compared directly with the expected calls.
    /// </summary>
    private sealed class Recorder : List<string>, IVibrator
    {
        public IVibration Vibrate(int durationMs) => Add($"{durationMs}", new StubVibration());

        public IVibration Vibrate(int durationMs, byte intensity) => Add($"{durationMs} {intensity}", new StubVibration());

        public IVibration Vibrate(IVibrationPattern pattern) =>
            Add(string.Join(", ", pattern.Intervals.Select(interval => $"{interval.DurationMs} {interval.Intensity}")), new StubVibration());

        public void Cancel() => Add("cancel");

        private IVibration Add(string call, IVibration vibration)
        {
            // With one argument this is the Add of the list, not a call to itself.
            Add(call);
            return vibration;
        }
    }
}
