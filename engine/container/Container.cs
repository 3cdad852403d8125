using System.Reflection;

namespace Engine;

/// <summary>
/// Creates objects and injects the services that they need. A child container finds everything that its parents have.
/// Each object is created by the container that has its binding, so a service of the program never gets one that
/// belongs to a battle.
/// <para>Bindings can be added at any time, also between requests.</para>
/// </summary>
public sealed class Container : IDisposable
{
    private static readonly MethodInfo LazyMethod = typeof(Container).GetMethod(nameof(LazyOf), BindingFlags.Instance | BindingFlags.NonPublic)!;

    private readonly Container? _parent;
    private readonly Container _outermost;
    private readonly Dictionary<Type, List<Binding>> _bindings = [];
    private readonly Dictionary<Binding, Binding> _ownCopies = [];
    private readonly List<(Binding Binding, IDisposable Thing)> _disposables = [];

    // These two lists are only used in the outermost container, for itself and all below it.
    private readonly List<(Binding Binding, IPerFrame Thing)> _perFrame = [];
    private readonly List<Type> _beingCreated = [];

    private bool _isDisposed;

    public Container()
        : this(null)
    {
    }

    private Container(Container? parent)
    {
        _parent = parent;
        _outermost = parent?._outermost ?? this;
    }

    public Container CreateChild() => new(this);

    // ---- binding

    public Binder<T> Bind<T>() => new(this, typeof(T));

    /// <summary>For types that are only known at run time, and for open generic types such as ILogger&lt;&gt;.</summary>
    public Binder<object> Bind(Type type) => new(this, type);

    /// <summary>
    /// Binds all classes that implement the interface and are in the same assembly, in the order of their names. Each
    /// request creates a new object. A new class is bound without any further change.
    /// </summary>
    public void BindEvery<T>()
    {
        var classes = typeof(T).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)));
        foreach (var type in classes.OrderBy(type => type.FullName, StringComparer.Ordinal))
            Bind<T>().To(type).Transient();
    }

    /// <summary>Injects an installer and lets it bind into this container.</summary>
    public void Install(IInstaller installer)
    {
        Inject(installer);
        installer.Install(this);
    }

    public void Install<TInstaller>(params object[] arguments) where TInstaller : IInstaller =>
        Create<TInstaller>(arguments).Install(this);

    internal void Register(Binding binding)
    {
        foreach (var contract in binding.Contracts)
        {
            // An open generic class can only be bound to open generic types.
            if (binding.IsOpen && !contract.IsGenericTypeDefinition)
                continue;
            if (!_bindings.TryGetValue(contract, out var list))
                _bindings[contract] = list = [];
            if (!list.Contains(binding))
                list.Add(binding);
        }
    }

    internal void Unregister(Binding binding)
    {
        foreach (var contract in binding.Contracts)
        {
            if (_bindings.TryGetValue(contract, out var list))
                list.Remove(binding);
        }
    }

    // ---- requests

    public T Resolve<T>(object? id = null) => (T)Resolve(typeof(T), id);

    public object Resolve(Type type, object? id = null) => TryResolve(type, id) ?? throw Missing(type, id);

    /// <summary>Null if nothing is bound. If the object can't be created, this still throws an exception.</summary>
    public T? TryResolve<T>(object? id = null) where T : class => (T?)TryResolve(typeof(T), id);

    public object? TryResolve(Type type, object? id = null)
    {
        if (type == typeof(Container))
            return this;
        for (var at = this; at is not null; at = at._parent)
        {
            if (at.Only(type, id) is { } binding)
                return Get(binding, type);
        }

        return Wrapped(type, id);
    }

    /// <summary>All services of this type in the nearest container that has any, in the order of their bindings.</summary>
    public IReadOnlyList<T> ResolveAll<T>(object? id = null) => (T[])ResolveAll(typeof(T), id);

    private Array ResolveAll(Type type, object? id)
    {
        for (var at = this; at is not null; at = at._parent)
        {
            var bindings = at.All(type).Where(binding => Equals(binding.Id, id)).ToArray();
            if (bindings.Length == 0)
                continue;
            var things = Array.CreateInstance(type, bindings.Length);
            for (var i = 0; i < bindings.Length; i++)
                things.SetValue(Get(bindings[i], type), i);
            return things;
        }

        return Array.CreateInstance(type, 0);
    }

    /// <summary>
    /// Creates a new object, even if its type is bound. The arguments take precedence over services, in their order.
    /// </summary>
    public T Create<T>(params object[] arguments) => (T)Create(typeof(T), arguments);

    public object Create(Type type, params object[] arguments)
    {
        var plan = InjectionPlan.Of(type);
        var offered = new List<object>(arguments);
        using var trail = AddToTrail(type);
        var thing = plan.Constructor.Invoke(Fill(plan.ConstructorNeeds, offered));
        Inject(thing, plan, offered);
        return thing;
    }

    /// <summary>
    /// Whether objects of this type have injection methods. This is fast, because it is called for every component.
    /// </summary>
    public bool NeedsInjection(Type type) => InjectionPlan.Of(type).Methods.Length > 0;

    /// <summary>Calls the methods marked with <see cref="InjectAttribute"/>.</summary>
    public void Inject(object target, params object[] arguments)
    {
        var plan = InjectionPlan.Of(target.GetType());
        if (plan.Methods.Length == 0 && arguments.Length == 0)
            return;
        using var trail = AddToTrail(target.GetType());
        Inject(target, plan, [.. arguments]);
    }

    internal object? Call(Func<Container, object?> method, Type contract)
    {
        using var trail = AddToTrail(contract);
        return method(this);
    }

    private void Inject(object target, InjectionPlan plan, List<object> offered)
    {
        foreach (var (method, needs) in plan.Methods)
            method.Invoke(target, Fill(needs, offered));
        if (offered.Count > 0)
            throw new InvalidOperationException($"{target.GetType().Spoken()} was given {offered[0].GetType().Spoken()}, which neither its constructor nor an injection method takes.");
    }

    private Span<object?> Fill(Dependency[] needs, List<object> offered)
    {
        var values = new object?[needs.Length];
        for (var i = 0; i < needs.Length; i++)
        {
            var need = needs[i];
            var match = offered.FindIndex(need.Type.IsInstanceOfType);
            if (match >= 0)
            {
                values[i] = offered[match];
                offered.RemoveAt(match);
                continue;
            }

            values[i] = TryResolve(need.Type, need.Id) ?? (need.IsOptional ? need.Default : throw Missing(need.Type, need.Id));
        }

        return values;
    }

    private object Get(Binding binding, Type type)
    {
        if (binding.IsPerContainer && binding.Owner != this)
        {
            if (!_ownCopies.TryGetValue(binding, out var copy))
                _ownCopies[binding] = copy = binding.CopyFor(this);
            binding = copy;
        }

        return binding.Get(type);
    }

    private IEnumerable<Binding> All(Type type)
    {
        IEnumerable<Binding> all = _bindings.GetValueOrDefault(type) ?? [];
        return type.IsConstructedGenericType && _bindings.TryGetValue(type.GetGenericTypeDefinition(), out var open)
            ? all.Concat(open.Select(binding => binding.For(type)))
            : all;
    }

    private Binding? Only(Type type, object? id)
    {
        if (_bindings.TryGetValue(type, out var bindings) && Only(bindings, type, id) is { } binding)
            return binding;
        return type.IsConstructedGenericType && _bindings.TryGetValue(type.GetGenericTypeDefinition(), out var open)
            ? Only(open, type, id)?.For(type)
            : null;
    }

    private static Binding? Only(List<Binding> bindings, Type type, object? id)
    {
        Binding? only = null;
        foreach (var binding in bindings)
        {
            if (!Equals(binding.Id, id))
                continue;
            if (only is not null)
                throw new InvalidOperationException($"{type.Spoken()} is bound twice here, to {only} and to {binding}. Ask for all of them, or tell them apart with WithId.");
            only = binding;
        }

        return only;
    }

    /// <summary>Returns lists of all services of a type, and services that are only resolved when they are first used.</summary>
    private object? Wrapped(Type type, object? id)
    {
        if (type.IsSZArray)
            return ResolveAll(type.GetElementType()!, id);
        if (!type.IsConstructedGenericType || type.GetGenericArguments() is not [var element])
            return null;
        if (type.GetGenericTypeDefinition() == typeof(Lazy<>))
            return LazyMethod.MakeGenericMethod(element).Invoke(this, [id]);
        if (type == typeof(List<>).MakeGenericType(element))
            return Activator.CreateInstance(type, ResolveAll(element, id));
        return type.IsInterface && type.IsAssignableFrom(element.MakeArrayType()) ? ResolveAll(element, id) : null;
    }

    private Lazy<T> LazyOf<T>(object? id) => new(() => Resolve<T>(id));

    // ---- failures

    private Trail AddToTrail(Type type)
    {
        _outermost._beingCreated.Add(type);
        return new(_outermost._beingCreated);
    }

    private InvalidOperationException Missing(Type type, object? id)
    {
        var chain = string.Concat(_outermost._beingCreated.AsEnumerable().Reverse()
            .Select((maker, i) => $"{(i == 0 ? " Needed by " : ", for ")}{maker.Spoken()}"));
        return new($"{type.Spoken()}{(id is null ? "" : $" with the identifier {id}")} is not bound.{chain}{(chain == "" ? "" : ".")}");
    }

    internal InvalidOperationException CircleError(Type type) => new(
        $"{type.Spoken()} needs itself: {string.Join(" → ", _outermost._beingCreated.Append(type).Select(maker => maker.Spoken()))}. "
        + "Let one of them take a Lazy<> of the next.");

    // ---- life

    internal void Track(Binding binding, object thing)
    {
        if (thing is IPerFrame perFrame)
            _outermost._perFrame.Add((binding, perFrame));
        if (thing is IDisposable disposable)
            _disposables.Add((binding, disposable));
    }

    /// <summary>
    /// Ticks everything that is bound to <see cref="IPerFrame"/>, here and in the containers below. An exception is
    /// logged, and the others continue.
    /// </summary>
    public void TickAll(Log log)
    {
        _perFrame.RemoveAll(static entry => entry.Binding.Owner._isDisposed);
        for (int i = 0, count = _perFrame.Count; i < count; i++)
        {
            var (binding, thing) = _perFrame[i];
            if (!binding.IsPerFrame || binding.Owner._isDisposed)
                continue;
            try
            {
                thing.Tick();
            }
            catch (Exception failure)
            {
                log.Exception(failure);
            }
        }
    }

    /// <summary>
    /// Disposes all existing objects that are bound to <see cref="IDisposable"/>, the newest first, and stops ticking.
    /// Child containers have to be disposed by the code that created them.
    /// </summary>
    public void Dispose()
    {
        _isDisposed = true;
        var failures = new List<Exception>();
        while (_disposables is [.., var (binding, thing)])
        {
            _disposables.RemoveAt(_disposables.Count - 1);
            if (!binding.IsDisposable)
                continue;
            try
            {
                thing.Dispose();
            }
            catch (Exception failure)
            {
                failures.Add(failure);
            }
        }

        if (failures.Count == 0)
            return;
        var log = TryResolve<Log>() ?? throw new AggregateException(failures);
        failures.ForEach(failure => log.Exception(failure));
    }

    /// <summary>The types that are being created, each for the one before it, for error messages.</summary>
    private readonly ref struct Trail(List<Type> types)
    {
        public void Dispose() => types.RemoveAt(types.Count - 1);
    }
}
