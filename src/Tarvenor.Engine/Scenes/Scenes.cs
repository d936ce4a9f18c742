using System.Reflection;

namespace Tarvenor.Engine;

/// Builds, keeps and ends scenes.
public static class Scenes
{
    sealed record Loading(LoadedScene Scene, LoadMode Mode, IEnumerator<float> Steps, AsyncOperation Operation);

    /// Home of what outlives all scenes, and of templates and half-made copies.
    internal static readonly LoadedScene Survivors = new() { IsLive = true, IsNamed = false }, Nowhere = new() { IsNamed = false };

    static readonly Dictionary<string, Type> s_builders = [];
    static readonly List<LoadedScene> s_loaded = [];
    static readonly Queue<Loading> s_queue = new();
    static readonly List<AsyncOperation> s_done = [];
    static LoadedScene? s_building;

    /// In order of loading.
    public static IReadOnlyList<LoadedScene> Loaded => s_loaded;
    public static LoadedScene Active { get; set; } = Survivors;
    /// Names of all scenes that can be loaded.
    public static IReadOnlyCollection<string> Names => s_builders.Keys;

    internal static IEnumerable<LoadedScene> All => s_loaded.Append(Survivors);
    /// New objects without a parent join the scene that is being built, else the active one.
    internal static LoadedScene ForNewObjects => s_building ?? Active;
    internal static bool IsBuilding => s_building != null;

    public static LoadedScene? Find(string name) => s_loaded.Find(s => s.Name == name);

    /// Makes the builders of an assembly known. A second call with the same assembly changes nothing.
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

    /// Builds an object that belongs to no scene: nothing of it wakes, only its copies do.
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

    /// One step of the oldest load. Nothing of the new scene wakes before all of it stands.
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
            End(load.Scene);                // nothing of it has woken, so no hook runs
            load.Operation.Finish(e);
        }
        s_queue.Dequeue();
        load.Steps.Dispose();
    }

    /// After the first frame of the new scene, and before the routines that wait for it.
    internal static void FinishLoads()
    {
        foreach (var operation in s_done) operation.Finish();
        s_done.Clear();
    }

    /// True when the scene stands.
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
            Active = load.Scene;        // what the old scenes' last hooks create belongs to the new one
            Close(s_loaded.FindAll(s => !s.IsPermanent || s.Name == load.Scene.Name));
        }
        s_loaded.Add(load.Scene);
        load.Scene.IsLive = true;
        Activation.Raise(load.Scene);
    }

    /// Everything goes off before the first thing is gone.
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

    /// Last hooks may create objects here, so it looks again until only those are left that are ending already.
    static void End(LoadedScene scene)
    {
        while (scene.Objects.Find(static o => !o.Is(ObjectState.Ending)) is { } root) Life.DestroyNow(root);
        scene.IsLive = false;
    }

    /// Ends everything that lives, with its hooks. Tests end this way, before the statics forget their state.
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
