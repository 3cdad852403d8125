using System.Linq.Expressions;
using System.Reflection;

namespace Engine.Network;

/// <summary>A marked method: its identifier, and the code that calls it with the arguments that have arrived.</summary>
internal sealed class NetCall
{
    private readonly MethodInfo _method;
    private readonly Type[] _parameters;
    private readonly Lazy<Action<NetComponent, NetReader, NetCall>> _run;

    public NetCall(MethodInfo method, bool isCommand, bool exceptOwner)
    {
        if (method.ReturnType != typeof(void) || method.IsStatic || method.IsGenericMethod)
            throw new InvalidOperationException($"{method.DeclaringType}.{method.Name} is called over the network, so it has to be a void method, neither static nor generic.");
        if (!UsesRelay(method))
            throw new InvalidOperationException($"{method.DeclaringType}.{method.Name} is called over the network, so it has to begin with: if (Relay(its parameters)) return;");
        _method = method;
        _parameters = Array.ConvertAll(method.GetParameters(), parameter => parameter.ParameterType);
        _run = new(Compile);
        IsCommand = isCommand;
        ExceptOwner = exceptOwner;
        Identifier = NetNames.Call(method);
    }

    public string Name => _method.Name;
    public ushort Identifier { get; }
    public bool IsCommand { get; }
    public bool ExceptOwner { get; }
    public string Signature => NetNames.Signature(_method);
    public IEnumerable<Type> Parameters => _parameters;

    /// <summary>Compiles that code on another thread, so that the first call doesn't delay a frame.</summary>
    public void CompileAhead() => Task.Run(() => _run.Value);

    /// <summary>Reads all arguments, then runs the method.</summary>
    public void Run(NetComponent target, NetReader reader)
    {
        try
        {
            _run.Value(target, reader, this);
        }
        finally
        {
            target.Arriving = null;
        }
    }

    /// <summary>
    /// Arguments are written according to their type in the call of Relay, so it must be the type of the parameter.
    /// </summary>
    public void Check<T>(int index)
    {
        if (index >= _parameters.Length || _parameters[index] != typeof(T))
            throw MisusedRelay();
    }

    public void CheckCount(int count)
    {
        if (_parameters.Length != count)
            throw MisusedRelay();
    }

    /// <summary>Without Relay, the method would only run on the side that calls it, and nothing would be sent.</summary>
    private static bool UsesRelay(MethodInfo method) =>
        CalledMethods.Of(method).Any(called => called.Name == "Relay" && called.DeclaringType == typeof(NetComponent));

    private InvalidOperationException MisusedRelay() =>
        new($"{this} has to pass its own parameters to Relay, all of them and in their order.");

    private Action<NetComponent, NetReader, NetCall> Compile()
    {
        var target = Expression.Parameter(typeof(NetComponent));
        var reader = Expression.Parameter(typeof(NetReader));
        var call = Expression.Parameter(typeof(NetCall));
        var arguments = Array.ConvertAll(_parameters, Expression.Variable);
        var steps = new List<Expression>();
        foreach (var argument in arguments)
            steps.Add(Expression.Assign(argument, Expression.Call(reader, nameof(NetReader.Read), [argument.Type])));
        steps.Add(Expression.Call(reader, typeof(NetReader).GetMethod(nameof(NetReader.Finish), BindingFlags.Instance | BindingFlags.NonPublic)!));
        steps.Add(Expression.Assign(Expression.Field(target, nameof(NetComponent.Arriving)), call));
        steps.Add(Expression.Call(Expression.Convert(target, _method.DeclaringType!), _method, arguments));
        return Expression.Lambda<Action<NetComponent, NetReader, NetCall>>(Expression.Block(arguments, steps), target, reader, call).Compile();
    }

    public override string ToString() => $"{_method.DeclaringType}.{Name}";
}
