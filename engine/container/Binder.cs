namespace Engine;

/// <summary>
/// Says what a container answers with; until it is told anything, nothing is bound. Unless it is told otherwise,
/// that is one object, made from the class itself at the first request.
/// <para>What the object is bound under counts: lists hold it, it ticks and it is disposed only under the
/// interfaces that it is bound to.</para>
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

    /// <summary>Under every interface that the class has, and not under the class.</summary>
    public Binder<T> ToInterfaces() => Under(Interfaces);

    public Binder<T> ToBoth() => Under([_type, .. Interfaces]);

    /// <summary>Under one contract more; all of them share the one object.</summary>
    public Binder<T> And<TContract>() => Under([.. _binding.Contracts, typeof(TContract)]);

    public Binder<T> To<TClass>() where TClass : T => To(typeof(TClass));

    public Binder<T> To(Type type)
    {
        Change().Target = type;
        return Register();
    }

    /// <summary>An object that exists already. The container doesn't inject it.</summary>
    public Binder<T> ToInstance(T thing)
    {
        var given = thing ?? throw new ArgumentNullException(nameof(thing), $"{_type.Spoken()} can't be bound to null. If it is optional, don't bind it.");
        Change().Given = given;
        _container.Keep(_binding, given);
        return Register();
    }

    /// <summary>What the method gives when the contract is requested; it gets the container that builds.</summary>
    public Binder<T> ToMethod(Func<Container, T> method)
    {
        Change().Method = container => method(container);
        return Register();
    }

    /// <summary>One object for all requests.</summary>
    public Binder<T> Single()
    {
        Change().IsTransient = false;
        return Register();
    }

    /// <summary>A new object for each request.</summary>
    public Binder<T> Transient()
    {
        Change().IsTransient = true;
        return Register();
    }

    /// <summary>Answers only requests that name this identifier.</summary>
    public Binder<T> WithId(object id)
    {
        Change().Id = id;
        return Register();
    }

    /// <summary>Offered to the constructor and to injection methods before any service.</summary>
    public Binder<T> WithArgs(params object[] arguments)
    {
        Change().Arguments = arguments;
        return Register();
    }

    /// <summary>
    /// Built by the container that is asked, as if it were bound in each, and not by the one that owns the binding:
    /// for factories, which then see what that container has.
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
        // What a method gives, and an abstract class that is still to be replaced, can't be checked yet.
        if (_binding.Method is null && !made.IsAbstract && !_binding.IsOpen && _binding.Contracts.FirstOrDefault(contract => !contract.IsAssignableFrom(made)) is { } wrong)
            throw new InvalidOperationException($"{wrong.Spoken()} can't be bound to {made.Spoken()}, which isn't derived from it.");
        _container.Register(_binding);
        return this;
    }

    private Binding Change() => !_binding.WasAsked ? _binding : throw new InvalidOperationException(
        $"{_type.Spoken()} was requested before its binding was complete. Resolve what the binding needs first, then bind.");
}
