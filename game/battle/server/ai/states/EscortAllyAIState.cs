namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>A hero without an enemy keeps near a player, looks about and fidgets like one.</summary>
public sealed class EscortAllyAIState(UnitAIData data) : UnitAIState(data)
{
    /// <summary>
    /// Metres from the friend: a place within this distance is kept, or it would change before the unit gets there.
    /// </summary>
    private const float FarthestPlace = 6;

    private bool _isEscorting;
    private float _dodgeRecalculateTime;
    private float _freeMoveRecalculateTime;
    private float _freeRotationYRecalculateTime;
    private float _escortPositionRecalculateTime;
    private Vector2 _freeMoveCache;
    private float _freeRotationYCache;
    private Vector3? _escortPositionCache;

    /// <summary>
    /// Its target has just fallen, and it will soon look for the next one. Until then it must not turn, or it would turn its
    /// back on the robots after each one that falls.
    /// </summary>
    private bool IsWatchful => Data.AttackTarget is not null;

    public override void OnEnter()
    {
        Stop();
        Data.Path.Reset();
        Data.Path.Update(Data.Unit.Position, Data.Unit.Position);
    }

    public override void Update(float deltaTime)
    {
        UnitAIHelper.RecalculateAttackTarget(Data);
        UnitAIHelper.TryExecuteImpactLogic(Data);
        if (Data.GetEscortTarget() is not { } friend)
        {
            Input.Move = Vector2.Zero;
            return;
        }

        Data.MyPos = Data.Unit.Position;
        if (friend.CurrentBehaviourState == BehaviourState.Dead)
        {
            if (!IsWatchful)
                Input.YRotation = UnitAIHelper.YawOf(friend.Position - Data.MyPos);
            UnitAIHelper.StayBeside(Data, friend);
            return;
        }

        var place = ProvideEscortPosition(friend);
        var distance = Vector3.DistanceSquared(Data.MyPos, place);
        _isEscorting |= distance > 49;
        if (IsWatchful)
        {
            Input.Move = Vector2.Zero;
            if (_isEscorting)
                UnitAIHelper.MoveToTarget(Data, friend);
            return;
        }

        if (_isEscorting)
        {
            Data.Path.Update(Data.MyPos, place);
            Input.YRotation = UnitAIHelper.YawOf(Data.Path.Direction);
            Input.Move = Vector2.UnitY;
            if (distance >= 1)
                return;
            _isEscorting = false;
        }

        if (TryDodge())
            return;
        Input.Move = ProvideFreeMove();
        Input.YRotation = ProvideFreeRotationY();
        if (!PositionHelper.IsValidToMove(Data.Unit.Position))
            Input.Move = Vector2.Zero;
    }

    private Vector3 ProvideEscortPosition(UnitNetwork escortTarget)
    {
        var due = IsDue(ref _escortPositionRecalculateTime, 0.2f, 1);
        if (_escortPositionCache is { } place && (!due || Vector3.Distance(place, escortTarget.Position) <= FarthestPlace))
            return place;
        var random = Data.World.Random;
        var offset = new Vector3(random.Range(2f, 4), 0, random.Range(2f, 4)).RotateY(random.Range(0, 360));
        // The ground that the friend stands on is always within this distance: a place without ground would never be reached.
        PositionHelper.TryCorrectMovePosition(escortTarget.Position + offset, out place, FarthestPlace);
        _escortPositionCache = place;
        return place;
    }

    private bool TryDodge()
    {
        if (!IsDue(ref _dodgeRecalculateTime, 0.5f, 2) || Data.World.Random.Range(0, 100) > 9)
            return false;
        Input.ExecuteDodge();
        return true;
    }

    private Vector2 ProvideFreeMove()
    {
        var random = Data.World.Random;
        if (IsDue(ref _freeMoveRecalculateTime, 0.5f, 2))
            _freeMoveCache = random.Range(0, 100) > 5 ? Vector2.Zero : new(random.Range(-1, 2), random.Range(-1, 2));
        return _freeMoveCache;
    }

    private float ProvideFreeRotationY()
    {
        if (IsDue(ref _freeRotationYRecalculateTime, 0.2f, 1))
            _freeRotationYCache = Data.World.Random.Range(0, 360);
        return _freeRotationYCache;
    }

    /// <summary>True from time to time, at random intervals.</summary>
    private bool IsDue(ref float time, float least, float most)
    {
        if (time >= Now)
            return false;
        time = Now + Data.World.Random.Range(least, most);
        return true;
    }
}
