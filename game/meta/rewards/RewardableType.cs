namespace Vortane.Meta.Features.Rewarding.Model;

/// <summary>What a random reward is drawn from.</summary>
public enum RewardableType
{
    None = 0,
    EquipmentToken = 1,
}
