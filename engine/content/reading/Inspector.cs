using System.Collections;
using System.Text;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Goes through an asset or a component that has been filled, with all the records in it: first to put them in order,
/// then to find what is required and missing.
/// </summary>
internal sealed class Inspector(Scope scope, object owner, JsonElement json)
{
    private readonly List<(AuthoredField? Field, object? Key)> _path = [];
    private bool _normalises, _isNormalised;

    /// <summary>Sets references to components that were left out.</summary>
    public void FillReferences()
    {
        if (owner is not SceneComponent component)
            return;
        foreach (var field in AuthoredType.Of(owner.GetType()).Fields)
        {
            if (field.Fill is { } fill && field.Get(owner) is null && Find(component.SceneObject, field.Type, fill) is { } found)
                field.Set(owner, found);
        }
    }

    public void Normalise()
    {
        _normalises = true;
        Visit(owner);
        _normalises = false;
    }

    public void Check(bool isNormalised)
    {
        _isNormalised = isNormalised;
        Visit(owner);
    }

    private void Visit(object record)
    {
        if (!_normalises && !_isNormalised && record is INormalised)
            return;
        foreach (var field in AuthoredType.Of(record.GetType()).Inspected)
        {
            _path.Add((field, null));
            var value = field.Get(record);
            if (value is null && field.IsRequired)
                Miss();
            else if (value is not null && (field.HoldsRecords || field.AreItemsRequired))
                VisitValue(value, field);
            _path.RemoveAt(_path.Count - 1);
        }

        if (!_normalises || record is not INormalised normalised)
            return;
        try
        {
            normalised.Normalise(scope.File.Item.Address);
        }
        catch (Exception failure)
        {
            scope.Fail(json, failure.Message, Path());
        }
    }

    private void VisitValue(object value, AuthoredField field)
    {
        switch (value)
        {
            case string or Asset or ISceneThing or ICopiesItself:
                return;
            case IDictionary map:
                foreach (DictionaryEntry entry in map)
                    VisitItem(entry.Value, entry.Key, field);
                return;
            case IList list:
                for (var i = 0; i < list.Count; i++)
                    VisitItem(list[i], i, field);
                return;
            default:
                Visit(value);
                return;
        }
    }

    private void VisitItem(object? item, object key, AuthoredField field)
    {
        _path.Add((null, key));
        if (item is null && field.AreItemsRequired)
            Miss();
        else if (item is not null && field.HoldsRecords)
            VisitValue(item, field);
        _path.RemoveAt(_path.Count - 1);
    }

    private void Miss()
    {
        if (!_normalises)
            scope.Miss(json, "is required, but nothing is set.", Path());
    }

    private string Path()
    {
        var path = new StringBuilder();
        foreach (var (field, key) in _path)
            path.Append(field is not null ? $".{field.Key}" : key is int index ? $"[{index}]" : $".{key}");
        return path.ToString();
    }

    private static object? Find(SceneObject start, Type type, FillAttribute fill)
    {
        var item = type.IsSZArray ? type.GetElementType()! : type;
        var found = new List<SceneComponent>();
        if ((fill.From & From.Own) != 0)
            found.AddRange(start.ComponentList);
        if ((fill.From & From.Children) != 0)
        {
            foreach (var child in start.ChildList)
                Collect(child);
        }

        for (var above = start.Parent; above is not null && (fill.From & From.Parents) != 0; above = above.Parent)
        {
            if (fill.Inactive || above.Active)
                found.AddRange(above.ComponentList);
        }

        found.RemoveAll(component => !item.IsInstanceOfType(component));
        if (!type.IsSZArray)
            return found.FirstOrDefault();
        var all = Array.CreateInstance(item, found.Count);
        for (var i = 0; i < found.Count; i++)
            all.SetValue(found[i], i);
        return all;

        void Collect(SceneObject o)
        {
            if (!fill.Inactive && !o.Active)
                return;
            found.AddRange(o.ComponentList);
            foreach (var child in o.ChildList)
                Collect(child);
        }
    }
}
