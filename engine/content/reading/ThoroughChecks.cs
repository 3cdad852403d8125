using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Finds errors that loading doesn't notice, for the developers of content: terms that a language lacks, and networked
/// objects that clients would never see.
/// </summary>
internal sealed class ThoroughChecks
{
    private readonly List<(string Term, int Place, Scope Scope)> _terms = [];

    /// <summary>Remembers a term, because the texts of all languages are only compared at the end.</summary>
    public void NoteTerm(string term, JsonElement at, Scope scope)
    {
        if (term.Length > 0)
            _terms.Add((term, scope.File.PlaceOf(at), scope));
    }

    public void Run(LoadRequest request)
    {
        if (_terms.Count > 0 && request.Index.Find(Texts.SourceAddress) is { } item && request.Load(item) is [TextSource source])
        {
            request.FillPending();
            // With a table that can't be read, all its terms would be reported, too.
            var tables = request.Files.Where(file => file.Item == item).SelectMany(file => file.Needs).Select(table => table.File);
            if (!request.Errors.Select(error => error.File).Intersect(tables).Any())
                CheckTerms(source);
        }

        foreach (var file in request.Files)
        {
            if (file.Contents is [SceneAsset scene])
                request.Errors.UnionWith(FindInactiveNetObjects(scene, file.Item));
        }
    }

    private void CheckTerms(TextSource source)
    {
        foreach (var language in source.Languages)
        {
            foreach (var (term, place, scope) in _terms)
            {
                if (!language.TryGet(term, out _))
                    scope.Fail(place, $"There is no text '{term}' in {language.Name}.{Words.Near(term, language.Terms)}");
            }
        }
    }

    /// <summary>
    /// A server only spawns objects that are active when their scene starts. Clients would never learn about the
    /// others.
    /// </summary>
    private static IEnumerable<ContentError> FindInactiveNetObjects(SceneAsset scene, ContentItem item)
    {
        foreach (var networked in scene.Roots.SelectMany(root => root.GetAllBelow<NetObject>(inactive: true)))
        {
            for (var at = networked.SceneObject; at is not null; at = at.Parent)
            {
                if (at.Active)
                    continue;
                var message = $"starts inactive, but clients know {networked.SceneObject.Name} only if it is active from the start. "
                    + "Hide its children in its place.";
                yield return new ContentError(item.File, 0, at.Path.TrimStart('/'), message);
            }
        }
    }
}
