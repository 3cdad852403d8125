namespace Vortane.Meta.Features.Common.Service;

/// <summary>Which of several things the player has chosen, by its identifier.</summary>
public abstract class SelectionModel : IChangeable
{
    private string _id = "";

    public bool IsDirty { get; set; }

    /// <summary>Empty when nothing is chosen.</summary>
    protected string Id
    {
        get => _id;
        set
        {
            if (_id == value)
                return;
            _id = value;
            IsDirty = true;
        }
    }

    /// <summary>Loading does not count as a change.</summary>
    public void Init(string id) => _id = id;
}
