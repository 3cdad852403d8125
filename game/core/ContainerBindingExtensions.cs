namespace Vortane.Infrastructure;

public static class ContainerBindingExtensions
{
    /// <summary>
    /// Binds a part of an already bound service, such as a panel of the HUD. The part is read when it is first
    /// requested.
    /// </summary>
    public static Binder<TContract> FromBinded<TBounded, TContract>(this Binder<TContract> binder, Func<TBounded, TContract> instanceGetter) =>
        binder.ToMethod(container => instanceGetter(container.Resolve<TBounded>()));
}
