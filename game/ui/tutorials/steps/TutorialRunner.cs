namespace Vortane.Core;

/// <summary>The root of a template of lessons. Whatever is still shown when they end or are broken off goes with it.</summary>
public sealed class TutorialRunner : CompositeTutorialStep
{
    private UITutorialPanel _tutorialPanel = null!;

    [Inject]
    public void Construct(UITutorialPanel tutorialPanel) => _tutorialPanel = tutorialPanel;

    /// <summary>All stages of a template, its own first. Who is switched off there doesn't count.</summary>
    public IEnumerable<string> GetStageIds() =>
        GetAllBelow<IStageIdentifier>().Select(stage => stage.StageId).Where(id => !string.IsNullOrWhiteSpace(id));

    protected override void Release()
    {
        if (_tutorialPanel.Exists())
            _tutorialPanel.HideAll();
    }
}
