using System.Reflection;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Core.Services;

/// <summary>All services, registered by attribute. Constructors can take the world and other classes; a parameter with a list of
/// an interface receives one instance of each implementation.</summary>
public sealed class ServiceTable
{
    const BindingFlags ANY = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, OWN = ANY | BindingFlags.DeclaredOnly;

    static readonly Type[] s_types = [.. typeof(ServiceTable).Assembly.GetTypes().Where(t => t.IsClass)];

    readonly Dictionary<Type, object> _objects = [];
    readonly Dictionary<string, ServiceMethod> _methods = [];
    readonly Dictionary<string, Action<JobRow, PushQueue>> _jobs = [];
    /// <summary>Created on first use, so that a normal start does not pay for them.</summary>
    readonly Lazy<Dictionary<string, ServiceMethod>> _commands;
    /// <summary>Empty unless the server is in developer mode.</summary>
    readonly HashSet<string> _developerServices;
    readonly string[] _names;

    internal ServiceTable(params object[] known)
    {
        foreach (var thing in known) _objects[thing.GetType()] = thing;
        var services = s_types.Where(t => t.GetCustomAttribute<GameServiceAttribute>() != null).ToList();
        foreach (var type in services) AddMethods(_methods, type.GetCustomAttribute<GameServiceAttribute>()!.Name, Get(type));
        foreach (var (type, method) in s_types.SelectMany(t => t.GetMethods(OWN).Select(m => (t, m))))
            if (method.GetCustomAttribute<JobAttribute>() is { } job) _jobs.Add(job.Kind, method.CreateDelegate<Action<JobRow, PushQueue>>(Get(type)));
        _commands = new(FindCommands);
        _developerServices = Get<ServerOptions>().Developer ? [.. CommandClasses.Select(c => c.Service)] : [];
        _names = [.. services.Select(t => t.GetCustomAttribute<GameServiceAttribute>()!.Name).Union(_developerServices).OrderByDescending(n => n.Length)];
    }

    /// <summary>Raised on the world's thread with the address of a request that has no handler.</summary>
    internal event Action<string>? UnknownMethodCalled;

    static IEnumerable<(Type Type, string Service)> CommandClasses =>
        from type in s_types
        let mark = type.GetCustomAttribute<DeveloperCommandsAttribute>()
        where mark != null
        select (type, mark.Service);

    public T Get<T>() => (T)Get(typeof(T));

    /// <summary>Selects the longest matching service name: "alliance/building" before "alliance". Method names may contain slashes.</summary>
    public (string Service, string Method) Split(string path)
    {
        path = path.Trim('/');
        foreach (string name in _names)
            if (path == name || path.StartsWith(name + '/', StringComparison.Ordinal)) return (name, path[name.Length..].TrimStart('/'));
        return (path, "");
    }

    /// <summary>True if the server is in developer mode and this is one of the developer services.</summary>
    internal bool IsDeveloperService(string service) => _developerServices.Contains(service);

    /// <summary>An unknown method is acknowledged without any effect.</summary>
    internal Answer Call(string service, ServiceCall call, PushQueue push)
    {
        if (IsDeveloperService(service)) return CallCommand(service, call, push);
        if (_methods.TryGetValue($"{service}/{call.Method}", out var method)) return method.Call(call, push);
        UnknownMethodCalled?.Invoke($"{service}/{call.Method}".TrimEnd('/'));
        return Answer.Ack;
    }

    /// <summary>An unknown developer command is refused, so that a typing error is noticed.</summary>
    internal Answer CallCommand(string service, ServiceCall call, PushQueue push) =>
        _commands.Value.TryGetValue($"{service}/{call.Method}", out var command) ? command.Call(call, push) : throw Refusal.UnknownId();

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

    /// <summary>Returns one instance of each class that implements the interface, sorted by name.</summary>
    Array GetAll(Type ability)
    {
        Type[] types = [.. s_types.Where(t => t.IsAssignableTo(ability)).OrderBy(t => t.Name, StringComparer.Ordinal)];
        var all = Array.CreateInstance(ability, types.Length);
        for (int i = 0; i < types.Length; i++) all.SetValue(Get(types[i]), i);
        return all;
    }

    Dictionary<string, ServiceMethod> FindCommands()
    {
        var commands = new Dictionary<string, ServiceMethod>();
        foreach (var (type, service) in CommandClasses) AddMethods(commands, service, Get(type));
        return commands;
    }

    static void AddMethods(Dictionary<string, ServiceMethod> methods, string name, object service)
    {
        foreach (var method in service.GetType().GetMethods(ANY))
            foreach (var mark in method.GetCustomAttributes<MethodAttribute>()) methods.Add($"{name}/{mark.Name}", new(service, method));
    }
}
