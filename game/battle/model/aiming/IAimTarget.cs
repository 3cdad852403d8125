namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Anything that can be shot at.</summary>
public interface IAimTarget : ISceneObject, IDamageReceiver, IUnitEffectReceiver
{
    BattleUnitType UnitType { get; }

    /// <summary>Null on a server without views.</summary>
    IAimTargetView? View { get; }

    float BodyRadius { get; }
    bool IsDestroyedOrDead { get; }

    /// <summary>Where to aim.</summary>
    Vector3 FocusPoint { get; }

    /// <summary>Is chosen at once when the shooter looks straight at it.</summary>
    bool IsPriorityTarget { get; }

    /// <summary>Is chosen only when the shooter looks straight at it, and then at once.</summary>
    bool CapturedByDirectAiming { get; }
}
