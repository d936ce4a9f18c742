using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;

namespace Tarvenor.Model.FinishableTasks;

/// Watches for work that has so little time left that the player may finish it for nothing.
public sealed class FinishableTasksComponent
{
    /// A task is known by the moment from which it may be finished.
    readonly HashSet<long> m_active = [];
    readonly HashSet<long> m_announced = [];

    [Inject] public NewFinishableTaskSignal NewFinishableTaskSignal { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    /// Once a second.
    public void Tick()
    {
        m_active.Clear();
        long freeDuration = StartupDataModel.GetFreeSpeedUpDurationSecs();
        foreach (int slotId in BuildingsModel.GetNonIdleSlots())
            Collect(BuildingsModel.GetBySlotId(slotId)?.levelChange?.doneAt ?? 0, freeDuration);
        bool isNew = !m_active.IsSubsetOf(m_announced);
        m_announced.Clear();
        m_announced.UnionWith(m_active);
        if (isNew) NewFinishableTaskSignal.Dispatch();
    }

    void Collect(long endTime, long freeDuration)
    {
        long remaining = endTime - ServerTimeModel.CurrentTime;
        if (remaining > 0 && remaining <= freeDuration) m_active.Add(endTime - freeDuration);
    }
}
