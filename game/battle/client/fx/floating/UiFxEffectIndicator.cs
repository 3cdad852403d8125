namespace Vortane.Core.Battle.Client.FX;

/// <summary>A word that names what has happened to a unit: with a blue glow for good effects, a red one for bad ones.</summary>
public sealed class UiFxEffectIndicator : AnimationFx, IUiFxEffectIndicator
{
    [Authored] private Text _text = null!;
    [Authored] private LocalText _textLocalize = null!;
    [Authored] private TextStyle _redGlowMaterial = null!;
    [Authored] private TextStyle _blueGlowMaterial = null!;

    public IUiFxEffectIndicator SetEffectText(Term text, bool isPositiveEffect)
    {
        _text.Transform.LocalPosition = Vector3.Zero;
        _textLocalize.Term = text;
        _text.Style = isPositiveEffect ? _blueGlowMaterial : _redGlowMaterial;
        return this;
    }
}
