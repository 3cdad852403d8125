/*
 * Says how a modification combines its number with the present one.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

public enum UnitPropertyOp
{
    None = 0,
    Set = 1,
    Add = 2,
    Multiply = 3,
}
