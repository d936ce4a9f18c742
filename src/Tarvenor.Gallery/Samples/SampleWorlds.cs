using Tarvenor.Frame.WorldSelection;

namespace Tarvenor.Gallery.Samples;

/// <summary>An offline double for the lists of worlds, which the samples fill themselves.</summary>
sealed class SampleWorlds : IWorldSelectionService, ISampleData
{
    public void BindDoubles(Binder binder) => binder.Substitute<IWorldSelectionService, SampleWorlds>();
    public void Fill(Binder binder, long now) { }

    public Promise GetRegisteredWorlds() => Promise.Done();
    public Promise GetAvailableWorlds() => Promise.Done();
}
