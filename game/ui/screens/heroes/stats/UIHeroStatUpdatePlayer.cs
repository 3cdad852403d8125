namespace Vortane.Core.UI.Screens.HeroesMenu.StatPopup;

/// <summary>Counts a number from its old to its new value.</summary>
public sealed class UIHeroStatUpdatePlayer : SceneComponent
{
    [Authored] private Text _statValueText = null!;
    [Authored] private DiffLayout _increaseLayout = null!;
    [Authored] private DiffLayout _decreaseLayout = null!;
    [Authored] private float _statTransitionDuration = 1;

    /// <summary>The text is enlarged in the first half of this time, and returns to its size in the second.</summary>
    [Authored] private float _statBumpDuration = 0.5f;

    [Authored] private Vector3 _statTextScaleFactor = new(1.1f);

    private Tween? _tween;

    /// <summary>Shows the start value at once; the caller has to play the tween that counts.</summary>
    public Tween CreateTween(float from, float to)
    {
        _tween?.Kill();
        var change = to - from;
        _increaseLayout.Object.Active = change >= 0;
        _decreaseLayout.Object.Active = change < 0;
        (change >= 0 ? _increaseLayout : _decreaseLayout).DiffText.Content = $"{(change > 0 ? "+" : "")}{((int)change).ToShortNotation()}";

        var shown = (int)from;
        var text = _statValueText.Transform;
        Write(shown);
        text.LocalScale = Vector3.One;
        var sequence = World.Tweens.Sequence();
        sequence.Append(World.Tweens.To(() => shown, Write, (int)to, _statTransitionDuration, this));
        sequence.Append(text.ScaleTo(_statTextScaleFactor, _statBumpDuration / 2));
        sequence.Append(text.ScaleTo(Vector3.One, _statBumpDuration / 2));
        return _tween = sequence.TiedTo(SceneObject).Paused();

        void Write(int value)
        {
            shown = value;
            _statValueText.Content = value.ToShortNotation();
        }
    }

    public void Play(float from, float to) => CreateTween(from, to).Play();

    protected override void WhenCreated()
    {
        // If it was filled before it is first shown, it keeps these values.
        if (_tween is null)
            _increaseLayout.Object.Active = _decreaseLayout.Object.Active = false;
    }

    public sealed class DiffLayout
    {
        [Authored] public SceneObject Object = null!;
        [Authored] public Text DiffText = null!;
    }
}
