namespace Engine;

// Stand-ins for what is being built right now. Whoever brings the real type deletes its line here.
public interface IInstaller { void Install(Container container); }
[AttributeUsage(AttributeTargets.Method)] public sealed class InjectAttribute : Attribute;
public class Container : IDisposable {
  readonly Dictionary<Type, object> _x = []; Container? _p;
  public class B<T>(Container c) { public void ToInstance(T t) => c._x[typeof(T)] = t!; }
  public B<T> Bind<T>() => new(this);
  public T Resolve<T>() where T:class => TryResolve<T>() ?? throw new InvalidOperationException("no "+typeof(T));
  public T? TryResolve<T>() where T:class => _x.TryGetValue(typeof(T), out var o) ? (T)o : _p?.TryResolve<T>();
  public object? Find(Type t) => _x.TryGetValue(t, out var o) ? o : _p?.Find(t);
  public bool NeedsInjection(Type t) => t.GetMethods((System.Reflection.BindingFlags)(4|16|32)).Any(m => m.IsDefined(typeof(InjectAttribute), true));
  public void Inject(object o, params object[] args) { foreach (var m in o.GetType().GetMethods((System.Reflection.BindingFlags)(4|16|32)).Where(m => m.IsDefined(typeof(InjectAttribute), true))) m.Invoke(o, m.GetParameters().Select(p => args.FirstOrDefault(a => p.ParameterType.IsInstanceOfType(a)) ?? Find(p.ParameterType) ?? throw new InvalidOperationException("no " + p.ParameterType)).ToArray()); }
  public Container CreateChild() => new() { _p = this };
  public void TickAll(Log log) { }
  public void Dispose() { }
}
public class Log { public List<string> Lines = []; public void Warning(string s, string? tag=null) => Lines.Add(s); public void Exception(Exception e, string? tag=null) => Lines.Add(tag + e); }
public interface IDevice { int Width { get; } int Height { get; } } public class TestDevice : IDevice { public int Width { get; set; } = 1920; public int Height { get; set; } = 1080; }
public class SavedValues { public static SavedValues InMemory() => new(); public void Save() {} }
public class Content { public Task<T> Load<T>(string a, IProgress<float>? p = null, CancellationToken t = default) where T : Asset => throw new NotImplementedException(); }
