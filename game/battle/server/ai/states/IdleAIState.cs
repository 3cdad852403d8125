/*
 * Sends the unit to random points around its home along the path held in Data: OnEnter makes its
 * own position the goal, then Update walks to the current goal and picks a new one when the timer
 * runs out.
 */
namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>A robot without an enemy wanders about near its home.</summary>
public sealed class IdleAIState(UnitAIData data) : UnitAIState(data)
{
    private float _nextRecalculateHomePointTime;

    public override void OnEnter()
    {
        Stop();
        // Still zero before the first pick, so a new unit sets out without this pause; one that
        // enters again at time 30 waits until 32.
        if (_nextRecalculateHomePointTime > 0)
            _nextRecalculateHomePointTime = Now + 2;
        Data.Path.Reset();
        Data.Path.Update(Data.Unit.Position, Data.Unit.Position);
    }

    public override void Update(float deltaTime)
    {
        UnitAIHelper.RecalculateAttackTarget(Data);
        var position = Data.Unit.Position;
        if (Vector3.Distance(position, Data.Path.EndPoint) > UnitAIHelper.Arrived)
        {
            Data.Path.Update(position);
            Input.YRotation = UnitAIHelper.YawOf(Data.Path.Direction);
            Input.Move = Vector2.UnitY;
        }
        else
            Input.Move = Vector2.Zero;

        if (Now <= _nextRecalculateHomePointTime)
            return;
        var random = Data.World.Random;
        var point = Data.HomePosition + new Vector3(random.Range(-5f, 5), 0, random.Range(-5f, 5));
        if (PositionHelper.TrySamplePosition(point, out point, 5))
        {
            // Without the reset, the path could keep its old points until its next regular update.
            Data.Path.Reset();
            Data.Path.Update(position, point);
        }

        _nextRecalculateHomePointTime = Now + random.Range(5, 10);
    }
}
