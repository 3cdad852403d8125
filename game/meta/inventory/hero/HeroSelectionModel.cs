namespace Vortane.Meta.Features.Inventory.Hero.Model;

/// <summary>Which hero goes into battle.</summary>
public sealed class HeroSelectionModel : IChangeable
{
    private string _heroId = "";

    public bool IsDirty { get; set; }

    /// <summary>Empty when there is none.</summary>
    public string HeroId
    {
        get => _heroId;
        set
        {
            if (_heroId == value)
                return;
            _heroId = value;
            IsDirty = true;
        }
    }

    /// <summary>What has been loaded is no change.</summary>
    public void Init(string heroId) => _heroId = heroId;
}
