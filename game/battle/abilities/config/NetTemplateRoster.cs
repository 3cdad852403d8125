/*
 * Holds a list of networked templates, which normalising checks for gaps and duplicates, and finds
 * one by its asset identifier.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>Templates of networked objects, identified by their asset identifiers.</summary>
public abstract class NetTemplateRoster<T> : Asset, INormalised where T : SceneComponent
{
    [field: Authored] public IReadOnlyList<T> Templates { get; init; } = [];

    public T? FindTemplate(uint assetId) => Templates.FirstOrDefault(template => AssetIdOf(template) == assetId);

    void INormalised.Normalise(string address)
    {
        if (Templates.Count == 0)
            throw new InvalidOperationException("Is empty");
        // Null entries are left out on the left but counted on the right, so they fail here too.
        // Identifiers 5, 5 and 7 give 2 < 3.
        if (Templates.Where(template => template is not null).Select(AssetIdOf).Distinct().Count() < Templates.Count)
            throw new InvalidOperationException("Has duplicate types");
    }

    private static uint? AssetIdOf(T template) => template.Get<NetObject>()?.AssetId;
}
