using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Keys that an object of an interface may carry in place of whole components: <c>"text": "Shop/Title"</c> gives it a
/// text that is translated. What a key needs is added; what only describes something, such as a colour, needs it there.
/// </summary>
internal static class Shorthands
{
    // In the order in which they are followed: a panel is drawn below the picture's or text's own letters.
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

    /// <summary>Follows those of an object, whatever order the file has them in.</summary>
    public static void Apply(SceneObject made, List<(string Key, JsonElement Json)> properties, Scope scope)
    {
        foreach (var shorthand in All)
        {
            foreach (var property in properties)
            {
                if (property.Key == shorthand.Key)
                    Apply(made, shorthand, property.Json, scope);
            }
        }

        foreach (var property in properties)
        {
            if (property.Key == "size")
                SetSize(made, property.Json, scope);
        }
    }

    private static void Apply(SceneObject made, Shorthand shorthand, JsonElement json, Scope scope)
    {
        if (made.Transform is not UiRect)
        {
            scope.Fail(json, "only works on an object of a user interface.");
            return;
        }

        var component = Find(made, shorthand.Component);
        var field = shorthand.Field;
        if (component is null && shorthand.Or is { } other)
            (component, field) = (Find(made, other.Component), other.Field);
        foreach (var type in component is null ? shorthand.Adds : [])
        {
            component = Find(made, type);
            if (component is not null)
                continue;
            component = (SceneComponent)AuthoredType.Of(type).New();
            made.Attach(component);
            scope.Own(component, scope.File.PlaceOf(json));
            // The usual choice for columns and rows; an "align" below takes back that of a column.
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
            scope.Loading.FillLater(component, AuthoredType.Of(component.GetType()).Fields.First(one => one.Key == field), json, scope);
    }

    private static void SetSize(SceneObject made, JsonElement json, Scope scope)
    {
        foreach (var field in AuthoredType.Of(made.Transform.GetType()).Fields)
        {
            if (field.Key is "width" or "height")
                scope.Loading.FillLater(made.Transform, field, json, scope);
        }
    }

    private static SceneComponent? Find(SceneObject made, Type type) => made.ComponentList.Find(type.IsInstanceOfType);

    /// <param name="Field">The field that the key stands for, by its own key.</param>
    private sealed record Shorthand(string Key, string Field, Type Component)
    {
        /// <summary>What the object gets where the component is missing; the last one has the field.</summary>
        public Type[] Adds { get; init; } = [];

        /// <summary>Takes its place where the component is missing.</summary>
        public (Type Component, string Field)? Or { get; init; }
    }
}
