namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Whatever can be shot at.</summary>
public interface IAimTarget : ISceneObject, IDamageReceiver, IUnitEffectReceiver
{
    BattleUnitType UnitType { get; }

    /// <summary>None on a server without views.</summary>
    IAimTargetView? View { get; }

    float BodyRadius { get; }
    bool IsDestroyedOrDead { get; }

    /// <summary>Where to aim.</summary>
    Vector3 FocusPoint { get; }

    /// <summary>Is taken at once by who looks straight at it.</summary>
    bool IsPriorityTarget { get; }

    /// <summary>Is taken only by who looks straight at it, and then at once.</summary>
    bool CapturedByDirectAiming { get; }
}
