namespace Vortane.Core.UI.Cards.Common.Builders;

public abstract class GenericCardBuilder : SceneComponent, IGenericCardBuilder
{
    public abstract void Build(ICardData data);
}

/// <summary>Gets null if the data has nothing for its part.</summary>
public abstract class GenericCardBuilder<T> : GenericCardBuilder where T : class, ICardData
{
    public sealed override void Build(ICardData data) => Build(data as T);

    protected abstract void Build(T? data);
}
