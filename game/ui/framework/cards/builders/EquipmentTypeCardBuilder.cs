/*
 * Shows the equipment type badge only when both type and rarity are known, because SetData needs
 * the two.
 */
namespace Vortane.Core.UI.Cards.Common.Builders;

public sealed class EquipmentTypeCardBuilder : GenericCardBuilder<IEquipmentTypeCardData>
{
    [Authored] private UIEquipmentType _equipmentType = null!;

    protected override void Build(IEquipmentTypeCardData? data)
    {
        var isShown = data is { Type: not null, Rarity: not null };
        _equipmentType.SceneObject.Active = isShown;
        // The pattern above has ruled out null for all three.
        if (isShown)
            _equipmentType.SetData(data!.Rarity!.Value, data.Type!.Value);
    }
}
