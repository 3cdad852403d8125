namespace Engine;

/// <summary>The listeners of an event: first those from content, then those added by code, in their order.</summary>
public abstract class Listeners<TListener> : IWired, ICopiesItself where TListener : Delegate
{
    // Each change replaces the array, so an event that is being raised continues with the listeners with which it
    // began.
    private TListener[] _all = [];
    private int _wired;

    public void Add(TListener listener) => _all = [.. _all, listener];

    /// <summary>Removes a listener that code has added, however often it was added.</summary>
    public void Remove(TListener listener)
    {
        for (int at; (at = Array.IndexOf(_all, listener, _wired)) >= 0;)
            _all = [.. _all.AsSpan(0, at), .. _all.AsSpan(at + 1)];
    }

    /// <summary>Removes all listeners that code has added; those from content stay.</summary>
    public void RemoveAll() => _all = _all[.._wired];

    /// <summary>Adds a permanent listener, from content. In a copy of the template, it belongs to the copied object.</summary>
    public void Wire(TListener listener)
    {
        _all = [.. _all[.._wired], listener, .. _all[_wired..]];
        _wired++;
    }

    Type IWired.Listener => typeof(TListener);

    void IWired.Wire(Delegate listener) => Wire((TListener)listener);

    object ICopiesItself.CopyInto(CopyMap map)
    {
        var copy = (Listeners<TListener>)MemberwiseClone();
        copy._all = _wired == 0 ? [] : new TListener[_wired];
        for (var i = 0; i < _wired; i++)
            copy._all[i] = (TListener)Delegate.CreateDelegate(typeof(TListener), map.Copy(_all[i].Target), _all[i].Method);
        return copy;
    }

    private protected void Raise<TValues>(TValues values, Action<TListener, TValues> call)
    {
        foreach (var listener in _all)
        {
            try
            {
                call(listener, values);
            }
            catch (Exception failure)
            {
                World.Current.Log.Exception(failure);
            }
        }
    }
}
