using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests;

/// <summary>Base class for tests with a running engine, and a log in which probes record their callbacks.</summary>
public abstract class RigTest : IDisposable
{
    protected readonly TestRig Rig = new();
    protected static readonly List<string> Log = [];

    protected RigTest() => Log.Clear();
    public virtual void Dispose()
    {
        Rig.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Compares the entries since the last call.</summary>
    protected static void Logged(string expected)
    {
        string noted = string.Join(' ', Log);
        Log.Clear();
        Assert.Equal(expected, noted);
    }

    /// <summary>Asserts that exactly this exception was reported, and removes it from the rig.</summary>
    protected void Failed(string message)
    {
        Assert.Equal(message, Assert.Single(Rig.Errors).Message);
        Rig.Errors.Clear();
    }

    protected static SceneObject Inactive(string name, SceneObject? parent = null)
    {
        var o = new SceneObject(name, parent);
        o.SetActive(false);
        return o;
    }

    /// <summary>Creates a canvas with a fixed size that is independent of the window.</summary>
    protected static SceneObject Canvas(float width, float height)
    {
        var o = new SceneObject("canvas", null, rect: true);
        o.Rect!.SizeDelta = new(width, height);
        o.Add<Canvas>(c => c.Mode = CanvasMode.World);
        return o;
    }

    protected static SceneObject Box(string name, SceneObject parent, float width, float height)
    {
        var o = new SceneObject(name, parent, rect: true);
        o.Rect!.SizeDelta = new(width, height);
        return o;
    }

    /// <summary>Records each of its callbacks as "step:name", and can execute an action in it.</summary>
    protected sealed class Probe : Component
    {
        [Authored] public Action<Probe, string>? Do;

        protected override void OnWake() => Note("wake");
        protected override void OnEnabled() => Note("on");
        protected override void OnFirstFrame() => Note("first");
        protected override void OnDisabled() => Note("off");
        protected override void OnDestroyed() => Note("end");

        void Note(string step)
        {
            Log.Add($"{step}:{Name}");
            Do?.Invoke(this, step);
        }
    }

    protected interface IMark;
    protected sealed class Marked : Component, IMark;
}
