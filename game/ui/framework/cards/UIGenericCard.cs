namespace Vortane.Core.UI.Cards.Common;

/// <summary>A card made of independent parts: each shows the part of the data that it knows.</summary>
public class UIGenericCard<T> : UICard<T> where T : ICardData
{
    protected IGenericCardBuilder[] Builders { get; private set; } = [];

    protected override void UpdateLayout()
    {
        if (Data is null)
            return;
        foreach (var builder in Builders)
            builder.Build(Data);
    }

    protected override void WhenCreated() => Builders = [.. SceneObject.GetAllBelow<IGenericCardBuilder>(inactive: true)];
}

/// <summary>Shows anything that can be owned or granted.</summary>
public sealed class UIGenericCard : UIGenericCard<GenericCardData>
{
    [Authored, Fill(From.Own)] private Button _button = null!;
    [Authored] private Image _icon = null!;
    [Authored] private bool _isLargeSize;

    public event Action<UIGenericCard>? Clicked;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        _icon.Sprite = _isLargeSize ? Data.Entity.GetLargeIcon() : Data.Entity.GetMediumIcon();
        _button.Interactable = Data.Interactable;
    }

    protected override void WhenStarted() => _button.Clicked.Add(() => Clicked?.Invoke(this));
}
