using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>Loads, stores and unloads scenes.</summary>
public static class Scenes
{
    sealed record Loading(LoadedScene Scene, LoadMode Mode, IEnumerator<float> Steps, AsyncOperation Operation);

    /// <summary>The containers of objects that survive all scene loads, and of templates and unfinished clones.</summary>
    internal static readonly LoadedScene Survivors = new() { IsLive = true, IsNamed = false }, Nowhere = new() { IsNamed = false };

    static readonly Dictionary<string, Type> s_builders = [];
    static readonly List<LoadedScene> s_loaded = [];
    static readonly Queue<Loading> s_queue = new();
    static readonly List<AsyncOperation> s_done = [];
    static LoadedScene? s_building;

    /// <summary>In the order of loading.</summary>
    public static IReadOnlyList<LoadedScene> Loaded => s_loaded;
    public static LoadedScene Active { get; set; } = Survivors;
    /// <summary>The names of all scenes that can be loaded.</summary>
    public static IReadOnlyCollection<string> Names => s_builders.Keys;

    internal static IEnumerable<LoadedScene> All => s_loaded.Append(Survivors);
    /// <summary>The scene for new objects without a parent: the one that is being built, or else the active one.</summary>
    internal static LoadedScene ForNewObjects => s_building ?? Active;
    internal static bool IsBuilding => s_building != null;

    /// <summary>Whether the scene's builder is of that type. Tells the kind of a scene before it is loaded.</summary>
    public static bool IsBuiltBy<T>(string name) where T : ISceneBuilder => s_builders.TryGetValue(name, out var builder) && builder.IsAssignableTo(typeof(T));

    public static LoadedScene? Find(string name) => s_loaded.Find(s => s.Name == name);

    /// <summary>Registers the scene builders of an assembly. Further calls with the same assembly have no effect.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.GetCustomAttribute<SceneBuilderAttribute>() is not { } mark) continue;
            if (!s_builders.TryAdd(mark.Name, type) && s_builders[mark.Name] != type)
                throw new InvalidOperationException($"{type.Name} and {s_builders[mark.Name].Name} both build the scene \"{mark.Name}\"");
        }
    }

    public static AsyncOperation Load(string name, LoadMode mode)
    {
        if (!s_builders.TryGetValue(name, out var builder)) throw new ArgumentException($"there is no scene \"{name}\"");
        var scene = new LoadedScene { Name = name };
        var steps = ((ISceneBuilder)Activator.CreateInstance(builder)!).Build(new SceneBuild(scene)).GetEnumerator();
        var operation = new AsyncOperation();
        s_queue.Enqueue(new(scene, mode, steps, operation));
        return operation;
    }

    public static AsyncOperation Unload(string name)
    {
        var operation = new AsyncOperation();
        if (Find(name) is { } scene)
        {
            Close([scene]);
            if (Active == scene) Active = s_loaded.LastOrDefault() ?? Survivors;
            operation.Progress = 1;
        }
        App.Post(() => operation.Finish());
        return operation;
    }

    /// <summary>Builds a template object outside all scenes. Its components never wake, but those of its clones do.</summary>
    internal static SceneObject BuildOutside(Func<SceneObject> build)
    {
        var outer = s_building;
        s_building = new LoadedScene { IsNamed = false };
        try
        {
            var made = build();
            Life.TellAuthored(made);
            return made;
        }
        finally
        {
            s_building = outer;
        }
    }

    /// <summary>Continues the oldest load. The new scene's components only wake when all of its objects exist.</summary>
    internal static void Step()
    {
        if (!s_queue.TryPeek(out var load)) return;
        try
        {
            if (!BuildStep(load)) return;
            Open(load);
            s_done.Add(load.Operation);
        }
        catch (Exception e)
        {
            EngineLog.Report(e, load.Scene.Name);
            s_loaded.Remove(load.Scene);
            End(load.Scene);                // none of its components have woken, so there are no callbacks
            load.Operation.Finish(e);
        }
        s_queue.Dequeue();
        load.Steps.Dispose();
    }

    /// <summary>Completes the loads after the first frame of the new scene, before the coroutines that wait for it.</summary>
    internal static void FinishLoads()
    {
        foreach (var operation in s_done) operation.Finish();
        s_done.Clear();
    }

    /// <summary>Returns true when the scene is complete.</summary>
    static bool BuildStep(Loading load)
    {
        s_building = load.Scene;
        try
        {
            if (load.Steps.MoveNext())
            {
                load.Operation.Progress = load.Steps.Current;
                return false;
            }
        }
        finally
        {
            s_building = null;
        }
        foreach (var root in load.Scene.Objects.ToArray()) Life.TellAuthored(root);
        return true;
    }

    static void Open(Loading load)
    {
        if (load.Mode == LoadMode.Single)
        {
            Active = load.Scene;        // objects that the old scenes' last callbacks create belong to the new scene
            Close(s_loaded.FindAll(s => !s.IsPermanent || s.Name == load.Scene.Name));
        }
        s_loaded.Add(load.Scene);
        load.Scene.IsLive = true;
        Activation.Raise(load.Scene);
    }

    /// <summary>Deactivates all objects before destroying the first one.</summary>
    static void Close(List<LoadedScene> scenes)
    {
        foreach (var scene in scenes)
            foreach (var root in scene.Objects.ToArray()) Life.Destroy(root);
        foreach (var scene in scenes)
        {
            End(scene);
            s_loaded.Remove(scene);
        }
    }

    /// <summary>The last callbacks may create new objects in the scene, so this is repeated until there are none left.</summary>
    static void End(LoadedScene scene)
    {
        while (scene.Objects.Find(static o => !o.Is(ObjectState.Ending)) is { } root) Life.DestroyNow(root);
        scene.IsLive = false;
    }

    /// <summary>Destroys all objects with their callbacks. Used at the end of tests, before static state is reset.</summary>
    internal static void Clear()
    {
        s_queue.Clear();
        s_done.Clear();
        s_building = null;
        Active = Survivors;
        Close([.. s_loaded, Survivors]);
        Survivors.IsLive = true;
        Nowhere.Objects.Clear();
        s_builders.Clear();
    }
}
