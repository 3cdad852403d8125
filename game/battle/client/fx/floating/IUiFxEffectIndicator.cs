namespace Vortane.Core.Battle.Client.FX;

/// <summary>A word that names what has happened to a unit.</summary>
public interface IUiFxEffectIndicator
{
    Transform Transform { get; }

    /// <returns>The indicator itself.</returns>
    IUiFxEffectIndicator SetEffectText(Term text, bool isPositiveEffect);
}
