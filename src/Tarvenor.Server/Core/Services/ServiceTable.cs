using System.Reflection;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Core.Services;

/// All services, found by their attributes. A class may ask for the world and for other classes in its constructor; for a list of an interface it gets all that have it.
public sealed class ServiceTable
{
    const BindingFlags OWN = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Type[] s_types = [.. typeof(ServiceTable).Assembly.GetTypes().Where(t => t.IsClass)];

    readonly Dictionary<Type, object> _objects = [];
    readonly Dictionary<string, ServiceMethod> _methods = [];
    readonly Dictionary<string, Action<JobRow, PushQueue>> _jobs = [];
    readonly string[] _names;

    internal ServiceTable(params object[] known)
    {
        foreach (var thing in known) _objects[thing.GetType()] = thing;
        var services = s_types.Where(t => t.GetCustomAttribute<GameServiceAttribute>() != null).ToList();
        foreach (var type in services) AddMethods(type.GetCustomAttribute<GameServiceAttribute>()!.Name, Get(type));
        foreach (var (type, method) in s_types.SelectMany(t => t.GetMethods(OWN).Select(m => (t, m))))
            if (method.GetCustomAttribute<JobAttribute>() is { } job) _jobs.Add(job.Kind, method.CreateDelegate<Action<JobRow, PushQueue>>(Get(type)));
        _names = [.. services.Select(t => t.GetCustomAttribute<GameServiceAttribute>()!.Name).Distinct().OrderByDescending(n => n.Length)];
    }

    public T Get<T>() => (T)Get(typeof(T));

    /// The longest known service name wins: "alliance/building" before "alliance". Methods may have slashes of their own.
    public (string Service, string Method) Split(string path)
    {
        path = path.Trim('/');
        foreach (string name in _names)
            if (path == name || path.StartsWith(name + '/', StringComparison.Ordinal)) return (name, path[name.Length..].TrimStart('/'));
        return (path, "");
    }

    /// Unknown methods are heard and do nothing.
    internal Answer Call(string service, ServiceCall call, PushQueue push) =>
        _methods.TryGetValue($"{service}/{call.Method}", out var method) ? method.Call(call, push) : Answer.Ack;

    internal void Run(JobRow job, PushQueue push)
    {
        if (!_jobs.TryGetValue(job.Kind, out var run)) throw new InvalidOperationException($"nobody does jobs of the kind \"{job.Kind}\"");
        run(job, push);
    }

    object Get(Type type)
    {
        if (_objects.TryGetValue(type, out var made)) return made;
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IReadOnlyList<>)) return _objects[type] = GetAll(type.GenericTypeArguments[0]);
        var constructor = type.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Single();
        return _objects[type] = constructor.Invoke([.. constructor.GetParameters().Select(p => Get(p.ParameterType))]);
    }

    /// One of each class that can do it, in the order of their names.
    Array GetAll(Type ability)
    {
        Type[] types = [.. s_types.Where(t => t.IsAssignableTo(ability)).OrderBy(t => t.Name, StringComparer.Ordinal)];
        var all = Array.CreateInstance(ability, types.Length);
        for (int i = 0; i < types.Length; i++) all.SetValue(Get(types[i]), i);
        return all;
    }

    void AddMethods(string name, object service)
    {
        foreach (var method in service.GetType().GetMethods(OWN))
            foreach (var mark in method.GetCustomAttributes<MethodAttribute>()) _methods.Add($"{name}/{mark.Name}", new(service, method));
    }
}
