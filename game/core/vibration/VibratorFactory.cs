/*
 * Picks a StubVibrator for devices that aren't mobile and otherwise leaves the choice to
 * AndroidVibratorFactory, which goes by the SDK version. The overloads wrap that choice in
 * decorators.
 */
namespace Vortane.Infrastructure;

/// <summary>Chooses the vibrator that this device supports.</summary>
public static class VibratorFactory
{
    public static IVibrator Create() => World.Current.Device.IsMobile ? CreateMobileVibrator() : new StubVibrator();

    public static IVibrator Create(ILogger<IVibrator> logger) => new LoggingVibratorDecorator(Create(), logger);

    public static IVibrator Create(IVibratorIntensityDivider intensityDivider) =>
        new IntensityDividingVibratorDecorator(Create(), intensityDivider);

    /// <summary>
    /// The logger is outermost, so it logs the intensity that was asked for, before the divider
    /// changes it.
    /// </summary>
    public static IVibrator Create(IVibratorIntensityDivider intensityDivider, ILogger<IVibrator> logger) =>
        new LoggingVibratorDecorator(Create(intensityDivider), logger);

    public static IVibrator CreateMobileVibrator() => AndroidVibratorFactory.Create();
}
