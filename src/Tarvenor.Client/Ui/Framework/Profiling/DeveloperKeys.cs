using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Profiling;

/// Control and F9 shows which views are refreshed. It lies over everything else on its canvas.
sealed class DeveloperKeys : Component
{
    SceneObject? m_profiler;

    protected override void OnFrame()
    {
        if (!Input.KeyDown(Key.F9) || !Input.KeyHeld(Key.Control)) return;
        if (m_profiler.Exists())
        {
            Life.Destroy(m_profiler);
            return;
        }
        m_profiler = SceneObject.Box("View profiler").Free();
        m_profiler.Add<UiServerDrivenViewProfiler>(p => p.PointerTarget = false);
    }
}
