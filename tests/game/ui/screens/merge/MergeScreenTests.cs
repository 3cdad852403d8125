/*
 * Checks the screen where three equal items are merged into one of a higher rarity. Open puts
 * common items into the inventory and shows the screen, Pick taps cards by their place, and the
 * tests then compare the number of items in the equipment service. A player starts with one item
 * of his own, so each count is one higher than what Open was given.
 */
namespace Vortane.Tests;

public sealed class MergeScreenTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    private EquipmentService Equipment => _game.World.Container.Resolve<EquipmentService>();

    /// <summary>
    /// Reads the list anew at each use, because merging, filtering and visiting the shop change it.
    /// </summary>
    private UIEquipmentItemMergeCard[] Cards => [.. _game.World.Scenes.All<UIEquipmentMergeCardsContainer>().Single()];

    private UIEquipmentItemMergeSlot[] Slots => [.. _game.World.Scenes.All<UIEquipmentItemMergeSlot>()];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ThreeEqualItemsBecomeABetterOne()
    {
        Open("hard-hat", "hard-hat", "hard-hat", "cork-vest");
        Assert.Equal([true, true, true, false, false], Cards.Select(card => card.Data.IsPossibleMerge));
        Pick(0, 1);
        _game.Press("Merge");
        // Two of three slots are filled, so Merge must do nothing: four added items and the first
        // one make 5.
        Assert.Equal(5, Equipment.GetAll().Count());

        // Without the first item, the others have nothing to merge into.
        Tap(Slots[0]);
        Assert.All(Slots, slot => Assert.Null(slot.Item));

        // The card that is picked first is the item that survives. Slot 3 already shows the result
        // before the merge, which then uses up two of the 5 items and leaves 3.
        Pick(1, 0, 2);
        var kept = Cards[1].Data.Id;
        Assert.Equal(EntityRarity.Uncommon, Slots[3].Item!.Rarity);
        _game.Press("Merge");
        Assert.Equal(3, Equipment.GetAll().Count());
        Assert.Equal(EntityRarity.Uncommon, Equipment.Get(kept).Rarity);
        Assert.True(_game.World.Scenes.All<UIEquipmentMergeSingleResultPanel>().Single().SceneObject.Active);
        Tap(_game.World.Scenes.All<UIRewardsDisplayModal>().Single());
        Assert.Empty(_game.World.Scenes.All<UIEquipmentMergeSingleResultPanel>());
    }

    [Fact]
    public void AFilterHidesCardsButKeepsWhatIsPicked()
    {
        Open("hard-hat", "hard-hat", "hard-hat", "cork-vest");
        Pick(0, 1, 2);
        Tap(_game.World.Scenes.All<UIEquipmentMergeFilterToggle>().Single(toggle => toggle.FilterType == EquipmentType.Body));
        Assert.Equal("cork-vest", Cards.Single().Data.Item.Config.Id);
        // The picked hats have no cards now, yet they still merge, and 5 items become 3.
        _game.Press("Merge");
        Assert.Equal(3, Equipment.GetAll().Count());
    }

    [Fact]
    public void WhatTheShopHasGivenMeanwhileCanBeMerged()
    {
        Open("hard-hat", "hard-hat");
        Tap(_game.World.Scenes.All<UIOpenShopByClick>()[0]);
        _game.RunUntilScreen<UIShopScreen>();
        _game.Run(() => Equipment.Add("hard-hat", EntityRarity.Common));
        _game.Press("Back");
        _game.RunUntilScreen<UIEquipmentMergeScreen>();
        _game.RunTicks(2);
        // One item from the start, two hats and the one added in the shop make 4. Merging all
        // turns the three hats into one, which leaves 2.
        Assert.Equal(4, Cards.Length);
        _game.Press("All");
        Assert.Equal(2, Equipment.GetAll().Count());
    }

    private void Open(params string[] items)
    {
        _game.Run(() =>
        {
            foreach (var item in items)
                Equipment.Add(item, EntityRarity.Common);
            _game.World.Container.Resolve<IUIService>().ShowAsync<UIEquipmentMergeScreen>().Forget();
        });
        _game.RunUntilScreen<UIEquipmentMergeScreen>();
        _game.RunTicks(2);
    }

    private void Pick(params int[] cards)
    {
        foreach (var card in cards)
            Tap(Cards[card]);
    }

    private void Tap(SceneComponent target)
    {
        _game.World.Pointers.Tap((UiRect)target.Transform);
        _game.RunTicks(1);
    }
}
