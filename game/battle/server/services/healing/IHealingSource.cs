/*
 * Supplies the amount and the type of one healing to HealingService.
 */
namespace Vortane.Core.Services;

public interface IHealingSource
{
    HealingType Type { get; }
    float Healing { get; }
}
