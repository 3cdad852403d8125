/*
 * Reflects over a type to find its single public constructor and its marked methods, and pairs
 * each with the parameters it needs. The container gets the plan from Of, fills those parameters
 * and runs the invokers, constructor first. Plans are shared by all containers, so they hold
 * nothing that belongs to one container or object.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>How objects of a type are created and injected. It is determined once for each type.</summary>
internal sealed class InjectionPlan
{
    private static readonly ConcurrentDictionary<Type, InjectionPlan> Plans = new();

    /// <summary>
    /// Looked up only when an object is created, because Inject and NeedsInjection also ask for
    /// plans of types that ConstructorOf rejects, such as scene components.
    /// </summary>
    private readonly Lazy<(ConstructorInvoker Invoker, Dependency[] Needs)> _constructor;

    private InjectionPlan(Type type)
    {
        _constructor = new(() => ConstructorOf(type));
        Methods = MethodsOf(type);
    }

    public ConstructorInvoker Constructor => _constructor.Value.Invoker;

    public Dependency[] ConstructorNeeds => _constructor.Value.Needs;

    /// <summary>The methods marked with <see cref="InjectAttribute"/>, base class first.</summary>
    public (MethodInvoker Invoker, Dependency[] Needs)[] Methods { get; }

    public static InjectionPlan Of(Type type) => Plans.GetOrAdd(type, static type => new(type));

    private static (ConstructorInvoker, Dependency[]) ConstructorOf(Type type)
    {
        if (type.IsAbstract)
            throw new InvalidOperationException($"{type.Spoken()} can't be made, it is {(type.IsInterface ? "an interface" : "abstract")}. Bind it to a class.");
        if (type.IsAssignableTo(typeof(SceneComponent)))
            throw new InvalidOperationException($"{type.Spoken()} is a component and needs a scene object: use the container's Add or Copy.");
        if (type.GetConstructors() is not [var constructor])
            throw new InvalidOperationException($"{type.Spoken()} has {type.GetConstructors().Length} public constructors; the container needs exactly one. Or bind it with ToMethod.");
        return (ConstructorInvoker.Create(constructor), Dependency.Of(constructor));
    }

    private static (MethodInvoker, Dependency[])[] MethodsOf(Type type)
    {
        var methods = new List<MethodInfo>();
        for (var level = type; level is not null; level = level.BaseType)
        {
            // DeclaredOnly yields each level's own methods, including private ones of base
            // classes, which a search from the derived type would miss. Reflection promises no
            // order, so the token fixes one.
            var own = level.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(method => method.IsDefined(typeof(InjectAttribute), inherit: false))
                .OrderBy(method => method.MetadataToken);
            // Inserting at the front puts base classes first: for C : B : A the list grows from C
            // to B, C to A, B, C.
            methods.InsertRange(0, own);
        }

        // An override is called when it's the turn of the method that it overrides, whether it is marked again or not.
        return [.. methods.DistinctBy(method => method.GetBaseDefinition())
            .Select(method => (MethodInvoker.Create(method), Dependency.Of(method)))];
    }
}
