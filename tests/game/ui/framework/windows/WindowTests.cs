/*
 * Checks the order in which a dialog reports being shown, being hidden and being answered. The
 * dialog is built from an inline scene description, its events and answers write into one list,
 * and a press on one of its buttons completes that list.
 */
namespace Vortane.Tests;

public sealed class WindowTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("Confirm", true, new[] { "shown", "hidden", "confirmed" })]
    [InlineData("Cancel", true, new[] { "shown", "hidden", "cancelled" })]
    [InlineData("Confirm", false, new[] { "shown", "confirmed" })]
    public void DialogHidesBeforeItActs(string button, bool hidesItself, string[] expected)
    {
        using var entered = _world.Enter();
        var heard = new List<string>();
        // References such as "#Title:LocalText" name a child and the component wanted on it, so
        // renaming a child here means changing the reference as well. The dialog starts inactive,
        // so "shown" can only come from Show.
        var dialog = _world.Stand<UIDialogWindow>("""
            {
              "transform": { "type": "UiRect" }, "active": false,
              "components": [ {
                "type": "UIDialogWindow", "title": "#Title:LocalText", "description": "#Title:LocalText",
                "confirmButton": "#Confirm:Button", "confirmButtonText": "#Confirm:LocalText", "cancelButton": "#Cancel:Button", "cancelButtonText": "#Cancel:LocalText"
              } ],
              "children": [
                { "name": "Title", "components": [ { "type": "Text" }, { "type": "LocalText" } ] },
                { "name": "Confirm", "components": [ { "type": "Button" }, { "type": "Text" }, { "type": "LocalText" } ] },
                { "name": "Cancel", "components": [ { "type": "Button" }, { "type": "Text" }, { "type": "LocalText" } ] }
              ]
            }
            """);
        dialog.Shown.Add(() => heard.Add("shown"));
        dialog.Hidden.Add(() => heard.Add("hidden"));
        dialog.AutoHideOnEvent = hidesItself;
        dialog.SetTitle("{WHO} leaves?", ("WHO", "Fenna")).OnConfirm(() => heard.Add("confirmed")).OnCancel(() => heard.Add("cancelled")).Show();
        // Showing a dialog that is already open must not be reported again: every expected list
        // has "shown" once.
        dialog.Show();
        Assert.Equal("Fenna leaves?", dialog.SceneObject.Find("Title")!.Get<Text>()!.Content);
        _world.RunTicks(1);
        dialog.SceneObject.Find(button)!.Get<Button>()!.Click(null);
        // With hiding switched on, "hidden" comes before the answer, so a handler that opens
        // something else finds this dialog closed already. Without it the answer comes alone and
        // the dialog stays open.
        Assert.Equal(expected, heard);
        Assert.Equal(!hidesItself, dialog.IsShown);
    }
}
