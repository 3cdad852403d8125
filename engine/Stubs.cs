namespace Engine;

// Stand-ins for what is being built right now. Whoever brings the real type deletes its line here.
public class Log { public List<string> Lines = []; public void Warning(string s, string? tag=null) => Lines.Add(s); public void Exception(Exception e, string? tag=null) => Lines.Add(tag + e); }
public interface IDevice { int Width { get; } int Height { get; } } public class TestDevice : IDevice { public int Width { get; set; } = 1920; public int Height { get; set; } = 1080; }
public class SavedValues { public static SavedValues InMemory() => new(); public void Save() {} }
public class Content { public Task<T> Load<T>(string a, IProgress<float>? p = null, CancellationToken t = default) where T : Asset => throw new NotImplementedException(); }
