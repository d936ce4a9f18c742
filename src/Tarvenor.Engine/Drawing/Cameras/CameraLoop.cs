using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// Lets cameras draw, each between its hooks and before its image effects.
static class CameraLoop
{
    static readonly List<Camera> s_requested = [], s_due = [];

    static CameraLoop() => Statics.OnReset(s_requested.Clear);

    public static void Request(Camera camera)
    {
        if (!s_requested.Contains(camera)) s_requested.Add(camera);
    }

    /// By depth; equal ones in the order of enabling.
    public static void DrawAll(List<Camera> on)
    {
        s_due.Clear();
        foreach (var camera in s_requested)
            if (camera.Exists() && !camera.IsActiveAndEnabled && camera.SceneObject.ActiveInHierarchy) Insert(camera);
        s_requested.Clear();
        foreach (var camera in on) Insert(camera);
        foreach (var camera in s_due)
            if (camera.Exists()) Draw(camera);
    }

    public static void Draw(Camera camera)
    {
        var fellows = ComponentLists.Rent();
        camera.GetAll(fellows);
        TellHooks(fellows, camera, before: true);
        TellHooks(fellows, camera, before: false);
        ComponentLists.Return(fellows);
        Camera.RaiseRendered(camera);
    }

    static void TellHooks(List<Component> fellows, Camera camera, bool before)
    {
        foreach (var c in fellows)
        {
            if (c is not ICameraHooks hooks || !c.IsActiveAndEnabled) continue;
            try
            {
                if (before) hooks.OnBeforeRender(camera);
                else hooks.OnAfterRender(camera);
            }
            catch (Exception e)
            {
                EngineLog.Report(e, c);
            }
        }
    }

    static void Insert(Camera camera)
    {
        int at = s_due.Count;
        while (at > 0 && s_due[at - 1].Depth > camera.Depth) at--;
        s_due.Insert(at, camera);
    }
}
