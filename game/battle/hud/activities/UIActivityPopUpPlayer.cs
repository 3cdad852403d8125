/*
 * Shows activity cards one at a time from a queue. Play appends a card, and starts it only when
 * nothing else is queued. PlayNext takes a pop-up and its goal lines from two pools, fills them
 * and runs one tween sequence. The closing call of that sequence gives them back, removes the card
 * and starts the next one, so the card on the screen has to stay at index 0 until then.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <inheritdoc/>
public sealed class UIActivityPopUpPlayer : SceneComponent, IUIActivityPopUpPlayer
{
    [Authored] private Transform _popUpStartPosition = null!;
    [Authored] private Transform _popUpTargetPosition = null!;
    [Authored] private TemplatePoolConfig<UIActivityPopUp, ReferencePoolConfig> _popUpPoolConfig = null!;
    [Authored] private TemplatePoolConfig<UIActivityPopUpGoal, ReferencePoolConfig> _popUpGoalPoolConfig = null!;

    // Seconds.
    [Authored] private float _emergenceTime = 1;
    [Authored] private float _liveTime = 2;
    [Authored] private float _hideTime = 0.8f;

    /// <summary>The first one is on the screen.</summary>
    private readonly List<(ActivityDescription Description, Action? CompletedCallback)> _cards = [];
    private IPool<UIActivityPopUp>? _popUpPoolCache;
    private IPool<UIActivityPopUpGoal>? _popUpGoalPoolCache;

    private IPool<UIActivityPopUp> PopUpPool => _popUpPoolCache ??= CreatePool(_popUpPoolConfig);

    private IPool<UIActivityPopUpGoal> PopUpGoalPool => _popUpGoalPoolCache ??= CreatePool(_popUpGoalPoolConfig);

    /// <summary>When several activities begin at once, their cards are shown one after the other.</summary>
    public void Play(ActivityDescription description, Action? completedCallback = null)
    {
        _cards.Add((description, completedCallback));
        // A count of 1 means that the list was empty. Otherwise a card is already running, and its
        // closing call will reach this one.
        if (_cards.Count == 1)
            PlayNext();
    }

    public void Skip(ActivityDescription description)
    {
        var waiting = _cards.FindIndex(card => card.Description.Title == description.Title);
        // Index 0 is already on the screen and -1 means that no card has this title, so neither is
        // removed. The callback of a removed card is not called.
        if (waiting > 0)
            _cards.RemoveAt(waiting);
    }

    private void PlayNext()
    {
        var (description, completedCallback) = _cards[0];
        var popUp = Take(description);
        var place = popUp.Transform;
        // A pop-up from the pool may still have the faded glow, the end position and the small
        // scale of its last use.
        popUp.GlowImage.Color = popUp.GlowImage.Color.WithAlpha(1);
        (place.Position, place.LocalScale) = (_popUpStartPosition.Position, Vector3.One);

        // With the default times the card is fully visible at 1 s, its glow is gone at 3 s, and it
        // flies away until 3.8 s. The fade and the shrinking begin at about 3.27 s and are cut off
        // at 3.8 s.
        var leaving = _emergenceTime + _liveTime;
        var sequence = World.Tweens.Sequence();
        sequence
            .Insert(0, popUp.CanvasGroup.FadeTo(1, _emergenceTime))
            .Insert(_emergenceTime, popUp.GlowImage.FadeTo(0, _liveTime))
            .Insert(leaving, place.MoveTo(_popUpTargetPosition.Position, _hideTime))
            .Insert(leaving + _hideTime / 3, popUp.CanvasGroup.FadeTo(0, _hideTime))
            .Insert(leaving + _hideTime / 3, place.ScaleTo(0, _hideTime))
            .Call(leaving + _hideTime, () =>
            {
                // The rest of its fade must not affect the next card.
                sequence.Kill();
                Release(popUp);
                // Removed before the callback runs, so a Play from inside the callback starts at
                // once if nothing waits, and otherwise queues behind the card that has just
                // started.
                _cards.RemoveAt(0);
                if (_cards.Count > 0)
                    PlayNext();
                completedCallback?.Invoke();
            });
    }

    private static ScenePool<T> CreatePool<T>(TemplatePoolConfig<T, ReferencePoolConfig> config) where T : SceneComponent, IPoolObject =>
        new(new TemplateInstanceProvider<T>(config.TemplateSource), config.PoolConfig);

    private UIActivityPopUp Take(ActivityDescription description)
    {
        var popUp = PopUpPool.Get();
        popUp.SetTitle(description.Title);
        popUp.SetGoals([.. description.Goals.Select(Take)]);
        return popUp;
    }

    private UIActivityPopUpGoal Take(ActivityGoal goal)
    {
        var line = PopUpGoalPool.Get();
        line.Set(goal);
        return line;
    }

    private void Release(UIActivityPopUp popUp)
    {
        popUp.SetTitle("");
        // The lines are read from the pop-up while it is still ours; once it is back in its pool,
        // another card may take it.
        foreach (var goal in popUp.GetGoals())
        {
            goal.Set("");
            PopUpGoalPool.Release(goal);
        }

        PopUpPool.Release(popUp);
    }
}
