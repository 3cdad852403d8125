/*
 * Carries the title and the goal lines of one announcement, while the fading and the glow are left
 * to whoever uses the exposed CanvasGroup and GlowImage. The pool hooks do nothing, so a reused
 * card keeps its old content until SetTitle and SetGoals replace it.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The card that announces an activity.</summary>
public sealed class UIActivityPopUp : SceneComponent, IPoolObject
{
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;
    [Authored] private Image _glowImage = null!;
    [Authored] private LocalText _titleText = null!;
    [Authored] private UiRect _goalContainer = null!;

    private IReadOnlyCollection<UIActivityPopUpGoal> _goals = [];

    public CanvasGroup CanvasGroup => _canvasGroup;

    public Image GlowImage => _glowImage;

    public void SetTitle(string title) => _titleText.Term = title;

    public IReadOnlyCollection<UIActivityPopUpGoal> GetGoals() => _goals;

    public void SetGoals(IReadOnlyCollection<UIActivityPopUpGoal> goals)
    {
        // Stores the collection itself, and lines of an earlier one aren't detached here.
        _goals = goals;
        foreach (var goal in goals)
        {
            goal.SceneObject.SetParent(_goalContainer.SceneObject, keepWorld: false);
            goal.Transform.LocalScale = Vector3.One;
        }
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease()
    {
    }
}
