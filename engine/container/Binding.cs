namespace Engine;

/// <summary>
/// An entry of a container: the types it is bound to, how its object is created, and the object itself after the first
/// request.
/// </summary>
internal sealed class Binding(Container owner, Type contract)
{
    private readonly Dictionary<Type, Binding> _closed = [];
    private object? _instance;
    private bool _isBeingCreated;

    public Container Owner { get; } = owner;

    public Type[] Contracts { get; set; } = [contract];

    public bool IsPerFrame => Contracts.Contains(typeof(IPerFrame));

    public bool IsDisposable => Contracts.Contains(typeof(IDisposable));

    /// <summary>The class of the object.</summary>
    public Type Target { get; set; } = contract;

    public Func<Container, object?>? Method { get; set; }

    /// <summary>An existing object that was bound.</summary>
    public object? Given { get; set; }

    public object[] Arguments { get; set; } = [];
    public object? Id { get; set; }
    public bool IsTransient { get; set; }
    public bool IsPerContainer { get; set; }

    /// <summary>After the first request the binding can't be changed any more.</summary>
    public bool WasAsked { get; private set; }

    /// <summary>Binds an open generic type, such as ILogger&lt;&gt;.</summary>
    public bool IsOpen => Target.IsGenericTypeDefinition;

    /// <summary>An open generic binding has a separate binding for each closed type.</summary>
    public Binding For(Type contract)
    {
        if (!IsOpen)
            return this;
        var target = Target.MakeGenericType(contract.GetGenericArguments());
        if (!_closed.TryGetValue(target, out var closed))
            _closed[target] = closed = CopyFor(Owner, target);
        return closed;
    }

    public Binding CopyFor(Container owner) => CopyFor(owner, Target);

    private Binding CopyFor(Container owner, Type target) => new(owner, target)
    {
        Contracts = Contracts,
        Method = Method,
        Given = Given,
        Arguments = Arguments,
        Id = Id,
        IsTransient = IsTransient,
        IsPerContainer = IsPerContainer,
    };

    public object Get(Type contract)
    {
        WasAsked = true;
        var thing = Given ?? _instance ?? Create(contract);
        if (!contract.IsInstanceOfType(thing))
            throw new InvalidOperationException($"{contract.Spoken()} is bound to {thing.GetType().Spoken()}, which isn't derived from it.");
        return thing;
    }

    private object Create(Type contract)
    {
        if (_isBeingCreated)
            throw Owner.CircleError(contract);
        _isBeingCreated = true;
        try
        {
            var thing = Method is null
                ? Owner.Create(Target, Arguments)
                : Owner.Call(Method, contract) ?? throw new InvalidOperationException($"The method that {contract.Spoken()} is bound to returned null.");
            if (!IsTransient)
                _instance = thing;
            if (IsPerFrame || IsDisposable)
                Owner.Track(this, thing);
            return thing;
        }
        finally
        {
            _isBeingCreated = false;
        }
    }

    public override string ToString() =>
        Given is not null ? $"an instance of {Given.GetType().Spoken()}" : Method is not null ? "a method" : Target.Spoken();
}
