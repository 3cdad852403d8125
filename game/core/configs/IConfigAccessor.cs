namespace Vortane.Infrastructure;

/// <summary>The only config of its type.</summary>
public interface IConfigAccessor<out TConfig> where TConfig : IConfig
{
    TConfig Config { get; }
}
