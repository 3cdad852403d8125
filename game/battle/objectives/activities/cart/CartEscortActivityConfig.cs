namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>A task for which a cart has to be brought to the end of its way.</summary>
public class CartEscortActivityConfig : ActivityTaskConfig, IInheritedConfig
{
    [Authored] private float _cartForwardSpeed = 1.5f;
    [Authored] private InvadersCountRelatedScale[] _forwardSpeedScales = [];

    private readonly Dictionary<int, InvadersCountRelatedScale> _scales = [];

    [field: Authored] public float CartBackwardSpeed { get; private set; } = 1;

    /// <summary>Degrees a second.</summary>
    [field: Authored] public float CartRotationSpeed { get; private set; } = 6.5f;

    [field: Authored] public float CartCapturableAreaRadius { get; private set; } = 6;

    /// <summary>The value for the number of invaders that is nearest to the given one.</summary>
    public float GetForwardSpeed(int invadersCount)
    {
        if (!_scales.TryGetValue(invadersCount, out var scale))
        {
            if (!_forwardSpeedScales.TryGetNearest(invadersCount, row => row.InvadersCount, out scale))
                scale = InvadersCountRelatedScale.CreateDefault();
            _scales[invadersCount] = scale;
        }

        return _cartForwardSpeed * scale.Scale;
    }

    /// <summary>The factor for several heroes who push.</summary>
    public readonly record struct InvadersCountRelatedScale([field: Authored] int InvadersCount, [field: Authored] float Scale)
    {
        public static InvadersCountRelatedScale CreateDefault() => new(1, 1);
    }
}
