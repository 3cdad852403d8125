namespace Vortane.Core;

/// <summary>The common part of the lessons that fill an empty slot.</summary>
public abstract class EmptySlotTutorialStep : HeroesMenuTutorialStep
{
    /// <summary>The item that the lesson is about. The player's list may begin with another one.</summary>
    private EquipmentItemModel? _item;

    /// <summary>Whether nothing is left to put on, because the player has already found out how it is done.</summary>
    protected bool IsDressed => FindItemToEquip() is null && Inventory.GetEquippedItems().Any(item => item.Model.Config.Type != EquipmentType.RangeWeapon);

    protected async Task LeadToHeroes(Term tipTerm, CancellationToken token)
    {
        _item = FindItemToEquip();
        await WaitUntilMainThread(() => _item is not null && IsMainScreenFree, token);
        SetStageStarted();
        await ShowTip(HeroesButtonTip(tipTerm.ToString()) with { KeepsFade = true }, token);
    }

    /// <summary>Leads to the card of an item for the empty slot.</summary>
    protected async Task LeadToCard(CancellationToken token)
    {
        if (HasCard())
            await ShowTip(CardTip(FindCard, ""), token);
    }

    protected async Task LeadToEquipping(CancellationToken token)
    {
        if (HasCard())
            await ShowTip(EquipTip(FindCard(HeroesScreen!)!.Data.Equipment, ""), token);
    }

    private EquipmentItemModel? FindItemToEquip()
    {
        var hero = Hero;
        return Inventory.GetEquipmentsForSelectedHeroClass().FirstOrDefault(item => Inventory.GetSlotEquipment(hero, item.Config.Type) is null);
    }

    private UIEquipmentItemCard? FindCard(UIHeroesMenuScreen screen)
    {
        var cards = screen.CurrentClassEquipmentContainer.Where(card => string.IsNullOrEmpty(Inventory.GetSlot(card.Data.Type).EquipmentId)).ToArray();
        return cards.FirstOrDefault(card => card.Data.Id == _item?.Id) ?? cards.FirstOrDefault();
    }

    private bool HasCard()
    {
        if (HeroesScreen is { } screen && FindCard(screen) is not null)
            return true;
        World.Log.Warning($"{this}: there is no card for an empty slot, so there is nothing to show.");
        return false;
    }
}
