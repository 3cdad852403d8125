/*
 * Completes and checks objects after content has filled them. LoadRequest.Finish calls
 * FillReferences for all objects, then Normalise if there are no errors, then Check, so a value
 * set by an earlier step isn't reported as missing. Normalise and Check share one recursive walk:
 * Visit goes through the fields of a record, VisitValue looks inside a value and VisitItem handles
 * one entry, while _pass decides what is done. _path follows the recursion and tells where an
 * error is.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using System.Text;

namespace Engine.Reading;

/// <summary>
/// Visits filled assets and components and all records in them: first to normalise them, then to find missing values.
/// </summary>
internal sealed class Inspector
{
    /// <summary>
    /// One step per level: a field, a dictionary key or else a list index. The field waves, its
    /// item 2 and the field unit in that read as ".waves[2].unit". Each Add needs its RemoveAt,
    /// because the list is reused for the next object.
    /// </summary>
    private readonly List<(AuthoredField? Field, object? Key, int Index)> _path = [];
    private AuthoredObject _authored;
    private Pass _pass;

    private enum Pass
    {
        Normalise,
        Check,

        /// <summary>Checks only what <see cref="INormalised"/> can't have set, because after errors it isn't called.</summary>
        CheckUntouched,
    }

    /// <summary>Sets the fields marked with <see cref="FillAttribute"/> that content has left out.</summary>
    public static void FillReferences(AuthoredObject authored)
    {
        if (authored.Instance is not SceneComponent component)
            return;
        foreach (var field in AuthoredType.Of(component.GetType()).Filled)
        {
            // A value from content wins. A single reference that isn't found stays null, so Check
            // can report it if the field is required.
            if (field.Get(component) is null && Find(component.SceneObject, field.Type, field.Fill!) is { } found)
                field.Set(component, found);
        }
    }

    public void Normalise(AuthoredObject authored) => Start(authored, Pass.Normalise);

    public void Check(AuthoredObject authored, bool isNormalised) => Start(authored, isNormalised ? Pass.Check : Pass.CheckUntouched);

    private void Start(AuthoredObject authored, Pass pass)
    {
        _authored = authored;
        _pass = pass;
        Visit(authored.Instance);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Visit(object record)
    {
        // Skips the record with everything nested in it, since its hook could have set any of
        // these values.
        if (_pass == Pass.CheckUntouched && record is INormalised)
            return;
        foreach (var field in AuthoredType.Of(record.GetType()).Inspected)
        {
            if (_pass == Pass.Normalise && !field.HoldsRecords)
                continue;
            _path.Add((field, null, 0));
            var value = field.Get(record);
            if (value is null && field.IsRequired)
                ReportMissing();
            else if (value is not null && (field.HoldsRecords || field.AreItemsRequired))
                VisitValue(value, field);
            _path.RemoveAt(_path.Count - 1);
        }

        // The fields were visited first, so nested records are already normalised when the hook of
        // the record around them runs.
        if (_pass != Pass.Normalise || record is not INormalised normalised)
            return;
        try
        {
            normalised.Normalise(_authored.Scope.File.Item.Address);
        }
        catch (Exception failure)
        {
            // The message of these exceptions is enough. Any other exception is a bug in the hook, so its stack trace
            // is reported too.
            var message = failure is InvalidOperationException or ArgumentException ? failure.Message : failure.ToString();
            _authored.Scope.ReportInvalid(_authored.Place, message, Path());
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void VisitValue(object value, AuthoredField field)
    {
        switch (value)
        {
            // Assets and scene things are references, not parts of the record, and following them
            // could run in circles. The inspected object itself can be an asset, but Start hands
            // it directly to Visit, past this case.
            case string or Asset or ISceneThing or ICopiesItself:
                return;
            case IDictionary map:
                foreach (DictionaryEntry entry in map)
                    VisitItem(entry.Value, entry.Key, 0, field);
                return;
            case IList list:
                for (var i = 0; i < list.Count; i++)
                    VisitItem(list[i], null, i, field);
                return;
            default:
                Visit(value);
                return;
        }
    }

    /// <summary>
    /// Items of a list within a list arrive here with the same field, so its rules hold at each
    /// depth.
    /// </summary>
    private void VisitItem(object? item, object? key, int index, AuthoredField field)
    {
        _path.Add((null, key, index));
        if (item is null && field.AreItemsRequired)
            ReportMissing();
        else if (item is not null && field.HoldsRecords)
            VisitValue(item, field);
        _path.RemoveAt(_path.Count - 1);
    }

    private void ReportMissing()
    {
        if (_pass != Pass.Normalise)
            _authored.Scope.ReportMissing(_authored.Place, Path());
    }

    private string Path()
    {
        var path = new StringBuilder();
        foreach (var (field, key, index) in _path)
            path.Append(field is not null ? $".{field.Key}" : key is not null ? $".{key}" : $"[{index}]");
        return path.ToString();
    }

    /// <summary>
    /// Own components come first, then those of children, then those of parents, and a single field
    /// takes the first that fits. An array field gets all that fit, or an empty array instead of
    /// null, so it doesn't count as missing.
    /// </summary>
    private static object? Find(SceneObject start, Type type, FillAttribute fill)
    {
        var item = type.IsSZArray ? type.GetElementType()! : type;
        var found = new List<SceneComponent>();
        if ((fill.From & From.Own) != 0)
            start.Collect(found);
        if ((fill.From & From.Children) != 0)
        {
            foreach (var child in start.ChildList)
                child.GetAllBelow(found, fill.Inactive);
        }

        if ((fill.From & From.Parents) != 0 && start.Parent is { } parent)
            found.AddRange(parent.GetAllAbove<SceneComponent>(fill.Inactive));

        found.RemoveAll(component => !item.IsInstanceOfType(component));
        if (!type.IsSZArray)
            return found.FirstOrDefault();
        var all = Array.CreateInstance(item, found.Count);
        for (var i = 0; i < found.Count; i++)
            all.SetValue(found[i], i);
        return all;
    }
}
