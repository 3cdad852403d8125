namespace Vortane.Infrastructure;

/// <summary>The one config of a type that there is only one of.</summary>
public interface IConfigAccessor<out TConfig> where TConfig : IConfig
{
    TConfig Config { get; }
}
