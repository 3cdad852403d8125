namespace Vortane.Core.Battle;

public interface IHpAutoLossConfig
{
    /// <summary>Health a second; nothing is lost unless it is above 0.</summary>
    float Speed { get; }
}
