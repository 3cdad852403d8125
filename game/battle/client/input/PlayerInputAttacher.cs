namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Connects the player's input to a unit, and disconnects it again.</summary>
public sealed class PlayerInputAttacher(BattleCamera battleCamera, PlayerInput input, IUIBattleMediator uiMediator)
{
    public void AttachToUnit(UnitNetwork unit)
    {
        if (battleCamera.Exists())
            unit.SceneObject.Add<PlayerUnitInput>().Init(battleCamera, input, unit, uiMediator.InputMediator);
    }

    public void DeattachUnit(UnitNetwork unit) => unit.Get<PlayerUnitInput>().Destroy();
}
