/*
 * On being enabled, sends each collected item to a height given by its sibling index, and collects
 * the items again only when their number differs from the number of children.
 */
namespace Vortane.Core.UI;

/// <summary>Makes the items below it glide to their places in a vertical list.</summary>
public sealed class AnimatedListContainer : SceneComponent
{
    [Authored] private float _elementHeight = 25;
    [Authored] private float _spaceBetweenElements = 5;

    [Authored, Fill(From.Own)] private Transform _transform = null!;

    private List<AnimatedListItem>? _itemsList;

    protected override void WhenEnabled()
    {
        if (_itemsList is null || _itemsList.Count != _transform.SceneObject.Children.Count)
            _itemsList = [.. _transform.SceneObject.Children.SelectMany(child => child.GetAll<AnimatedListItem>())];
        foreach (var item in _itemsList)
        {
            item.PositionIndex = item.Transform.SiblingIndex;
            // With the default sizes, the item at index 2 goes (25 + 5) * 2 = 60 below the
            // container's local position.
            item.MoveTo(_transform.LocalPosition - new Vector3(0, (_elementHeight + _spaceBetweenElements) * item.PositionIndex, 0));
        }
    }
}
