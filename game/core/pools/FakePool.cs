namespace Vortane.Infrastructure;

/// <summary>Creates an object at each request and destroys it when it comes back.</summary>
public sealed class FakePool<T>(ITemplateInstanceProvider<T> instanceProvider) : IPool<T>
{
    private readonly ITemplateInstanceProvider<T> _instanceProvider = instanceProvider;

    public T Get() => _instanceProvider.Instantiate();

    public void Release(T poolObject) => _instanceProvider.Destroy(poolObject);

    public void Dispose()
    {
    }
}
