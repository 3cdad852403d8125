namespace Engine;

// Stand-ins for what is being built right now. Whoever brings the real type deletes its line here.
public interface IDevice { int Width { get; } int Height { get; } } public class TestDevice : IDevice { public int Width { get; set; } = 1920; public int Height { get; set; } = 1080; }
public class SavedValues { public static SavedValues InMemory() => new(); public void Save() {} }
public class Content { public Task<T> Load<T>(string a, IProgress<float>? p = null, CancellationToken t = default) where T : Asset => throw new NotImplementedException(); }
