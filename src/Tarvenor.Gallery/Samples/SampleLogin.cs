using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Gallery.Samples;

/// Stands where the first scene has its root: views below it find everything they want.
sealed class SampleLogin : View
{
    SampleContext m_context = null!;
    [Authored] public bool m_clockRuns = true;

    protected override bool RegistersItself => false;

    protected override void OnWake()
    {
        MainThreadQueue.Initialize();
        m_context = new(this);
        m_context.Start();
    }

    protected override void OnFrame()
    {
        if (m_clockRuns) m_context.Binder.Get<ServerTimeModel>().Tick();
    }
}
