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
public class Log { public List<string> Lines = []; public void Warning(string s, string? tag=null) => Lines.Add(s); public void Error(string s, string? tag=null) => Lines.Add(s); public void Exception(Exception e, string? tag=null) => Lines.Add(tag + e); }
public class RandomSource(int seed) { Random _r = new(seed); public float Range(float a, float b) => a + (b - a) * _r.NextSingle(); public Vector3 InBall() { while (true) { var v = new Vector3(Range(-1, 1), Range(-1, 1), Range(-1, 1)); if (v.LengthSquared() <= 1) return v; } } }
public interface IDevice { int Width { get; } int Height { get; } } public class TestDevice : IDevice { public int Width { get; set; } = 1920; public int Height { get; set; } = 1080; }
public readonly record struct LayerMask(uint Bits) { public bool Contains(int l) => (Bits >> l & 1) != 0; public static readonly LayerMask All = new(uint.MaxValue); }
public class SavedValues { public static SavedValues InMemory() => new(); public void Save() {} }
public class Content { public Task<T> Load<T>(string a, IProgress<float>? p = null, CancellationToken t = default) where T : Asset => throw new NotImplementedException(); }
public static class Angles { public static Vector3 ToEuler(Quaternion q) => default; public static Quaternion FromEuler(Vector3 e) => Quaternion.CreateFromYawPitchRoll(e.Y*MathF.PI/180,e.X*MathF.PI/180,e.Z*MathF.PI/180); public static Quaternion LookRotation(Vector3 v) => Quaternion.CreateFromYawPitchRoll(MathF.Atan2(v.X, v.Z), -MathF.Asin(v.Y / v.Length()), 0); }
