namespace Engine;

/// <summary>
/// Describes a binding: which object a container returns for a type. Before the first call, nothing is bound. By
/// default, the container creates a single object of the class itself at the first request.
/// <para>Only the types that it is bound to count: lists contain the object, it ticks and it is disposed only if it is
/// bound to the interface in question.</para>
/// </summary>
public sealed class Binder<T>
{
    private readonly Container _container;
    private readonly Type _type;
    private readonly Binding _binding;

    internal Binder(Container container, Type type)
    {
        _container = container;
        _type = type;
        _binding = new Binding(container, type);
    }

    public Binder<T> ToSelf() => Under(_type);

    /// <summary>Binds it to all interfaces of the class, but not to the class.</summary>
    public Binder<T> ToInterfaces() => Under(Interfaces);

    public Binder<T> ToBoth() => Under([_type, .. Interfaces]);

    /// <summary>Also binds it to another type. All of them return the same object.</summary>
    public Binder<T> And<TContract>() => Under([.. _binding.Contracts, typeof(TContract)]);

    public Binder<T> To<TClass>() where TClass : T => To(typeof(TClass));

    public Binder<T> To(Type type)
    {
        Change().Target = type;
        return Register();
    }

    /// <summary>Binds an existing object. The container doesn't inject it.</summary>
    public Binder<T> ToInstance(T thing)
    {
        var given = thing ?? throw new ArgumentNullException(nameof(thing), $"{_type.Spoken()} can't be bound to null. If it is optional, don't bind it.");
        Change().Given = given;
        _container.Track(_binding, given);
        return Register();
    }

    /// <summary>Binds the result of a method, which gets the container that creates the object.</summary>
    public Binder<T> ToMethod(Func<Container, T> method)
    {
        Change().Method = container => method(container);
        return Register();
    }

    /// <summary>All requests return the same object.</summary>
    public Binder<T> Single()
    {
        Change().IsTransient = false;
        return Register();
    }

    /// <summary>Each request returns a new object.</summary>
    public Binder<T> Transient()
    {
        Change().IsTransient = true;
        return Register();
    }

    /// <summary>Only requests with this identifier find the binding.</summary>
    public Binder<T> WithId(object id)
    {
        Change().Id = id;
        return Register();
    }

    /// <summary>Arguments for the constructor and the injection methods. They take precedence over services.</summary>
    public Binder<T> WithArgs(params object[] arguments)
    {
        Change().Arguments = arguments;
        return Register();
    }

    /// <summary>
    /// The object is created by the container that gets the request, as if each had its own binding, and not by the one
    /// with the binding. Factories need this to find the services of that container.
    /// </summary>
    public Binder<T> PerContainer()
    {
        Change().IsPerContainer = true;
        return Register();
    }

    private Type[] Interfaces =>
        [.. _type.GetInterfaces().Select(type => type.ContainsGenericParameters ? type.GetGenericTypeDefinition() : type)];

    private Binder<T> Under(params Type[] contracts)
    {
        _container.Unregister(Change());
        _binding.Contracts = contracts;
        return Register();
    }

    private Binder<T> Register()
    {
        var made = _binding.Given?.GetType() ?? _binding.Target;
        // The result of a method and an abstract class that is still to be replaced can't be checked yet.
        if (_binding.Method is null && !made.IsAbstract && !_binding.IsOpen && _binding.Contracts.FirstOrDefault(contract => !contract.IsAssignableFrom(made)) is { } wrong)
            throw new InvalidOperationException($"{wrong.Spoken()} can't be bound to {made.Spoken()}, which isn't derived from it.");
        _container.Register(_binding);
        return this;
    }

    private Binding Change() => !_binding.WasAsked ? _binding : throw new InvalidOperationException(
        $"{_type.Spoken()} was requested before its binding was complete. Resolve what the binding needs first, then bind.");
}
