/*
 * Binds IVibrator to the undecorated vibrator that VibratorFactory picks, made anew for each
 * resolve.
 */
namespace Vortane.Infrastructure;

public sealed class VibrationInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IVibrator>().ToMethod(CreateVibrator).Transient();

    private static IVibrator CreateVibrator(Container container) => VibratorFactory.Create();
}
