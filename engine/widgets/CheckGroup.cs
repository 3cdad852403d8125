namespace Engine;

/// <summary>Only one of its check boxes is on at a time: switching one on switches the previous one off.</summary>
public sealed class CheckGroup : SceneComponent
{
    /// <summary>The box that is on, or null.</summary>
    public CheckBox? Chosen { get; private set; }

    internal void Choose(CheckBox box, bool raiseEvent)
    {
        var former = Chosen;
        Chosen = box;
        if (former is null || former == box)
            return;
        if (raiseEvent)
            former.On = false;
        else
            former.SetSilently(false);
    }

    internal void Leave(CheckBox box)
    {
        if (Chosen == box)
            Chosen = null;
    }
}
