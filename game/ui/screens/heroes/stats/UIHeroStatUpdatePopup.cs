/*
 * Flies a popup in while it grows and fades in, then counts the stats that were added and hides it
 * again. Each Show stops the previous tween, has a new PopupBuilder reset the popup, lets the
 * caller add stats and keeps the built tween so that the next Show can stop it. The builder places
 * its parts on one sequence by start time, so two stats count side by side.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.StatPopup;

/// <summary>Flies in and counts how attack and health have changed.</summary>
public sealed class UIHeroStatUpdatePopup : SceneComponent
{
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private UIHeroStatUpdatePlayer _attackStat = null!;
    [Authored] private UIHeroStatUpdatePlayer _healthStat = null!;
    [Authored] private Transform _fromPoint = null!;
    [Authored] private Transform _toPoint = null!;
    [Authored] private Vector3 _fromScale = new(0.4f);
    [Authored] private Vector3 _toScale = Vector3.One;
    [Authored] private float _moveDuration = 0.8f;
    [Authored] private float _fadeDuration = 0.3f;

    private Tween? _tween;

    public interface IPopupBuilder
    {
        IPopupBuilder AddAttackStat(float from, float to);

        IPopupBuilder AddHealthStat(float from, float to);
    }

    /// <summary>Ends a popup that is still shown.</summary>
    /// <param name="configure">Adds the changed values.</param>
    public void Show(Action<IPopupBuilder> configure)
    {
        // This comes before the reset in Init, so that the old tween can't go on changing the same
        // transform and stats.
        _tween?.Kill();
        var builder = new PopupBuilder(Transform, _canvasGroup, _attackStat, _healthStat);
        builder.Init(_fromPoint.Position, _toPoint.Position, _fromScale, _toScale, _fadeDuration, _moveDuration);
        // Init must already have run: it hides both stats, which would undo what is added here,
        // and sets the durations from which Add takes its start time.
        configure(builder);
        _tween = builder.Build();
    }

    public void ShowAttackStat(float from, float to) => Show(popup => popup.AddAttackStat(from, to));

    public void ShowHealthStat(float from, float to) => Show(popup => popup.AddHealthStat(from, to));

    public void ShowAttackAndHealthStats(float attackFrom, float attackTo, float healthFrom, float healthTo) =>
        Show(popup => popup.AddAttackStat(attackFrom, attackTo).AddHealthStat(healthFrom, healthTo));

    /// <summary>Shows only what has changed, and nothing if both are as before.</summary>
    public void ShowChanges(float attackFrom, float attackTo, float healthFrom, float healthTo)
    {
        // The difference is cut to a whole number, not its two ends: 100.2 to 101.3 is a change of
        // 1, while 100.2 to 100.9 counts as unchanged, and so does a loss of 0.8.
        var hasAttackChanged = HasChanged(attackFrom, attackTo);
        var hasHealthChanged = HasChanged(healthFrom, healthTo);
        if (hasAttackChanged && hasHealthChanged)
            ShowAttackAndHealthStats(attackFrom, attackTo, healthFrom, healthTo);
        else if (hasAttackChanged)
            ShowAttackStat(attackFrom, attackTo);
        else if (hasHealthChanged)
            ShowHealthStat(healthFrom, healthTo);
    }

    /// <summary>Whole numbers are shown: a smaller change would be shown as "+0".</summary>
    private static bool HasChanged(float from, float to) => (int)(to - from) != 0;

    private sealed class PopupBuilder(Transform popupTransform, CanvasGroup popupCanvasGroup, UIHeroStatUpdatePlayer attackStat, UIHeroStatUpdatePlayer healthStat) : IPopupBuilder
    {
        private readonly Sequence _sequence = popupTransform.World.Tweens.Sequence();
        private float _moveDuration;
        private float _fadeDuration;

        public void Init(Vector3 from, Vector3 to, Vector3 fromScale, Vector3 toScale, float fadeDuration, float moveDuration)
        {
            (_fadeDuration, _moveDuration) = (fadeDuration, moveDuration);
            popupTransform.SceneObject.Active = true;
            // Stats of a popup that was cut short may still be active; only those added afterwards
            // should be seen.
            HideStats();
            popupTransform.Position = from;
            popupTransform.LocalScale = fromScale;
            popupCanvasGroup.Alpha = 0;
            // These three parts start together at 0. With the default durations the popup is
            // opaque and at full size after 0.3 s, and arrives after 0.8 s.
            _sequence.Insert(0, popupTransform.ScaleTo(toScale, fadeDuration));
            _sequence.Insert(0, popupCanvasGroup.FadeTo(1, fadeDuration));
            _sequence.Insert(0, popupTransform.MoveTo(to, moveDuration));
        }

        public IPopupBuilder AddAttackStat(float from, float to) => Add(attackStat, from, to);

        public IPopupBuilder AddHealthStat(float from, float to) => Add(healthStat, from, to);

        /// <summary>
        /// The end comes after the longest part. With the default durations a stat starts at 0.8 s,
        /// counts for 1 s and bumps for 0.5 s, so the popup disappears at about 2.3 s.
        /// </summary>
        public Tween Build() => _sequence.TiedTo(popupTransform.SceneObject).OnEnd(() =>
        {
            popupTransform.SceneObject.Active = false;
            HideStats();
        });

        /// <summary>
        /// CreateTween writes the start value at once, so the old number is already there during
        /// the flight. Returning the builder allows calls to be chained.
        /// </summary>
        private PopupBuilder Add(UIHeroStatUpdatePlayer stat, float from, float to)
        {
            stat.SceneObject.Active = true;
            // It starts to count when the popup has arrived and is readable.
            _sequence.Insert(MathF.Max(_moveDuration, _fadeDuration), stat.CreateTween(from, to));
            return this;
        }

        private void HideStats() => attackStat.SceneObject.Active = healthStat.SceneObject.Active = false;
    }
}
