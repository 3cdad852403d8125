/*
 * Kinds of inventory entity as byte values, with gaps between them.
 */
namespace Vortane.Meta.Features.Inventory.Common.Model;

public enum EntityKind : byte
{
    Currency = 0,
    Equipment = 10,
    Hero = 20,
    Random = 30,
}
