/*
 * Plays one reusable sequence for its messages: each call puts the text back at its origin, sets
 * words and glow, then creates the sequence or restarts it.
 */
namespace Vortane.Core.UI;

/// <summary>A word that rises from a unit: with a blue glow for good effects, a red one for bad ones.</summary>
public sealed class UIEffectMessage : SceneComponent
{
    private const string Strengthening = "Effect/Strengthening";

    [Authored] public Text Text = null!;
    [Authored] public TextStyle RedGlowMaterial = null!;
    [Authored] public TextStyle BlueGlowMaterial = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _fadeTime = 0.3f;

    [Authored] private float _showDuration = 2;
    [Authored] private Vector3 _endLocalPosition;

    private Tween? _sequence;

    public void ShowStrengtheningMessage() => Show(World.Texts.Translate(Strengthening), isPositiveEffect: true);

    public void ShowTestBuff() => Show("BUFF", isPositiveEffect: true);

    public void ShowTestDebuff() => Show("DEBUFF", isPositiveEffect: false);

    public void Show(string messageText, bool isPositiveEffect)
    {
        // The sequence moves the text away from here, so a repeated message has to be put back
        // first.
        Text.Transform.LocalPosition = Vector3.Zero;
        Text.Content = messageText;
        Text.Style = isPositiveEffect ? BlueGlowMaterial : RedGlowMaterial;
        if (_sequence is null)
            _sequence = CreateAnimation();
        else
            _sequence.Restart();
        Text.Color = Text.Color.WithAlpha(1);
    }

    /// <summary>
    /// The offsets are absolute times. With 0.3 and 2, the text fades in until 0.3, rises from 0.3
    /// to 2.3 and fades out from 2 to 2.3, so the rise and the fade end together.
    /// </summary>
    private Tween CreateAnimation() => World.Tweens.Sequence()
        .Insert(0, Text.FadeTo(1, _fadeTime))
        .Insert(_fadeTime, Text.Transform.MoveLocalTo(_endLocalPosition, _showDuration))
        .Insert(_showDuration, Text.FadeTo(0, _fadeTime));
}
