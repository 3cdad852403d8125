using System.Reflection;

namespace Engine;

/// <summary>A parameter that the container has to provide.</summary>
internal sealed class Dependency
{
    private Dependency(ParameterInfo parameter)
    {
        var type = parameter.ParameterType;
        Type = Nullable.GetUnderlyingType(type) ?? type;
        Id = parameter.GetCustomAttribute<IdAttribute>()?.Id;
        Default = parameter.HasDefaultValue ? parameter.DefaultValue : null;
        IsOptional = parameter.HasDefaultValue || Type != type
            || new NullabilityInfoContext().Create(parameter).WriteState == NullabilityState.Nullable;
    }

    public Type Type { get; }
    public object? Id { get; }
    public bool IsOptional { get; }

    /// <summary>The value of an optional parameter if nothing is bound.</summary>
    public object? Default { get; }

    public static Dependency[] Of(MethodBase method) => [.. method.GetParameters().Select(parameter => new Dependency(parameter))];
}
