namespace Vortane.Infrastructure;

public static class ContainerBindingExtensions
{
    /// <summary>Binds a part of something that is bound already, such as a panel of the HUD. It is read at the first request.</summary>
    public static Binder<TContract> FromBinded<TBounded, TContract>(this Binder<TContract> binder, Func<TBounded, TContract> instanceGetter) =>
        binder.ToMethod(container => instanceGetter(container.Resolve<TBounded>()));
}
