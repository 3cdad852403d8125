using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Keys that replace whole components in the objects of an interface: <c>"text": "Shop/Title"</c> adds a translated
/// text. Missing components are added, but keys that only describe something, such as a colour, need its component.
/// </summary>
internal static class Shorthands
{
    // In the order in which they are applied: a panel or picture has to be drawn below the text of the same object.
    private static readonly Shorthand[] All =
    [
        new("look", "look", typeof(Image)) { Adds = [typeof(Image)] },
        new("picture", "sprite", typeof(Image)) { Adds = [typeof(Image)] },
        new("row", "gap", typeof(RowGroup)) { Adds = [typeof(RowGroup)] },
        new("column", "gap", typeof(ColumnGroup)) { Adds = [typeof(ColumnGroup)] },
        new("grid", "gap", typeof(GridGroup)) { Adds = [typeof(GridGroup)] },
        new("text", "term", typeof(LocalText)) { Adds = [typeof(Text), typeof(LocalText)] },
        new("role", "role", typeof(Text)) { Adds = [typeof(Text)] },
        new("alpha", "alpha", typeof(CanvasGroup)) { Adds = [typeof(CanvasGroup)] },
        new("catchesPointer", "catchesPointer", typeof(CanvasGroup)) { Adds = [typeof(CanvasGroup)] },
        new("grow", "grow", typeof(LayoutElement)) { Adds = [typeof(LayoutElement)] },
        new("even", "even", typeof(LineGroup)),
        new("columns", "columns", typeof(GridGroup)),
        new("cell", "cellSize", typeof(GridGroup)),
        new("align", "childAlignment", typeof(LayoutGroup)) { Or = (typeof(Text), "align") },
        new("padding", "inset", typeof(LayoutGroup)) { Or = (typeof(Text), "inset") },
        new("color", "colorRole", typeof(Text)) { Or = (typeof(Image), "colorRole") },
        new("covers", "covers", typeof(Image)),
        new("takesPointer", "takesPointer", typeof(Image)) { Or = (typeof(Text), "takesPointer") },
        new("kind", "kind", typeof(Button)),
    ];

    public static IEnumerable<string> Keys => All.Select(one => one.Key).Append("size");

    public static bool Knows(string key) => key == "size" || Array.Exists(All, one => one.Key == key);

    /// <summary>Applies the shorthands of an object, in whichever order the file has them.</summary>
    public static void Apply(SceneObject sceneObject, List<(string Key, JsonElement Json)> properties, Scope scope)
    {
        foreach (var shorthand in All)
        {
            foreach (var property in properties)
            {
                if (property.Key == shorthand.Key)
                    Apply(sceneObject, shorthand, property.Json, scope);
            }
        }

        foreach (var property in properties)
        {
            if (property.Key == "size")
                SetSize(sceneObject, property.Json, scope);
        }
    }

    private static void Apply(SceneObject sceneObject, Shorthand shorthand, JsonElement json, Scope scope)
    {
        if (sceneObject.Transform is not UiRect)
        {
            scope.Fail(json, "only works on an object of a user interface.");
            return;
        }

        var component = Find(sceneObject, shorthand.Component);
        var field = shorthand.Field;
        if (component is null && shorthand.Or is { } other)
            (component, field) = (Find(sceneObject, other.Component), other.Field);
        foreach (var type in component is null ? shorthand.Adds : [])
        {
            component = Find(sceneObject, type);
            if (component is not null)
                continue;
            component = (SceneComponent)AuthoredType.Of(type).New();
            sceneObject.Attach(component);
            scope.Register(component, scope.File.PlaceOf(json));
            // The defaults of columns and rows. "align" below turns the stretching off again.
            if (component is ColumnGroup column)
                column.Stretch = true;
            else if (component is RowGroup row)
                row.ChildAlignment = Align.MiddleLeft;
        }

        if (component is ColumnGroup aligned && shorthand.Key == "align")
            aligned.Stretch = false;

        if (component is null)
            scope.Fail(json, $"needs a {shorthand.Component.Name}{(shorthand.Or is { } or ? $" or a {or.Component.Name}" : "")} on its object.");
        else
            scope.Request.FillLater(component, AuthoredType.Of(component.GetType()).Fields.First(one => one.Key == field), json, scope);
    }

    private static void SetSize(SceneObject sceneObject, JsonElement json, Scope scope)
    {
        foreach (var field in AuthoredType.Of(sceneObject.Transform.GetType()).Fields)
        {
            if (field.Key is "width" or "height")
                scope.Request.FillLater(sceneObject.Transform, field, json, scope);
        }
    }

    private static SceneComponent? Find(SceneObject sceneObject, Type type) => sceneObject.ComponentList.Find(type.IsInstanceOfType);

    /// <param name="Field">The key of the field that is set.</param>
    private sealed record Shorthand(string Key, string Field, Type Component)
    {
        /// <summary>The components to add if the object has no such component; the last one has the field.</summary>
        public Type[] Adds { get; init; } = [];

        /// <summary>The field to set instead if the object has no such component.</summary>
        public (Type Component, string Field)? Or { get; init; }
    }
}
