namespace Vortane.Core;

/// <summary>Leads from the heroes screen back to the menu.</summary>
public sealed class HeroToMenuTutorialStep : MetaTutorialStep
{
    protected override async Task Execute(CancellationToken token)
    {
        SetStageStarted();
        if (HeroesScreen is { } screen)
            await ShowTip(BackTip(screen), token);
    }
}
