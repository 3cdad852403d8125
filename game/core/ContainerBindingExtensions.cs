namespace Vortane.Infrastructure;

public static class ContainerBindingExtensions
{
    /// <summary>Answers with a part of something that is bound already, read at the first request: a panel of the HUD, for example.</summary>
    public static Binder<TContract> FromBinded<TBounded, TContract>(this Binder<TContract> binder, Func<TBounded, TContract> instanceGetter) =>
        binder.ToMethod(container => instanceGetter(container.Resolve<TBounded>()));
}
