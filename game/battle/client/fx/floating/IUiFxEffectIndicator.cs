namespace Vortane.Core.Battle.Client.FX;

/// <summary>The name of what has happened to somebody.</summary>
public interface IUiFxEffectIndicator
{
    Transform Transform { get; }

    /// <returns>The indicator itself.</returns>
    IUiFxEffectIndicator SetEffectText(Term text, bool isPositiveEffect);
}
