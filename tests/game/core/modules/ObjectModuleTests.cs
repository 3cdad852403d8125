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
        module.SceneObject.Add<Part>().Heard = heard;
        module.SceneObject.Add<Part>().Heard = heard;
        new SceneObject(world, "child", root).Add<Part>().Heard = heard;
        module.Init("unit");
        module.Deinit();
        Assert.Equal(["init unit", "init unit", "deinit", "deinit"], heard);
    }

    private sealed class Module : ObjectModule<string>;

    private sealed class Part : ObjectModuleComponent<string>
    {
        public List<string> Heard = [];

        public override void Init(string obj) => Heard.Add($"init {obj}");

        public override void Deinit() => Heard.Add("deinit");
    }
}
