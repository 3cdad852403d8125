/*
 * Starts the consent service against a scripted consent source and measures on the world's
 * real-time clock when start-up ends. The text of each case is also its switch: the fake compares
 * it in Update, LoadForm and Show, so rewording a case changes what it tests.
 */
namespace Vortane.Tests;

public sealed class ConsentTests
{
    [Theory]
    [InlineData("given earlier", 0, 0.1)]
    [InlineData("nobody answers", 20, 20.2)]
    [InlineData("form comes too late", 20, 20.2)]
    [InlineData("player takes his time", 40, 40.2)]
    [InlineData("form can't be shown", 15, 15.2)]
    public void StartWaitsForThePlayerButNotForTheForm(string what, double earliest, double latest)
    {
        using var world = new World();
        using var entered = world.Enter();
        var consent = new Consent(what);
        var service = new AdsConsentService(consent, world, LoggerFactory.CreateLogger<AdsConsentService>());
        var waiting = service.InitializeAsync();
        // The bound of 60 ends a start-up that hangs; the range below then fails, as no case
        // allows more than 40.2.
        while (!waiting.IsCompleted && world.Clock.RealNow < 60)
            world.Tick(0.05f);
        Assert.InRange(world.Clock.RealNow, earliest, latest);
        Assert.Equal(what is "player takes his time" or "form can't be shown", service.IsShown);
        // Another 30 seconds let the form that loads after 30 arrive, although start-up gave up at
        // about 20. It must stay unshown even then.
        world.RunTicks(300, 0.1f);
        Assert.Equal(what is "player takes his time" or "form can't be shown", consent.WasShown);
    }

    private sealed class Consent(string what) : IAdConsent, IAdConsentForm
    {
        public bool AllowsAds { get; private set; } = what == "given earlier";

        public bool WasShown { get; private set; }

        public Task Update() => what == "nobody answers" ? new TaskCompletionSource().Task : Task.CompletedTask;

        public async Task<IAdConsentForm> LoadForm()
        {
            // Loading takes 15 seconds and showing 25, which makes the 40 of the slow player; a
            // form that throws ends at 15.
            await Wait.RealSeconds(what == "form comes too late" ? 30 : 15);
            return this;
        }

        public async Task Show()
        {
            WasShown = true;
            if (what == "form can't be shown")
                throw new IOException("No window for it.");
            await Wait.RealSeconds(25);
            AllowsAds = true;
        }
    }
}
