namespace Vortane.Core;

/// <summary>
/// The root of a template of lessons. Displays that are still visible when the lessons end or are cancelled are removed
/// with it.
/// </summary>
public sealed class TutorialRunner : CompositeTutorialStep
{
    private UITutorialPanel _tutorialPanel = null!;

    [Inject]
    public void Construct(UITutorialPanel tutorialPanel) => _tutorialPanel = tutorialPanel;

    /// <summary>All stages of a template, its own first. Stages that are switched off there are left out.</summary>
    public IEnumerable<string> GetStageIds() =>
        GetAllBelow<IStageIdentifier>().Select(stage => stage.StageId).Where(id => !string.IsNullOrWhiteSpace(id));

    protected override async Task Execute(CancellationToken token)
    {
        // The menu's lessons still run for a moment when a battle begins, and their end would hide its first tip.
        await Wait.Until(() => _tutorialPanel.User is null, token);
        _tutorialPanel.User = this;
        await base.Execute(token);
    }

    protected override void Release()
    {
        if (!_tutorialPanel.Exists() || _tutorialPanel.User != this)
            return;
        _tutorialPanel.User = null;
        _tutorialPanel.HideAll();
    }
}
