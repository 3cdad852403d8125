namespace Vortane.Core;

/// <summary>A lesson of a battle. It listens to the player's controls, on any device.</summary>
public abstract class BattleTutorialStep : GuidingTutorialStep
{
    private IUIService _uiService = null!;
    private IUIBattleMediator _battleMediator = null!;
    private SurvivalModeState _modeState = null!;

    protected Subscriptions Subscriptions { get; } = new();

    protected PlayerInput PlayerInput { get; private set; } = null!;

    protected UIPlayerInputMediator PlayerInputMediator { get; private set; } = null!;

    /// <summary>The result is on the screen, and only the way out may be shown over it.</summary>
    protected bool IsBattleOver => _modeState.Status == BattleModeStatus.Completed;

    /// <summary>Whether it begins only when the loading screen has faded out.</summary>
    protected virtual bool WaitsForView => true;

    [Inject]
    public void ComponentConstructor(UITutorialPanel tutorialPanel, PlayerInput playerInput, IUIPlayerInputMediator playerInputMediator)
    {
        (TutorialPanel, PlayerInput, PlayerInputMediator) = (tutorialPanel, playerInput, (UIPlayerInputMediator)playerInputMediator);
        ParentStage = FindParentStage(SceneObject);
    }

    [Inject]
    public void ComponentConstructor(IUIService uiService, IUIBattleMediator battleMediator, SurvivalModeState modeState) =>
        (_uiService, _battleMediator, _modeState) = (uiService, battleMediator, modeState);

    /// <summary>The lesson itself, which starts when the player's hero is there and visible.</summary>
    protected abstract Task Teach(CancellationToken token);

    protected sealed override async Task Execute(CancellationToken token)
    {
        await Wait.Until(() => IsBattleOver || _battleMediator.PlayerUnit is { UnitNetworkState.IsInitialized: true } && _uiService.ActiveScreen is null, token);
        if (WaitsForView)
            await Wait.Until(() => IsBattleOver || !IsLoadingScreenVisible, token);
        await Teach(token);
    }

    protected override void Release() => Subscriptions.Dispose();

    protected void SetStageCompleted()
    {
        if (ParentStage is not null)
            TutorialService.SetStageCompleted(ParentStage.StageId, saveToModel: true);
    }

    protected void Show(UITutorialWidget widget)
    {
        if (!IsBattleOver)
            widget.Show();
    }

    protected void ShowArrow(SceneComponent target, Term words, Vector2 arrowPivot, float wordsDistance = 1)
    {
        if (!IsBattleOver)
            TutorialPanel.ArrowTipWidget.Show((UiRect)target.Transform, words.ToString(), arrowPivot, wordsDistance);
    }

    /// <summary>The nearest one above that names a stage.</summary>
    private static IStageIdentifier? FindParentStage(SceneObject step)
    {
        for (var above = step.Parent; above is not null; above = above.Parent)
        {
            if (above.Get<IStageIdentifier>() is { } stage && !string.IsNullOrWhiteSpace(stage.StageId))
                return stage;
        }

        return null;
    }
}
