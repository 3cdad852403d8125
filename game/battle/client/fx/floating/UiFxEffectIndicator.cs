namespace Vortane.Core.Battle.Client.FX;

/// <summary>The name of what has happened to somebody: blue shine for good things, red for bad ones.</summary>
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
