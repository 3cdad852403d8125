/*
 * Waits until the player can pay for the upgrade, then leads through the heroes screen to its
 * button. A hero at level 1 or above skips the lesson.
 */
namespace Vortane.Core;

/// <summary>The first upgrade of the hero.</summary>
public sealed class HeroUpgradeTutorialStep : HeroesMenuTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override async Task Execute(CancellationToken token)
    {
        while (Hero.Level < 1)
        {
            var hero = Hero;
            await WaitUntilMainThread(() => Inventory.CanPayForHeroUpgrade(hero) && (IsMainScreenFree || HeroesScreen is not null && IsQuiet), token);
            var text = _tipTerm.ToString();
            if (MainScreen is not null)
            {
                await ShowTip(HeroesButtonTip(text), token);
                // The first arrow has shown the text, so the upgrade arrow comes without it.
                text = "";
            }

            // The player may have ended up elsewhere; start over next frame.
            if (HeroesScreen is null)
            {
                await Wait.EndOfFrame(token);
                continue;
            }

            SetStageStarted();
            await ShowTip(HeroUpgradeTip(text), token);
            return;
        }
    }
}
