using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Gallery.Samples;

/// <summary>Takes the place of the main scene's root view: it starts a `SampleContext`, so that views can be injected.</summary>
sealed class SampleLogin : View
{
    SampleContext m_context = null!;
    ServerTimeModel? m_time;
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
        if (m_clockRuns) (m_time ??= m_context.Binder.Get<ServerTimeModel>()).Tick();
    }
}
