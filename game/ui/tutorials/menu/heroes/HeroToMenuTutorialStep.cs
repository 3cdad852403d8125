namespace Vortane.Core;

/// <summary>Back from the heroes to the menu.</summary>
public sealed class HeroToMenuTutorialStep : MetaTutorialStep
{
    protected override async Task Execute(CancellationToken token)
    {
        SetStageStarted();
        if (HeroesScreen is { } screen)
            await ShowTip(BackTip(screen), token);
    }
}
