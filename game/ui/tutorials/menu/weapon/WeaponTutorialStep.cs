namespace Vortane.Core;

/// <summary>The common part of the lessons that upgrade the weapon's slot.</summary>
public abstract class WeaponTutorialStep : HeroesMenuTutorialStep
{
    /// <summary>Seconds between two checks of what the player can afford.</summary>
    private const float PollInterval = 2;

    private string _tipText = "";

    /// <summary>Leads to the open window of the hero's weapon. A hero without a weapon puts one on first.</summary>
    protected async Task LeadToWeapon(Term tipTerm, CancellationToken token)
    {
        while (WeaponLevel == 0)
        {
            if (FindWeapon() is not { } weapon || !Inventory.CanPayForSlotUpgrade(EquipmentType.RangeWeapon))
            {
                await Wait.Seconds(PollInterval, token);
                continue;
            }

            await WaitUntilMainThread(() => IsMainScreenFree || HeroesScreen is not null && IsQuiet, token);
            _tipText = tipTerm.ToString();
            if (MainScreen is not null)
                await ShowTip(HeroesButtonTip(TakeText()), token);
            if (HeroesScreen is null)
            {
                await Wait.EndOfFrame(token);
                continue;
            }

            SetStageStarted();
            if (Inventory.GetSlotEquipment(Hero, EquipmentType.RangeWeapon) is null)
            {
                await ShowTip(EquipmentTabTip(), token);
                await ShowTip(CardTip(screen => screen.CurrentClassEquipmentContainer.FirstOrDefault(card => card.Data.Id == weapon.Id), TakeText()), token);
                await ShowTip(EquipTip(weapon, TakeText()), token);
            }

            await ShowTip(WeaponSlotTip(TakeText()), token);
            return;
        }
    }

    protected Task LeadToUpgrade(CancellationToken token) => ShowTip(WeaponUpgradeTip(), token);

    /// <summary>Only the first arrow has the text.</summary>
    private string TakeText()
    {
        var text = _tipText;
        _tipText = "";
        return text;
    }

    /// <summary>The weapon that the hero holds comes first.</summary>
    private EquipmentItemModel? FindWeapon() => Inventory.GetSlotEquipment(Hero, EquipmentType.RangeWeapon)
        ?? Inventory.GetEquipmentsForSelectedHeroClass().FirstOrDefault(item => item.Config.Type == EquipmentType.RangeWeapon);
}
