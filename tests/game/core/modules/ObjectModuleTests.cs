/*
 * Checks that a module passes Init and Deinit on to the module components of its own object, with
 * the object active or not.
 */
namespace Vortane.Infrastructure.Tests;

public class ObjectModuleTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ModuleTellsTheComponentsOfItsOwnObject(bool active)
    {
        using var world = new World();
        var heard = new List<string>();
        var root = new SceneObject(world, "unit") { Active = active };
        var module = root.Add<Module>();
        module.SceneObject.Add<Part>().Notes = heard;
        module.SceneObject.Add<Part>().Notes = heard;
        // This part writes to the same list, so a call that reached child objects would show up as
        // a third "init unit".
        new SceneObject(world, "child", root).Add<Part>().Notes = heard;
        module.Init("unit");
        module.Deinit();
        // All parts are initialized before any hears Deinit.
        Assert.Equal(["init unit", "init unit", "deinit", "deinit"], heard);
    }

    private sealed class Module : ObjectModule<string>;

    private sealed class Part : ObjectModuleComponent<string>
    {
        public List<string> Notes = [];

        public override void Init(string obj) => Notes.Add($"init {obj}");

        public override void Deinit() => Notes.Add("deinit");
    }
}
