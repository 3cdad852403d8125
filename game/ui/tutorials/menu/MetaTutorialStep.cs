namespace Vortane.Core;

/// <summary>A lesson of the menu. It waits for its turn, then points to one control after the other.</summary>
public abstract class MetaTutorialStep : GuidingTutorialStep
{
    protected IUIService UIService { get; private set; } = null!;

    protected UIMainScreen? MainScreen => UIService.ActiveScreen as UIMainScreen;

    protected UIHeroesMenuScreen? HeroesScreen => UIService.ActiveScreen as UIHeroesMenuScreen;

    protected UIShopScreen? ShopScreen => UIService.ActiveScreen as UIShopScreen;

    /// <summary>Whether no other tip is shown.</summary>
    protected bool IsQuiet => !TutorialPanel.FadeWidget.SceneObject.Active;

    /// <summary>Whether only the main menu is shown, without a window, tip or animation over it.</summary>
    protected bool IsMainScreenFree => MainScreen is { } screen && IsQuiet && World.Pointers.Reaches((UiRect)screen.HeroesButton.Transform);

    [Inject]
    public void ComponentConstructor(UITutorialPanel tutorialPanel, IUIService uiService)
    {
        (TutorialPanel, UIService) = (tutorialPanel, uiService);
        if (SceneObject.Parent?.Get<IStageIdentifier>() is { } stage && !string.IsNullOrWhiteSpace(stage.StageId))
            ParentStage = stage;
    }

    /// <summary>
    /// Shows the tip until it is done. While its control can't be pressed, for example because its tab is closed, the
    /// screen is not covered, so that the player is never stuck.
    /// </summary>
    protected async Task ShowTip(MetaTutorialTip tip, CancellationToken token)
    {
        var isFirst = true;
        SceneComponent? target = null;
        do
        {
            await Wait.Until(() => CanBeShown() || tip.IsDone(), token);
            if (!CanBeShown())
                return;
            isFirst = false;
            await ShowOnce(tip, target!, () => tip.IsDone() || !CanBePressed(), token);
        }
        while (!tip.IsDone());

        // The overlay of the tip before may still be there; this tip then uses it.
        bool CanBeShown() => !IsLoadingScreenVisible && (target = tip.FindTarget().OrNull()) is { SceneObject.ActiveInScene: true } && (IsQuiet ? CanBePressed() : isFirst);

        bool CanBePressed() => target.Exists() && World.Pointers.Reaches((UiRect)target.Transform);
    }

    /// <summary>From a screen back to the one below it.</summary>
    protected MetaTutorialTip BackTip(UIScreen screen) =>
        new(() => screen.Exists() ? screen.GetBelow<UIShowPreviousButton>() : null, TipPlace.LowerRight, () => UIService.ActiveScreen != (IUIScreen)screen);

    private async Task ShowOnce(MetaTutorialTip tip, SceneComponent target, Func<bool> isOver, CancellationToken token)
    {
        var lifted = (tip.FindLifted?.Invoke() ?? target).SceneObject;
        TutorialUtils.AddToOverTutorialLayer(lifted);
        // Other buttons that are raised together with the control would open their windows below the overlay.
        var others = lifted == target.SceneObject ? [] : lifted.GetAllBelow<Button>().FindAll(button => button.Interactable && button.SceneObject != target.SceneObject);
        others.ForEach(button => button.Interactable = false);
        try
        {
            await ShowTutorialFade(token);
            if (tip.Prepare is not null)
                await tip.Prepare(token);
            TutorialPanel.ArrowTipWidget.Show((UiRect)target.Transform, tip.Text, tip.ArrowPivot);
            await WaitUntilMainThread(isOver, token);
        }
        finally
        {
            tip.Finish?.Invoke();
            others.ForEach(button => button.Interactable = true);
            if (lifted.Exists())
                TutorialUtils.RemoveFromOverTutorialLayer(lifted);
        }

        if (tip.KeepsFade && tip.IsDone())
            await ShowTutorialFade(token);
        else
            TutorialPanel.FadeWidget.Hide();
        TutorialPanel.ArrowTipWidget.Hide();
    }
}
