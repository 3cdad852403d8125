/*
 * Supplies a tooltip's texts; an empty one hides its part.
 */
namespace Vortane.Core.UI;

public interface ITooltipData
{
    string Title { get; }
    string Description { get; }
}
