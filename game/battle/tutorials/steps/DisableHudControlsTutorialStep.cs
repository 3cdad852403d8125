namespace Vortane.Core;

/// <summary>Hides the buttons. Each comes back with the lesson that explains it.</summary>
public sealed class DisableHudControlsTutorialStep : BattleTutorialStep
{
    /// <summary>Otherwise the player would see them disappear.</summary>
    protected override bool WaitsForView => false;

    protected override async Task Teach(CancellationToken token)
    {
        // Before that, the hero's arrival would show them again.
        await Wait.Frames(2, token);
        PlayerInputMediator.AbilityButton.Disable();
        PlayerInputMediator.ExtraAbilityButton.Disable();
        PlayerInputMediator.UltimateButton.Disable();
        PlayerInputMediator.DodgeButton.Disable();
    }
}
