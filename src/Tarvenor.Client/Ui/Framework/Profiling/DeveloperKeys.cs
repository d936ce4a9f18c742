using Tarvenor.Ui.Framework.Debugging;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Profiling;

/// <summary>Gives a canvas the developer's overlays: Control+F9 shows refreshed views, Control+F10 rebuilt layouts and meshes, F1 the debug window.</summary>
sealed class DeveloperKeys : Component
{
    SceneObject? m_viewProfiler, m_canvasProfiler;

    protected override void OnFirstFrame() => SceneObject.Add<DebugComponent>();

    protected override void OnFrame()
    {
        if (!Input.KeyHeld(Key.Control)) return;
        if (Input.KeyDown(Key.F9)) Toggle<UiServerDrivenViewProfiler>(ref m_viewProfiler);
        if (Input.KeyDown(Key.F10)) Toggle<UiCanvasProfiler>(ref m_canvasProfiler);
    }

    void Toggle<T>(ref SceneObject? overlay) where T : UiProfiler, new()
    {
        if (overlay.Exists())
        {
            Life.Destroy(overlay);
            return;
        }
        overlay = SceneObject.Box(typeof(T).Name).Free();
        overlay.Add<T>(profiler => profiler.PointerTarget = false);
    }
}
